
------------ WAVES A0006 ------------

-- deadGold, award and heroUpLevelLimit are written by scripts/balance.
local monster = {}

monster.objects = {
    total = 9,
    heroUpLevelLimit = {720, 1080, 1620, 2430}, heroAddExp = 2, addMonsterHp = {100, 130},
    -- This tall to come in
    ["round:1"] = {
        delayTime = 48000, award = 0, total = 1,
        ["sub_round:1"] = {num = 5, delayTime = 0, intervalTime = 5200, resourceId = "100101", pathId = 1, deadGold = 34}
    },
    -- Tall with a rider on top
    ["round:2"] = {
        delayTime = 50000, award = 35, total = 1,
        ["sub_round:1"] = {num = 5, delayTime = 0, intervalTime = 5200, resourceId = "100411", pathId = 2, deadGold = 48}
    },
    -- Side by side
    ["round:3"] = {
        delayTime = 50000, award = 40, total = 2,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 6600, resourceId = "100101", pathId = 2, deadGold = 34},
        ["sub_round:2"] = {num = 4, delayTime = 300, intervalTime = 6600, resourceId = "100101", pathId = 6, deadGold = 34}
    },
    -- Shut
    ["round:4"] = {
        delayTime = 54000, award = 60, total = 1,
        ["sub_round:1"] = {num = 6, delayTime = 0, intervalTime = 5600, resourceId = "100407", pathId = 1, deadGold = 66}
    },
    -- Both roads
    ["round:5"] = {
        delayTime = 54000, award = 130, total = 3,
        ["sub_round:1"] = {num = 6, delayTime = 0, intervalTime = 4800, resourceId = "100411", pathId = 1, deadGold = 48},
        ["sub_round:2"] = {num = 6, delayTime = 300, intervalTime = 4800, resourceId = "100411", pathId = 3, deadGold = 48},
        ["sub_round:3"] = {num = 9, delayTime = 6000, intervalTime = 3300, resourceId = "100101", pathId = 2, deadGold = 34}
    },
    -- Ten that shut
    ["round:6"] = {
        delayTime = 56000, award = 170, total = 3,
        ["sub_round:1"] = {num = 6, delayTime = 0, intervalTime = 5600, resourceId = "100407", pathId = 2, deadGold = 66},
        ["sub_round:2"] = {num = 6, delayTime = 300, intervalTime = 5600, resourceId = "100407", pathId = 4, deadGold = 66},
        ["sub_round:3"] = {num = 10, delayTime = 6000, intervalTime = 3100, resourceId = "100101", pathId = 1, deadGold = 34}
    },
    -- Whoever is tall
    ["round:7"] = {
        delayTime = 58000, award = 240, total = 3,
        ["sub_round:1"] = {num = 9, delayTime = 0, intervalTime = 4100, resourceId = "100411", pathId = 2, deadGold = 48},
        ["sub_round:2"] = {num = 9, delayTime = 300, intervalTime = 4100, resourceId = "100411", pathId = 6, deadGold = 48},
        ["sub_round:3"] = {num = 11, delayTime = 6000, intervalTime = 3000, resourceId = "100407", pathId = 1, deadGold = 66}
    },
    -- Twice as many suitcases
    ["round:8"] = {
        delayTime = 60000, award = 250, total = 4,
        ["sub_round:1"] = {num = 12, delayTime = 0, intervalTime = 3200, resourceId = "100101", pathId = 1, deadGold = 34},
        ["sub_round:2"] = {num = 12, delayTime = 300, intervalTime = 3200, resourceId = "100101", pathId = 5, deadGold = 34},
        ["sub_round:3"] = {num = 9, delayTime = 4000, intervalTime = 4100, resourceId = "100411", pathId = 2, deadGold = 48},
        ["sub_round:4"] = {num = 9, delayTime = 4300, intervalTime = 4100, resourceId = "100411", pathId = 4, deadGold = 48}
    },
    -- It is twins
    ["round:9"] = {
        delayTime = 80000, award = 350, total = 6,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 1000, resourceId = "100501", pathId = 1, deadGold = 496},
        ["sub_round:2"] = {num = 1, delayTime = 36000, intervalTime = 1000, resourceId = "100501", pathId = 2, deadGold = 496},
        ["sub_round:3"] = {num = 8, delayTime = 10000, intervalTime = 4200, resourceId = "100101", pathId = 4, deadGold = 34},
        ["sub_round:4"] = {num = 8, delayTime = 10300, intervalTime = 4200, resourceId = "100101", pathId = 6, deadGold = 34},
        ["sub_round:5"] = {num = 6, delayTime = 40000, intervalTime = 4800, resourceId = "100407", pathId = 1, deadGold = 66},
        ["sub_round:6"] = {num = 6, delayTime = 40300, intervalTime = 4800, resourceId = "100407", pathId = 3, deadGold = 66}
    }
}

return monster

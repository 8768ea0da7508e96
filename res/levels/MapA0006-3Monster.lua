
------------ WAVES A0006 ------------

-- deadGold, award and heroUpLevelLimit are written by scripts/balance.
local monster = {}

monster.objects = {
    total = 9,
    heroUpLevelLimit = {620, 930, 1390, 2090}, heroAddExp = 2, addMonsterHp = {100, 130},
    -- This tall to come in
    ["round:1"] = {
        delayTime = 48000, award = 0, total = 1,
        ["sub_round:1"] = {num = 5, delayTime = 0, intervalTime = 5200, resourceId = "100101", pathId = 1, deadGold = 34}
    },
    -- Tall with a rider on top
    ["round:2"] = {
        delayTime = 50000, award = 45, total = 1,
        ["sub_round:1"] = {num = 6, delayTime = 0, intervalTime = 4400, resourceId = "100411", pathId = 2, deadGold = 48}
    },
    -- Taller
    ["round:3"] = {
        delayTime = 60000, award = 75, total = 1,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 1000, resourceId = "100501", pathId = 1, deadGold = 496}
    },
    -- Suitcases, from the other side
    ["round:4"] = {
        delayTime = 52000, award = 35, total = 1,
        ["sub_round:1"] = {num = 7, delayTime = 0, intervalTime = 4200, resourceId = "100101", pathId = 2, deadGold = 34}
    },
    -- It is twins
    ["round:5"] = {
        delayTime = 66000, award = 150, total = 2,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 1000, resourceId = "100501", pathId = 1, deadGold = 496},
        ["sub_round:2"] = {num = 1, delayTime = 12000, intervalTime = 1000, resourceId = "100501", pathId = 2, deadGold = 496}
    },
    -- They wait in turn
    ["round:6"] = {
        delayTime = 54000, award = 50, total = 1,
        ["sub_round:1"] = {num = 7, delayTime = 0, intervalTime = 4600, resourceId = "100411", pathId = 1, deadGold = 48}
    },
    -- Their cousins
    ["round:7"] = {
        delayTime = 74000, award = 395, total = 6,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 1000, resourceId = "100501", pathId = 2, deadGold = 496},
        ["sub_round:2"] = {num = 1, delayTime = 9000, intervalTime = 1000, resourceId = "100501", pathId = 1, deadGold = 496},
        ["sub_round:3"] = {num = 1, delayTime = 18000, intervalTime = 1000, resourceId = "100501", pathId = 2, deadGold = 496},
        ["sub_round:4"] = {num = 1, delayTime = 26000, intervalTime = 1000, resourceId = "100501", pathId = 1, deadGold = 496},
        ["sub_round:5"] = {num = 1, delayTime = 33000, intervalTime = 1000, resourceId = "100501", pathId = 2, deadGold = 496},
        ["sub_round:6"] = {num = 3, delayTime = 40000, intervalTime = 6000, resourceId = "100411", pathId = 1, deadGold = 48}
    },
    -- Nobody small
    ["round:8"] = {
        delayTime = 56000, award = 50, total = 2,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 6700, resourceId = "100411", pathId = 1, deadGold = 48},
        ["sub_round:2"] = {num = 4, delayTime = 2000, intervalTime = 6700, resourceId = "100101", pathId = 2, deadGold = 34}
    },
    -- The whole family
    ["round:9"] = {
        delayTime = 90000, award = 230, total = 4,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 1000, resourceId = "100501", pathId = 1, deadGold = 496},
        ["sub_round:2"] = {num = 1, delayTime = 9000, intervalTime = 1000, resourceId = "100501", pathId = 2, deadGold = 496},
        ["sub_round:3"] = {num = 1, delayTime = 21000, intervalTime = 1000, resourceId = "100501", pathId = 1, deadGold = 496},
        ["sub_round:4"] = {num = 1, delayTime = 30000, intervalTime = 6000, resourceId = "100411", pathId = 2, deadGold = 48}
    }
}

return monster

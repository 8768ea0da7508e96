
------------ WAVES A0003 ------------

local monster = {}

monster.objects = {
    total = 9,
    heroUpLevelLimit = {1080, 1620, 2420}, heroAddExp = 2, addMonsterHp = {100, 100},
    ["round:1"] = {
        delayTime = 42000, award = 0, total = 2,
        ["sub_round:1"] = {num = 8, delayTime = 0, intervalTime = 2200, resourceId = "100401", pathId = 1, deadGold = 9},
        ["sub_round:2"] = {num = 8, delayTime = 1000, intervalTime = 2200, resourceId = "100401", pathId = 2, deadGold = 9}
    },
    -- A sack is slow. Who overtakes it?
    ["round:2"] = {
        delayTime = 46000, award = 55, total = 2,
        ["sub_round:1"] = {num = 5, delayTime = 0, intervalTime = 2500, resourceId = "100101", pathId = 2, deadGold = 47},
        ["sub_round:2"] = {num = 20, delayTime = 6000, intervalTime = 650, resourceId = "100106", pathId = 61, deadGold = 7}
    },
    -- The other way round
    ["round:3"] = {
        delayTime = 46000, award = 85, total = 3,
        ["sub_round:1"] = {num = 6, delayTime = 0, intervalTime = 2000, resourceId = "100101", pathId = 1, deadGold = 47},
        ["sub_round:2"] = {num = 28, delayTime = 8000, intervalTime = 450, resourceId = "100106", pathId = 62, deadGold = 7},
        ["sub_round:3"] = {num = 10, delayTime = 2000, intervalTime = 1300, resourceId = "100401", pathId = 2, deadGold = 9}
    },
    -- Pies, and those who cannot wait
    ["round:4"] = {
        delayTime = 48000, award = 150, total = 3,
        ["sub_round:1"] = {num = 12, delayTime = 0, intervalTime = 1250, resourceId = "100403", pathId = 1, deadGold = 30},
        ["sub_round:2"] = {num = 12, delayTime = 1000, intervalTime = 1250, resourceId = "100403", pathId = 2, deadGold = 30},
        ["sub_round:3"] = {num = 38, delayTime = 10000, intervalTime = 350, resourceId = "100106", pathId = 61, deadGold = 7}
    },
    -- Both roads at once
    ["round:5"] = {
        delayTime = 50000, award = 45, total = 3,
        ["sub_round:1"] = {num = 13, delayTime = 0, intervalTime = 1300, resourceId = "100101", pathId = 1, deadGold = 12},
        ["sub_round:2"] = {num = 38, delayTime = 6000, intervalTime = 400, resourceId = "100106", pathId = 61, deadGold = 2},
        ["sub_round:3"] = {num = 38, delayTime = 6500, intervalTime = 400, resourceId = "100106", pathId = 62, deadGold = 2}
    },
    -- Sacks on both sides
    ["round:6"] = {
        delayTime = 54000, award = 65, total = 3,
        ["sub_round:1"] = {num = 14, delayTime = 0, intervalTime = 1400, resourceId = "100101", pathId = 1, deadGold = 12},
        ["sub_round:2"] = {num = 14, delayTime = 2000, intervalTime = 1400, resourceId = "100101", pathId = 2, deadGold = 12},
        ["sub_round:3"] = {num = 50, delayTime = 12000, intervalTime = 300, resourceId = "100106", pathId = 62, deadGold = 2}
    },
    -- Runners first, then runners
    ["round:7"] = {
        delayTime = 50000, award = 55, total = 3,
        ["sub_round:1"] = {num = 56, delayTime = 0, intervalTime = 200, resourceId = "100106", pathId = 61, deadGold = 2},
        ["sub_round:2"] = {num = 56, delayTime = 10000, intervalTime = 200, resourceId = "100106", pathId = 62, deadGold = 2},
        ["sub_round:3"] = {num = 17, delayTime = 4000, intervalTime = 1050, resourceId = "100403", pathId = 1, deadGold = 8}
    },
    -- All that legs can carry
    ["round:8"] = {
        delayTime = 56000, award = 90, total = 4,
        ["sub_round:1"] = {num = 19, delayTime = 0, intervalTime = 1300, resourceId = "100101", pathId = 1, deadGold = 12},
        ["sub_round:2"] = {num = 16, delayTime = 2000, intervalTime = 1300, resourceId = "100101", pathId = 2, deadGold = 12},
        ["sub_round:3"] = {num = 43, delayTime = 8000, intervalTime = 400, resourceId = "100106", pathId = 61, deadGold = 2},
        ["sub_round:4"] = {num = 43, delayTime = 14000, intervalTime = 400, resourceId = "100106", pathId = 62, deadGold = 2}
    },
    -- Everybody for himself
    ["round:9"] = {
        delayTime = 70000, award = 105, total = 5,
        ["sub_round:1"] = {num = 15, delayTime = 0, intervalTime = 2000, resourceId = "100101", pathId = 1, deadGold = 12},
        ["sub_round:2"] = {num = 15, delayTime = 2000, intervalTime = 2000, resourceId = "100101", pathId = 2, deadGold = 12},
        ["sub_round:3"] = {num = 57, delayTime = 8000, intervalTime = 450, resourceId = "100106", pathId = 61, deadGold = 2},
        ["sub_round:4"] = {num = 57, delayTime = 12000, intervalTime = 450, resourceId = "100106", pathId = 62, deadGold = 2},
        ["sub_round:5"] = {num = 15, delayTime = 4000, intervalTime = 2000, resourceId = "100403", pathId = 1, deadGold = 8}
    }
}

return monster


------------ WAVES A0003 ------------

local monster = {}

monster.objects = {
    total = 9,
    heroUpLevelLimit = {460, 700, 1040}, heroAddExp = 2, addMonsterHp = {100, 100},
    ["round:1"] = {
        delayTime = 42000, award = 0, total = 2,
        ["sub_round:1"] = {num = 11, delayTime = 0, intervalTime = 1500, resourceId = "100401", pathId = 1, deadGold = 9},
        ["sub_round:2"] = {num = 10, delayTime = 2000, intervalTime = 1500, resourceId = "100401", pathId = 2, deadGold = 9}
    },
    -- A sack costs two lives, a runner one. Who is held up first?
    ["round:2"] = {
        delayTime = 46000, award = 45, total = 2,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 4000, resourceId = "100101", pathId = 2, deadGold = 47},
        ["sub_round:2"] = {num = 14, delayTime = 8000, intervalTime = 1000, resourceId = "100106", pathId = 1, deadGold = 7}
    },
    ["round:3"] = {
        delayTime = 46000, award = 60, total = 2,
        ["sub_round:1"] = {num = 10, delayTime = 0, intervalTime = 2000, resourceId = "100403", pathId = 2, deadGold = 30},
        ["sub_round:2"] = {num = 10, delayTime = 6000, intervalTime = 1500, resourceId = "100301", pathId = 61, deadGold = 9}
    },
    ["round:4"] = {
        delayTime = 48000, award = 70, total = 3,
        ["sub_round:1"] = {num = 10, delayTime = 0, intervalTime = 2000, resourceId = "100206", pathId = 2, deadGold = 27},
        ["sub_round:2"] = {num = 8, delayTime = 5000, intervalTime = 2200, resourceId = "100201", pathId = 52, deadGold = 13},
        ["sub_round:3"] = {num = 12, delayTime = 12000, intervalTime = 1000, resourceId = "100106", pathId = 51, deadGold = 7}
    },
    -- Moving day: nothing but sacks, in single file
    ["round:5"] = {
        delayTime = 56000, award = 80, total = 1,
        ["sub_round:1"] = {num = 11, delayTime = 0, intervalTime = 3000, resourceId = "100101", pathId = 1, deadGold = 47}
    },
    -- Runners on both roads, in two rows
    ["round:6"] = {
        delayTime = 48000, award = 45, total = 4,
        ["sub_round:1"] = {num = 11, delayTime = 0, intervalTime = 1200, resourceId = "100106", pathId = 51, deadGold = 7},
        ["sub_round:2"] = {num = 11, delayTime = 600, intervalTime = 1200, resourceId = "100106", pathId = 61, deadGold = 7},
        ["sub_round:3"] = {num = 11, delayTime = 10000, intervalTime = 1200, resourceId = "100106", pathId = 52, deadGold = 7},
        ["sub_round:4"] = {num = 11, delayTime = 10600, intervalTime = 1200, resourceId = "100106", pathId = 62, deadGold = 7}
    },
    ["round:7"] = {
        delayTime = 54000, award = 100, total = 3,
        ["sub_round:1"] = {num = 12, delayTime = 0, intervalTime = 2100, resourceId = "100403", pathId = 2, deadGold = 30},
        ["sub_round:2"] = {num = 14, delayTime = 4000, intervalTime = 1800, resourceId = "100402", pathId = 1, deadGold = 14},
        ["sub_round:3"] = {num = 14, delayTime = 12000, intervalTime = 1400, resourceId = "100301", pathId = 61, deadGold = 9}
    },
    ["round:8"] = {
        delayTime = 58000, award = 120, total = 3,
        ["sub_round:1"] = {num = 6, delayTime = 0, intervalTime = 4800, resourceId = "100101", pathId = 1, deadGold = 47},
        ["sub_round:2"] = {num = 14, delayTime = 3000, intervalTime = 2000, resourceId = "100206", pathId = 2, deadGold = 27},
        ["sub_round:3"] = {num = 15, delayTime = 8000, intervalTime = 1400, resourceId = "100401", pathId = 52, deadGold = 9}
    },
    -- The other half of the street moves, too, and everybody helps carrying
    ["round:9"] = {
        delayTime = 60000, award = 195, total = 5,
        ["sub_round:1"] = {num = 7, delayTime = 0, intervalTime = 3700, resourceId = "100101", pathId = 2, deadGold = 47},
        ["sub_round:2"] = {num = 7, delayTime = 2000, intervalTime = 3700, resourceId = "100101", pathId = 1, deadGold = 47},
        ["sub_round:3"] = {num = 12, delayTime = 8000, intervalTime = 2000, resourceId = "100403", pathId = 61, deadGold = 30},
        ["sub_round:4"] = {num = 20, delayTime = 24000, intervalTime = 900, resourceId = "100106", pathId = 51, deadGold = 7},
        ["sub_round:5"] = {num = 16, delayTime = 28000, intervalTime = 1300, resourceId = "100301", pathId = 62, deadGold = 9}
    }
}

return monster

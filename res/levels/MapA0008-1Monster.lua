
------------ WAVES A0008 ------------

local monster = {}

monster.objects = {
    total = 12,
    heroUpLevelLimit = {180, 260, 390, 590, 890}, heroAddExp = 2, addMonsterHp = {100, 130},
    ["round:1"] = {
        delayTime = 46000, award = 0, total = 6,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 6000, resourceId = "100401", pathId = 1, deadGold = 6},
        ["sub_round:2"] = {num = 4, delayTime = 2000, intervalTime = 6000, resourceId = "100401", pathId = 31, deadGold = 6},
        ["sub_round:3"] = {num = 4, delayTime = 4000, intervalTime = 6000, resourceId = "100401", pathId = 32, deadGold = 6},
        ["sub_round:4"] = {num = 2, delayTime = 8000, intervalTime = 9600, resourceId = "100402", pathId = 1, deadGold = 8},
        ["sub_round:5"] = {num = 2, delayTime = 11200, intervalTime = 9600, resourceId = "100402", pathId = 31, deadGold = 8},
        ["sub_round:6"] = {num = 2, delayTime = 14400, intervalTime = 9600, resourceId = "100402", pathId = 32, deadGold = 8}
    },
    ["round:2"] = {
        delayTime = 46000, award = 25, total = 3,
        ["sub_round:1"] = {num = 5, delayTime = 0, intervalTime = 4700, resourceId = "100413", pathId = 1, deadGold = 11},
        ["sub_round:2"] = {num = 5, delayTime = 1600, intervalTime = 4700, resourceId = "100413", pathId = 31, deadGold = 11},
        ["sub_round:3"] = {num = 5, delayTime = 3100, intervalTime = 4700, resourceId = "100413", pathId = 32, deadGold = 11}
    },
    -- Three Bellysliders on the run, and nobody else
    ["round:3"] = {
        delayTime = 46000, award = 15, total = 1,
        ["sub_round:1"] = {num = 3, delayTime = 3000, intervalTime = 6000, resourceId = "100104", pathId = 2, deadGold = 29}
    },
    ["round:4"] = {
        delayTime = 42000, award = 15, total = 3,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 10000, resourceId = "100206", pathId = 1, deadGold = 14},
        ["sub_round:2"] = {num = 2, delayTime = 3300, intervalTime = 10000, resourceId = "100206", pathId = 31, deadGold = 14},
        ["sub_round:3"] = {num = 2, delayTime = 6700, intervalTime = 10000, resourceId = "100206", pathId = 32, deadGold = 14}
    },
    ["round:5"] = {
        delayTime = 54000, award = 20, total = 2,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 14000, resourceId = "100203", pathId = 1, deadGold = 40},
        ["sub_round:2"] = {num = 1, delayTime = 6000, intervalTime = 1000, resourceId = "100104", pathId = 2, deadGold = 29}
    },
    ["round:6"] = {
        delayTime = 54000, award = 35, total = 4,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 14000, resourceId = "100411", pathId = 1, deadGold = 39},
        ["sub_round:2"] = {num = 2, delayTime = 6000, intervalTime = 15600, resourceId = "100302", pathId = 1, deadGold = 20},
        ["sub_round:3"] = {num = 2, delayTime = 11200, intervalTime = 15600, resourceId = "100302", pathId = 31, deadGold = 20},
        ["sub_round:4"] = {num = 2, delayTime = 16400, intervalTime = 15600, resourceId = "100302", pathId = 32, deadGold = 20}
    },
    -- The heats: twelve Bellysliders, two seconds apart
    ["round:7"] = {
        delayTime = 50000, award = 50, total = 3,
        ["sub_round:1"] = {num = 4, delayTime = 2000, intervalTime = 6000, resourceId = "100104", pathId = 2, deadGold = 29},
        ["sub_round:2"] = {num = 4, delayTime = 4000, intervalTime = 6000, resourceId = "100104", pathId = 33, deadGold = 29},
        ["sub_round:3"] = {num = 4, delayTime = 6000, intervalTime = 6000, resourceId = "100104", pathId = 34, deadGold = 29}
    },
    ["round:8"] = {
        delayTime = 44000, award = 25, total = 3,
        ["sub_round:1"] = {num = 5, delayTime = 0, intervalTime = 4700, resourceId = "100202", pathId = 1, deadGold = 12},
        ["sub_round:2"] = {num = 5, delayTime = 1600, intervalTime = 4700, resourceId = "100202", pathId = 31, deadGold = 12},
        ["sub_round:3"] = {num = 5, delayTime = 3100, intervalTime = 4700, resourceId = "100202", pathId = 32, deadGold = 12}
    },
    -- Heelnips are faster than the champions
    ["round:9"] = {
        delayTime = 56000, award = 75, total = 6,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 12900, resourceId = "100407", pathId = 1, deadGold = 47},
        ["sub_round:2"] = {num = 3, delayTime = 4300, intervalTime = 12900, resourceId = "100407", pathId = 31, deadGold = 47},
        ["sub_round:3"] = {num = 2, delayTime = 8600, intervalTime = 12900, resourceId = "100407", pathId = 32, deadGold = 47},
        ["sub_round:4"] = {num = 11, delayTime = 10000, intervalTime = 2400, resourceId = "100106", pathId = 2, deadGold = 4},
        ["sub_round:5"] = {num = 10, delayTime = 10800, intervalTime = 2400, resourceId = "100106", pathId = 33, deadGold = 4},
        ["sub_round:6"] = {num = 10, delayTime = 11600, intervalTime = 2400, resourceId = "100106", pathId = 34, deadGold = 4}
    },
    ["round:10"] = {
        delayTime = 54000, award = 55, total = 5,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 15000, resourceId = "100203", pathId = 1, deadGold = 40},
        ["sub_round:2"] = {num = 2, delayTime = 7500, intervalTime = 15000, resourceId = "100203", pathId = 31, deadGold = 40},
        ["sub_round:3"] = {num = 5, delayTime = 10000, intervalTime = 5500, resourceId = "100409", pathId = 1, deadGold = 12},
        ["sub_round:4"] = {num = 4, delayTime = 11800, intervalTime = 5500, resourceId = "100409", pathId = 31, deadGold = 12},
        ["sub_round:5"] = {num = 4, delayTime = 13700, intervalTime = 5500, resourceId = "100409", pathId = 32, deadGold = 12}
    },
    ["round:11"] = {
        delayTime = 56000, award = 70, total = 6,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 16000, resourceId = "100101", pathId = 1, deadGold = 28},
        ["sub_round:2"] = {num = 2, delayTime = 5300, intervalTime = 16000, resourceId = "100101", pathId = 31, deadGold = 28},
        ["sub_round:3"] = {num = 2, delayTime = 10700, intervalTime = 16000, resourceId = "100101", pathId = 32, deadGold = 28},
        ["sub_round:4"] = {num = 3, delayTime = 4000, intervalTime = 15000, resourceId = "100411", pathId = 1, deadGold = 39},
        ["sub_round:5"] = {num = 2, delayTime = 9000, intervalTime = 15000, resourceId = "100411", pathId = 31, deadGold = 39},
        ["sub_round:6"] = {num = 2, delayTime = 14000, intervalTime = 15000, resourceId = "100411", pathId = 32, deadGold = 39}
    },
    -- The final: some slide uphill
    ["round:12"] = {
        delayTime = 60000, award = 95, total = 9,
        ["sub_round:1"] = {num = 3, delayTime = 2000, intervalTime = 14000, resourceId = "100104", pathId = 2, deadGold = 29},
        ["sub_round:2"] = {num = 2, delayTime = 6700, intervalTime = 14000, resourceId = "100104", pathId = 33, deadGold = 29},
        ["sub_round:3"] = {num = 2, delayTime = 11300, intervalTime = 14000, resourceId = "100104", pathId = 34, deadGold = 29},
        ["sub_round:4"] = {num = 2, delayTime = 4000, intervalTime = 16800, resourceId = "100104", pathId = 1, deadGold = 29},
        ["sub_round:5"] = {num = 2, delayTime = 9600, intervalTime = 16800, resourceId = "100104", pathId = 31, deadGold = 29},
        ["sub_round:6"] = {num = 2, delayTime = 15200, intervalTime = 16800, resourceId = "100104", pathId = 32, deadGold = 29},
        ["sub_round:7"] = {num = 8, delayTime = 2000, intervalTime = 4200, resourceId = "100413", pathId = 1, deadGold = 11},
        ["sub_round:8"] = {num = 8, delayTime = 3400, intervalTime = 4200, resourceId = "100413", pathId = 31, deadGold = 11},
        ["sub_round:9"] = {num = 8, delayTime = 4800, intervalTime = 4200, resourceId = "100413", pathId = 32, deadGold = 11}
    }
}

return monster

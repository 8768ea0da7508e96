
------------ WAVES A0008 ------------

local monster = {}

monster.objects = {
    total = 12,
    heroUpLevelLimit = {250, 370, 560, 840, 1260}, heroAddExp = 2, addMonsterHp = {93, 100},
    ["round:1"] = {
        delayTime = 46000, award = 0, total = 6,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 6600, resourceId = "100401", pathId = 1, deadGold = 6},
        ["sub_round:2"] = {num = 4, delayTime = 2200, intervalTime = 6600, resourceId = "100401", pathId = 31, deadGold = 6},
        ["sub_round:3"] = {num = 3, delayTime = 4400, intervalTime = 6600, resourceId = "100401", pathId = 32, deadGold = 6},
        ["sub_round:4"] = {num = 2, delayTime = 8000, intervalTime = 9600, resourceId = "100402", pathId = 1, deadGold = 9},
        ["sub_round:5"] = {num = 2, delayTime = 11200, intervalTime = 9600, resourceId = "100402", pathId = 31, deadGold = 9},
        ["sub_round:6"] = {num = 2, delayTime = 14400, intervalTime = 9600, resourceId = "100402", pathId = 32, deadGold = 9}
    },
    ["round:2"] = {
        delayTime = 46000, award = 20, total = 3,
        ["sub_round:1"] = {num = 5, delayTime = 0, intervalTime = 5500, resourceId = "100413", pathId = 1, deadGold = 11},
        ["sub_round:2"] = {num = 4, delayTime = 1800, intervalTime = 5500, resourceId = "100413", pathId = 31, deadGold = 11},
        ["sub_round:3"] = {num = 4, delayTime = 3700, intervalTime = 5500, resourceId = "100413", pathId = 32, deadGold = 11}
    },
    -- Three Bellysliders on the run, and nobody else
    ["round:3"] = {
        delayTime = 46000, award = 10, total = 1,
        ["sub_round:1"] = {num = 3, delayTime = 3000, intervalTime = 6000, resourceId = "100104", pathId = 2, deadGold = 22}
    },
    ["round:4"] = {
        delayTime = 42000, award = 15, total = 3,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 12000, resourceId = "100206", pathId = 1, deadGold = 16},
        ["sub_round:2"] = {num = 2, delayTime = 4000, intervalTime = 12000, resourceId = "100206", pathId = 31, deadGold = 16},
        ["sub_round:3"] = {num = 2, delayTime = 8000, intervalTime = 12000, resourceId = "100206", pathId = 32, deadGold = 16}
    },
    ["round:5"] = {
        delayTime = 54000, award = 20, total = 2,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 14000, resourceId = "100203", pathId = 1, deadGold = 40},
        ["sub_round:2"] = {num = 1, delayTime = 6000, intervalTime = 1000, resourceId = "100104", pathId = 2, deadGold = 22}
    },
    ["round:6"] = {
        delayTime = 54000, award = 25, total = 3,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 28000, resourceId = "100411", pathId = 1, deadGold = 39},
        ["sub_round:2"] = {num = 3, delayTime = 6000, intervalTime = 13000, resourceId = "100302", pathId = 1, deadGold = 20},
        ["sub_round:3"] = {num = 2, delayTime = 12500, intervalTime = 13000, resourceId = "100302", pathId = 31, deadGold = 20}
    },
    -- The heats: five Bellysliders, two seconds apart
    ["round:7"] = {
        delayTime = 50000, award = 15, total = 3,
        ["sub_round:1"] = {num = 2, delayTime = 2000, intervalTime = 7100, resourceId = "100104", pathId = 2, deadGold = 22},
        ["sub_round:2"] = {num = 2, delayTime = 4400, intervalTime = 7100, resourceId = "100104", pathId = 33, deadGold = 22},
        ["sub_round:3"] = {num = 1, delayTime = 6700, intervalTime = 7100, resourceId = "100104", pathId = 34, deadGold = 22}
    },
    ["round:8"] = {
        delayTime = 52000, award = 90, total = 5,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 6000, resourceId = "100202", pathId = 1, deadGold = 12},
        ["sub_round:2"] = {num = 4, delayTime = 2000, intervalTime = 6000, resourceId = "100202", pathId = 31, deadGold = 12},
        ["sub_round:3"] = {num = 4, delayTime = 4000, intervalTime = 6000, resourceId = "100202", pathId = 32, deadGold = 12},
        ["sub_round:4"] = {num = 11, delayTime = 12000, intervalTime = 1800, resourceId = "100302", pathId = 1, deadGold = 20},
        ["sub_round:5"] = {num = 11, delayTime = 12900, intervalTime = 1800, resourceId = "100302", pathId = 32, deadGold = 20}
    },
    -- Heelnips are faster than the champions
    ["round:9"] = {
        delayTime = 56000, award = 50, total = 6,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 18000, resourceId = "100407", pathId = 1, deadGold = 55},
        ["sub_round:2"] = {num = 2, delayTime = 6000, intervalTime = 18000, resourceId = "100407", pathId = 31, deadGold = 55},
        ["sub_round:3"] = {num = 1, delayTime = 12000, intervalTime = 18000, resourceId = "100407", pathId = 32, deadGold = 55},
        ["sub_round:4"] = {num = 4, delayTime = 10000, intervalTime = 3100, resourceId = "100106", pathId = 2, deadGold = 4},
        ["sub_round:5"] = {num = 4, delayTime = 11000, intervalTime = 3100, resourceId = "100106", pathId = 33, deadGold = 4},
        ["sub_round:6"] = {num = 4, delayTime = 12100, intervalTime = 3100, resourceId = "100106", pathId = 34, deadGold = 4}
    },
    ["round:10"] = {
        delayTime = 54000, award = 90, total = 6,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 20000, resourceId = "100203", pathId = 1, deadGold = 40},
        ["sub_round:2"] = {num = 2, delayTime = 10000, intervalTime = 20000, resourceId = "100203", pathId = 31, deadGold = 40},
        ["sub_round:3"] = {num = 3, delayTime = 10000, intervalTime = 7300, resourceId = "100409", pathId = 1, deadGold = 12},
        ["sub_round:4"] = {num = 3, delayTime = 12400, intervalTime = 7300, resourceId = "100409", pathId = 31, deadGold = 12},
        ["sub_round:5"] = {num = 2, delayTime = 14900, intervalTime = 7300, resourceId = "100409", pathId = 32, deadGold = 12},
        ["sub_round:6"] = {num = 6, delayTime = 6000, intervalTime = 3000, resourceId = "100407", pathId = 2, deadGold = 55}
    },
    ["round:11"] = {
        delayTime = 64000, award = 190, total = 6,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 16000, resourceId = "100101", pathId = 1, deadGold = 28},
        ["sub_round:2"] = {num = 2, delayTime = 8000, intervalTime = 16000, resourceId = "100101", pathId = 31, deadGold = 28},
        ["sub_round:3"] = {num = 3, delayTime = 4000, intervalTime = 15000, resourceId = "100411", pathId = 1, deadGold = 39},
        ["sub_round:4"] = {num = 2, delayTime = 11500, intervalTime = 15000, resourceId = "100411", pathId = 31, deadGold = 39},
        ["sub_round:5"] = {num = 23, delayTime = 4000, intervalTime = 1800, resourceId = "100302", pathId = 1, deadGold = 20},
        ["sub_round:6"] = {num = 23, delayTime = 4900, intervalTime = 1800, resourceId = "100302", pathId = 32, deadGold = 20}
    },
    -- The final: some slide uphill
    ["round:12"] = {
        delayTime = 60000, award = 170, total = 9,
        ["sub_round:1"] = {num = 3, delayTime = 2000, intervalTime = 14000, resourceId = "100104", pathId = 2, deadGold = 22},
        ["sub_round:2"] = {num = 2, delayTime = 6700, intervalTime = 14000, resourceId = "100104", pathId = 33, deadGold = 22},
        ["sub_round:3"] = {num = 2, delayTime = 11300, intervalTime = 14000, resourceId = "100104", pathId = 34, deadGold = 22},
        ["sub_round:4"] = {num = 2, delayTime = 4000, intervalTime = 16800, resourceId = "100104", pathId = 1, deadGold = 22},
        ["sub_round:5"] = {num = 2, delayTime = 9600, intervalTime = 16800, resourceId = "100104", pathId = 31, deadGold = 22},
        ["sub_round:6"] = {num = 2, delayTime = 15200, intervalTime = 16800, resourceId = "100104", pathId = 32, deadGold = 22},
        ["sub_round:7"] = {num = 14, delayTime = 8000, intervalTime = 1800, resourceId = "100302", pathId = 1, deadGold = 20},
        ["sub_round:8"] = {num = 14, delayTime = 8900, intervalTime = 1800, resourceId = "100302", pathId = 32, deadGold = 20},
        ["sub_round:9"] = {num = 5, delayTime = 6000, intervalTime = 3000, resourceId = "100407", pathId = 2, deadGold = 55}
    }
}

return monster


------------ WAVES A0008 ------------

local monster = {}

monster.objects = {
    total = 12,
    heroUpLevelLimit = {270, 410, 610, 920, 1380}, heroAddExp = 2, addMonsterHp = {93, 101},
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
        delayTime = 52000, award = 80, total = 7,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 6000, resourceId = "100202", pathId = 1, deadGold = 12},
        ["sub_round:2"] = {num = 4, delayTime = 2000, intervalTime = 6000, resourceId = "100202", pathId = 31, deadGold = 12},
        ["sub_round:3"] = {num = 4, delayTime = 4000, intervalTime = 6000, resourceId = "100202", pathId = 32, deadGold = 12},
        ["sub_round:4"] = {num = 5, delayTime = 10000, intervalTime = 1800, resourceId = "100302", pathId = 1, deadGold = 20},
        ["sub_round:5"] = {num = 5, delayTime = 10900, intervalTime = 1800, resourceId = "100302", pathId = 32, deadGold = 20},
        ["sub_round:6"] = {num = 5, delayTime = 24000, intervalTime = 1800, resourceId = "100302", pathId = 1, deadGold = 20},
        ["sub_round:7"] = {num = 5, delayTime = 24900, intervalTime = 1800, resourceId = "100302", pathId = 32, deadGold = 20}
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
        delayTime = 54000, award = 80, total = 6,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 20000, resourceId = "100203", pathId = 1, deadGold = 40},
        ["sub_round:2"] = {num = 2, delayTime = 10000, intervalTime = 20000, resourceId = "100203", pathId = 31, deadGold = 40},
        ["sub_round:3"] = {num = 3, delayTime = 10000, intervalTime = 7300, resourceId = "100409", pathId = 1, deadGold = 12},
        ["sub_round:4"] = {num = 3, delayTime = 12400, intervalTime = 7300, resourceId = "100409", pathId = 31, deadGold = 12},
        ["sub_round:5"] = {num = 2, delayTime = 14900, intervalTime = 7300, resourceId = "100409", pathId = 32, deadGold = 12},
        ["sub_round:6"] = {num = 5, delayTime = 4000, intervalTime = 6000, resourceId = "100407", pathId = 2, deadGold = 55}
    },
    ["round:11"] = {
        delayTime = 68000, award = 225, total = 5,
        ["sub_round:1"] = {num = 12, delayTime = 0, intervalTime = 3800, resourceId = "100411", pathId = 1, deadGold = 39},
        ["sub_round:2"] = {num = 9, delayTime = 1900, intervalTime = 3800, resourceId = "100407", pathId = 32, deadGold = 55},
        ["sub_round:3"] = {num = 11, delayTime = 36000, intervalTime = 1800, resourceId = "100302", pathId = 1, deadGold = 20},
        ["sub_round:4"] = {num = 11, delayTime = 36900, intervalTime = 1800, resourceId = "100302", pathId = 32, deadGold = 20},
        ["sub_round:5"] = {num = 3, delayTime = 4000, intervalTime = 12000, resourceId = "100101", pathId = 31, deadGold = 28}
    },
    -- The final: some slide uphill
    ["round:12"] = {
        delayTime = 60000, award = 225, total = 11,
        ["sub_round:1"] = {num = 4, delayTime = 2000, intervalTime = 10000, resourceId = "100104", pathId = 2, deadGold = 22},
        ["sub_round:2"] = {num = 4, delayTime = 5300, intervalTime = 10000, resourceId = "100104", pathId = 33, deadGold = 22},
        ["sub_round:3"] = {num = 4, delayTime = 8600, intervalTime = 10000, resourceId = "100104", pathId = 34, deadGold = 22},
        ["sub_round:4"] = {num = 2, delayTime = 4000, intervalTime = 16800, resourceId = "100104", pathId = 1, deadGold = 22},
        ["sub_round:5"] = {num = 2, delayTime = 9600, intervalTime = 16800, resourceId = "100104", pathId = 31, deadGold = 22},
        ["sub_round:6"] = {num = 2, delayTime = 15200, intervalTime = 16800, resourceId = "100104", pathId = 32, deadGold = 22},
        ["sub_round:7"] = {num = 7, delayTime = 0, intervalTime = 3800, resourceId = "100407", pathId = 1, deadGold = 55},
        ["sub_round:8"] = {num = 7, delayTime = 1900, intervalTime = 3800, resourceId = "100407", pathId = 32, deadGold = 55},
        ["sub_round:9"] = {num = 9, delayTime = 20000, intervalTime = 2100, resourceId = "100206", pathId = 1, deadGold = 16},
        ["sub_round:10"] = {num = 9, delayTime = 21050, intervalTime = 2100, resourceId = "100206", pathId = 32, deadGold = 16},
        ["sub_round:11"] = {num = 1, delayTime = 6000, intervalTime = 8000, resourceId = "100407", pathId = 2, deadGold = 55}
    }
}

return monster

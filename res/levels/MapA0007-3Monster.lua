
------------ WAVES A0007 ------------

local monster = {}

monster.objects = {
    total = 9,
    heroUpLevelLimit = {80, 120, 180, 280, 420}, heroAddExp = 2, addMonsterHp = {100, 100},
    -- The Snowkin run home by the north; the army marches in the south
    ["round:1"] = {
        delayTime = 46000, award = 0, total = 3,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 7300, resourceId = "100401", pathId = 1, deadGold = 6},
        ["sub_round:2"] = {num = 3, delayTime = 5500, intervalTime = 5500, resourceId = "100401", pathId = 31, deadGold = 6},
        ["sub_round:3"] = {num = 3, delayTime = 3000, intervalTime = 4500, resourceId = "100107", pathId = 2, deadGold = 39}
    },
    ["round:2"] = {
        delayTime = 46000, award = 30, total = 4,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 7300, resourceId = "100413", pathId = 1, deadGold = 12},
        ["sub_round:2"] = {num = 3, delayTime = 7300, intervalTime = 7300, resourceId = "100413", pathId = 31, deadGold = 12},
        ["sub_round:3"] = {num = 3, delayTime = 2000, intervalTime = 4000, resourceId = "100107", pathId = 2, deadGold = 39},
        ["sub_round:4"] = {num = 1, delayTime = 6000, intervalTime = 1000, resourceId = "100402", pathId = 2, deadGold = 10}
    },
    ["round:3"] = {
        delayTime = 50000, award = 35, total = 4,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 8700, resourceId = "100206", pathId = 1, deadGold = 18},
        ["sub_round:2"] = {num = 2, delayTime = 2000, intervalTime = 8000, resourceId = "100107", pathId = 2, deadGold = 39},
        ["sub_round:3"] = {num = 2, delayTime = 6000, intervalTime = 8000, resourceId = "100107", pathId = 33, deadGold = 39},
        ["sub_round:4"] = {num = 1, delayTime = 5000, intervalTime = 5500, resourceId = "100402", pathId = 2, deadGold = 10}
    },
    ["round:4"] = {
        delayTime = 50000, award = 40, total = 5,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 8700, resourceId = "100409", pathId = 1, deadGold = 13},
        ["sub_round:2"] = {num = 4, delayTime = 4000, intervalTime = 7300, resourceId = "100402", pathId = 1, deadGold = 10},
        ["sub_round:3"] = {num = 2, delayTime = 2000, intervalTime = 8000, resourceId = "100107", pathId = 2, deadGold = 39},
        ["sub_round:4"] = {num = 2, delayTime = 6000, intervalTime = 8000, resourceId = "100107", pathId = 33, deadGold = 39},
        ["sub_round:5"] = {num = 1, delayTime = 8000, intervalTime = 1000, resourceId = "100101", pathId = 2, deadGold = 31}
    },
    ["round:5"] = {
        delayTime = 52000, award = 50, total = 6,
        ["sub_round:1"] = {num = 5, delayTime = 0, intervalTime = 5600, resourceId = "100413", pathId = 1, deadGold = 12},
        ["sub_round:2"] = {num = 5, delayTime = 2500, intervalTime = 5600, resourceId = "100413", pathId = 31, deadGold = 12},
        ["sub_round:3"] = {num = 5, delayTime = 5100, intervalTime = 5600, resourceId = "100413", pathId = 32, deadGold = 12},
        ["sub_round:4"] = {num = 2, delayTime = 4000, intervalTime = 8000, resourceId = "100107", pathId = 2, deadGold = 39},
        ["sub_round:5"] = {num = 2, delayTime = 8000, intervalTime = 8000, resourceId = "100107", pathId = 33, deadGold = 39},
        ["sub_round:6"] = {num = 1, delayTime = 2000, intervalTime = 6000, resourceId = "100402", pathId = 2, deadGold = 10}
    },
    ["round:6"] = {
        delayTime = 54000, award = 55, total = 6,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 1000, resourceId = "100407", pathId = 1, deadGold = 62},
        ["sub_round:2"] = {num = 3, delayTime = 4000, intervalTime = 8600, resourceId = "100206", pathId = 1, deadGold = 18},
        ["sub_round:3"] = {num = 3, delayTime = 12700, intervalTime = 8600, resourceId = "100206", pathId = 31, deadGold = 18},
        ["sub_round:4"] = {num = 2, delayTime = 2000, intervalTime = 8000, resourceId = "100107", pathId = 2, deadGold = 39},
        ["sub_round:5"] = {num = 2, delayTime = 6000, intervalTime = 8000, resourceId = "100107", pathId = 33, deadGold = 39},
        ["sub_round:6"] = {num = 1, delayTime = 8000, intervalTime = 1000, resourceId = "100411", pathId = 2, deadGold = 43}
    },
    ["round:7"] = {
        delayTime = 54000, award = 55, total = 6,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 10000, resourceId = "100202", pathId = 1, deadGold = 14},
        ["sub_round:2"] = {num = 3, delayTime = 7500, intervalTime = 7500, resourceId = "100202", pathId = 31, deadGold = 14},
        ["sub_round:3"] = {num = 3, delayTime = 6000, intervalTime = 8000, resourceId = "100102", pathId = 1, deadGold = 15},
        ["sub_round:4"] = {num = 3, delayTime = 14000, intervalTime = 8000, resourceId = "100102", pathId = 31, deadGold = 15},
        ["sub_round:5"] = {num = 3, delayTime = 2000, intervalTime = 7000, resourceId = "100107", pathId = 2, deadGold = 39},
        ["sub_round:6"] = {num = 2, delayTime = 5500, intervalTime = 7000, resourceId = "100107", pathId = 33, deadGold = 39}
    },
    -- Two Snowkin are late
    ["round:8"] = {
        delayTime = 56000, award = 90, total = 5,
        ["sub_round:1"] = {num = 12, delayTime = 0, intervalTime = 2000, resourceId = "100413", pathId = 1, deadGold = 12},
        ["sub_round:2"] = {num = 11, delayTime = 900, intervalTime = 1900, resourceId = "100413", pathId = 31, deadGold = 12},
        ["sub_round:3"] = {num = 11, delayTime = 1800, intervalTime = 1900, resourceId = "100413", pathId = 32, deadGold = 12},
        ["sub_round:4"] = {num = 3, delayTime = 2000, intervalTime = 4000, resourceId = "100107", pathId = 2, deadGold = 39},
        ["sub_round:5"] = {num = 2, delayTime = 32000, intervalTime = 2000, resourceId = "100107", pathId = 33, deadGold = 39}
    },
    ["round:9"] = {
        delayTime = 60000, award = 100, total = 10,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 15000, resourceId = "100411", pathId = 1, deadGold = 43},
        ["sub_round:2"] = {num = 4, delayTime = 4000, intervalTime = 10000, resourceId = "100206", pathId = 1, deadGold = 18},
        ["sub_round:3"] = {num = 3, delayTime = 9000, intervalTime = 7500, resourceId = "100206", pathId = 31, deadGold = 18},
        ["sub_round:4"] = {num = 3, delayTime = 14000, intervalTime = 7500, resourceId = "100206", pathId = 32, deadGold = 18},
        ["sub_round:5"] = {num = 4, delayTime = 10000, intervalTime = 6000, resourceId = "100413", pathId = 1, deadGold = 12},
        ["sub_round:6"] = {num = 4, delayTime = 13000, intervalTime = 6000, resourceId = "100413", pathId = 31, deadGold = 12},
        ["sub_round:7"] = {num = 4, delayTime = 16000, intervalTime = 6000, resourceId = "100413", pathId = 32, deadGold = 12},
        ["sub_round:8"] = {num = 3, delayTime = 4000, intervalTime = 8000, resourceId = "100107", pathId = 2, deadGold = 39},
        ["sub_round:9"] = {num = 2, delayTime = 8000, intervalTime = 8000, resourceId = "100107", pathId = 33, deadGold = 39},
        ["sub_round:10"] = {num = 1, delayTime = 8000, intervalTime = 1000, resourceId = "100101", pathId = 2, deadGold = 31}
    }
}

return monster


------------ WAVES A0007 ------------

local monster = {}

monster.objects = {
    total = 11,
    heroUpLevelLimit = {210, 320, 470, 710, 1070}, heroAddExp = 2, addMonsterHp = {104, 115},
    ["round:1"] = {
        delayTime = 44000, award = 0, total = 6,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 6700, resourceId = "100401", pathId = 1, deadGold = 6},
        ["sub_round:2"] = {num = 3, delayTime = 2200, intervalTime = 6700, resourceId = "100401", pathId = 31, deadGold = 6},
        ["sub_round:3"] = {num = 3, delayTime = 4400, intervalTime = 6700, resourceId = "100401", pathId = 32, deadGold = 6},
        ["sub_round:4"] = {num = 3, delayTime = 10000, intervalTime = 5100, resourceId = "100106", pathId = 1, deadGold = 4},
        ["sub_round:5"] = {num = 3, delayTime = 11700, intervalTime = 5100, resourceId = "100106", pathId = 31, deadGold = 4},
        ["sub_round:6"] = {num = 2, delayTime = 13400, intervalTime = 5100, resourceId = "100106", pathId = 32, deadGold = 4}
    },
    -- Mittenspiders: two to look at, then all of them
    ["round:2"] = {
        delayTime = 48000, award = 20, total = 4,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 3000, resourceId = "100413", pathId = 1, deadGold = 12},
        ["sub_round:2"] = {num = 4, delayTime = 13000, intervalTime = 4300, resourceId = "100413", pathId = 1, deadGold = 12},
        ["sub_round:3"] = {num = 3, delayTime = 14400, intervalTime = 4300, resourceId = "100413", pathId = 31, deadGold = 12},
        ["sub_round:4"] = {num = 3, delayTime = 15900, intervalTime = 4300, resourceId = "100413", pathId = 32, deadGold = 12}
    },
    -- The snowball comes alone, but for a few who cross over to the north
    ["round:3"] = {
        delayTime = 42000, award = 10, total = 3,
        ["sub_round:1"] = {num = 3, delayTime = 2000, intervalTime = 6900, resourceId = "100402", pathId = 2, deadGold = 10},
        ["sub_round:2"] = {num = 3, delayTime = 4300, intervalTime = 6900, resourceId = "100402", pathId = 33, deadGold = 10},
        ["sub_round:3"] = {num = 2, delayTime = 6600, intervalTime = 6900, resourceId = "100402", pathId = 34, deadGold = 10}
    },
    -- Both shores for the first time
    ["round:4"] = {
        delayTime = 50000, award = 25, total = 6,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 15600, resourceId = "100206", pathId = 2, deadGold = 18},
        ["sub_round:2"] = {num = 1, delayTime = 5200, intervalTime = 15600, resourceId = "100206", pathId = 33, deadGold = 18},
        ["sub_round:3"] = {num = 2, delayTime = 10400, intervalTime = 15600, resourceId = "100206", pathId = 34, deadGold = 18},
        ["sub_round:4"] = {num = 3, delayTime = 10000, intervalTime = 8000, resourceId = "100413", pathId = 1, deadGold = 12},
        ["sub_round:5"] = {num = 2, delayTime = 12700, intervalTime = 8000, resourceId = "100413", pathId = 31, deadGold = 12},
        ["sub_round:6"] = {num = 2, delayTime = 15300, intervalTime = 8000, resourceId = "100413", pathId = 32, deadGold = 12}
    },
    -- A Mothlancer over the north: its rider walks on
    ["round:5"] = {
        delayTime = 54000, award = 15, total = 3,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 16000, resourceId = "100203", pathId = 2, deadGold = 45},
        ["sub_round:2"] = {num = 5, delayTime = 8000, intervalTime = 3600, resourceId = "100401", pathId = 1, deadGold = 6},
        ["sub_round:3"] = {num = 5, delayTime = 9800, intervalTime = 3600, resourceId = "100401", pathId = 32, deadGold = 6}
    },
    ["round:6"] = {
        delayTime = 44000, award = 25, total = 5,
        ["sub_round:1"] = {num = 3, delayTime = 2000, intervalTime = 6000, resourceId = "100409", pathId = 1, deadGold = 13},
        ["sub_round:2"] = {num = 2, delayTime = 4000, intervalTime = 6000, resourceId = "100409", pathId = 31, deadGold = 13},
        ["sub_round:3"] = {num = 2, delayTime = 6000, intervalTime = 6000, resourceId = "100409", pathId = 32, deadGold = 13},
        ["sub_round:4"] = {num = 6, delayTime = 6000, intervalTime = 2700, resourceId = "100401", pathId = 2, deadGold = 6},
        ["sub_round:5"] = {num = 6, delayTime = 7350, intervalTime = 2700, resourceId = "100401", pathId = 34, deadGold = 6}
    },
    ["round:7"] = {
        delayTime = 56000, award = 40, total = 5,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 22000, resourceId = "100407", pathId = 1, deadGold = 62},
        ["sub_round:2"] = {num = 2, delayTime = 8000, intervalTime = 24000, resourceId = "100411", pathId = 1, deadGold = 43},
        ["sub_round:3"] = {num = 5, delayTime = 14000, intervalTime = 4000, resourceId = "100106", pathId = 2, deadGold = 4},
        ["sub_round:4"] = {num = 4, delayTime = 15300, intervalTime = 4000, resourceId = "100106", pathId = 33, deadGold = 4},
        ["sub_round:5"] = {num = 4, delayTime = 16700, intervalTime = 4000, resourceId = "100106", pathId = 34, deadGold = 4}
    },
    -- Mittenspiders round the whole lake, then ranks along the south
    ["round:8"] = {
        delayTime = 52000, award = 90, total = 8,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 4900, resourceId = "100413", pathId = 1, deadGold = 12},
        ["sub_round:2"] = {num = 4, delayTime = 1600, intervalTime = 4900, resourceId = "100413", pathId = 31, deadGold = 12},
        ["sub_round:3"] = {num = 3, delayTime = 3200, intervalTime = 4900, resourceId = "100413", pathId = 32, deadGold = 12},
        ["sub_round:4"] = {num = 4, delayTime = 6000, intervalTime = 4100, resourceId = "100413", pathId = 2, deadGold = 12},
        ["sub_round:5"] = {num = 4, delayTime = 7400, intervalTime = 4100, resourceId = "100413", pathId = 33, deadGold = 12},
        ["sub_round:6"] = {num = 1, delayTime = 8800, intervalTime = 4100, resourceId = "100413", pathId = 34, deadGold = 12},
        ["sub_round:7"] = {num = 8, delayTime = 16000, intervalTime = 1800, resourceId = "100302", pathId = 1, deadGold = 22},
        ["sub_round:8"] = {num = 8, delayTime = 16900, intervalTime = 1800, resourceId = "100302", pathId = 32, deadGold = 22}
    },
    ["round:9"] = {
        delayTime = 56000, award = 65, total = 7,
        ["sub_round:1"] = {num = 2, delayTime = 10000, intervalTime = 20000, resourceId = "100203", pathId = 33, deadGold = 45},
        ["sub_round:2"] = {num = 3, delayTime = 6000, intervalTime = 13000, resourceId = "100202", pathId = 1, deadGold = 14},
        ["sub_round:3"] = {num = 2, delayTime = 10300, intervalTime = 13000, resourceId = "100202", pathId = 31, deadGold = 14},
        ["sub_round:4"] = {num = 2, delayTime = 14700, intervalTime = 13000, resourceId = "100202", pathId = 32, deadGold = 14},
        ["sub_round:5"] = {num = 1, delayTime = 6000, intervalTime = 3000, resourceId = "100407", pathId = 2, deadGold = 62},
        ["sub_round:6"] = {num = 5, delayTime = 14000, intervalTime = 2600, resourceId = "100206", pathId = 1, deadGold = 18},
        ["sub_round:7"] = {num = 5, delayTime = 15300, intervalTime = 2600, resourceId = "100206", pathId = 32, deadGold = 18}
    },
    ["round:10"] = {
        delayTime = 56000, award = 120, total = 8,
        ["sub_round:1"] = {num = 2, delayTime = 2000, intervalTime = 7500, resourceId = "100102", pathId = 1, deadGold = 15},
        ["sub_round:2"] = {num = 2, delayTime = 4500, intervalTime = 7500, resourceId = "100102", pathId = 31, deadGold = 15},
        ["sub_round:3"] = {num = 1, delayTime = 7000, intervalTime = 7500, resourceId = "100102", pathId = 32, deadGold = 15},
        ["sub_round:4"] = {num = 4, delayTime = 4000, intervalTime = 6000, resourceId = "100407", pathId = 1, deadGold = 62},
        ["sub_round:5"] = {num = 10, delayTime = 5200, intervalTime = 2400, resourceId = "100206", pathId = 32, deadGold = 18},
        ["sub_round:6"] = {num = 8, delayTime = 8000, intervalTime = 2800, resourceId = "100402", pathId = 2, deadGold = 10},
        ["sub_round:7"] = {num = 5, delayTime = 20000, intervalTime = 1800, resourceId = "100302", pathId = 33, deadGold = 22},
        ["sub_round:8"] = {num = 5, delayTime = 20900, intervalTime = 1800, resourceId = "100302", pathId = 34, deadGold = 22}
    },
    -- All that came by the north comes by the south, and the other way round
    ["round:11"] = {
        delayTime = 60000, award = 245, total = 9,
        ["sub_round:1"] = {num = 7, delayTime = 0, intervalTime = 2200, resourceId = "100409", pathId = 2, deadGold = 13},
        ["sub_round:2"] = {num = 1, delayTime = 4000, intervalTime = 16000, resourceId = "100203", pathId = 1, deadGold = 45},
        ["sub_round:3"] = {num = 2, delayTime = 6000, intervalTime = 9000, resourceId = "100407", pathId = 1, deadGold = 62},
        ["sub_round:4"] = {num = 9, delayTime = 8000, intervalTime = 3600, resourceId = "100411", pathId = 33, deadGold = 43},
        ["sub_round:5"] = {num = 9, delayTime = 9800, intervalTime = 3600, resourceId = "100411", pathId = 34, deadGold = 43},
        ["sub_round:6"] = {num = 11, delayTime = 22000, intervalTime = 1800, resourceId = "100302", pathId = 1, deadGold = 22},
        ["sub_round:7"] = {num = 11, delayTime = 22900, intervalTime = 1800, resourceId = "100302", pathId = 32, deadGold = 22},
        ["sub_round:8"] = {num = 3, delayTime = 10000, intervalTime = 2400, resourceId = "100206", pathId = 1, deadGold = 18},
        ["sub_round:9"] = {num = 3, delayTime = 11200, intervalTime = 2400, resourceId = "100206", pathId = 31, deadGold = 18}
    }
}

return monster

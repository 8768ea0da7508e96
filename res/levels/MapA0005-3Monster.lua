
------------ WAVES A0005 ------------

-- deadGold, award and heroUpLevelLimit are written by scripts/balance.
local monster = {}

monster.objects = {
    total = 8,
    heroUpLevelLimit = {400, 590, 890, 1340}, heroAddExp = 2, addMonsterHp = {100, 130},
    -- A crowd to begin with
    ["round:1"] = {
        delayTime = 44000, award = 0, total = 6,
        ["sub_round:1"] = {num = 6, delayTime = 0, intervalTime = 4000, resourceId = "100401", pathId = 1, deadGold = 8},
        ["sub_round:2"] = {num = 6, delayTime = 1333, intervalTime = 4000, resourceId = "100401", pathId = 3, deadGold = 8},
        ["sub_round:3"] = {num = 6, delayTime = 2667, intervalTime = 4000, resourceId = "100401", pathId = 5, deadGold = 8},
        ["sub_round:4"] = {num = 5, delayTime = 10000, intervalTime = 3000, resourceId = "100106", pathId = 2, deadGold = 6},
        ["sub_round:5"] = {num = 5, delayTime = 11000, intervalTime = 3000, resourceId = "100106", pathId = 4, deadGold = 6},
        ["sub_round:6"] = {num = 4, delayTime = 12000, intervalTime = 3000, resourceId = "100106", pathId = 6, deadGold = 6}
    },
    -- Light and pots
    ["round:2"] = {
        delayTime = 46000, award = 50, total = 6,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 8000, resourceId = "100202", pathId = 1, deadGold = 17},
        ["sub_round:2"] = {num = 3, delayTime = 2667, intervalTime = 8000, resourceId = "100202", pathId = 3, deadGold = 17},
        ["sub_round:3"] = {num = 2, delayTime = 5333, intervalTime = 8000, resourceId = "100202", pathId = 5, deadGold = 17},
        ["sub_round:4"] = {num = 6, delayTime = 4000, intervalTime = 4800, resourceId = "100402", pathId = 2, deadGold = 12},
        ["sub_round:5"] = {num = 5, delayTime = 5600, intervalTime = 4800, resourceId = "100402", pathId = 4, deadGold = 12},
        ["sub_round:6"] = {num = 5, delayTime = 7200, intervalTime = 4800, resourceId = "100402", pathId = 6, deadGold = 12}
    },
    -- Ears without end
    ["round:3"] = {
        delayTime = 46000, award = 40, total = 6,
        ["sub_round:1"] = {num = 9, delayTime = 0, intervalTime = 2700, resourceId = "100106", pathId = 2, deadGold = 6},
        ["sub_round:2"] = {num = 9, delayTime = 900, intervalTime = 2700, resourceId = "100106", pathId = 4, deadGold = 6},
        ["sub_round:3"] = {num = 9, delayTime = 1800, intervalTime = 2700, resourceId = "100106", pathId = 6, deadGold = 6},
        ["sub_round:4"] = {num = 2, delayTime = 8000, intervalTime = 6000, resourceId = "100409", pathId = 1, deadGold = 16},
        ["sub_round:5"] = {num = 2, delayTime = 10000, intervalTime = 6000, resourceId = "100409", pathId = 3, deadGold = 16},
        ["sub_round:6"] = {num = 2, delayTime = 12000, intervalTime = 6000, resourceId = "100409", pathId = 5, deadGold = 16}
    },
    -- A squadron
    ["round:4"] = {
        delayTime = 50000, award = 120, total = 6,
        ["sub_round:1"] = {num = 5, delayTime = 0, intervalTime = 6000, resourceId = "100302", pathId = 2, deadGold = 27},
        ["sub_round:2"] = {num = 5, delayTime = 2000, intervalTime = 6000, resourceId = "100302", pathId = 4, deadGold = 27},
        ["sub_round:3"] = {num = 5, delayTime = 4000, intervalTime = 6000, resourceId = "100302", pathId = 6, deadGold = 27},
        ["sub_round:4"] = {num = 6, delayTime = 4000, intervalTime = 4200, resourceId = "100206", pathId = 1, deadGold = 22},
        ["sub_round:5"] = {num = 6, delayTime = 5400, intervalTime = 4200, resourceId = "100206", pathId = 3, deadGold = 22},
        ["sub_round:6"] = {num = 6, delayTime = 6800, intervalTime = 4200, resourceId = "100206", pathId = 5, deadGold = 22}
    },
    -- Above on one side, below on the other
    ["round:5"] = {
        delayTime = 50000, award = 110, total = 6,
        ["sub_round:1"] = {num = 6, delayTime = 0, intervalTime = 4600, resourceId = "100102", pathId = 1, deadGold = 18},
        ["sub_round:2"] = {num = 6, delayTime = 1533, intervalTime = 4600, resourceId = "100102", pathId = 3, deadGold = 18},
        ["sub_round:3"] = {num = 6, delayTime = 3067, intervalTime = 4600, resourceId = "100102", pathId = 5, deadGold = 18},
        ["sub_round:4"] = {num = 6, delayTime = 4000, intervalTime = 4200, resourceId = "100206", pathId = 2, deadGold = 22},
        ["sub_round:5"] = {num = 6, delayTime = 5400, intervalTime = 4200, resourceId = "100206", pathId = 4, deadGold = 22},
        ["sub_round:6"] = {num = 6, delayTime = 6800, intervalTime = 4200, resourceId = "100206", pathId = 6, deadGold = 22}
    },
    -- They change sides
    ["round:6"] = {
        delayTime = 52000, award = 170, total = 9,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 8000, resourceId = "100202", pathId = 2, deadGold = 17},
        ["sub_round:2"] = {num = 3, delayTime = 2667, intervalTime = 8000, resourceId = "100202", pathId = 4, deadGold = 17},
        ["sub_round:3"] = {num = 2, delayTime = 5333, intervalTime = 8000, resourceId = "100202", pathId = 6, deadGold = 17},
        ["sub_round:4"] = {num = 4, delayTime = 2000, intervalTime = 6000, resourceId = "100206", pathId = 2, deadGold = 22},
        ["sub_round:5"] = {num = 4, delayTime = 4000, intervalTime = 6000, resourceId = "100206", pathId = 4, deadGold = 22},
        ["sub_round:6"] = {num = 4, delayTime = 6000, intervalTime = 6000, resourceId = "100206", pathId = 6, deadGold = 22},
        ["sub_round:7"] = {num = 5, delayTime = 4000, intervalTime = 6500, resourceId = "100411", pathId = 1, deadGold = 53},
        ["sub_round:8"] = {num = 5, delayTime = 6167, intervalTime = 6500, resourceId = "100411", pathId = 3, deadGold = 53},
        ["sub_round:9"] = {num = 4, delayTime = 8333, intervalTime = 6500, resourceId = "100411", pathId = 5, deadGold = 53}
    },
    -- Mounts and lances
    ["round:7"] = {
        delayTime = 54000, award = 195, total = 6,
        ["sub_round:1"] = {num = 5, delayTime = 0, intervalTime = 6000, resourceId = "100411", pathId = 1, deadGold = 53},
        ["sub_round:2"] = {num = 5, delayTime = 2000, intervalTime = 6000, resourceId = "100411", pathId = 3, deadGold = 53},
        ["sub_round:3"] = {num = 4, delayTime = 4000, intervalTime = 6000, resourceId = "100411", pathId = 5, deadGold = 53},
        ["sub_round:4"] = {num = 7, delayTime = 4000, intervalTime = 4200, resourceId = "100302", pathId = 2, deadGold = 27},
        ["sub_round:5"] = {num = 7, delayTime = 5400, intervalTime = 4200, resourceId = "100302", pathId = 4, deadGold = 27},
        ["sub_round:6"] = {num = 7, delayTime = 6800, intervalTime = 4200, resourceId = "100302", pathId = 6, deadGold = 27}
    },
    -- Everybody who fits on the road
    ["round:8"] = {
        delayTime = 60000, award = 185, total = 12,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 4000, resourceId = "100106", pathId = 1, deadGold = 6},
        ["sub_round:2"] = {num = 4, delayTime = 1333, intervalTime = 4000, resourceId = "100106", pathId = 3, deadGold = 6},
        ["sub_round:3"] = {num = 4, delayTime = 2667, intervalTime = 4000, resourceId = "100106", pathId = 5, deadGold = 6},
        ["sub_round:4"] = {num = 2, delayTime = 4000, intervalTime = 8000, resourceId = "100202", pathId = 2, deadGold = 17},
        ["sub_round:5"] = {num = 2, delayTime = 6667, intervalTime = 8000, resourceId = "100202", pathId = 4, deadGold = 17},
        ["sub_round:6"] = {num = 1, delayTime = 9333, intervalTime = 8000, resourceId = "100202", pathId = 6, deadGold = 17},
        ["sub_round:7"] = {num = 4, delayTime = 10000, intervalTime = 6000, resourceId = "100302", pathId = 1, deadGold = 27},
        ["sub_round:8"] = {num = 4, delayTime = 12000, intervalTime = 6000, resourceId = "100302", pathId = 3, deadGold = 27},
        ["sub_round:9"] = {num = 4, delayTime = 14000, intervalTime = 6000, resourceId = "100302", pathId = 5, deadGold = 27},
        ["sub_round:10"] = {num = 5, delayTime = 4000, intervalTime = 6000, resourceId = "100411", pathId = 2, deadGold = 53},
        ["sub_round:11"] = {num = 5, delayTime = 6000, intervalTime = 6000, resourceId = "100411", pathId = 4, deadGold = 53},
        ["sub_round:12"] = {num = 4, delayTime = 8000, intervalTime = 6000, resourceId = "100411", pathId = 6, deadGold = 53}
    }
}

return monster

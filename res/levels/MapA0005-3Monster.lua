
------------ WAVES A0005 ------------

-- deadGold, award and heroUpLevelLimit are written by scripts/balance.
local monster = {}

monster.objects = {
    total = 8,
    heroUpLevelLimit = {390, 580, 870, 1300}, heroAddExp = 2, addMonsterHp = {100, 130},
    -- A crowd to begin with
    ["round:1"] = {
        delayTime = 44000, award = 0, total = 6,
        ["sub_round:1"] = {num = 6, delayTime = 0, intervalTime = 3700, resourceId = "100401", pathId = 1, deadGold = 8},
        ["sub_round:2"] = {num = 6, delayTime = 300, intervalTime = 3700, resourceId = "100401", pathId = 3, deadGold = 8},
        ["sub_round:3"] = {num = 6, delayTime = 600, intervalTime = 3700, resourceId = "100401", pathId = 5, deadGold = 8},
        ["sub_round:4"] = {num = 5, delayTime = 10000, intervalTime = 2800, resourceId = "100106", pathId = 2, deadGold = 6},
        ["sub_round:5"] = {num = 5, delayTime = 10300, intervalTime = 2800, resourceId = "100106", pathId = 4, deadGold = 6},
        ["sub_round:6"] = {num = 5, delayTime = 10600, intervalTime = 2800, resourceId = "100106", pathId = 6, deadGold = 6}
    },
    -- Light and pots
    ["round:2"] = {
        delayTime = 46000, award = 60, total = 6,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 6200, resourceId = "100202", pathId = 1, deadGold = 17},
        ["sub_round:2"] = {num = 4, delayTime = 300, intervalTime = 6200, resourceId = "100202", pathId = 3, deadGold = 17},
        ["sub_round:3"] = {num = 4, delayTime = 600, intervalTime = 6200, resourceId = "100202", pathId = 5, deadGold = 17},
        ["sub_round:4"] = {num = 5, delayTime = 4000, intervalTime = 4800, resourceId = "100402", pathId = 2, deadGold = 12},
        ["sub_round:5"] = {num = 5, delayTime = 4300, intervalTime = 4800, resourceId = "100402", pathId = 4, deadGold = 12},
        ["sub_round:6"] = {num = 5, delayTime = 4600, intervalTime = 4800, resourceId = "100402", pathId = 6, deadGold = 12}
    },
    -- Ears without end
    ["round:3"] = {
        delayTime = 46000, award = 50, total = 6,
        ["sub_round:1"] = {num = 13, delayTime = 0, intervalTime = 1900, resourceId = "100106", pathId = 2, deadGold = 6},
        ["sub_round:2"] = {num = 13, delayTime = 300, intervalTime = 1900, resourceId = "100106", pathId = 4, deadGold = 6},
        ["sub_round:3"] = {num = 13, delayTime = 600, intervalTime = 1900, resourceId = "100106", pathId = 6, deadGold = 6},
        ["sub_round:4"] = {num = 2, delayTime = 8000, intervalTime = 6000, resourceId = "100409", pathId = 1, deadGold = 16},
        ["sub_round:5"] = {num = 2, delayTime = 8300, intervalTime = 6000, resourceId = "100409", pathId = 3, deadGold = 16},
        ["sub_round:6"] = {num = 2, delayTime = 8600, intervalTime = 6000, resourceId = "100409", pathId = 5, deadGold = 16}
    },
    -- A squadron
    ["round:4"] = {
        delayTime = 50000, award = 95, total = 6,
        ["sub_round:1"] = {num = 5, delayTime = 0, intervalTime = 6000, resourceId = "100302", pathId = 2, deadGold = 27},
        ["sub_round:2"] = {num = 5, delayTime = 300, intervalTime = 6000, resourceId = "100302", pathId = 4, deadGold = 27},
        ["sub_round:3"] = {num = 5, delayTime = 600, intervalTime = 6000, resourceId = "100302", pathId = 6, deadGold = 27},
        ["sub_round:4"] = {num = 10, delayTime = 4000, intervalTime = 2500, resourceId = "100401", pathId = 1, deadGold = 8},
        ["sub_round:5"] = {num = 10, delayTime = 4300, intervalTime = 2500, resourceId = "100401", pathId = 3, deadGold = 8},
        ["sub_round:6"] = {num = 10, delayTime = 4600, intervalTime = 2500, resourceId = "100401", pathId = 5, deadGold = 8}
    },
    -- Above on one side, below on the other
    ["round:5"] = {
        delayTime = 50000, award = 110, total = 6,
        ["sub_round:1"] = {num = 6, delayTime = 0, intervalTime = 4600, resourceId = "100102", pathId = 1, deadGold = 18},
        ["sub_round:2"] = {num = 6, delayTime = 300, intervalTime = 4600, resourceId = "100102", pathId = 3, deadGold = 18},
        ["sub_round:3"] = {num = 6, delayTime = 600, intervalTime = 4600, resourceId = "100102", pathId = 5, deadGold = 18},
        ["sub_round:4"] = {num = 6, delayTime = 4000, intervalTime = 4000, resourceId = "100206", pathId = 2, deadGold = 22},
        ["sub_round:5"] = {num = 6, delayTime = 4300, intervalTime = 4000, resourceId = "100206", pathId = 4, deadGold = 22},
        ["sub_round:6"] = {num = 6, delayTime = 4600, intervalTime = 4000, resourceId = "100206", pathId = 6, deadGold = 22}
    },
    -- They change sides
    ["round:6"] = {
        delayTime = 52000, award = 150, total = 6,
        ["sub_round:1"] = {num = 9, delayTime = 0, intervalTime = 3400, resourceId = "100202", pathId = 2, deadGold = 17},
        ["sub_round:2"] = {num = 9, delayTime = 300, intervalTime = 3400, resourceId = "100202", pathId = 4, deadGold = 17},
        ["sub_round:3"] = {num = 9, delayTime = 600, intervalTime = 3400, resourceId = "100202", pathId = 6, deadGold = 17},
        ["sub_round:4"] = {num = 8, delayTime = 4000, intervalTime = 3200, resourceId = "100206", pathId = 1, deadGold = 22},
        ["sub_round:5"] = {num = 8, delayTime = 4300, intervalTime = 3200, resourceId = "100206", pathId = 3, deadGold = 22},
        ["sub_round:6"] = {num = 8, delayTime = 4600, intervalTime = 3200, resourceId = "100206", pathId = 5, deadGold = 22}
    },
    -- Mounts and lances
    ["round:7"] = {
        delayTime = 54000, award = 200, total = 5,
        ["sub_round:1"] = {num = 7, delayTime = 0, intervalTime = 4600, resourceId = "100411", pathId = 1, deadGold = 53},
        ["sub_round:2"] = {num = 6, delayTime = 2000, intervalTime = 4600, resourceId = "100411", pathId = 3, deadGold = 53},
        ["sub_round:3"] = {num = 8, delayTime = 4000, intervalTime = 3600, resourceId = "100302", pathId = 2, deadGold = 27},
        ["sub_round:4"] = {num = 8, delayTime = 4300, intervalTime = 3600, resourceId = "100302", pathId = 4, deadGold = 27},
        ["sub_round:5"] = {num = 8, delayTime = 4600, intervalTime = 3600, resourceId = "100302", pathId = 6, deadGold = 27}
    },
    -- Everybody who fits on the road
    ["round:8"] = {
        delayTime = 60000, award = 220, total = 9,
        ["sub_round:1"] = {num = 18, delayTime = 0, intervalTime = 1900, resourceId = "100106", pathId = 1, deadGold = 6},
        ["sub_round:2"] = {num = 18, delayTime = 300, intervalTime = 1900, resourceId = "100106", pathId = 3, deadGold = 6},
        ["sub_round:3"] = {num = 18, delayTime = 600, intervalTime = 1900, resourceId = "100106", pathId = 5, deadGold = 6},
        ["sub_round:4"] = {num = 8, delayTime = 4000, intervalTime = 4500, resourceId = "100202", pathId = 2, deadGold = 17},
        ["sub_round:5"] = {num = 8, delayTime = 4300, intervalTime = 4500, resourceId = "100202", pathId = 4, deadGold = 17},
        ["sub_round:6"] = {num = 8, delayTime = 4600, intervalTime = 4500, resourceId = "100202", pathId = 6, deadGold = 17},
        ["sub_round:7"] = {num = 9, delayTime = 10000, intervalTime = 5000, resourceId = "100302", pathId = 1, deadGold = 27},
        ["sub_round:8"] = {num = 9, delayTime = 10300, intervalTime = 5000, resourceId = "100302", pathId = 3, deadGold = 27},
        ["sub_round:9"] = {num = 9, delayTime = 10600, intervalTime = 5000, resourceId = "100302", pathId = 5, deadGold = 27}
    }
}

return monster

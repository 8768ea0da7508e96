
------------ WAVES A0015 ------------

local monster = {}

monster.objects = {
    total = 14,
    heroUpLevelLimit = {160, 230, 350, 530, 790, 1190, 1780}, heroAddExp = 2, addMonsterHp = {81, 91},
    -- The very first of all, once more
    ["round:1"] = {
        delayTime = 46000, award = 0, total = 6,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 5000, resourceId = "100401", pathId = 1, deadGold = 3},
        ["sub_round:2"] = {num = 4, delayTime = 250, intervalTime = 5000, resourceId = "100401", pathId = 2, deadGold = 3},
        ["sub_round:3"] = {num = 1, delayTime = 20000, intervalTime = 1000, resourceId = "100401", pathId = 51, deadGold = 3},
        ["sub_round:4"] = {num = 1, delayTime = 20250, intervalTime = 1000, resourceId = "100401", pathId = 1, deadGold = 3},
        ["sub_round:5"] = {num = 1, delayTime = 20000, intervalTime = 1000, resourceId = "100401", pathId = 2, deadGold = 3},
        ["sub_round:6"] = {num = 1, delayTime = 20250, intervalTime = 1000, resourceId = "100401", pathId = 52, deadGold = 3}
    },
    ["round:2"] = {
        delayTime = 46000, award = 10, total = 4,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 4800, resourceId = "100206", pathId = 1, deadGold = 8},
        ["sub_round:2"] = {num = 2, delayTime = 2400, intervalTime = 4800, resourceId = "100206", pathId = 2, deadGold = 8},
        ["sub_round:3"] = {num = 5, delayTime = 12000, intervalTime = 2400, resourceId = "100106", pathId = 51, deadGold = 2},
        ["sub_round:4"] = {num = 5, delayTime = 13200, intervalTime = 2400, resourceId = "100106", pathId = 52, deadGold = 2}
    },
    ["round:3"] = {
        delayTime = 50000, award = 10, total = 3,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 10000, resourceId = "100203", pathId = 1, deadGold = 19},
        ["sub_round:2"] = {num = 3, delayTime = 4000, intervalTime = 4000, resourceId = "100402", pathId = 1, deadGold = 4},
        ["sub_round:3"] = {num = 3, delayTime = 4250, intervalTime = 4000, resourceId = "100402", pathId = 2, deadGold = 4}
    },
    -- It charges heroes: keep them apart
    ["round:4"] = {
        delayTime = 54000, award = 15, total = 3,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 1000, resourceId = "100410", pathId = 52, deadGold = 93},
        ["sub_round:2"] = {num = 2, delayTime = 14000, intervalTime = 3000, resourceId = "100401", pathId = 1, deadGold = 3},
        ["sub_round:3"] = {num = 2, delayTime = 15500, intervalTime = 3000, resourceId = "100401", pathId = 2, deadGold = 3}
    },
    ["round:5"] = {
        delayTime = 46000, award = 10, total = 4,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 6000, resourceId = "100403", pathId = 1, deadGold = 9},
        ["sub_round:2"] = {num = 2, delayTime = 250, intervalTime = 6000, resourceId = "100403", pathId = 2, deadGold = 9},
        ["sub_round:3"] = {num = 3, delayTime = 10000, intervalTime = 2000, resourceId = "100409", pathId = 51, deadGold = 6},
        ["sub_round:4"] = {num = 3, delayTime = 11000, intervalTime = 2000, resourceId = "100409", pathId = 52, deadGold = 6}
    },
    -- The short road opens
    ["round:6"] = {
        delayTime = 50000, award = 15, total = 5,
        ["sub_round:1"] = {num = 6, delayTime = 8000, intervalTime = 1200, resourceId = "100106", pathId = 3, deadGold = 2},
        ["sub_round:2"] = {num = 3, delayTime = 0, intervalTime = 4000, resourceId = "100206", pathId = 1, deadGold = 8},
        ["sub_round:3"] = {num = 3, delayTime = 250, intervalTime = 4000, resourceId = "100206", pathId = 2, deadGold = 8},
        ["sub_round:4"] = {num = 2, delayTime = 14000, intervalTime = 4000, resourceId = "100206", pathId = 1, deadGold = 8},
        ["sub_round:5"] = {num = 2, delayTime = 14250, intervalTime = 4000, resourceId = "100206", pathId = 2, deadGold = 8}
    },
    -- Small, until somebody mentions it
    ["round:7"] = {
        delayTime = 54000, award = 25, total = 5,
        ["sub_round:1"] = {num = 5, delayTime = 2000, intervalTime = 5000, resourceId = "100205", pathId = 1, deadGold = 21},
        ["sub_round:2"] = {num = 3, delayTime = 0, intervalTime = 3000, resourceId = "100402", pathId = 51, deadGold = 4},
        ["sub_round:3"] = {num = 3, delayTime = 1500, intervalTime = 3000, resourceId = "100402", pathId = 52, deadGold = 4},
        ["sub_round:4"] = {num = 3, delayTime = 14000, intervalTime = 3000, resourceId = "100402", pathId = 51, deadGold = 4},
        ["sub_round:5"] = {num = 3, delayTime = 15500, intervalTime = 3000, resourceId = "100402", pathId = 52, deadGold = 4}
    },
    -- Horns before, soup behind
    ["round:8"] = {
        delayTime = 54000, award = 25, total = 2,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 5000, resourceId = "100414", pathId = 52, deadGold = 63},
        ["sub_round:2"] = {num = 2, delayTime = 5000, intervalTime = 8000, resourceId = "100408", pathId = 1, deadGold = 20}
    },
    -- Beams from the short road
    ["round:9"] = {
        delayTime = 56000, award = 50, total = 7,
        ["sub_round:1"] = {num = 4, delayTime = 8000, intervalTime = 4000, resourceId = "100202", pathId = 3, deadGold = 6},
        ["sub_round:2"] = {num = 3, delayTime = 0, intervalTime = 3200, resourceId = "100409", pathId = 51, deadGold = 6},
        ["sub_round:3"] = {num = 3, delayTime = 1600, intervalTime = 3200, resourceId = "100409", pathId = 52, deadGold = 6},
        ["sub_round:4"] = {num = 3, delayTime = 4000, intervalTime = 5200, resourceId = "100206", pathId = 1, deadGold = 8},
        ["sub_round:5"] = {num = 2, delayTime = 6600, intervalTime = 5200, resourceId = "100206", pathId = 2, deadGold = 8},
        ["sub_round:6"] = {num = 6, delayTime = 12000, intervalTime = 3200, resourceId = "100205", pathId = 1, deadGold = 21},
        ["sub_round:7"] = {num = 5, delayTime = 13600, intervalTime = 3200, resourceId = "100205", pathId = 52, deadGold = 21}
    },
    ["round:10"] = {
        delayTime = 56000, award = 35, total = 4,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 5000, resourceId = "100105", pathId = 1, deadGold = 23},
        ["sub_round:2"] = {num = 4, delayTime = 250, intervalTime = 5000, resourceId = "100105", pathId = 2, deadGold = 23},
        ["sub_round:3"] = {num = 4, delayTime = 10000, intervalTime = 3000, resourceId = "100102", pathId = 51, deadGold = 6},
        ["sub_round:4"] = {num = 4, delayTime = 11500, intervalTime = 3000, resourceId = "100102", pathId = 52, deadGold = 6}
    },
    -- Ploughs to the sound of drums
    ["round:11"] = {
        delayTime = 58000, award = 35, total = 4,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 14000, resourceId = "100410", pathId = 52, deadGold = 93},
        ["sub_round:2"] = {num = 1, delayTime = 4000, intervalTime = 12000, resourceId = "100415", pathId = 2, deadGold = 24},
        ["sub_round:3"] = {num = 3, delayTime = 10000, intervalTime = 2000, resourceId = "100402", pathId = 51, deadGold = 4},
        ["sub_round:4"] = {num = 3, delayTime = 11000, intervalTime = 2000, resourceId = "100402", pathId = 52, deadGold = 4}
    },
    ["round:12"] = {
        delayTime = 66000, award = 85, total = 6,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 6000, resourceId = "100205", pathId = 1, deadGold = 21},
        ["sub_round:2"] = {num = 3, delayTime = 3000, intervalTime = 6000, resourceId = "100205", pathId = 2, deadGold = 21},
        ["sub_round:3"] = {num = 1, delayTime = 4000, intervalTime = 12000, resourceId = "100103", pathId = 1, deadGold = 29},
        ["sub_round:4"] = {num = 4, delayTime = 14000, intervalTime = 2000, resourceId = "100413", pathId = 3, deadGold = 5},
        ["sub_round:5"] = {num = 9, delayTime = 6000, intervalTime = 3800, resourceId = "100105", pathId = 1, deadGold = 23},
        ["sub_round:6"] = {num = 8, delayTime = 7900, intervalTime = 3800, resourceId = "100105", pathId = 52, deadGold = 23}
    },
    -- The calm before him
    ["round:13"] = {
        delayTime = 46000, award = 15, total = 5,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 8000, resourceId = "100402", pathId = 51, deadGold = 4},
        ["sub_round:2"] = {num = 2, delayTime = 2000, intervalTime = 8000, resourceId = "100402", pathId = 2, deadGold = 4},
        ["sub_round:3"] = {num = 2, delayTime = 4000, intervalTime = 8000, resourceId = "100402", pathId = 1, deadGold = 4},
        ["sub_round:4"] = {num = 2, delayTime = 6000, intervalTime = 8000, resourceId = "100402", pathId = 52, deadGold = 4},
        ["sub_round:5"] = {num = 1, delayTime = 6000, intervalTime = 2500, resourceId = "100414", pathId = 1, deadGold = 63}
    },
    -- The Demara comes home. The short road stays empty until he is half-way
    ["round:14"] = {
        delayTime = 60000, award = 165, total = 9,
        ["sub_round:1"] = {num = 1, delayTime = 2000, intervalTime = 1000, resourceId = "100505", pathId = 52, deadGold = 564},
        ["sub_round:2"] = {num = 3, delayTime = 22000, intervalTime = 5400, resourceId = "100105", pathId = 51, deadGold = 23},
        ["sub_round:3"] = {num = 3, delayTime = 23800, intervalTime = 5400, resourceId = "100105", pathId = 1, deadGold = 23},
        ["sub_round:4"] = {num = 3, delayTime = 25600, intervalTime = 5400, resourceId = "100105", pathId = 2, deadGold = 23},
        ["sub_round:5"] = {num = 5, delayTime = 34000, intervalTime = 5200, resourceId = "100411", pathId = 52, deadGold = 18},
        ["sub_round:6"] = {num = 4, delayTime = 36600, intervalTime = 5200, resourceId = "100411", pathId = 1, deadGold = 18},
        ["sub_round:7"] = {num = 4, delayTime = 39200, intervalTime = 5200, resourceId = "100411", pathId = 2, deadGold = 18},
        ["sub_round:8"] = {num = 8, delayTime = 60000, intervalTime = 1500, resourceId = "100106", pathId = 3, deadGold = 2},
        ["sub_round:9"] = {num = 3, delayTime = 64000, intervalTime = 5000, resourceId = "100407", pathId = 3, deadGold = 26}
    }
}

return monster

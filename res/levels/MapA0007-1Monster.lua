
------------ WAVES A0007 ------------

local monster = {}

monster.objects = {
    total = 11,
    heroUpLevelLimit = {180, 260, 400, 590, 890}, heroAddExp = 2, addMonsterHp = {110, 128},
    ["round:1"] = {
        delayTime = 44000, award = 0, total = 6,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 8550, resourceId = "100401", pathId = 1, deadGold = 7},
        ["sub_round:2"] = {num = 3, delayTime = 2850, intervalTime = 8550, resourceId = "100401", pathId = 31, deadGold = 7},
        ["sub_round:3"] = {num = 2, delayTime = 5700, intervalTime = 8550, resourceId = "100401", pathId = 32, deadGold = 7},
        ["sub_round:4"] = {num = 2, delayTime = 10000, intervalTime = 7200, resourceId = "100106", pathId = 1, deadGold = 5},
        ["sub_round:5"] = {num = 2, delayTime = 12400, intervalTime = 7200, resourceId = "100106", pathId = 31, deadGold = 5},
        ["sub_round:6"] = {num = 2, delayTime = 14800, intervalTime = 7200, resourceId = "100106", pathId = 32, deadGold = 5}
    },
    -- Mittenspiders: two to look at, then all of them
    ["round:2"] = {
        delayTime = 48000, award = 20, total = 4,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 3000, resourceId = "100413", pathId = 1, deadGold = 15},
        ["sub_round:2"] = {num = 3, delayTime = 13000, intervalTime = 6450, resourceId = "100413", pathId = 1, deadGold = 15},
        ["sub_round:3"] = {num = 2, delayTime = 15150, intervalTime = 6450, resourceId = "100413", pathId = 31, deadGold = 15},
        ["sub_round:4"] = {num = 2, delayTime = 17300, intervalTime = 6450, resourceId = "100413", pathId = 32, deadGold = 15}
    },
    -- The snowball comes alone, but for a few who cross over to the north
    ["round:3"] = {
        delayTime = 42000, award = 10, total = 3,
        ["sub_round:1"] = {num = 2, delayTime = 2000, intervalTime = 9600, resourceId = "100402", pathId = 2, deadGold = 12},
        ["sub_round:2"] = {num = 2, delayTime = 5200, intervalTime = 9600, resourceId = "100402", pathId = 33, deadGold = 12},
        ["sub_round:3"] = {num = 2, delayTime = 8400, intervalTime = 9600, resourceId = "100402", pathId = 34, deadGold = 12}
    },
    -- Both shores for the first time
    ["round:4"] = {
        delayTime = 50000, award = 20, total = 6,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 23400, resourceId = "100206", pathId = 2, deadGold = 22},
        ["sub_round:2"] = {num = 1, delayTime = 7800, intervalTime = 23400, resourceId = "100206", pathId = 33, deadGold = 22},
        ["sub_round:3"] = {num = 1, delayTime = 15600, intervalTime = 23400, resourceId = "100206", pathId = 34, deadGold = 22},
        ["sub_round:4"] = {num = 2, delayTime = 10000, intervalTime = 12000, resourceId = "100413", pathId = 1, deadGold = 15},
        ["sub_round:5"] = {num = 2, delayTime = 14000, intervalTime = 12000, resourceId = "100413", pathId = 31, deadGold = 15},
        ["sub_round:6"] = {num = 1, delayTime = 18000, intervalTime = 12000, resourceId = "100413", pathId = 32, deadGold = 15}
    },
    -- A Mothlancer over the north: its rider walks on
    ["round:5"] = {
        delayTime = 47000, award = 15, total = 3,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 16000, resourceId = "100203", pathId = 2, deadGold = 54},
        ["sub_round:2"] = {num = 4, delayTime = 8000, intervalTime = 4600, resourceId = "100401", pathId = 1, deadGold = 7},
        ["sub_round:3"] = {num = 4, delayTime = 10300, intervalTime = 4600, resourceId = "100401", pathId = 32, deadGold = 7}
    },
    ["round:6"] = {
        delayTime = 41000, award = 25, total = 5,
        ["sub_round:1"] = {num = 3, delayTime = 2000, intervalTime = 6000, resourceId = "100409", pathId = 1, deadGold = 15},
        ["sub_round:2"] = {num = 2, delayTime = 4000, intervalTime = 6000, resourceId = "100409", pathId = 31, deadGold = 15},
        ["sub_round:3"] = {num = 2, delayTime = 6000, intervalTime = 6000, resourceId = "100409", pathId = 32, deadGold = 15},
        ["sub_round:4"] = {num = 5, delayTime = 6000, intervalTime = 3700, resourceId = "100401", pathId = 2, deadGold = 7},
        ["sub_round:5"] = {num = 4, delayTime = 7850, intervalTime = 3700, resourceId = "100401", pathId = 34, deadGold = 7}
    },
    ["round:7"] = {
        delayTime = 56000, award = 50, total = 5,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 22000, resourceId = "100407", pathId = 1, deadGold = 74},
        ["sub_round:2"] = {num = 2, delayTime = 8000, intervalTime = 24000, resourceId = "100411", pathId = 1, deadGold = 52},
        ["sub_round:3"] = {num = 5, delayTime = 14000, intervalTime = 3750, resourceId = "100106", pathId = 2, deadGold = 5},
        ["sub_round:4"] = {num = 5, delayTime = 15250, intervalTime = 3750, resourceId = "100106", pathId = 33, deadGold = 5},
        ["sub_round:5"] = {num = 4, delayTime = 16500, intervalTime = 3750, resourceId = "100106", pathId = 34, deadGold = 5}
    },
    -- Mittenspiders round the whole lake, then ranks along the south
    ["round:8"] = {
        delayTime = 52000, award = 80, total = 8,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 9750, resourceId = "100413", pathId = 1, deadGold = 15},
        ["sub_round:2"] = {num = 2, delayTime = 3250, intervalTime = 9750, resourceId = "100413", pathId = 31, deadGold = 15},
        ["sub_round:3"] = {num = 2, delayTime = 6500, intervalTime = 9750, resourceId = "100413", pathId = 32, deadGold = 15},
        ["sub_round:4"] = {num = 2, delayTime = 6000, intervalTime = 6600, resourceId = "100413", pathId = 2, deadGold = 15},
        ["sub_round:5"] = {num = 2, delayTime = 8200, intervalTime = 6600, resourceId = "100413", pathId = 33, deadGold = 15},
        ["sub_round:6"] = {num = 2, delayTime = 10400, intervalTime = 6600, resourceId = "100413", pathId = 34, deadGold = 15},
        ["sub_round:7"] = {num = 4, delayTime = 16000, intervalTime = 4500, resourceId = "100411", pathId = 1, deadGold = 52},
        ["sub_round:8"] = {num = 3, delayTime = 18250, intervalTime = 4500, resourceId = "100411", pathId = 32, deadGold = 52}
    },
    ["round:9"] = {
        delayTime = 56000, award = 75, total = 7,
        ["sub_round:1"] = {num = 2, delayTime = 10000, intervalTime = 20000, resourceId = "100203", pathId = 33, deadGold = 54},
        ["sub_round:2"] = {num = 3, delayTime = 6000, intervalTime = 11100, resourceId = "100202", pathId = 1, deadGold = 16},
        ["sub_round:3"] = {num = 3, delayTime = 9700, intervalTime = 11100, resourceId = "100202", pathId = 31, deadGold = 16},
        ["sub_round:4"] = {num = 2, delayTime = 13400, intervalTime = 11100, resourceId = "100202", pathId = 32, deadGold = 16},
        ["sub_round:5"] = {num = 1, delayTime = 6000, intervalTime = 3000, resourceId = "100407", pathId = 2, deadGold = 74},
        ["sub_round:6"] = {num = 5, delayTime = 14000, intervalTime = 2900, resourceId = "100206", pathId = 1, deadGold = 22},
        ["sub_round:7"] = {num = 4, delayTime = 15450, intervalTime = 2900, resourceId = "100206", pathId = 32, deadGold = 22}
    },
    ["round:10"] = {
        delayTime = 56000, award = 135, total = 8,
        ["sub_round:1"] = {num = 2, delayTime = 2000, intervalTime = 7500, resourceId = "100102", pathId = 1, deadGold = 18},
        ["sub_round:2"] = {num = 2, delayTime = 4500, intervalTime = 7500, resourceId = "100102", pathId = 31, deadGold = 18},
        ["sub_round:3"] = {num = 1, delayTime = 7000, intervalTime = 7500, resourceId = "100102", pathId = 32, deadGold = 18},
        ["sub_round:4"] = {num = 4, delayTime = 4000, intervalTime = 6000, resourceId = "100407", pathId = 1, deadGold = 74},
        ["sub_round:5"] = {num = 9, delayTime = 5200, intervalTime = 2700, resourceId = "100206", pathId = 32, deadGold = 22},
        ["sub_round:6"] = {num = 3, delayTime = 8000, intervalTime = 9800, resourceId = "100206", pathId = 2, deadGold = 22},
        ["sub_round:7"] = {num = 3, delayTime = 20000, intervalTime = 4000, resourceId = "100411", pathId = 33, deadGold = 52},
        ["sub_round:8"] = {num = 2, delayTime = 22000, intervalTime = 4000, resourceId = "100411", pathId = 34, deadGold = 52}
    },
    -- All that came by the north comes by the south, and the other way round
    ["round:11"] = {
        delayTime = 60000, award = 200, total = 8,
        ["sub_round:1"] = {num = 7, delayTime = 0, intervalTime = 2200, resourceId = "100409", pathId = 2, deadGold = 15},
        ["sub_round:2"] = {num = 1, delayTime = 4000, intervalTime = 16000, resourceId = "100203", pathId = 1, deadGold = 54},
        ["sub_round:3"] = {num = 1, delayTime = 6000, intervalTime = 9000, resourceId = "100407", pathId = 1, deadGold = 74},
        ["sub_round:4"] = {num = 7, delayTime = 8000, intervalTime = 5100, resourceId = "100411", pathId = 33, deadGold = 52},
        ["sub_round:5"] = {num = 6, delayTime = 10550, intervalTime = 5100, resourceId = "100411", pathId = 34, deadGold = 52},
        ["sub_round:6"] = {num = 4, delayTime = 22000, intervalTime = 6300, resourceId = "100411", pathId = 1, deadGold = 52},
        ["sub_round:7"] = {num = 3, delayTime = 25150, intervalTime = 6300, resourceId = "100411", pathId = 32, deadGold = 52},
        ["sub_round:8"] = {num = 1, delayTime = 10000, intervalTime = 1200, resourceId = "100407", pathId = 1, deadGold = 74}
    }
}

return monster

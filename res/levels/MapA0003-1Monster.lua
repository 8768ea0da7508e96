
------------ WAVES A0003 ------------

local monster = {}

monster.objects = {
    total = 9,
    heroUpLevelLimit = {710, 1070, 1600}, heroAddExp = 2, addMonsterHp = {100, 135},
    ["round:1"] = {
        delayTime = 42000, award = 0, total = 2,
        ["sub_round:1"] = {num = 14, delayTime = 0, intervalTime = 1400, resourceId = "100401", pathId = 1, deadGold = 9},
        ["sub_round:2"] = {num = 10, delayTime = 12000, intervalTime = 900, resourceId = "100106", pathId = 61, deadGold = 7}
    },
    ["round:2"] = {
        delayTime = 45000, award = 45, total = 2,
        ["sub_round:1"] = {num = 8, delayTime = 0, intervalTime = 2300, resourceId = "100206", pathId = 51, deadGold = 28},
        ["sub_round:2"] = {num = 6, delayTime = 6000, intervalTime = 2400, resourceId = "100201", pathId = 61, deadGold = 13}
    },
    -- Sackbrutes: slow, thick, and two lives each
    ["round:3"] = {
        delayTime = 48000, award = 45, total = 3,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 7000, resourceId = "100101", pathId = 1, deadGold = 47},
        ["sub_round:2"] = {num = 9, delayTime = 4000, intervalTime = 2400, resourceId = "100401", pathId = 61, deadGold = 9},
        ["sub_round:3"] = {num = 9, delayTime = 5200, intervalTime = 2400, resourceId = "100401", pathId = 51, deadGold = 9}
    },
    ["round:4"] = {
        delayTime = 48000, award = 45, total = 2,
        ["sub_round:1"] = {num = 14, delayTime = 0, intervalTime = 1300, resourceId = "100301", pathId = 61, deadGold = 9},
        ["sub_round:2"] = {num = 12, delayTime = 5000, intervalTime = 1900, resourceId = "100402", pathId = 2, deadGold = 15}
    },
    -- Piebiters eat when they are half beaten
    ["round:5"] = {
        delayTime = 50000, award = 65, total = 3,
        ["sub_round:1"] = {num = 8, delayTime = 0, intervalTime = 2500, resourceId = "100403", pathId = 1, deadGold = 30},
        ["sub_round:2"] = {num = 16, delayTime = 8000, intervalTime = 900, resourceId = "100106", pathId = 2, deadGold = 7},
        ["sub_round:3"] = {num = 7, delayTime = 12000, intervalTime = 2400, resourceId = "100201", pathId = 52, deadGold = 13}
    },
    ["round:6"] = {
        delayTime = 57500, award = 180, total = 6,
        ["sub_round:1"] = {num = 7, delayTime = 0, intervalTime = 3600, resourceId = "100206", pathId = 51, deadGold = 28},
        ["sub_round:2"] = {num = 7, delayTime = 1800, intervalTime = 3600, resourceId = "100206", pathId = 61, deadGold = 28},
        ["sub_round:3"] = {num = 4, delayTime = 4000, intervalTime = 6500, resourceId = "100101", pathId = 2, deadGold = 47},
        ["sub_round:4"] = {num = 14, delayTime = 14000, intervalTime = 1300, resourceId = "100301", pathId = 1, deadGold = 9},
        ["sub_round:5"] = {num = 8, delayTime = 24000, intervalTime = 1800, resourceId = "100403", pathId = 1, deadGold = 30},
        ["sub_round:6"] = {num = 8, delayTime = 24900, intervalTime = 1800, resourceId = "100403", pathId = 62, deadGold = 30}
    },
    ["round:7"] = {
        delayTime = 56000, award = 190, total = 6,
        ["sub_round:1"] = {num = 11, delayTime = 0, intervalTime = 2300, resourceId = "100403", pathId = 1, deadGold = 30},
        ["sub_round:2"] = {num = 8, delayTime = 3000, intervalTime = 3400, resourceId = "100402", pathId = 2, deadGold = 15},
        ["sub_round:3"] = {num = 8, delayTime = 4700, intervalTime = 3400, resourceId = "100402", pathId = 62, deadGold = 15},
        ["sub_round:4"] = {num = 21, delayTime = 16000, intervalTime = 900, resourceId = "100106", pathId = 52, deadGold = 7},
        ["sub_round:5"] = {num = 10, delayTime = 6000, intervalTime = 2000, resourceId = "100206", pathId = 51, deadGold = 28},
        ["sub_round:6"] = {num = 10, delayTime = 7000, intervalTime = 2000, resourceId = "100206", pathId = 61, deadGold = 28}
    },
    ["round:8"] = {
        delayTime = 66000, award = 295, total = 6,
        ["sub_round:1"] = {num = 7, delayTime = 0, intervalTime = 4200, resourceId = "100101", pathId = 61, deadGold = 47},
        ["sub_round:2"] = {num = 14, delayTime = 4000, intervalTime = 2000, resourceId = "100206", pathId = 2, deadGold = 28},
        ["sub_round:3"] = {num = 9, delayTime = 8000, intervalTime = 2500, resourceId = "100201", pathId = 51, deadGold = 13},
        ["sub_round:4"] = {num = 18, delayTime = 14000, intervalTime = 1200, resourceId = "100301", pathId = 62, deadGold = 9},
        ["sub_round:5"] = {num = 16, delayTime = 19000, intervalTime = 1800, resourceId = "100403", pathId = 1, deadGold = 30},
        ["sub_round:6"] = {num = 16, delayTime = 19900, intervalTime = 1800, resourceId = "100403", pathId = 62, deadGold = 30}
    },
    -- The Dark Warlord and his friends
    ["round:9"] = {
        delayTime = 60000, award = 325, total = 8,
        ["sub_round:1"] = {num = 1, delayTime = 3000, intervalTime = 1000, resourceId = "100502", pathId = 1, deadGold = 447},
        ["sub_round:2"] = {num = 12, delayTime = 0, intervalTime = 2200, resourceId = "100401", pathId = 2, deadGold = 9},
        ["sub_round:3"] = {num = 12, delayTime = 1100, intervalTime = 2200, resourceId = "100401", pathId = 52, deadGold = 9},
        ["sub_round:4"] = {num = 8, delayTime = 16000, intervalTime = 2600, resourceId = "100403", pathId = 61, deadGold = 30},
        ["sub_round:5"] = {num = 14, delayTime = 20000, intervalTime = 1900, resourceId = "100402", pathId = 62, deadGold = 15},
        ["sub_round:6"] = {num = 16, delayTime = 32000, intervalTime = 1200, resourceId = "100301", pathId = 51, deadGold = 9},
        ["sub_round:7"] = {num = 16, delayTime = 6000, intervalTime = 2000, resourceId = "100206", pathId = 51, deadGold = 28},
        ["sub_round:8"] = {num = 16, delayTime = 7000, intervalTime = 2000, resourceId = "100206", pathId = 61, deadGold = 28}
    }
}

return monster

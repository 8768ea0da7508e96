
------------ WAVES A0002 ------------

local monster = {}

monster.objects = {
    total = 8,
    heroUpLevelLimit = {210, 320, 480}, heroAddExp = 2, addMonsterHp = {100, 140},
    ["round:1"] = {
        delayTime = 42000, award = 0, total = 2,
        ["sub_round:1"] = {num = 11, delayTime = 0, intervalTime = 1500, resourceId = "100401", pathId = 1, deadGold = 10},
        ["sub_round:2"] = {num = 6, delayTime = 12000, intervalTime = 1000, resourceId = "100106", pathId = 2, deadGold = 8}
    },
    -- Turnipults throw at heroes
    ["round:2"] = {
        delayTime = 45000, award = 25, total = 2,
        ["sub_round:1"] = {num = 5, delayTime = 0, intervalTime = 2500, resourceId = "100201", pathId = 1, deadGold = 14},
        ["sub_round:2"] = {num = 10, delayTime = 4000, intervalTime = 1400, resourceId = "100401", pathId = 2, deadGold = 10}
    },
    -- Sockbats: only arrows and magic reach them
    ["round:3"] = {
        delayTime = 45000, award = 25, total = 2,
        ["sub_round:1"] = {num = 9, delayTime = 0, intervalTime = 1200, resourceId = "100301", pathId = 1, deadGold = 10},
        ["sub_round:2"] = {num = 10, delayTime = 10000, intervalTime = 800, resourceId = "100106", pathId = 2, deadGold = 8}
    },
    ["round:4"] = {
        delayTime = 48000, award = 45, total = 3,
        ["sub_round:1"] = {num = 9, delayTime = 0, intervalTime = 1800, resourceId = "100402", pathId = 1, deadGold = 15},
        ["sub_round:2"] = {num = 5, delayTime = 8000, intervalTime = 2200, resourceId = "100201", pathId = 2, deadGold = 14},
        ["sub_round:3"] = {num = 9, delayTime = 14000, intervalTime = 1100, resourceId = "100401", pathId = 1, deadGold = 10}
    },
    -- Footriders want a hero in their way
    ["round:5"] = {
        delayTime = 48000, award = 50, total = 3,
        ["sub_round:1"] = {num = 6, delayTime = 0, intervalTime = 2500, resourceId = "100206", pathId = 1, deadGold = 26},
        ["sub_round:2"] = {num = 11, delayTime = 6000, intervalTime = 1100, resourceId = "100301", pathId = 2, deadGold = 10},
        ["sub_round:3"] = {num = 10, delayTime = 12000, intervalTime = 800, resourceId = "100106", pathId = 1, deadGold = 8}
    },
    ["round:6"] = {
        delayTime = 50000, award = 60, total = 3,
        ["sub_round:1"] = {num = 12, delayTime = 0, intervalTime = 1400, resourceId = "100402", pathId = 1, deadGold = 15},
        ["sub_round:2"] = {num = 7, delayTime = 4000, intervalTime = 2000, resourceId = "100201", pathId = 2, deadGold = 14},
        ["sub_round:3"] = {num = 14, delayTime = 14000, intervalTime = 700, resourceId = "100106", pathId = 2, deadGold = 8}
    },
    ["round:7"] = {
        delayTime = 52000, award = 80, total = 3,
        ["sub_round:1"] = {num = 10, delayTime = 0, intervalTime = 1900, resourceId = "100206", pathId = 1, deadGold = 26},
        ["sub_round:2"] = {num = 16, delayTime = 4000, intervalTime = 1000, resourceId = "100301", pathId = 2, deadGold = 10},
        ["sub_round:3"] = {num = 8, delayTime = 10000, intervalTime = 1600, resourceId = "100402", pathId = 2, deadGold = 15}
    },
    -- Everybody
    ["round:8"] = {
        delayTime = 52000, award = 115, total = 4,
        ["sub_round:1"] = {num = 12, delayTime = 0, intervalTime = 1500, resourceId = "100206", pathId = 1, deadGold = 26},
        ["sub_round:2"] = {num = 18, delayTime = 2000, intervalTime = 900, resourceId = "100401", pathId = 2, deadGold = 10},
        ["sub_round:3"] = {num = 7, delayTime = 8000, intervalTime = 2000, resourceId = "100201", pathId = 1, deadGold = 14},
        ["sub_round:4"] = {num = 18, delayTime = 10000, intervalTime = 900, resourceId = "100301", pathId = 2, deadGold = 10}
    }
}

return monster


------------ WAVES A0002 ------------

local monster = {}

monster.objects = {
    total = 8,
    heroUpLevelLimit = {150, 220, 340}, heroAddExp = 2, addMonsterHp = {200, 270},
    ["round:1"] = {
        delayTime = 42000, award = 0, total = 2,
        ["sub_round:1"] = {num = 6, delayTime = 0, intervalTime = 3200, resourceId = "100401", pathId = 1, deadGold = 10},
        ["sub_round:2"] = {num = 4, delayTime = 17000, intervalTime = 2000, resourceId = "100106", pathId = 52, deadGold = 8}
    },
    -- Turnipults throw at heroes
    ["round:2"] = {
        delayTime = 45000, award = 15, total = 2,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 3600, resourceId = "100201", pathId = 51, deadGold = 14},
        ["sub_round:2"] = {num = 6, delayTime = 5000, intervalTime = 2600, resourceId = "100401", pathId = 2, deadGold = 10}
    },
    -- Sockbats: only arrows and magic reach them
    ["round:3"] = {
        delayTime = 45000, award = 15, total = 2,
        ["sub_round:1"] = {num = 6, delayTime = 0, intervalTime = 2400, resourceId = "100301", pathId = 52, deadGold = 10},
        ["sub_round:2"] = {num = 6, delayTime = 13000, intervalTime = 1700, resourceId = "100106", pathId = 1, deadGold = 8}
    },
    ["round:4"] = {
        delayTime = 48000, award = 25, total = 3,
        ["sub_round:1"] = {num = 5, delayTime = 0, intervalTime = 3400, resourceId = "100402", pathId = 1, deadGold = 17},
        ["sub_round:2"] = {num = 5, delayTime = 8000, intervalTime = 3400, resourceId = "100401", pathId = 51, deadGold = 10},
        ["sub_round:3"] = {num = 3, delayTime = 22000, intervalTime = 4000, resourceId = "100201", pathId = 52, deadGold = 14}
    },
    -- Footriders want a hero in their way
    ["round:5"] = {
        delayTime = 48000, award = 40, total = 3,
        ["sub_round:1"] = {num = 5, delayTime = 0, intervalTime = 3600, resourceId = "100206", pathId = 2, deadGold = 31},
        ["sub_round:2"] = {num = 8, delayTime = 8000, intervalTime = 2000, resourceId = "100301", pathId = 51, deadGold = 10},
        ["sub_round:3"] = {num = 5, delayTime = 21000, intervalTime = 2200, resourceId = "100106", pathId = 52, deadGold = 8}
    },
    -- Potlids in two rows
    ["round:6"] = {
        delayTime = 50000, award = 35, total = 4,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 6000, resourceId = "100402", pathId = 1, deadGold = 17},
        ["sub_round:2"] = {num = 4, delayTime = 3000, intervalTime = 6000, resourceId = "100402", pathId = 2, deadGold = 17},
        ["sub_round:3"] = {num = 4, delayTime = 6000, intervalTime = 4500, resourceId = "100201", pathId = 51, deadGold = 14},
        ["sub_round:4"] = {num = 7, delayTime = 24000, intervalTime = 1800, resourceId = "100106", pathId = 52, deadGold = 8}
    },
    ["round:7"] = {
        delayTime = 52000, award = 80, total = 3,
        ["sub_round:1"] = {num = 11, delayTime = 0, intervalTime = 1700, resourceId = "100301", pathId = 52, deadGold = 10},
        ["sub_round:2"] = {num = 10, delayTime = 6000, intervalTime = 2800, resourceId = "100206", pathId = 1, deadGold = 31},
        ["sub_round:3"] = {num = 6, delayTime = 16000, intervalTime = 2800, resourceId = "100402", pathId = 51, deadGold = 17}
    },
    -- Everybody, one kind after the other
    ["round:8"] = {
        delayTime = 52000, award = 100, total = 5,
        ["sub_round:1"] = {num = 11, delayTime = 0, intervalTime = 2600, resourceId = "100206", pathId = 2, deadGold = 31},
        ["sub_round:2"] = {num = 5, delayTime = 14000, intervalTime = 4000, resourceId = "100201", pathId = 52, deadGold = 14},
        ["sub_round:3"] = {num = 5, delayTime = 24000, intervalTime = 4800, resourceId = "100402", pathId = 51, deadGold = 17},
        ["sub_round:4"] = {num = 4, delayTime = 26400, intervalTime = 4800, resourceId = "100402", pathId = 1, deadGold = 17},
        ["sub_round:5"] = {num = 9, delayTime = 34000, intervalTime = 1700, resourceId = "100301", pathId = 52, deadGold = 10}
    }
}

return monster

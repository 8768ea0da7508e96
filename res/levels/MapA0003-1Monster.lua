
------------ WAVES A0003 ------------

local monster = {}

monster.objects = {
    total = 9,
    heroUpLevelLimit = {440, 660, 990}, heroAddExp = 2, addMonsterHp = {138, 172},
    ["round:1"] = {
        delayTime = 42000, award = 0, total = 2,
        ["sub_round:1"] = {num = 10, delayTime = 0, intervalTime = 2000, resourceId = "100401", pathId = 1, deadGold = 9},
        ["sub_round:2"] = {num = 6, delayTime = 16000, intervalTime = 1500, resourceId = "100106", pathId = 61, deadGold = 7}
    },
    ["round:2"] = {
        delayTime = 45000, award = 30, total = 2,
        ["sub_round:1"] = {num = 5, delayTime = 0, intervalTime = 4000, resourceId = "100206", pathId = 51, deadGold = 28},
        ["sub_round:2"] = {num = 5, delayTime = 6000, intervalTime = 3400, resourceId = "100201", pathId = 61, deadGold = 13}
    },
    -- Sackbrutes: slow, thick, and two lives each
    ["round:3"] = {
        delayTime = 48000, award = 30, total = 3,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 9000, resourceId = "100101", pathId = 1, deadGold = 47},
        ["sub_round:2"] = {num = 5, delayTime = 5000, intervalTime = 4800, resourceId = "100401", pathId = 61, deadGold = 9},
        ["sub_round:3"] = {num = 5, delayTime = 7400, intervalTime = 4800, resourceId = "100401", pathId = 51, deadGold = 9}
    },
    ["round:4"] = {
        delayTime = 48000, award = 30, total = 2,
        ["sub_round:1"] = {num = 10, delayTime = 0, intervalTime = 1900, resourceId = "100301", pathId = 61, deadGold = 9},
        ["sub_round:2"] = {num = 8, delayTime = 5000, intervalTime = 2800, resourceId = "100402", pathId = 2, deadGold = 15}
    },
    -- Piebiters eat when they are half beaten
    ["round:5"] = {
        delayTime = 50000, award = 60, total = 3,
        ["sub_round:1"] = {num = 8, delayTime = 0, intervalTime = 2500, resourceId = "100403", pathId = 1, deadGold = 30},
        ["sub_round:2"] = {num = 10, delayTime = 8000, intervalTime = 1500, resourceId = "100106", pathId = 2, deadGold = 7},
        ["sub_round:3"] = {num = 6, delayTime = 12000, intervalTime = 3000, resourceId = "100201", pathId = 52, deadGold = 13}
    },
    ["round:6"] = {
        delayTime = 57500, award = 110, total = 6,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 5600, resourceId = "100206", pathId = 51, deadGold = 28},
        ["sub_round:2"] = {num = 4, delayTime = 2800, intervalTime = 5600, resourceId = "100206", pathId = 61, deadGold = 28},
        ["sub_round:3"] = {num = 4, delayTime = 4000, intervalTime = 7000, resourceId = "100101", pathId = 2, deadGold = 47},
        ["sub_round:4"] = {num = 8, delayTime = 14000, intervalTime = 2000, resourceId = "100301", pathId = 1, deadGold = 9},
        ["sub_round:5"] = {num = 4, delayTime = 22000, intervalTime = 4000, resourceId = "100403", pathId = 62, deadGold = 30},
        ["sub_round:6"] = {num = 4, delayTime = 24000, intervalTime = 4000, resourceId = "100403", pathId = 1, deadGold = 30}
    },
    ["round:7"] = {
        delayTime = 56000, award = 100, total = 5,
        ["sub_round:1"] = {num = 9, delayTime = 0, intervalTime = 2600, resourceId = "100403", pathId = 1, deadGold = 30},
        ["sub_round:2"] = {num = 6, delayTime = 3000, intervalTime = 2600, resourceId = "100402", pathId = 2, deadGold = 15},
        ["sub_round:3"] = {num = 5, delayTime = 4000, intervalTime = 5200, resourceId = "100206", pathId = 51, deadGold = 28},
        ["sub_round:4"] = {num = 4, delayTime = 6600, intervalTime = 5200, resourceId = "100206", pathId = 61, deadGold = 28},
        ["sub_round:5"] = {num = 7, delayTime = 18000, intervalTime = 1700, resourceId = "100106", pathId = 52, deadGold = 7}
    },
    ["round:8"] = {
        delayTime = 66000, award = 165, total = 6,
        ["sub_round:1"] = {num = 7, delayTime = 0, intervalTime = 5500, resourceId = "100101", pathId = 61, deadGold = 47},
        ["sub_round:2"] = {num = 9, delayTime = 4000, intervalTime = 3400, resourceId = "100206", pathId = 2, deadGold = 28},
        ["sub_round:3"] = {num = 4, delayTime = 8000, intervalTime = 5000, resourceId = "100201", pathId = 51, deadGold = 13},
        ["sub_round:4"] = {num = 8, delayTime = 14000, intervalTime = 2000, resourceId = "100301", pathId = 62, deadGold = 9},
        ["sub_round:5"] = {num = 7, delayTime = 19000, intervalTime = 3400, resourceId = "100206", pathId = 1, deadGold = 28},
        ["sub_round:6"] = {num = 7, delayTime = 20700, intervalTime = 3400, resourceId = "100206", pathId = 62, deadGold = 28}
    },
    -- The Dark Warlord comes alone. Then his friends, who were looking for him
    ["round:9"] = {
        delayTime = 60000, award = 215, total = 6,
        ["sub_round:1"] = {num = 1, delayTime = 1000, intervalTime = 1000, resourceId = "100502", pathId = 1, deadGold = 447},
        ["sub_round:2"] = {num = 10, delayTime = 23000, intervalTime = 2800, resourceId = "100206", pathId = 51, deadGold = 28},
        ["sub_round:3"] = {num = 10, delayTime = 24400, intervalTime = 2800, resourceId = "100206", pathId = 61, deadGold = 28},
        ["sub_round:4"] = {num = 10, delayTime = 24000, intervalTime = 2800, resourceId = "100206", pathId = 62, deadGold = 28},
        ["sub_round:5"] = {num = 4, delayTime = 40000, intervalTime = 3000, resourceId = "100403", pathId = 2, deadGold = 30},
        ["sub_round:6"] = {num = 4, delayTime = 52000, intervalTime = 1800, resourceId = "100301", pathId = 51, deadGold = 9}
    }
}

return monster

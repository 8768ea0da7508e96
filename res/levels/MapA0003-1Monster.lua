
------------ WAVES A0003 ------------

local monster = {}

monster.objects = {
    total = 9,
    heroUpLevelLimit = {470, 700, 1050}, heroAddExp = 2, addMonsterHp = {100, 130},
    ["round:1"] = {
        delayTime = 42000, award = 0, total = 2,
        ["sub_round:1"] = {num = 14, delayTime = 0, intervalTime = 1300, resourceId = "100401", pathId = 1, deadGold = 9},
        ["sub_round:2"] = {num = 10, delayTime = 10000, intervalTime = 800, resourceId = "100106", pathId = 2, deadGold = 7}
    },
    ["round:2"] = {
        delayTime = 45000, award = 40, total = 2,
        ["sub_round:1"] = {num = 8, delayTime = 0, intervalTime = 2200, resourceId = "100206", pathId = 1, deadGold = 24},
        ["sub_round:2"] = {num = 6, delayTime = 6000, intervalTime = 2200, resourceId = "100201", pathId = 2, deadGold = 13}
    },
    -- Sackbrutes: slow, thick, and two lives each
    ["round:3"] = {
        delayTime = 48000, award = 45, total = 2,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 7000, resourceId = "100101", pathId = 1, deadGold = 47},
        ["sub_round:2"] = {num = 18, delayTime = 4000, intervalTime = 1000, resourceId = "100401", pathId = 2, deadGold = 9}
    },
    ["round:4"] = {
        delayTime = 48000, award = 45, total = 2,
        ["sub_round:1"] = {num = 14, delayTime = 0, intervalTime = 1200, resourceId = "100301", pathId = 2, deadGold = 9},
        ["sub_round:2"] = {num = 12, delayTime = 6000, intervalTime = 1600, resourceId = "100402", pathId = 1, deadGold = 14}
    },
    -- Piebiters eat when they are half beaten
    ["round:5"] = {
        delayTime = 50000, award = 70, total = 3,
        ["sub_round:1"] = {num = 8, delayTime = 0, intervalTime = 2400, resourceId = "100403", pathId = 1, deadGold = 30},
        ["sub_round:2"] = {num = 18, delayTime = 6000, intervalTime = 700, resourceId = "100106", pathId = 2, deadGold = 7},
        ["sub_round:3"] = {num = 7, delayTime = 10000, intervalTime = 2000, resourceId = "100201", pathId = 2, deadGold = 13}
    },
    ["round:6"] = {
        delayTime = 54000, award = 100, total = 3,
        ["sub_round:1"] = {num = 14, delayTime = 0, intervalTime = 1500, resourceId = "100206", pathId = 1, deadGold = 24},
        ["sub_round:2"] = {num = 4, delayTime = 5000, intervalTime = 6000, resourceId = "100101", pathId = 2, deadGold = 47},
        ["sub_round:3"] = {num = 14, delayTime = 12000, intervalTime = 1100, resourceId = "100301", pathId = 1, deadGold = 9}
    },
    ["round:7"] = {
        delayTime = 56000, award = 105, total = 3,
        ["sub_round:1"] = {num = 11, delayTime = 0, intervalTime = 1900, resourceId = "100403", pathId = 1, deadGold = 30},
        ["sub_round:2"] = {num = 16, delayTime = 3000, intervalTime = 1400, resourceId = "100402", pathId = 2, deadGold = 14},
        ["sub_round:3"] = {num = 22, delayTime = 16000, intervalTime = 600, resourceId = "100106", pathId = 2, deadGold = 7}
    },
    ["round:8"] = {
        delayTime = 56000, award = 145, total = 4,
        ["sub_round:1"] = {num = 7, delayTime = 0, intervalTime = 4000, resourceId = "100101", pathId = 1, deadGold = 47},
        ["sub_round:2"] = {num = 14, delayTime = 4000, intervalTime = 1500, resourceId = "100206", pathId = 2, deadGold = 24},
        ["sub_round:3"] = {num = 9, delayTime = 8000, intervalTime = 1800, resourceId = "100201", pathId = 1, deadGold = 13},
        ["sub_round:4"] = {num = 20, delayTime = 14000, intervalTime = 800, resourceId = "100301", pathId = 2, deadGold = 9}
    },
    -- The Dark Warlord and his friends
    ["round:9"] = {
        delayTime = 60000, award = 185, total = 5,
        ["sub_round:1"] = {num = 1, delayTime = 4000, intervalTime = 1000, resourceId = "100502", pathId = 1, deadGold = 408},
        ["sub_round:2"] = {num = 24, delayTime = 0, intervalTime = 1000, resourceId = "100401", pathId = 2, deadGold = 9},
        ["sub_round:3"] = {num = 9, delayTime = 12000, intervalTime = 2400, resourceId = "100403", pathId = 1, deadGold = 30},
        ["sub_round:4"] = {num = 14, delayTime = 20000, intervalTime = 1400, resourceId = "100402", pathId = 2, deadGold = 14},
        ["sub_round:5"] = {num = 16, delayTime = 30000, intervalTime = 800, resourceId = "100301", pathId = 1, deadGold = 9}
    }
}

return monster


------------ WAVES A0004 ------------

-- deadGold, award and heroUpLevelLimit are written by scripts/balance.
local monster = {}

monster.objects = {
    total = 8,
    heroUpLevelLimit = {190, 280, 420, 630}, heroAddExp = 2, addMonsterHp = {100, 130},
    -- In single file
    ["round:1"] = {
        delayTime = 46000, award = 0, total = 1,
        ["sub_round:1"] = {num = 6, delayTime = 0, intervalTime = 4000, resourceId = "100102", pathId = 1, deadGold = 20}
    },
    -- In pairs
    ["round:2"] = {
        delayTime = 46000, award = 30, total = 2,
        ["sub_round:1"] = {num = 5, delayTime = 0, intervalTime = 5000, resourceId = "100102", pathId = 2, deadGold = 20},
        ["sub_round:2"] = {num = 5, delayTime = 300, intervalTime = 5000, resourceId = "100102", pathId = 3, deadGold = 20}
    },
    -- Abreast
    ["round:3"] = {
        delayTime = 48000, award = 35, total = 3,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 6000, resourceId = "100102", pathId = 1, deadGold = 20},
        ["sub_round:2"] = {num = 4, delayTime = 300, intervalTime = 6000, resourceId = "100102", pathId = 2, deadGold = 20},
        ["sub_round:3"] = {num = 4, delayTime = 600, intervalTime = 6000, resourceId = "100102", pathId = 3, deadGold = 20}
    },
    -- A gap to breathe, then a rush
    ["round:4"] = {
        delayTime = 50000, award = 55, total = 4,
        ["sub_round:1"] = {num = 6, delayTime = 0, intervalTime = 2400, resourceId = "100102", pathId = 1, deadGold = 20},
        ["sub_round:2"] = {num = 4, delayTime = 20000, intervalTime = 2200, resourceId = "100102", pathId = 1, deadGold = 20},
        ["sub_round:3"] = {num = 4, delayTime = 20300, intervalTime = 2200, resourceId = "100102", pathId = 2, deadGold = 20},
        ["sub_round:4"] = {num = 4, delayTime = 20600, intervalTime = 2200, resourceId = "100102", pathId = 3, deadGold = 20}
    },
    -- A long file
    ["round:5"] = {
        delayTime = 50000, award = 55, total = 2,
        ["sub_round:1"] = {num = 9, delayTime = 0, intervalTime = 2800, resourceId = "100102", pathId = 1, deadGold = 20},
        ["sub_round:2"] = {num = 9, delayTime = 300, intervalTime = 2800, resourceId = "100102", pathId = 2, deadGold = 20}
    },
    -- Two rushes
    ["round:6"] = {
        delayTime = 54000, award = 80, total = 6,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 2000, resourceId = "100102", pathId = 1, deadGold = 20},
        ["sub_round:2"] = {num = 4, delayTime = 300, intervalTime = 2000, resourceId = "100102", pathId = 2, deadGold = 20},
        ["sub_round:3"] = {num = 4, delayTime = 600, intervalTime = 2000, resourceId = "100102", pathId = 3, deadGold = 20},
        ["sub_round:4"] = {num = 5, delayTime = 24000, intervalTime = 2000, resourceId = "100102", pathId = 1, deadGold = 20},
        ["sub_round:5"] = {num = 5, delayTime = 24300, intervalTime = 2000, resourceId = "100102", pathId = 2, deadGold = 20},
        ["sub_round:6"] = {num = 5, delayTime = 24600, intervalTime = 2000, resourceId = "100102", pathId = 3, deadGold = 20}
    },
    -- One Sackbrute walks on top, whistling
    ["round:7"] = {
        delayTime = 54000, award = 60, total = 3,
        ["sub_round:1"] = {num = 1, delayTime = 6000, intervalTime = 1000, resourceId = "100101", pathId = 1, deadGold = 42},
        ["sub_round:2"] = {num = 9, delayTime = 0, intervalTime = 3400, resourceId = "100102", pathId = 2, deadGold = 20},
        ["sub_round:3"] = {num = 9, delayTime = 300, intervalTime = 3400, resourceId = "100102", pathId = 3, deadGold = 20}
    },
    -- The whole burrow
    ["round:8"] = {
        delayTime = 60000, award = 145, total = 9,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 3000, resourceId = "100102", pathId = 1, deadGold = 20},
        ["sub_round:2"] = {num = 4, delayTime = 300, intervalTime = 3000, resourceId = "100102", pathId = 2, deadGold = 20},
        ["sub_round:3"] = {num = 4, delayTime = 600, intervalTime = 3000, resourceId = "100102", pathId = 3, deadGold = 20},
        ["sub_round:4"] = {num = 5, delayTime = 18000, intervalTime = 2000, resourceId = "100102", pathId = 1, deadGold = 20},
        ["sub_round:5"] = {num = 5, delayTime = 18300, intervalTime = 2000, resourceId = "100102", pathId = 2, deadGold = 20},
        ["sub_round:6"] = {num = 5, delayTime = 18600, intervalTime = 2000, resourceId = "100102", pathId = 3, deadGold = 20},
        ["sub_round:7"] = {num = 7, delayTime = 34000, intervalTime = 1800, resourceId = "100102", pathId = 1, deadGold = 20},
        ["sub_round:8"] = {num = 7, delayTime = 34300, intervalTime = 1800, resourceId = "100102", pathId = 2, deadGold = 20},
        ["sub_round:9"] = {num = 7, delayTime = 34600, intervalTime = 1800, resourceId = "100102", pathId = 3, deadGold = 20}
    }
}

return monster

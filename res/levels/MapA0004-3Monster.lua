
------------ WAVES A0004 ------------

-- deadGold, award and heroUpLevelLimit are written by scripts/balance.
local monster = {}

monster.objects = {
    total = 8,
    heroUpLevelLimit = {320, 480, 710, 1070}, heroAddExp = 2, addMonsterHp = {100, 130},
    -- In single file
    ["round:1"] = {
        delayTime = 46000, award = 0, total = 1,
        ["sub_round:1"] = {num = 8, delayTime = 0, intervalTime = 3000, resourceId = "100102", pathId = 1, deadGold = 20}
    },
    -- In pairs
    ["round:2"] = {
        delayTime = 46000, award = 40, total = 2,
        ["sub_round:1"] = {num = 7, delayTime = 0, intervalTime = 3500, resourceId = "100102", pathId = 2, deadGold = 20},
        ["sub_round:2"] = {num = 7, delayTime = 300, intervalTime = 3500, resourceId = "100102", pathId = 3, deadGold = 20}
    },
    -- Abreast
    ["round:3"] = {
        delayTime = 48000, award = 55, total = 3,
        ["sub_round:1"] = {num = 6, delayTime = 0, intervalTime = 4000, resourceId = "100102", pathId = 1, deadGold = 20},
        ["sub_round:2"] = {num = 6, delayTime = 300, intervalTime = 4000, resourceId = "100102", pathId = 2, deadGold = 20},
        ["sub_round:3"] = {num = 6, delayTime = 600, intervalTime = 4000, resourceId = "100102", pathId = 3, deadGold = 20}
    },
    -- A gap to breathe, then a rush
    ["round:4"] = {
        delayTime = 50000, award = 85, total = 4,
        ["sub_round:1"] = {num = 8, delayTime = 0, intervalTime = 2000, resourceId = "100102", pathId = 1, deadGold = 20},
        ["sub_round:2"] = {num = 7, delayTime = 20000, intervalTime = 1400, resourceId = "100102", pathId = 1, deadGold = 20},
        ["sub_round:3"] = {num = 7, delayTime = 20300, intervalTime = 1400, resourceId = "100102", pathId = 2, deadGold = 20},
        ["sub_round:4"] = {num = 7, delayTime = 20600, intervalTime = 1400, resourceId = "100102", pathId = 3, deadGold = 20}
    },
    -- A long file
    ["round:5"] = {
        delayTime = 50000, award = 90, total = 2,
        ["sub_round:1"] = {num = 15, delayTime = 0, intervalTime = 1900, resourceId = "100102", pathId = 1, deadGold = 20},
        ["sub_round:2"] = {num = 15, delayTime = 300, intervalTime = 1900, resourceId = "100102", pathId = 2, deadGold = 20}
    },
    -- Two rushes
    ["round:6"] = {
        delayTime = 54000, award = 135, total = 6,
        ["sub_round:1"] = {num = 7, delayTime = 0, intervalTime = 1400, resourceId = "100102", pathId = 1, deadGold = 20},
        ["sub_round:2"] = {num = 7, delayTime = 300, intervalTime = 1400, resourceId = "100102", pathId = 2, deadGold = 20},
        ["sub_round:3"] = {num = 7, delayTime = 600, intervalTime = 1400, resourceId = "100102", pathId = 3, deadGold = 20},
        ["sub_round:4"] = {num = 8, delayTime = 22000, intervalTime = 1400, resourceId = "100102", pathId = 1, deadGold = 20},
        ["sub_round:5"] = {num = 8, delayTime = 22300, intervalTime = 1400, resourceId = "100102", pathId = 2, deadGold = 20},
        ["sub_round:6"] = {num = 8, delayTime = 22600, intervalTime = 1400, resourceId = "100102", pathId = 3, deadGold = 20}
    },
    -- One Sackbrute walks on top, whistling
    ["round:7"] = {
        delayTime = 54000, award = 115, total = 3,
        ["sub_round:1"] = {num = 1, delayTime = 6000, intervalTime = 1000, resourceId = "100101", pathId = 1, deadGold = 42},
        ["sub_round:2"] = {num = 18, delayTime = 0, intervalTime = 1800, resourceId = "100102", pathId = 2, deadGold = 20},
        ["sub_round:3"] = {num = 18, delayTime = 300, intervalTime = 1800, resourceId = "100102", pathId = 3, deadGold = 20}
    },
    -- The whole burrow
    ["round:8"] = {
        delayTime = 60000, award = 270, total = 9,
        ["sub_round:1"] = {num = 8, delayTime = 0, intervalTime = 1800, resourceId = "100102", pathId = 1, deadGold = 20},
        ["sub_round:2"] = {num = 8, delayTime = 300, intervalTime = 1800, resourceId = "100102", pathId = 2, deadGold = 20},
        ["sub_round:3"] = {num = 8, delayTime = 600, intervalTime = 1800, resourceId = "100102", pathId = 3, deadGold = 20},
        ["sub_round:4"] = {num = 10, delayTime = 18000, intervalTime = 1400, resourceId = "100102", pathId = 1, deadGold = 20},
        ["sub_round:5"] = {num = 10, delayTime = 18300, intervalTime = 1400, resourceId = "100102", pathId = 2, deadGold = 20},
        ["sub_round:6"] = {num = 10, delayTime = 18600, intervalTime = 1400, resourceId = "100102", pathId = 3, deadGold = 20},
        ["sub_round:7"] = {num = 12, delayTime = 36000, intervalTime = 1200, resourceId = "100102", pathId = 1, deadGold = 20},
        ["sub_round:8"] = {num = 12, delayTime = 36300, intervalTime = 1200, resourceId = "100102", pathId = 2, deadGold = 20},
        ["sub_round:9"] = {num = 12, delayTime = 36600, intervalTime = 1200, resourceId = "100102", pathId = 3, deadGold = 20}
    }
}

return monster

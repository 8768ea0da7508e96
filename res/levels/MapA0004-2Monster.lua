
------------ WAVES A0004 ------------

-- deadGold, award and heroUpLevelLimit are written by scripts/balance.
local monster = {}

monster.objects = {
    total = 8,
    heroUpLevelLimit = {170, 260, 390, 580}, heroAddExp = 2, addMonsterHp = {100, 130},
    -- A herd, as if it knew that no cannon may stand here
    ["round:1"] = {
        delayTime = 46000, award = 0, total = 6,
        ["sub_round:1"] = {num = 5, delayTime = 0, intervalTime = 3000, resourceId = "100106", pathId = 1, deadGold = 6},
        ["sub_round:2"] = {num = 5, delayTime = 300, intervalTime = 3000, resourceId = "100106", pathId = 2, deadGold = 6},
        ["sub_round:3"] = {num = 5, delayTime = 600, intervalTime = 3000, resourceId = "100106", pathId = 3, deadGold = 6},
        ["sub_round:4"] = {num = 3, delayTime = 16000, intervalTime = 3000, resourceId = "100401", pathId = 1, deadGold = 8},
        ["sub_round:5"] = {num = 3, delayTime = 16300, intervalTime = 3000, resourceId = "100401", pathId = 2, deadGold = 8},
        ["sub_round:6"] = {num = 3, delayTime = 16600, intervalTime = 3000, resourceId = "100401", pathId = 3, deadGold = 8}
    },
    -- Shoulder to shoulder
    ["round:2"] = {
        delayTime = 48000, award = 25, total = 5,
        ["sub_round:1"] = {num = 5, delayTime = 0, intervalTime = 4800, resourceId = "100401", pathId = 1, deadGold = 8},
        ["sub_round:2"] = {num = 5, delayTime = 1600, intervalTime = 4800, resourceId = "100401", pathId = 2, deadGold = 8},
        ["sub_round:3"] = {num = 5, delayTime = 3200, intervalTime = 4800, resourceId = "100401", pathId = 3, deadGold = 8},
        ["sub_round:4"] = {num = 2, delayTime = 20000, intervalTime = 4000, resourceId = "100409", pathId = 50, deadGold = 18},
        ["sub_round:5"] = {num = 1, delayTime = 20300, intervalTime = 4000, resourceId = "100409", pathId = 51, deadGold = 18}
    },
    -- Twice the ears
    ["round:3"] = {
        delayTime = 50000, award = 45, total = 5,
        ["sub_round:1"] = {num = 8, delayTime = 0, intervalTime = 2400, resourceId = "100106", pathId = 1, deadGold = 6},
        ["sub_round:2"] = {num = 8, delayTime = 300, intervalTime = 2400, resourceId = "100106", pathId = 2, deadGold = 6},
        ["sub_round:3"] = {num = 8, delayTime = 600, intervalTime = 2400, resourceId = "100106", pathId = 3, deadGold = 6},
        ["sub_round:4"] = {num = 3, delayTime = 22000, intervalTime = 3000, resourceId = "100206", pathId = 1, deadGold = 25},
        ["sub_round:5"] = {num = 3, delayTime = 22300, intervalTime = 3000, resourceId = "100206", pathId = 3, deadGold = 25}
    },
    -- Pots, and something below them
    ["round:4"] = {
        delayTime = 52000, award = 50, total = 6,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 6400, resourceId = "100402", pathId = 1, deadGold = 14},
        ["sub_round:2"] = {num = 3, delayTime = 2133, intervalTime = 6400, resourceId = "100402", pathId = 2, deadGold = 14},
        ["sub_round:3"] = {num = 3, delayTime = 4267, intervalTime = 6400, resourceId = "100402", pathId = 3, deadGold = 14},
        ["sub_round:4"] = {num = 3, delayTime = 4000, intervalTime = 7000, resourceId = "100206", pathId = 1, deadGold = 25},
        ["sub_round:5"] = {num = 3, delayTime = 10000, intervalTime = 5000, resourceId = "100102", pathId = 2, deadGold = 20},
        ["sub_round:6"] = {num = 3, delayTime = 10300, intervalTime = 5000, resourceId = "100102", pathId = 3, deadGold = 20}
    },
    -- Look up between two herds
    ["round:5"] = {
        delayTime = 54000, award = 45, total = 9,
        ["sub_round:1"] = {num = 5, delayTime = 0, intervalTime = 3200, resourceId = "100401", pathId = 1, deadGold = 8},
        ["sub_round:2"] = {num = 5, delayTime = 300, intervalTime = 3200, resourceId = "100401", pathId = 2, deadGold = 8},
        ["sub_round:3"] = {num = 5, delayTime = 600, intervalTime = 3200, resourceId = "100401", pathId = 3, deadGold = 8},
        ["sub_round:4"] = {num = 2, delayTime = 16000, intervalTime = 2500, resourceId = "100409", pathId = 50, deadGold = 18},
        ["sub_round:5"] = {num = 2, delayTime = 16300, intervalTime = 2500, resourceId = "100409", pathId = 51, deadGold = 18},
        ["sub_round:6"] = {num = 2, delayTime = 16600, intervalTime = 2500, resourceId = "100409", pathId = 52, deadGold = 18},
        ["sub_round:7"] = {num = 3, delayTime = 26000, intervalTime = 2600, resourceId = "100401", pathId = 1, deadGold = 8},
        ["sub_round:8"] = {num = 3, delayTime = 26300, intervalTime = 2600, resourceId = "100401", pathId = 2, deadGold = 8},
        ["sub_round:9"] = {num = 3, delayTime = 26600, intervalTime = 2600, resourceId = "100401", pathId = 3, deadGold = 8}
    },
    -- Mounts in a sea of ears
    ["round:6"] = {
        delayTime = 56000, award = 65, total = 4,
        ["sub_round:1"] = {num = 11, delayTime = 0, intervalTime = 2400, resourceId = "100106", pathId = 1, deadGold = 6},
        ["sub_round:2"] = {num = 11, delayTime = 300, intervalTime = 2400, resourceId = "100106", pathId = 2, deadGold = 6},
        ["sub_round:3"] = {num = 11, delayTime = 600, intervalTime = 2400, resourceId = "100106", pathId = 3, deadGold = 6},
        ["sub_round:4"] = {num = 4, delayTime = 4000, intervalTime = 8000, resourceId = "100411", pathId = 2, deadGold = 59}
    },
    -- Ranks
    ["round:7"] = {
        delayTime = 58000, award = 115, total = 8,
        ["sub_round:1"] = {num = 6, delayTime = 0, intervalTime = 5600, resourceId = "100206", pathId = 1, deadGold = 25},
        ["sub_round:2"] = {num = 5, delayTime = 1867, intervalTime = 5600, resourceId = "100206", pathId = 2, deadGold = 25},
        ["sub_round:3"] = {num = 5, delayTime = 3733, intervalTime = 5600, resourceId = "100206", pathId = 3, deadGold = 25},
        ["sub_round:4"] = {num = 5, delayTime = 8000, intervalTime = 5000, resourceId = "100102", pathId = 1, deadGold = 20},
        ["sub_round:5"] = {num = 5, delayTime = 8300, intervalTime = 5000, resourceId = "100102", pathId = 3, deadGold = 20},
        ["sub_round:6"] = {num = 3, delayTime = 28000, intervalTime = 3000, resourceId = "100409", pathId = 50, deadGold = 18},
        ["sub_round:7"] = {num = 3, delayTime = 29000, intervalTime = 3000, resourceId = "100409", pathId = 51, deadGold = 18},
        ["sub_round:8"] = {num = 3, delayTime = 30000, intervalTime = 3000, resourceId = "100409", pathId = 52, deadGold = 18}
    },
    -- Every herd at once
    ["round:8"] = {
        delayTime = 64000, award = 115, total = 7,
        ["sub_round:1"] = {num = 5, delayTime = 0, intervalTime = 7000, resourceId = "100206", pathId = 1, deadGold = 25},
        ["sub_round:2"] = {num = 4, delayTime = 2333, intervalTime = 7000, resourceId = "100206", pathId = 2, deadGold = 25},
        ["sub_round:3"] = {num = 4, delayTime = 4667, intervalTime = 7000, resourceId = "100206", pathId = 3, deadGold = 25},
        ["sub_round:4"] = {num = 5, delayTime = 26000, intervalTime = 3400, resourceId = "100106", pathId = 1, deadGold = 6},
        ["sub_round:5"] = {num = 5, delayTime = 27133, intervalTime = 3400, resourceId = "100106", pathId = 2, deadGold = 6},
        ["sub_round:6"] = {num = 5, delayTime = 28267, intervalTime = 3400, resourceId = "100106", pathId = 3, deadGold = 6},
        ["sub_round:7"] = {num = 6, delayTime = 8000, intervalTime = 8000, resourceId = "100411", pathId = 2, deadGold = 59}
    }
}

return monster

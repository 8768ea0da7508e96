
------------ WAVES A0005 ------------

-- deadGold, award and heroUpLevelLimit are written by scripts/balance.
local monster = {}

monster.objects = {
    total = 8,
    heroUpLevelLimit = {140, 210, 320, 480}, heroAddExp = 2, addMonsterHp = {100, 130},
    -- Nobody is quick today
    ["round:1"] = {
        delayTime = 48000, award = 0, total = 1,
        ["sub_round:1"] = {num = 6, delayTime = 0, intervalTime = 4000, resourceId = "100401", pathId = 1, deadGold = 8}
    },
    -- Pots in pairs on the short side
    ["round:2"] = {
        delayTime = 50000, award = 10, total = 2,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 7000, resourceId = "100402", pathId = 2, deadGold = 12},
        ["sub_round:2"] = {num = 3, delayTime = 300, intervalTime = 7000, resourceId = "100402", pathId = 4, deadGold = 12}
    },
    -- Light from the sunny side
    ["round:3"] = {
        delayTime = 50000, award = 20, total = 3,
        ["sub_round:1"] = {num = 5, delayTime = 0, intervalTime = 5000, resourceId = "100202", pathId = 1, deadGold = 17},
        ["sub_round:2"] = {num = 3, delayTime = 4000, intervalTime = 6000, resourceId = "100401", pathId = 2, deadGold = 8},
        ["sub_round:3"] = {num = 3, delayTime = 4300, intervalTime = 6000, resourceId = "100401", pathId = 4, deadGold = 8}
    },
    -- Ranks
    ["round:4"] = {
        delayTime = 54000, award = 30, total = 3,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 8000, resourceId = "100206", pathId = 2, deadGold = 22},
        ["sub_round:2"] = {num = 3, delayTime = 300, intervalTime = 8000, resourceId = "100206", pathId = 4, deadGold = 22},
        ["sub_round:3"] = {num = 3, delayTime = 600, intervalTime = 8000, resourceId = "100206", pathId = 6, deadGold = 22}
    },
    -- Both sides
    ["round:5"] = {
        delayTime = 54000, award = 45, total = 4,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 7000, resourceId = "100302", pathId = 1, deadGold = 27},
        ["sub_round:2"] = {num = 3, delayTime = 300, intervalTime = 7000, resourceId = "100302", pathId = 3, deadGold = 27},
        ["sub_round:3"] = {num = 4, delayTime = 6000, intervalTime = 5000, resourceId = "100402", pathId = 2, deadGold = 12},
        ["sub_round:4"] = {num = 4, delayTime = 6300, intervalTime = 5000, resourceId = "100402", pathId = 4, deadGold = 12}
    },
    -- Luggage
    ["round:6"] = {
        delayTime = 56000, award = 45, total = 3,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 8000, resourceId = "100101", pathId = 2, deadGold = 38},
        ["sub_round:2"] = {num = 4, delayTime = 6000, intervalTime = 8000, resourceId = "100202", pathId = 1, deadGold = 17},
        ["sub_round:3"] = {num = 3, delayTime = 8000, intervalTime = 8000, resourceId = "100302", pathId = 5, deadGold = 27}
    },
    -- A mount, and somebody who walks on
    ["round:7"] = {
        delayTime = 58000, award = 70, total = 4,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 8000, resourceId = "100411", pathId = 1, deadGold = 53},
        ["sub_round:2"] = {num = 4, delayTime = 8000, intervalTime = 8000, resourceId = "100206", pathId = 2, deadGold = 22},
        ["sub_round:3"] = {num = 4, delayTime = 8300, intervalTime = 8000, resourceId = "100206", pathId = 4, deadGold = 22},
        ["sub_round:4"] = {num = 4, delayTime = 8600, intervalTime = 8000, resourceId = "100206", pathId = 6, deadGold = 22}
    },
    -- All who have time
    ["round:8"] = {
        delayTime = 64000, award = 90, total = 7,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 7000, resourceId = "100302", pathId = 2, deadGold = 27},
        ["sub_round:2"] = {num = 4, delayTime = 2333, intervalTime = 7000, resourceId = "100302", pathId = 4, deadGold = 27},
        ["sub_round:3"] = {num = 4, delayTime = 4667, intervalTime = 7000, resourceId = "100302", pathId = 6, deadGold = 27},
        ["sub_round:4"] = {num = 4, delayTime = 6000, intervalTime = 9000, resourceId = "100202", pathId = 1, deadGold = 17},
        ["sub_round:5"] = {num = 3, delayTime = 10000, intervalTime = 9000, resourceId = "100202", pathId = 5, deadGold = 17},
        ["sub_round:6"] = {num = 3, delayTime = 12000, intervalTime = 8000, resourceId = "100101", pathId = 3, deadGold = 38},
        ["sub_round:7"] = {num = 1, delayTime = 14000, intervalTime = 8000, resourceId = "100411", pathId = 1, deadGold = 53}
    }
}

return monster

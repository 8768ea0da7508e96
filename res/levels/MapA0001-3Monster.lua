
------------ WAVES A0001 ------------

local monster = {}

monster.objects = {
    total = 7,
    heroUpLevelLimit = {250, 370}, heroAddExp = 2, addMonsterHp = {100, 100},
    -- One pack
    ["round:1"] = {
        delayTime = 36000, award = 0, total = 6,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 400, resourceId = "100106", pathId = 51, deadGold = 2},
        ["sub_round:2"] = {num = 3, delayTime = 133, intervalTime = 400, resourceId = "100106", pathId = 1, deadGold = 2},
        ["sub_round:3"] = {num = 3, delayTime = 267, intervalTime = 400, resourceId = "100106", pathId = 61, deadGold = 2},
        ["sub_round:4"] = {num = 3, delayTime = 8000, intervalTime = 400, resourceId = "100106", pathId = 51, deadGold = 2},
        ["sub_round:5"] = {num = 3, delayTime = 8133, intervalTime = 400, resourceId = "100106", pathId = 1, deadGold = 2},
        ["sub_round:6"] = {num = 3, delayTime = 8267, intervalTime = 400, resourceId = "100106", pathId = 61, deadGold = 2}
    },
    -- Two
    ["round:2"] = {
        delayTime = 40000, award = 5, total = 6,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 400, resourceId = "100106", pathId = 51, deadGold = 2},
        ["sub_round:2"] = {num = 4, delayTime = 133, intervalTime = 400, resourceId = "100106", pathId = 1, deadGold = 2},
        ["sub_round:3"] = {num = 4, delayTime = 267, intervalTime = 400, resourceId = "100106", pathId = 61, deadGold = 2},
        ["sub_round:4"] = {num = 4, delayTime = 10000, intervalTime = 400, resourceId = "100106", pathId = 51, deadGold = 2},
        ["sub_round:5"] = {num = 4, delayTime = 10133, intervalTime = 400, resourceId = "100106", pathId = 1, deadGold = 2},
        ["sub_round:6"] = {num = 4, delayTime = 10267, intervalTime = 400, resourceId = "100106", pathId = 61, deadGold = 2}
    },
    -- They practise counting
    ["round:3"] = {
        delayTime = 42000, award = 15, total = 9,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 400, resourceId = "100106", pathId = 51, deadGold = 2},
        ["sub_round:2"] = {num = 4, delayTime = 133, intervalTime = 400, resourceId = "100106", pathId = 1, deadGold = 2},
        ["sub_round:3"] = {num = 4, delayTime = 267, intervalTime = 400, resourceId = "100106", pathId = 61, deadGold = 2},
        ["sub_round:4"] = {num = 5, delayTime = 8000, intervalTime = 400, resourceId = "100106", pathId = 51, deadGold = 2},
        ["sub_round:5"] = {num = 5, delayTime = 8133, intervalTime = 400, resourceId = "100106", pathId = 1, deadGold = 2},
        ["sub_round:6"] = {num = 4, delayTime = 8267, intervalTime = 400, resourceId = "100106", pathId = 61, deadGold = 2},
        ["sub_round:7"] = {num = 6, delayTime = 16000, intervalTime = 400, resourceId = "100106", pathId = 51, deadGold = 2},
        ["sub_round:8"] = {num = 5, delayTime = 16133, intervalTime = 400, resourceId = "100106", pathId = 1, deadGold = 2},
        ["sub_round:9"] = {num = 5, delayTime = 16267, intervalTime = 400, resourceId = "100106", pathId = 61, deadGold = 2}
    },
    -- A pack every few steps
    ["round:4"] = {
        delayTime = 44000, award = 15, total = 9,
        ["sub_round:1"] = {num = 5, delayTime = 0, intervalTime = 400, resourceId = "100106", pathId = 51, deadGold = 2},
        ["sub_round:2"] = {num = 5, delayTime = 133, intervalTime = 400, resourceId = "100106", pathId = 1, deadGold = 2},
        ["sub_round:3"] = {num = 5, delayTime = 267, intervalTime = 400, resourceId = "100106", pathId = 61, deadGold = 2},
        ["sub_round:4"] = {num = 5, delayTime = 6000, intervalTime = 400, resourceId = "100106", pathId = 51, deadGold = 2},
        ["sub_round:5"] = {num = 5, delayTime = 6133, intervalTime = 400, resourceId = "100106", pathId = 1, deadGold = 2},
        ["sub_round:6"] = {num = 5, delayTime = 6267, intervalTime = 400, resourceId = "100106", pathId = 61, deadGold = 2},
        ["sub_round:7"] = {num = 5, delayTime = 12000, intervalTime = 400, resourceId = "100106", pathId = 51, deadGold = 2},
        ["sub_round:8"] = {num = 5, delayTime = 12133, intervalTime = 400, resourceId = "100106", pathId = 1, deadGold = 2},
        ["sub_round:9"] = {num = 5, delayTime = 12267, intervalTime = 400, resourceId = "100106", pathId = 61, deadGold = 2}
    },
    -- Nearly nobody. Then those who had been hiding
    ["round:5"] = {
        delayTime = 46000, award = 15, total = 10,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 3000, resourceId = "100106", pathId = 1, deadGold = 2},
        ["sub_round:2"] = {num = 6, delayTime = 11000, intervalTime = 400, resourceId = "100106", pathId = 51, deadGold = 2},
        ["sub_round:3"] = {num = 5, delayTime = 11133, intervalTime = 400, resourceId = "100106", pathId = 1, deadGold = 2},
        ["sub_round:4"] = {num = 5, delayTime = 11267, intervalTime = 400, resourceId = "100106", pathId = 61, deadGold = 2},
        ["sub_round:5"] = {num = 6, delayTime = 17000, intervalTime = 400, resourceId = "100106", pathId = 51, deadGold = 2},
        ["sub_round:6"] = {num = 5, delayTime = 17133, intervalTime = 400, resourceId = "100106", pathId = 1, deadGold = 2},
        ["sub_round:7"] = {num = 5, delayTime = 17267, intervalTime = 400, resourceId = "100106", pathId = 61, deadGold = 2},
        ["sub_round:8"] = {num = 6, delayTime = 23000, intervalTime = 400, resourceId = "100106", pathId = 51, deadGold = 2},
        ["sub_round:9"] = {num = 5, delayTime = 23133, intervalTime = 400, resourceId = "100106", pathId = 1, deadGold = 2},
        ["sub_round:10"] = {num = 5, delayTime = 23267, intervalTime = 400, resourceId = "100106", pathId = 61, deadGold = 2}
    },
    -- Three waves in one
    ["round:6"] = {
        delayTime = 48000, award = 15, total = 9,
        ["sub_round:1"] = {num = 6, delayTime = 0, intervalTime = 400, resourceId = "100106", pathId = 51, deadGold = 2},
        ["sub_round:2"] = {num = 5, delayTime = 133, intervalTime = 400, resourceId = "100106", pathId = 1, deadGold = 2},
        ["sub_round:3"] = {num = 5, delayTime = 267, intervalTime = 400, resourceId = "100106", pathId = 61, deadGold = 2},
        ["sub_round:4"] = {num = 6, delayTime = 6000, intervalTime = 400, resourceId = "100106", pathId = 51, deadGold = 2},
        ["sub_round:5"] = {num = 5, delayTime = 6133, intervalTime = 400, resourceId = "100106", pathId = 1, deadGold = 2},
        ["sub_round:6"] = {num = 5, delayTime = 6267, intervalTime = 400, resourceId = "100106", pathId = 61, deadGold = 2},
        ["sub_round:7"] = {num = 6, delayTime = 12000, intervalTime = 400, resourceId = "100106", pathId = 51, deadGold = 2},
        ["sub_round:8"] = {num = 5, delayTime = 12133, intervalTime = 400, resourceId = "100106", pathId = 1, deadGold = 2},
        ["sub_round:9"] = {num = 5, delayTime = 12267, intervalTime = 400, resourceId = "100106", pathId = 61, deadGold = 2}
    },
    -- All of them. And one that had to tie its shoe
    ["round:7"] = {
        delayTime = 50000, award = 15, total = 10,
        ["sub_round:1"] = {num = 6, delayTime = 0, intervalTime = 400, resourceId = "100106", pathId = 51, deadGold = 2},
        ["sub_round:2"] = {num = 5, delayTime = 133, intervalTime = 400, resourceId = "100106", pathId = 1, deadGold = 2},
        ["sub_round:3"] = {num = 5, delayTime = 267, intervalTime = 400, resourceId = "100106", pathId = 61, deadGold = 2},
        ["sub_round:4"] = {num = 6, delayTime = 5000, intervalTime = 400, resourceId = "100106", pathId = 51, deadGold = 2},
        ["sub_round:5"] = {num = 5, delayTime = 5133, intervalTime = 400, resourceId = "100106", pathId = 1, deadGold = 2},
        ["sub_round:6"] = {num = 5, delayTime = 5267, intervalTime = 400, resourceId = "100106", pathId = 61, deadGold = 2},
        ["sub_round:7"] = {num = 6, delayTime = 10000, intervalTime = 400, resourceId = "100106", pathId = 51, deadGold = 2},
        ["sub_round:8"] = {num = 5, delayTime = 10133, intervalTime = 400, resourceId = "100106", pathId = 1, deadGold = 2},
        ["sub_round:9"] = {num = 5, delayTime = 10267, intervalTime = 400, resourceId = "100106", pathId = 61, deadGold = 2},
        ["sub_round:10"] = {num = 1, delayTime = 36000, intervalTime = 1000, resourceId = "100106", pathId = 1, deadGold = 2}
    }
}

return monster

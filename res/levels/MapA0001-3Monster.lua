
------------ WAVES A0001 ------------

local monster = {}

monster.objects = {
    total = 7,
    heroUpLevelLimit = {1020, 1530}, heroAddExp = 2, addMonsterHp = {100, 100},
    -- One pack
    ["round:1"] = {
        delayTime = 36000, award = 0, total = 6,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 500, resourceId = "100106", pathId = 51, deadGold = 8},
        ["sub_round:2"] = {num = 3, delayTime = 150, intervalTime = 500, resourceId = "100106", pathId = 1, deadGold = 8},
        ["sub_round:3"] = {num = 3, delayTime = 300, intervalTime = 500, resourceId = "100106", pathId = 61, deadGold = 8},
        ["sub_round:4"] = {num = 3, delayTime = 8000, intervalTime = 500, resourceId = "100106", pathId = 51, deadGold = 8},
        ["sub_round:5"] = {num = 3, delayTime = 8150, intervalTime = 500, resourceId = "100106", pathId = 1, deadGold = 8},
        ["sub_round:6"] = {num = 3, delayTime = 8300, intervalTime = 500, resourceId = "100106", pathId = 61, deadGold = 8}
    },
    -- Two
    ["round:2"] = {
        delayTime = 40000, award = 45, total = 9,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 500, resourceId = "100106", pathId = 51, deadGold = 8},
        ["sub_round:2"] = {num = 4, delayTime = 150, intervalTime = 500, resourceId = "100106", pathId = 1, deadGold = 8},
        ["sub_round:3"] = {num = 4, delayTime = 300, intervalTime = 500, resourceId = "100106", pathId = 61, deadGold = 8},
        ["sub_round:4"] = {num = 4, delayTime = 7000, intervalTime = 500, resourceId = "100106", pathId = 51, deadGold = 8},
        ["sub_round:5"] = {num = 4, delayTime = 7150, intervalTime = 500, resourceId = "100106", pathId = 1, deadGold = 8},
        ["sub_round:6"] = {num = 4, delayTime = 7300, intervalTime = 500, resourceId = "100106", pathId = 61, deadGold = 8},
        ["sub_round:7"] = {num = 4, delayTime = 14000, intervalTime = 500, resourceId = "100106", pathId = 51, deadGold = 8},
        ["sub_round:8"] = {num = 4, delayTime = 14150, intervalTime = 500, resourceId = "100106", pathId = 1, deadGold = 8},
        ["sub_round:9"] = {num = 4, delayTime = 14300, intervalTime = 500, resourceId = "100106", pathId = 61, deadGold = 8}
    },
    -- They practise counting
    ["round:3"] = {
        delayTime = 42000, award = 85, total = 12,
        ["sub_round:1"] = {num = 6, delayTime = 0, intervalTime = 400, resourceId = "100106", pathId = 51, deadGold = 8},
        ["sub_round:2"] = {num = 6, delayTime = 150, intervalTime = 400, resourceId = "100106", pathId = 1, deadGold = 8},
        ["sub_round:3"] = {num = 6, delayTime = 300, intervalTime = 400, resourceId = "100106", pathId = 61, deadGold = 8},
        ["sub_round:4"] = {num = 6, delayTime = 5000, intervalTime = 400, resourceId = "100106", pathId = 51, deadGold = 8},
        ["sub_round:5"] = {num = 6, delayTime = 5150, intervalTime = 400, resourceId = "100106", pathId = 1, deadGold = 8},
        ["sub_round:6"] = {num = 6, delayTime = 5300, intervalTime = 400, resourceId = "100106", pathId = 61, deadGold = 8},
        ["sub_round:7"] = {num = 6, delayTime = 10000, intervalTime = 400, resourceId = "100106", pathId = 51, deadGold = 8},
        ["sub_round:8"] = {num = 6, delayTime = 10150, intervalTime = 400, resourceId = "100106", pathId = 1, deadGold = 8},
        ["sub_round:9"] = {num = 6, delayTime = 10300, intervalTime = 400, resourceId = "100106", pathId = 61, deadGold = 8},
        ["sub_round:10"] = {num = 6, delayTime = 15000, intervalTime = 400, resourceId = "100106", pathId = 51, deadGold = 8},
        ["sub_round:11"] = {num = 6, delayTime = 15150, intervalTime = 400, resourceId = "100106", pathId = 1, deadGold = 8},
        ["sub_round:12"] = {num = 6, delayTime = 15300, intervalTime = 400, resourceId = "100106", pathId = 61, deadGold = 8}
    },
    -- A pack every few steps
    ["round:4"] = {
        delayTime = 44000, award = 200, total = 15,
        ["sub_round:1"] = {num = 11, delayTime = 0, intervalTime = 400, resourceId = "100106", pathId = 51, deadGold = 8},
        ["sub_round:2"] = {num = 11, delayTime = 150, intervalTime = 400, resourceId = "100106", pathId = 1, deadGold = 8},
        ["sub_round:3"] = {num = 11, delayTime = 300, intervalTime = 400, resourceId = "100106", pathId = 61, deadGold = 8},
        ["sub_round:4"] = {num = 11, delayTime = 4500, intervalTime = 400, resourceId = "100106", pathId = 51, deadGold = 8},
        ["sub_round:5"] = {num = 11, delayTime = 4650, intervalTime = 400, resourceId = "100106", pathId = 1, deadGold = 8},
        ["sub_round:6"] = {num = 11, delayTime = 4800, intervalTime = 400, resourceId = "100106", pathId = 61, deadGold = 8},
        ["sub_round:7"] = {num = 11, delayTime = 9000, intervalTime = 400, resourceId = "100106", pathId = 51, deadGold = 8},
        ["sub_round:8"] = {num = 11, delayTime = 9150, intervalTime = 400, resourceId = "100106", pathId = 1, deadGold = 8},
        ["sub_round:9"] = {num = 11, delayTime = 9300, intervalTime = 400, resourceId = "100106", pathId = 61, deadGold = 8},
        ["sub_round:10"] = {num = 11, delayTime = 13500, intervalTime = 400, resourceId = "100106", pathId = 51, deadGold = 8},
        ["sub_round:11"] = {num = 11, delayTime = 13650, intervalTime = 400, resourceId = "100106", pathId = 1, deadGold = 8},
        ["sub_round:12"] = {num = 11, delayTime = 13800, intervalTime = 400, resourceId = "100106", pathId = 61, deadGold = 8},
        ["sub_round:13"] = {num = 11, delayTime = 18000, intervalTime = 400, resourceId = "100106", pathId = 51, deadGold = 8},
        ["sub_round:14"] = {num = 11, delayTime = 18150, intervalTime = 400, resourceId = "100106", pathId = 1, deadGold = 8},
        ["sub_round:15"] = {num = 11, delayTime = 18300, intervalTime = 400, resourceId = "100106", pathId = 61, deadGold = 8}
    },
    -- Nearly nobody. Then those who had been hiding
    ["round:5"] = {
        delayTime = 48000, award = 205, total = 7,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 3000, resourceId = "100106", pathId = 1, deadGold = 8},
        ["sub_round:2"] = {num = 28, delayTime = 10000, intervalTime = 300, resourceId = "100106", pathId = 51, deadGold = 8},
        ["sub_round:3"] = {num = 28, delayTime = 10150, intervalTime = 300, resourceId = "100106", pathId = 1, deadGold = 8},
        ["sub_round:4"] = {num = 28, delayTime = 10300, intervalTime = 300, resourceId = "100106", pathId = 61, deadGold = 8},
        ["sub_round:5"] = {num = 28, delayTime = 17000, intervalTime = 300, resourceId = "100106", pathId = 51, deadGold = 8},
        ["sub_round:6"] = {num = 28, delayTime = 17150, intervalTime = 300, resourceId = "100106", pathId = 1, deadGold = 8},
        ["sub_round:7"] = {num = 28, delayTime = 17300, intervalTime = 300, resourceId = "100106", pathId = 61, deadGold = 8}
    },
    -- Three waves in one
    ["round:6"] = {
        delayTime = 50000, award = 375, total = 12,
        ["sub_round:1"] = {num = 26, delayTime = 0, intervalTime = 300, resourceId = "100106", pathId = 51, deadGold = 8},
        ["sub_round:2"] = {num = 26, delayTime = 150, intervalTime = 300, resourceId = "100106", pathId = 1, deadGold = 8},
        ["sub_round:3"] = {num = 26, delayTime = 300, intervalTime = 300, resourceId = "100106", pathId = 61, deadGold = 8},
        ["sub_round:4"] = {num = 26, delayTime = 7000, intervalTime = 300, resourceId = "100106", pathId = 51, deadGold = 8},
        ["sub_round:5"] = {num = 26, delayTime = 7150, intervalTime = 300, resourceId = "100106", pathId = 1, deadGold = 8},
        ["sub_round:6"] = {num = 26, delayTime = 7300, intervalTime = 300, resourceId = "100106", pathId = 61, deadGold = 8},
        ["sub_round:7"] = {num = 26, delayTime = 14000, intervalTime = 300, resourceId = "100106", pathId = 51, deadGold = 8},
        ["sub_round:8"] = {num = 26, delayTime = 14150, intervalTime = 300, resourceId = "100106", pathId = 1, deadGold = 8},
        ["sub_round:9"] = {num = 26, delayTime = 14300, intervalTime = 300, resourceId = "100106", pathId = 61, deadGold = 8},
        ["sub_round:10"] = {num = 26, delayTime = 21000, intervalTime = 300, resourceId = "100106", pathId = 51, deadGold = 8},
        ["sub_round:11"] = {num = 26, delayTime = 21150, intervalTime = 300, resourceId = "100106", pathId = 1, deadGold = 8},
        ["sub_round:12"] = {num = 26, delayTime = 21300, intervalTime = 300, resourceId = "100106", pathId = 61, deadGold = 8}
    },
    -- All of them. And one that had to tie its shoe
    ["round:7"] = {
        delayTime = 60000, award = 435, total = 10,
        ["sub_round:1"] = {num = 40, delayTime = 0, intervalTime = 250, resourceId = "100106", pathId = 51, deadGold = 8},
        ["sub_round:2"] = {num = 40, delayTime = 150, intervalTime = 250, resourceId = "100106", pathId = 1, deadGold = 8},
        ["sub_round:3"] = {num = 40, delayTime = 300, intervalTime = 250, resourceId = "100106", pathId = 61, deadGold = 8},
        ["sub_round:4"] = {num = 40, delayTime = 10000, intervalTime = 250, resourceId = "100106", pathId = 51, deadGold = 8},
        ["sub_round:5"] = {num = 40, delayTime = 10150, intervalTime = 250, resourceId = "100106", pathId = 1, deadGold = 8},
        ["sub_round:6"] = {num = 40, delayTime = 10300, intervalTime = 250, resourceId = "100106", pathId = 61, deadGold = 8},
        ["sub_round:7"] = {num = 40, delayTime = 20000, intervalTime = 250, resourceId = "100106", pathId = 51, deadGold = 8},
        ["sub_round:8"] = {num = 40, delayTime = 20150, intervalTime = 250, resourceId = "100106", pathId = 1, deadGold = 8},
        ["sub_round:9"] = {num = 40, delayTime = 20300, intervalTime = 250, resourceId = "100106", pathId = 61, deadGold = 8},
        ["sub_round:10"] = {num = 1, delayTime = 38000, intervalTime = 1000, resourceId = "100106", pathId = 1, deadGold = 8}
    }
}

return monster

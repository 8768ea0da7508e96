
------------ WAVES A0008 ------------

local monster = {}

monster.objects = {
    total = 10,
    heroUpLevelLimit = {420, 620, 930, 1400, 2100}, heroAddExp = 2, addMonsterHp = {100, 100},
    -- Sun Sprites in the sun
    ["round:1"] = {
        delayTime = 48000, award = 0, total = 3,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 1000, resourceId = "100416", pathId = 1, deadGold = 128},
        ["sub_round:2"] = {num = 7, delayTime = 0, intervalTime = 4000, resourceId = "100207", pathId = 1, deadGold = 25},
        ["sub_round:3"] = {num = 5, delayTime = 6000, intervalTime = 3000, resourceId = "100207", pathId = 31, deadGold = 25}
    },
    -- Rain Sprites, and the first cart
    ["round:2"] = {
        delayTime = 50000, award = 70, total = 4,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 1000, resourceId = "100416", pathId = 1, deadGold = 128},
        ["sub_round:2"] = {num = 5, delayTime = 6000, intervalTime = 5000, resourceId = "100208", pathId = 1, deadGold = 25},
        ["sub_round:3"] = {num = 4, delayTime = 7667, intervalTime = 5000, resourceId = "100208", pathId = 31, deadGold = 25},
        ["sub_round:4"] = {num = 4, delayTime = 9333, intervalTime = 5000, resourceId = "100208", pathId = 32, deadGold = 25}
    },
    ["round:3"] = {
        delayTime = 50000, award = 20, total = 4,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 1000, resourceId = "100416", pathId = 1, deadGold = 32},
        ["sub_round:2"] = {num = 6, delayTime = 0, intervalTime = 5000, resourceId = "100209", pathId = 1, deadGold = 6},
        ["sub_round:3"] = {num = 6, delayTime = 1667, intervalTime = 5000, resourceId = "100209", pathId = 31, deadGold = 6},
        ["sub_round:4"] = {num = 5, delayTime = 3333, intervalTime = 5000, resourceId = "100209", pathId = 32, deadGold = 6}
    },
    ["round:4"] = {
        delayTime = 52000, award = 25, total = 4,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 1000, resourceId = "100416", pathId = 1, deadGold = 32},
        ["sub_round:2"] = {num = 7, delayTime = 3000, intervalTime = 4500, resourceId = "100210", pathId = 1, deadGold = 6},
        ["sub_round:3"] = {num = 7, delayTime = 4500, intervalTime = 4500, resourceId = "100210", pathId = 31, deadGold = 6},
        ["sub_round:4"] = {num = 6, delayTime = 6000, intervalTime = 4500, resourceId = "100210", pathId = 32, deadGold = 6}
    },
    ["round:5"] = {
        delayTime = 52000, award = 25, total = 7,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 1000, resourceId = "100416", pathId = 1, deadGold = 32},
        ["sub_round:2"] = {num = 7, delayTime = 0, intervalTime = 4500, resourceId = "100211", pathId = 1, deadGold = 6},
        ["sub_round:3"] = {num = 7, delayTime = 1500, intervalTime = 4500, resourceId = "100211", pathId = 31, deadGold = 6},
        ["sub_round:4"] = {num = 6, delayTime = 3000, intervalTime = 4500, resourceId = "100211", pathId = 32, deadGold = 6},
        ["sub_round:5"] = {num = 2, delayTime = 10000, intervalTime = 9000, resourceId = "100106", pathId = 2, deadGold = 1},
        ["sub_round:6"] = {num = 2, delayTime = 13000, intervalTime = 9000, resourceId = "100106", pathId = 33, deadGold = 1},
        ["sub_round:7"] = {num = 1, delayTime = 16000, intervalTime = 9000, resourceId = "100106", pathId = 34, deadGold = 1}
    },
    -- Two who never love the same weather
    ["round:6"] = {
        delayTime = 54000, award = 30, total = 10,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 1000, resourceId = "100416", pathId = 1, deadGold = 32},
        ["sub_round:2"] = {num = 5, delayTime = 2000, intervalTime = 4200, resourceId = "100207", pathId = 1, deadGold = 6},
        ["sub_round:3"] = {num = 5, delayTime = 3400, intervalTime = 4200, resourceId = "100207", pathId = 31, deadGold = 6},
        ["sub_round:4"] = {num = 4, delayTime = 4800, intervalTime = 4200, resourceId = "100207", pathId = 32, deadGold = 6},
        ["sub_round:5"] = {num = 5, delayTime = 3000, intervalTime = 4200, resourceId = "100208", pathId = 1, deadGold = 6},
        ["sub_round:6"] = {num = 5, delayTime = 4400, intervalTime = 4200, resourceId = "100208", pathId = 31, deadGold = 6},
        ["sub_round:7"] = {num = 4, delayTime = 5800, intervalTime = 4200, resourceId = "100208", pathId = 32, deadGold = 6},
        ["sub_round:8"] = {num = 2, delayTime = 14000, intervalTime = 8000, resourceId = "100106", pathId = 2, deadGold = 1},
        ["sub_round:9"] = {num = 2, delayTime = 16667, intervalTime = 8000, resourceId = "100106", pathId = 33, deadGold = 1},
        ["sub_round:10"] = {num = 2, delayTime = 19333, intervalTime = 8000, resourceId = "100106", pathId = 34, deadGold = 1}
    },
    -- The cart comes last, after the sprites whose weather it is
    ["round:7"] = {
        delayTime = 56000, award = 30, total = 10,
        ["sub_round:1"] = {num = 5, delayTime = 0, intervalTime = 4200, resourceId = "100209", pathId = 1, deadGold = 6},
        ["sub_round:2"] = {num = 5, delayTime = 1400, intervalTime = 4200, resourceId = "100209", pathId = 31, deadGold = 6},
        ["sub_round:3"] = {num = 4, delayTime = 2800, intervalTime = 4200, resourceId = "100209", pathId = 32, deadGold = 6},
        ["sub_round:4"] = {num = 5, delayTime = 1000, intervalTime = 4200, resourceId = "100211", pathId = 1, deadGold = 6},
        ["sub_round:5"] = {num = 5, delayTime = 2400, intervalTime = 4200, resourceId = "100211", pathId = 31, deadGold = 6},
        ["sub_round:6"] = {num = 4, delayTime = 3800, intervalTime = 4200, resourceId = "100211", pathId = 32, deadGold = 6},
        ["sub_round:7"] = {num = 2, delayTime = 14000, intervalTime = 8000, resourceId = "100106", pathId = 2, deadGold = 1},
        ["sub_round:8"] = {num = 2, delayTime = 16667, intervalTime = 8000, resourceId = "100106", pathId = 33, deadGold = 1},
        ["sub_round:9"] = {num = 2, delayTime = 19333, intervalTime = 8000, resourceId = "100106", pathId = 34, deadGold = 1},
        ["sub_round:10"] = {num = 1, delayTime = 24000, intervalTime = 1000, resourceId = "100416", pathId = 1, deadGold = 32}
    },
    ["round:8"] = {
        delayTime = 56000, award = 35, total = 10,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 1000, resourceId = "100416", pathId = 1, deadGold = 32},
        ["sub_round:2"] = {num = 5, delayTime = 0, intervalTime = 4000, resourceId = "100210", pathId = 1, deadGold = 6},
        ["sub_round:3"] = {num = 5, delayTime = 1333, intervalTime = 4000, resourceId = "100210", pathId = 31, deadGold = 6},
        ["sub_round:4"] = {num = 5, delayTime = 2667, intervalTime = 4000, resourceId = "100210", pathId = 32, deadGold = 6},
        ["sub_round:5"] = {num = 5, delayTime = 1000, intervalTime = 4000, resourceId = "100207", pathId = 1, deadGold = 6},
        ["sub_round:6"] = {num = 5, delayTime = 2333, intervalTime = 4000, resourceId = "100207", pathId = 31, deadGold = 6},
        ["sub_round:7"] = {num = 5, delayTime = 3667, intervalTime = 4000, resourceId = "100207", pathId = 32, deadGold = 6},
        ["sub_round:8"] = {num = 2, delayTime = 12000, intervalTime = 6000, resourceId = "100106", pathId = 2, deadGold = 1},
        ["sub_round:9"] = {num = 2, delayTime = 14000, intervalTime = 6000, resourceId = "100106", pathId = 33, deadGold = 1},
        ["sub_round:10"] = {num = 2, delayTime = 16000, intervalTime = 6000, resourceId = "100106", pathId = 34, deadGold = 1}
    },
    ["round:9"] = {
        delayTime = 56000, award = 30, total = 10,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 1000, resourceId = "100416", pathId = 1, deadGold = 32},
        ["sub_round:2"] = {num = 5, delayTime = 3000, intervalTime = 4000, resourceId = "100208", pathId = 1, deadGold = 6},
        ["sub_round:3"] = {num = 5, delayTime = 4333, intervalTime = 4000, resourceId = "100208", pathId = 31, deadGold = 6},
        ["sub_round:4"] = {num = 4, delayTime = 5667, intervalTime = 4000, resourceId = "100208", pathId = 32, deadGold = 6},
        ["sub_round:5"] = {num = 5, delayTime = 4000, intervalTime = 4000, resourceId = "100211", pathId = 1, deadGold = 6},
        ["sub_round:6"] = {num = 5, delayTime = 5333, intervalTime = 4000, resourceId = "100211", pathId = 31, deadGold = 6},
        ["sub_round:7"] = {num = 4, delayTime = 6667, intervalTime = 4000, resourceId = "100211", pathId = 32, deadGold = 6},
        ["sub_round:8"] = {num = 2, delayTime = 12000, intervalTime = 6000, resourceId = "100106", pathId = 2, deadGold = 1},
        ["sub_round:9"] = {num = 2, delayTime = 14000, intervalTime = 6000, resourceId = "100106", pathId = 33, deadGold = 1},
        ["sub_round:10"] = {num = 2, delayTime = 16000, intervalTime = 6000, resourceId = "100106", pathId = 34, deadGold = 1}
    },
    -- All five
    ["round:10"] = {
        delayTime = 60000, award = 35, total = 19,
        ["sub_round:1"] = {num = 2, delayTime = 1000, intervalTime = 12000, resourceId = "100207", pathId = 1, deadGold = 6},
        ["sub_round:2"] = {num = 2, delayTime = 5000, intervalTime = 12000, resourceId = "100207", pathId = 31, deadGold = 6},
        ["sub_round:3"] = {num = 2, delayTime = 9000, intervalTime = 12000, resourceId = "100207", pathId = 32, deadGold = 6},
        ["sub_round:4"] = {num = 2, delayTime = 2100, intervalTime = 12000, resourceId = "100208", pathId = 1, deadGold = 6},
        ["sub_round:5"] = {num = 2, delayTime = 6100, intervalTime = 12000, resourceId = "100208", pathId = 31, deadGold = 6},
        ["sub_round:6"] = {num = 2, delayTime = 10100, intervalTime = 12000, resourceId = "100208", pathId = 32, deadGold = 6},
        ["sub_round:7"] = {num = 2, delayTime = 3200, intervalTime = 12000, resourceId = "100209", pathId = 1, deadGold = 6},
        ["sub_round:8"] = {num = 2, delayTime = 7200, intervalTime = 12000, resourceId = "100209", pathId = 31, deadGold = 6},
        ["sub_round:9"] = {num = 2, delayTime = 11200, intervalTime = 12000, resourceId = "100209", pathId = 32, deadGold = 6},
        ["sub_round:10"] = {num = 2, delayTime = 4300, intervalTime = 12000, resourceId = "100210", pathId = 1, deadGold = 6},
        ["sub_round:11"] = {num = 2, delayTime = 8300, intervalTime = 12000, resourceId = "100210", pathId = 31, deadGold = 6},
        ["sub_round:12"] = {num = 2, delayTime = 12300, intervalTime = 12000, resourceId = "100210", pathId = 32, deadGold = 6},
        ["sub_round:13"] = {num = 2, delayTime = 5400, intervalTime = 12000, resourceId = "100211", pathId = 1, deadGold = 6},
        ["sub_round:14"] = {num = 2, delayTime = 9400, intervalTime = 12000, resourceId = "100211", pathId = 31, deadGold = 6},
        ["sub_round:15"] = {num = 2, delayTime = 13400, intervalTime = 12000, resourceId = "100211", pathId = 32, deadGold = 6},
        ["sub_round:16"] = {num = 2, delayTime = 14000, intervalTime = 6000, resourceId = "100106", pathId = 2, deadGold = 1},
        ["sub_round:17"] = {num = 2, delayTime = 16000, intervalTime = 6000, resourceId = "100106", pathId = 33, deadGold = 1},
        ["sub_round:18"] = {num = 2, delayTime = 18000, intervalTime = 6000, resourceId = "100106", pathId = 34, deadGold = 1},
        ["sub_round:19"] = {num = 1, delayTime = 12000, intervalTime = 1000, resourceId = "100416", pathId = 1, deadGold = 32}
    }
}

return monster

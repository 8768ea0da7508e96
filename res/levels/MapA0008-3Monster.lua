
------------ WAVES A0008 ------------

local monster = {}

monster.objects = {
    total = 10,
    heroUpLevelLimit = {900, 1350, 2020, 3030, 4540}, heroAddExp = 2, addMonsterHp = {100, 100},
    -- Sun Sprites in the sun
    ["round:1"] = {
        delayTime = 48000, award = 0, total = 3,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 1000, resourceId = "100416", pathId = 1, deadGold = 128},
        ["sub_round:2"] = {num = 7, delayTime = 0, intervalTime = 4000, resourceId = "100207", pathId = 1, deadGold = 25},
        ["sub_round:3"] = {num = 5, delayTime = 6000, intervalTime = 3000, resourceId = "100207", pathId = 31, deadGold = 25}
    },
    -- Rain Sprites, and the first cart
    ["round:2"] = {
        delayTime = 50000, award = 65, total = 3,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 1000, resourceId = "100416", pathId = 1, deadGold = 128},
        ["sub_round:2"] = {num = 7, delayTime = 6000, intervalTime = 3600, resourceId = "100208", pathId = 1, deadGold = 25},
        ["sub_round:3"] = {num = 5, delayTime = 11500, intervalTime = 2700, resourceId = "100208", pathId = 31, deadGold = 25}
    },
    ["round:3"] = {
        delayTime = 50000, award = 80, total = 4,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 1000, resourceId = "100416", pathId = 1, deadGold = 128},
        ["sub_round:2"] = {num = 6, delayTime = 0, intervalTime = 4800, resourceId = "100209", pathId = 1, deadGold = 25},
        ["sub_round:3"] = {num = 6, delayTime = 4000, intervalTime = 4800, resourceId = "100209", pathId = 31, deadGold = 25},
        ["sub_round:4"] = {num = 4, delayTime = 8000, intervalTime = 4000, resourceId = "100209", pathId = 32, deadGold = 25}
    },
    ["round:4"] = {
        delayTime = 52000, award = 80, total = 4,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 1000, resourceId = "100416", pathId = 1, deadGold = 128},
        ["sub_round:2"] = {num = 6, delayTime = 6000, intervalTime = 4100, resourceId = "100210", pathId = 1, deadGold = 25},
        ["sub_round:3"] = {num = 6, delayTime = 9400, intervalTime = 4100, resourceId = "100210", pathId = 31, deadGold = 25},
        ["sub_round:4"] = {num = 4, delayTime = 12900, intervalTime = 3300, resourceId = "100210", pathId = 32, deadGold = 25}
    },
    ["round:5"] = {
        delayTime = 52000, award = 100, total = 7,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 1000, resourceId = "100416", pathId = 1, deadGold = 128},
        ["sub_round:2"] = {num = 8, delayTime = 0, intervalTime = 3900, resourceId = "100211", pathId = 1, deadGold = 25},
        ["sub_round:3"] = {num = 6, delayTime = 3100, intervalTime = 3700, resourceId = "100211", pathId = 31, deadGold = 25},
        ["sub_round:4"] = {num = 6, delayTime = 6200, intervalTime = 3700, resourceId = "100211", pathId = 32, deadGold = 25},
        ["sub_round:5"] = {num = 3, delayTime = 10000, intervalTime = 9000, resourceId = "100106", pathId = 2, deadGold = 4},
        ["sub_round:6"] = {num = 2, delayTime = 13000, intervalTime = 8700, resourceId = "100106", pathId = 33, deadGold = 4},
        ["sub_round:7"] = {num = 2, delayTime = 16000, intervalTime = 8700, resourceId = "100106", pathId = 34, deadGold = 4}
    },
    -- Two who never love the same weather
    ["round:6"] = {
        delayTime = 54000, award = 170, total = 10,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 1000, resourceId = "100416", pathId = 1, deadGold = 128},
        ["sub_round:2"] = {num = 7, delayTime = 6000, intervalTime = 4400, resourceId = "100207", pathId = 1, deadGold = 25},
        ["sub_round:3"] = {num = 6, delayTime = 10300, intervalTime = 2600, resourceId = "100207", pathId = 31, deadGold = 25},
        ["sub_round:4"] = {num = 6, delayTime = 14700, intervalTime = 2600, resourceId = "100207", pathId = 32, deadGold = 25},
        ["sub_round:5"] = {num = 7, delayTime = 8000, intervalTime = 3800, resourceId = "100208", pathId = 1, deadGold = 25},
        ["sub_round:6"] = {num = 6, delayTime = 12000, intervalTime = 2400, resourceId = "100208", pathId = 31, deadGold = 25},
        ["sub_round:7"] = {num = 6, delayTime = 16000, intervalTime = 2400, resourceId = "100208", pathId = 32, deadGold = 25},
        ["sub_round:8"] = {num = 4, delayTime = 14000, intervalTime = 5200, resourceId = "100106", pathId = 2, deadGold = 4},
        ["sub_round:9"] = {num = 3, delayTime = 16700, intervalTime = 4000, resourceId = "100106", pathId = 33, deadGold = 4},
        ["sub_round:10"] = {num = 3, delayTime = 19300, intervalTime = 4000, resourceId = "100106", pathId = 34, deadGold = 4}
    },
    -- The cart comes last, after the sprites whose weather it is
    ["round:7"] = {
        delayTime = 56000, award = 275, total = 10,
        ["sub_round:1"] = {num = 11, delayTime = 0, intervalTime = 1600, resourceId = "100209", pathId = 1, deadGold = 25},
        ["sub_round:2"] = {num = 11, delayTime = 2800, intervalTime = 1600, resourceId = "100209", pathId = 31, deadGold = 25},
        ["sub_round:3"] = {num = 11, delayTime = 5500, intervalTime = 1600, resourceId = "100209", pathId = 32, deadGold = 25},
        ["sub_round:4"] = {num = 11, delayTime = 4000, intervalTime = 1400, resourceId = "100211", pathId = 1, deadGold = 25},
        ["sub_round:5"] = {num = 11, delayTime = 6500, intervalTime = 1400, resourceId = "100211", pathId = 31, deadGold = 25},
        ["sub_round:6"] = {num = 11, delayTime = 9000, intervalTime = 1400, resourceId = "100211", pathId = 32, deadGold = 25},
        ["sub_round:7"] = {num = 6, delayTime = 14000, intervalTime = 3500, resourceId = "100106", pathId = 2, deadGold = 4},
        ["sub_round:8"] = {num = 4, delayTime = 16000, intervalTime = 4000, resourceId = "100106", pathId = 33, deadGold = 4},
        ["sub_round:9"] = {num = 4, delayTime = 18000, intervalTime = 4000, resourceId = "100106", pathId = 34, deadGold = 4},
        ["sub_round:10"] = {num = 1, delayTime = 34000, intervalTime = 1000, resourceId = "100416", pathId = 1, deadGold = 128}
    },
    ["round:8"] = {
        delayTime = 56000, award = 375, total = 10,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 1000, resourceId = "100416", pathId = 1, deadGold = 128},
        ["sub_round:2"] = {num = 17, delayTime = 0, intervalTime = 1800, resourceId = "100210", pathId = 1, deadGold = 25},
        ["sub_round:3"] = {num = 17, delayTime = 3200, intervalTime = 1800, resourceId = "100210", pathId = 31, deadGold = 25},
        ["sub_round:4"] = {num = 12, delayTime = 6400, intervalTime = 1700, resourceId = "100210", pathId = 32, deadGold = 25},
        ["sub_round:5"] = {num = 17, delayTime = 4000, intervalTime = 1600, resourceId = "100207", pathId = 1, deadGold = 25},
        ["sub_round:6"] = {num = 17, delayTime = 7000, intervalTime = 1600, resourceId = "100207", pathId = 31, deadGold = 25},
        ["sub_round:7"] = {num = 12, delayTime = 10000, intervalTime = 1600, resourceId = "100207", pathId = 32, deadGold = 25},
        ["sub_round:8"] = {num = 6, delayTime = 12000, intervalTime = 3800, resourceId = "100106", pathId = 2, deadGold = 4},
        ["sub_round:9"] = {num = 6, delayTime = 14200, intervalTime = 3800, resourceId = "100106", pathId = 33, deadGold = 4},
        ["sub_round:10"] = {num = 4, delayTime = 16400, intervalTime = 4500, resourceId = "100106", pathId = 34, deadGold = 4}
    },
    ["round:9"] = {
        delayTime = 56000, award = 415, total = 10,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 1000, resourceId = "100416", pathId = 1, deadGold = 128},
        ["sub_round:2"] = {num = 17, delayTime = 6000, intervalTime = 1400, resourceId = "100208", pathId = 1, deadGold = 25},
        ["sub_round:3"] = {num = 17, delayTime = 8500, intervalTime = 1400, resourceId = "100208", pathId = 31, deadGold = 25},
        ["sub_round:4"] = {num = 17, delayTime = 11100, intervalTime = 1400, resourceId = "100208", pathId = 32, deadGold = 25},
        ["sub_round:5"] = {num = 17, delayTime = 8000, intervalTime = 1300, resourceId = "100211", pathId = 1, deadGold = 25},
        ["sub_round:6"] = {num = 17, delayTime = 10400, intervalTime = 1300, resourceId = "100211", pathId = 31, deadGold = 25},
        ["sub_round:7"] = {num = 17, delayTime = 12700, intervalTime = 1300, resourceId = "100211", pathId = 32, deadGold = 25},
        ["sub_round:8"] = {num = 10, delayTime = 12000, intervalTime = 2200, resourceId = "100106", pathId = 2, deadGold = 4},
        ["sub_round:9"] = {num = 8, delayTime = 13500, intervalTime = 2700, resourceId = "100106", pathId = 33, deadGold = 4},
        ["sub_round:10"] = {num = 8, delayTime = 14900, intervalTime = 2700, resourceId = "100106", pathId = 34, deadGold = 4}
    },
    -- All five
    ["round:10"] = {
        delayTime = 60000, award = 710, total = 19,
        ["sub_round:1"] = {num = 13, delayTime = 0, intervalTime = 2600, resourceId = "100207", pathId = 1, deadGold = 25},
        ["sub_round:2"] = {num = 13, delayTime = 5100, intervalTime = 2600, resourceId = "100207", pathId = 31, deadGold = 25},
        ["sub_round:3"] = {num = 10, delayTime = 10300, intervalTime = 1600, resourceId = "100207", pathId = 32, deadGold = 25},
        ["sub_round:4"] = {num = 13, delayTime = 2000, intervalTime = 2500, resourceId = "100208", pathId = 1, deadGold = 25},
        ["sub_round:5"] = {num = 13, delayTime = 7000, intervalTime = 2500, resourceId = "100208", pathId = 31, deadGold = 25},
        ["sub_round:6"] = {num = 10, delayTime = 12000, intervalTime = 1600, resourceId = "100208", pathId = 32, deadGold = 25},
        ["sub_round:7"] = {num = 13, delayTime = 4000, intervalTime = 2400, resourceId = "100209", pathId = 1, deadGold = 25},
        ["sub_round:8"] = {num = 13, delayTime = 8900, intervalTime = 2400, resourceId = "100209", pathId = 31, deadGold = 25},
        ["sub_round:9"] = {num = 10, delayTime = 13700, intervalTime = 1600, resourceId = "100209", pathId = 32, deadGold = 25},
        ["sub_round:10"] = {num = 13, delayTime = 6000, intervalTime = 2300, resourceId = "100210", pathId = 1, deadGold = 25},
        ["sub_round:11"] = {num = 13, delayTime = 10700, intervalTime = 2300, resourceId = "100210", pathId = 31, deadGold = 25},
        ["sub_round:12"] = {num = 10, delayTime = 15400, intervalTime = 1600, resourceId = "100210", pathId = 32, deadGold = 25},
        ["sub_round:13"] = {num = 13, delayTime = 8000, intervalTime = 2200, resourceId = "100211", pathId = 1, deadGold = 25},
        ["sub_round:14"] = {num = 13, delayTime = 12600, intervalTime = 2200, resourceId = "100211", pathId = 31, deadGold = 25},
        ["sub_round:15"] = {num = 10, delayTime = 17100, intervalTime = 1500, resourceId = "100211", pathId = 32, deadGold = 25},
        ["sub_round:16"] = {num = 9, delayTime = 14000, intervalTime = 2300, resourceId = "100106", pathId = 2, deadGold = 4},
        ["sub_round:17"] = {num = 9, delayTime = 15700, intervalTime = 2300, resourceId = "100106", pathId = 33, deadGold = 4},
        ["sub_round:18"] = {num = 9, delayTime = 17400, intervalTime = 2300, resourceId = "100106", pathId = 34, deadGold = 4},
        ["sub_round:19"] = {num = 1, delayTime = 12000, intervalTime = 1000, resourceId = "100416", pathId = 1, deadGold = 128}
    }
}

return monster

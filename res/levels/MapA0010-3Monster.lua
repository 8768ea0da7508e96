
------------ WAVES A0010 ------------

local monster = {}

monster.objects = {
    total = 10,
    heroUpLevelLimit = {120, 190, 280, 420, 630, 940}, heroAddExp = 2, addMonsterHp = {100, 100},
    -- Few at a time but steadily, so that nobody may stay away from the road for long
    ["round:1"] = {
        delayTime = 48000, award = 0, total = 3,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 3900, resourceId = "100206", pathId = 1, deadGold = 13},
        ["sub_round:2"] = {num = 4, delayTime = 3900, intervalTime = 3900, resourceId = "100206", pathId = 2, deadGold = 13},
        ["sub_round:3"] = {num = 4, delayTime = 7800, intervalTime = 3900, resourceId = "100206", pathId = 31, deadGold = 13}
    },
    -- Whoever holds heroes up costs them a drop of moonlight
    ["round:2"] = {
        delayTime = 48000, award = 25, total = 5,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 4500, resourceId = "100206", pathId = 1, deadGold = 13},
        ["sub_round:2"] = {num = 4, delayTime = 4500, intervalTime = 4500, resourceId = "100206", pathId = 2, deadGold = 13},
        ["sub_round:3"] = {num = 2, delayTime = 8900, intervalTime = 13400, resourceId = "100206", pathId = 31, deadGold = 13},
        ["sub_round:4"] = {num = 3, delayTime = 4000, intervalTime = 3700, resourceId = "100201", pathId = 1, deadGold = 6},
        ["sub_round:5"] = {num = 3, delayTime = 9600, intervalTime = 3700, resourceId = "100201", pathId = 2, deadGold = 6}
    },
    -- These leave everybody alone
    ["round:3"] = {
        delayTime = 48000, award = 15, total = 3,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 11000, resourceId = "100104", pathId = 1, deadGold = 18},
        ["sub_round:2"] = {num = 2, delayTime = 2000, intervalTime = 14600, resourceId = "100206", pathId = 1, deadGold = 13},
        ["sub_round:3"] = {num = 2, delayTime = 9300, intervalTime = 14600, resourceId = "100206", pathId = 2, deadGold = 13}
    },
    ["round:4"] = {
        delayTime = 48000, award = 35, total = 5,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 5100, resourceId = "100303", pathId = 1, deadGold = 23},
        ["sub_round:2"] = {num = 2, delayTime = 5100, intervalTime = 15200, resourceId = "100303", pathId = 2, deadGold = 23},
        ["sub_round:3"] = {num = 2, delayTime = 10200, intervalTime = 15200, resourceId = "100303", pathId = 31, deadGold = 23},
        ["sub_round:4"] = {num = 4, delayTime = 2000, intervalTime = 3100, resourceId = "100201", pathId = 1, deadGold = 6},
        ["sub_round:5"] = {num = 4, delayTime = 6600, intervalTime = 3100, resourceId = "100201", pathId = 2, deadGold = 6}
    },
    ["round:5"] = {
        delayTime = 48000, award = 45, total = 5,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 3300, resourceId = "100202", pathId = 1, deadGold = 10},
        ["sub_round:2"] = {num = 4, delayTime = 3400, intervalTime = 3300, resourceId = "100202", pathId = 2, deadGold = 10},
        ["sub_round:3"] = {num = 4, delayTime = 6700, intervalTime = 3300, resourceId = "100202", pathId = 31, deadGold = 10},
        ["sub_round:4"] = {num = 8, delayTime = 2000, intervalTime = 2700, resourceId = "100206", pathId = 1, deadGold = 13},
        ["sub_round:5"] = {num = 6, delayTime = 5100, intervalTime = 2500, resourceId = "100206", pathId = 2, deadGold = 13}
    },
    ["round:6"] = {
        delayTime = 48000, award = 25, total = 4,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 14900, resourceId = "100104", pathId = 1, deadGold = 18},
        ["sub_round:2"] = {num = 2, delayTime = 7400, intervalTime = 14900, resourceId = "100104", pathId = 2, deadGold = 18},
        ["sub_round:3"] = {num = 2, delayTime = 3000, intervalTime = 11500, resourceId = "100303", pathId = 1, deadGold = 23},
        ["sub_round:4"] = {num = 2, delayTime = 8700, intervalTime = 11500, resourceId = "100303", pathId = 2, deadGold = 23}
    },
    ["round:7"] = {
        delayTime = 48000, award = 60, total = 8,
        ["sub_round:1"] = {num = 6, delayTime = 0, intervalTime = 3600, resourceId = "100202", pathId = 1, deadGold = 10},
        ["sub_round:2"] = {num = 6, delayTime = 3000, intervalTime = 3600, resourceId = "100202", pathId = 2, deadGold = 10},
        ["sub_round:3"] = {num = 4, delayTime = 6000, intervalTime = 3000, resourceId = "100202", pathId = 31, deadGold = 10},
        ["sub_round:4"] = {num = 8, delayTime = 1000, intervalTime = 2600, resourceId = "100201", pathId = 1, deadGold = 6},
        ["sub_round:5"] = {num = 8, delayTime = 4000, intervalTime = 2600, resourceId = "100201", pathId = 2, deadGold = 6},
        ["sub_round:6"] = {num = 4, delayTime = 2000, intervalTime = 3500, resourceId = "100206", pathId = 1, deadGold = 13},
        ["sub_round:7"] = {num = 4, delayTime = 5500, intervalTime = 3500, resourceId = "100206", pathId = 2, deadGold = 13},
        ["sub_round:8"] = {num = 4, delayTime = 8900, intervalTime = 3500, resourceId = "100206", pathId = 31, deadGold = 13}
    },
    -- Smoke without fire, two levels before anybody can know him
    ["round:8"] = {
        delayTime = 48000, award = 55, total = 4,
        ["sub_round:1"] = {num = 1, delayTime = 2000, intervalTime = 1000, resourceId = "100608", pathId = 2, deadGold = 194},
        ["sub_round:2"] = {num = 5, delayTime = 4000, intervalTime = 2900, resourceId = "100206", pathId = 1, deadGold = 13},
        ["sub_round:3"] = {num = 5, delayTime = 6400, intervalTime = 2900, resourceId = "100206", pathId = 2, deadGold = 13},
        ["sub_round:4"] = {num = 3, delayTime = 8800, intervalTime = 2400, resourceId = "100206", pathId = 31, deadGold = 13}
    },
    ["round:9"] = {
        delayTime = 48000, award = 65, total = 5,
        ["sub_round:1"] = {num = 6, delayTime = 0, intervalTime = 3500, resourceId = "100303", pathId = 1, deadGold = 23},
        ["sub_round:2"] = {num = 4, delayTime = 3000, intervalTime = 2900, resourceId = "100303", pathId = 2, deadGold = 23},
        ["sub_round:3"] = {num = 4, delayTime = 5900, intervalTime = 2900, resourceId = "100303", pathId = 31, deadGold = 23},
        ["sub_round:4"] = {num = 4, delayTime = 2000, intervalTime = 3600, resourceId = "100104", pathId = 1, deadGold = 18},
        ["sub_round:5"] = {num = 2, delayTime = 7400, intervalTime = 10800, resourceId = "100104", pathId = 2, deadGold = 18}
    },
    ["round:10"] = {
        delayTime = 48000, award = 95, total = 10,
        ["sub_round:1"] = {num = 6, delayTime = 0, intervalTime = 3900, resourceId = "100206", pathId = 1, deadGold = 13},
        ["sub_round:2"] = {num = 5, delayTime = 2200, intervalTime = 3200, resourceId = "100206", pathId = 2, deadGold = 13},
        ["sub_round:3"] = {num = 5, delayTime = 4300, intervalTime = 3200, resourceId = "100206", pathId = 31, deadGold = 13},
        ["sub_round:4"] = {num = 6, delayTime = 2000, intervalTime = 3500, resourceId = "100202", pathId = 1, deadGold = 10},
        ["sub_round:5"] = {num = 5, delayTime = 4900, intervalTime = 2900, resourceId = "100202", pathId = 2, deadGold = 10},
        ["sub_round:6"] = {num = 3, delayTime = 4000, intervalTime = 5000, resourceId = "100303", pathId = 1, deadGold = 23},
        ["sub_round:7"] = {num = 3, delayTime = 7300, intervalTime = 5000, resourceId = "100303", pathId = 2, deadGold = 23},
        ["sub_round:8"] = {num = 3, delayTime = 10700, intervalTime = 5000, resourceId = "100303", pathId = 31, deadGold = 23},
        ["sub_round:9"] = {num = 3, delayTime = 6000, intervalTime = 4800, resourceId = "100104", pathId = 1, deadGold = 18},
        ["sub_round:10"] = {num = 3, delayTime = 10800, intervalTime = 4800, resourceId = "100104", pathId = 2, deadGold = 18}
    }
}

return monster

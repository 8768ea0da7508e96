
------------ WAVES A0010 ------------

local monster = {}

monster.objects = {
    total = 10,
    heroUpLevelLimit = {160, 240, 350, 530, 800, 1190}, heroAddExp = 2, addMonsterHp = {100, 100},
    -- Few at a time but steadily, so that nobody may stay away from the road for long
    ["round:1"] = {
        delayTime = 48000, award = 0, total = 3,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 6000, resourceId = "100206", pathId = 1, deadGold = 13},
        ["sub_round:2"] = {num = 4, delayTime = 2000, intervalTime = 6000, resourceId = "100206", pathId = 2, deadGold = 13},
        ["sub_round:3"] = {num = 4, delayTime = 4000, intervalTime = 6000, resourceId = "100206", pathId = 31, deadGold = 13}
    },
    -- Whoever holds heroes up costs them a drop of moonlight
    ["round:2"] = {
        delayTime = 48000, award = 25, total = 6,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 6000, resourceId = "100206", pathId = 1, deadGold = 13},
        ["sub_round:2"] = {num = 3, delayTime = 2000, intervalTime = 6000, resourceId = "100206", pathId = 2, deadGold = 13},
        ["sub_round:3"] = {num = 3, delayTime = 4000, intervalTime = 6000, resourceId = "100206", pathId = 31, deadGold = 13},
        ["sub_round:4"] = {num = 2, delayTime = 4000, intervalTime = 6000, resourceId = "100201", pathId = 1, deadGold = 6},
        ["sub_round:5"] = {num = 2, delayTime = 6000, intervalTime = 6000, resourceId = "100201", pathId = 2, deadGold = 6},
        ["sub_round:6"] = {num = 2, delayTime = 8000, intervalTime = 6000, resourceId = "100201", pathId = 31, deadGold = 6}
    },
    -- These leave everybody alone
    ["round:3"] = {
        delayTime = 48000, award = 15, total = 3,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 11000, resourceId = "100104", pathId = 1, deadGold = 18},
        ["sub_round:2"] = {num = 2, delayTime = 2000, intervalTime = 14000, resourceId = "100206", pathId = 1, deadGold = 13},
        ["sub_round:3"] = {num = 2, delayTime = 9000, intervalTime = 14000, resourceId = "100206", pathId = 2, deadGold = 13}
    },
    ["round:4"] = {
        delayTime = 48000, award = 35, total = 6,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 6600, resourceId = "100303", pathId = 1, deadGold = 23},
        ["sub_round:2"] = {num = 3, delayTime = 2200, intervalTime = 6600, resourceId = "100303", pathId = 2, deadGold = 23},
        ["sub_round:3"] = {num = 2, delayTime = 4400, intervalTime = 6600, resourceId = "100303", pathId = 31, deadGold = 23},
        ["sub_round:4"] = {num = 3, delayTime = 2000, intervalTime = 6000, resourceId = "100201", pathId = 1, deadGold = 6},
        ["sub_round:5"] = {num = 3, delayTime = 4000, intervalTime = 6000, resourceId = "100201", pathId = 2, deadGold = 6},
        ["sub_round:6"] = {num = 2, delayTime = 6000, intervalTime = 6000, resourceId = "100201", pathId = 31, deadGold = 6}
    },
    ["round:5"] = {
        delayTime = 48000, award = 75, total = 7,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 7000, resourceId = "100202", pathId = 1, deadGold = 10},
        ["sub_round:2"] = {num = 2, delayTime = 2333, intervalTime = 7000, resourceId = "100202", pathId = 2, deadGold = 10},
        ["sub_round:3"] = {num = 2, delayTime = 4667, intervalTime = 7000, resourceId = "100202", pathId = 31, deadGold = 10},
        ["sub_round:4"] = {num = 6, delayTime = 2000, intervalTime = 5000, resourceId = "100206", pathId = 1, deadGold = 13},
        ["sub_round:5"] = {num = 5, delayTime = 3667, intervalTime = 5000, resourceId = "100206", pathId = 2, deadGold = 13},
        ["sub_round:6"] = {num = 5, delayTime = 5333, intervalTime = 5000, resourceId = "100206", pathId = 31, deadGold = 13},
        ["sub_round:7"] = {num = 7, delayTime = 6000, intervalTime = 4000, resourceId = "100411", pathId = 1, deadGold = 31}
    },
    ["round:6"] = {
        delayTime = 48000, award = 25, total = 4,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 15000, resourceId = "100104", pathId = 1, deadGold = 18},
        ["sub_round:2"] = {num = 2, delayTime = 7500, intervalTime = 15000, resourceId = "100104", pathId = 2, deadGold = 18},
        ["sub_round:3"] = {num = 2, delayTime = 3000, intervalTime = 12000, resourceId = "100303", pathId = 1, deadGold = 23},
        ["sub_round:4"] = {num = 2, delayTime = 9000, intervalTime = 12000, resourceId = "100303", pathId = 2, deadGold = 23}
    },
    ["round:7"] = {
        delayTime = 48000, award = 90, total = 11,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 8000, resourceId = "100202", pathId = 1, deadGold = 10},
        ["sub_round:2"] = {num = 2, delayTime = 2667, intervalTime = 8000, resourceId = "100202", pathId = 2, deadGold = 10},
        ["sub_round:3"] = {num = 2, delayTime = 5333, intervalTime = 8000, resourceId = "100202", pathId = 31, deadGold = 10},
        ["sub_round:4"] = {num = 2, delayTime = 1000, intervalTime = 8000, resourceId = "100201", pathId = 1, deadGold = 6},
        ["sub_round:5"] = {num = 2, delayTime = 3667, intervalTime = 8000, resourceId = "100201", pathId = 2, deadGold = 6},
        ["sub_round:6"] = {num = 2, delayTime = 6333, intervalTime = 8000, resourceId = "100201", pathId = 31, deadGold = 6},
        ["sub_round:7"] = {num = 5, delayTime = 2000, intervalTime = 5500, resourceId = "100206", pathId = 1, deadGold = 13},
        ["sub_round:8"] = {num = 5, delayTime = 3833, intervalTime = 5500, resourceId = "100206", pathId = 2, deadGold = 13},
        ["sub_round:9"] = {num = 4, delayTime = 5667, intervalTime = 5500, resourceId = "100206", pathId = 31, deadGold = 13},
        ["sub_round:10"] = {num = 5, delayTime = 5000, intervalTime = 6000, resourceId = "100411", pathId = 1, deadGold = 31},
        ["sub_round:11"] = {num = 5, delayTime = 8000, intervalTime = 6000, resourceId = "100411", pathId = 31, deadGold = 31}
    },
    -- Smoke without fire, two levels before anybody can know him
    ["round:8"] = {
        delayTime = 48000, award = 55, total = 4,
        ["sub_round:1"] = {num = 1, delayTime = 2000, intervalTime = 1000, resourceId = "100608", pathId = 2, deadGold = 194},
        ["sub_round:2"] = {num = 5, delayTime = 4000, intervalTime = 5000, resourceId = "100206", pathId = 1, deadGold = 13},
        ["sub_round:3"] = {num = 4, delayTime = 5667, intervalTime = 5000, resourceId = "100206", pathId = 2, deadGold = 13},
        ["sub_round:4"] = {num = 4, delayTime = 7333, intervalTime = 5000, resourceId = "100206", pathId = 31, deadGold = 13}
    },
    ["round:9"] = {
        delayTime = 48000, award = 90, total = 6,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 7000, resourceId = "100303", pathId = 1, deadGold = 23},
        ["sub_round:2"] = {num = 3, delayTime = 2333, intervalTime = 7000, resourceId = "100303", pathId = 2, deadGold = 23},
        ["sub_round:3"] = {num = 3, delayTime = 4667, intervalTime = 7000, resourceId = "100303", pathId = 31, deadGold = 23},
        ["sub_round:4"] = {num = 3, delayTime = 2000, intervalTime = 6000, resourceId = "100104", pathId = 1, deadGold = 18},
        ["sub_round:5"] = {num = 3, delayTime = 5000, intervalTime = 6000, resourceId = "100104", pathId = 2, deadGold = 18},
        ["sub_round:6"] = {num = 6, delayTime = 6000, intervalTime = 5000, resourceId = "100407", pathId = 2, deadGold = 45}
    },
    ["round:10"] = {
        delayTime = 48000, award = 130, total = 13,
        ["sub_round:1"] = {num = 5, delayTime = 0, intervalTime = 5500, resourceId = "100206", pathId = 1, deadGold = 13},
        ["sub_round:2"] = {num = 5, delayTime = 1833, intervalTime = 5500, resourceId = "100206", pathId = 2, deadGold = 13},
        ["sub_round:3"] = {num = 4, delayTime = 3667, intervalTime = 5500, resourceId = "100206", pathId = 31, deadGold = 13},
        ["sub_round:4"] = {num = 2, delayTime = 2000, intervalTime = 7000, resourceId = "100202", pathId = 1, deadGold = 10},
        ["sub_round:5"] = {num = 1, delayTime = 4333, intervalTime = 7000, resourceId = "100202", pathId = 2, deadGold = 10},
        ["sub_round:6"] = {num = 1, delayTime = 6667, intervalTime = 7000, resourceId = "100202", pathId = 31, deadGold = 10},
        ["sub_round:7"] = {num = 3, delayTime = 4000, intervalTime = 9000, resourceId = "100303", pathId = 1, deadGold = 23},
        ["sub_round:8"] = {num = 2, delayTime = 7000, intervalTime = 9000, resourceId = "100303", pathId = 2, deadGold = 23},
        ["sub_round:9"] = {num = 2, delayTime = 10000, intervalTime = 9000, resourceId = "100303", pathId = 31, deadGold = 23},
        ["sub_round:10"] = {num = 4, delayTime = 8000, intervalTime = 6000, resourceId = "100407", pathId = 1, deadGold = 45},
        ["sub_round:11"] = {num = 4, delayTime = 11000, intervalTime = 6000, resourceId = "100407", pathId = 2, deadGold = 45},
        ["sub_round:12"] = {num = 3, delayTime = 20000, intervalTime = 5000, resourceId = "100104", pathId = 1, deadGold = 18},
        ["sub_round:13"] = {num = 3, delayTime = 22500, intervalTime = 5000, resourceId = "100104", pathId = 2, deadGold = 18}
    }
}

return monster

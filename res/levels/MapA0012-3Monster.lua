
------------ WAVES A0012 ------------

local monster = {}

monster.objects = {
    total = 12,
    heroUpLevelLimit = {220, 330, 500, 750, 1130, 1690}, heroAddExp = 2, addMonsterHp = {100, 100},
    -- The heroes stand in the south: who waits there gets no key
    ["round:1"] = {
        delayTime = 40000, award = 0, total = 3,
        ["sub_round:1"] = {num = 5, delayTime = 0, intervalTime = 3900, resourceId = "100106", pathId = 1, deadGold = 3},
        ["sub_round:2"] = {num = 5, delayTime = 1300, intervalTime = 3900, resourceId = "100106", pathId = 31, deadGold = 3},
        ["sub_round:3"] = {num = 5, delayTime = 2600, intervalTime = 3900, resourceId = "100106", pathId = 41, deadGold = 3}
    },
    ["round:2"] = {
        delayTime = 42000, award = 15, total = 6,
        ["sub_round:1"] = {num = 6, delayTime = 0, intervalTime = 3400, resourceId = "100401", pathId = 1, deadGold = 4},
        ["sub_round:2"] = {num = 6, delayTime = 1100, intervalTime = 3400, resourceId = "100401", pathId = 31, deadGold = 4},
        ["sub_round:3"] = {num = 6, delayTime = 2300, intervalTime = 3400, resourceId = "100401", pathId = 41, deadGold = 4},
        ["sub_round:4"] = {num = 3, delayTime = 8000, intervalTime = 2900, resourceId = "100106", pathId = 2, deadGold = 3},
        ["sub_round:5"] = {num = 3, delayTime = 9000, intervalTime = 2900, resourceId = "100106", pathId = 32, deadGold = 3},
        ["sub_round:6"] = {num = 3, delayTime = 9900, intervalTime = 2900, resourceId = "100106", pathId = 42, deadGold = 3}
    },
    ["round:3"] = {
        delayTime = 42000, award = 25, total = 6,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 4800, resourceId = "100206", pathId = 1, deadGold = 11},
        ["sub_round:2"] = {num = 4, delayTime = 1600, intervalTime = 4800, resourceId = "100206", pathId = 31, deadGold = 11},
        ["sub_round:3"] = {num = 4, delayTime = 3200, intervalTime = 4800, resourceId = "100206", pathId = 41, deadGold = 11},
        ["sub_round:4"] = {num = 4, delayTime = 4000, intervalTime = 4300, resourceId = "100401", pathId = 2, deadGold = 4},
        ["sub_round:5"] = {num = 4, delayTime = 5400, intervalTime = 4300, resourceId = "100401", pathId = 32, deadGold = 4},
        ["sub_round:6"] = {num = 4, delayTime = 6900, intervalTime = 4300, resourceId = "100401", pathId = 42, deadGold = 4}
    },
    -- The first who fly
    ["round:4"] = {
        delayTime = 44000, award = 25, total = 6,
        ["sub_round:1"] = {num = 6, delayTime = 0, intervalTime = 3500, resourceId = "100301", pathId = 1, deadGold = 4},
        ["sub_round:2"] = {num = 6, delayTime = 1200, intervalTime = 3500, resourceId = "100301", pathId = 31, deadGold = 4},
        ["sub_round:3"] = {num = 5, delayTime = 2400, intervalTime = 3500, resourceId = "100301", pathId = 41, deadGold = 4},
        ["sub_round:4"] = {num = 10, delayTime = 2000, intervalTime = 2300, resourceId = "100106", pathId = 2, deadGold = 3},
        ["sub_round:5"] = {num = 9, delayTime = 2800, intervalTime = 2300, resourceId = "100106", pathId = 32, deadGold = 3},
        ["sub_round:6"] = {num = 9, delayTime = 3500, intervalTime = 2300, resourceId = "100106", pathId = 42, deadGold = 3}
    },
    ["round:5"] = {
        delayTime = 44000, award = 45, total = 6,
        ["sub_round:1"] = {num = 8, delayTime = 0, intervalTime = 3000, resourceId = "100413", pathId = 2, deadGold = 7},
        ["sub_round:2"] = {num = 8, delayTime = 1000, intervalTime = 3000, resourceId = "100413", pathId = 32, deadGold = 7},
        ["sub_round:3"] = {num = 7, delayTime = 2000, intervalTime = 3000, resourceId = "100413", pathId = 42, deadGold = 7},
        ["sub_round:4"] = {num = 5, delayTime = 3000, intervalTime = 4500, resourceId = "100206", pathId = 1, deadGold = 11},
        ["sub_round:5"] = {num = 5, delayTime = 4500, intervalTime = 4500, resourceId = "100206", pathId = 31, deadGold = 11},
        ["sub_round:6"] = {num = 4, delayTime = 6000, intervalTime = 4500, resourceId = "100206", pathId = 41, deadGold = 11}
    },
    ["round:6"] = {
        delayTime = 46000, award = 45, total = 6,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 8000, resourceId = "100303", pathId = 1, deadGold = 18},
        ["sub_round:2"] = {num = 3, delayTime = 2667, intervalTime = 8000, resourceId = "100303", pathId = 31, deadGold = 18},
        ["sub_round:3"] = {num = 3, delayTime = 5333, intervalTime = 8000, resourceId = "100303", pathId = 41, deadGold = 18},
        ["sub_round:4"] = {num = 12, delayTime = 2000, intervalTime = 2000, resourceId = "100401", pathId = 2, deadGold = 4},
        ["sub_round:5"] = {num = 12, delayTime = 2667, intervalTime = 2000, resourceId = "100401", pathId = 32, deadGold = 4},
        ["sub_round:6"] = {num = 12, delayTime = 3333, intervalTime = 2000, resourceId = "100401", pathId = 42, deadGold = 4}
    },
    -- Four kills in a minute: no key, only what one has built by then
    ["round:7"] = {
        delayTime = 56000, award = 10, total = 4,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 16000, resourceId = "100101", pathId = 1, deadGold = 18},
        ["sub_round:2"] = {num = 1, delayTime = 8000, intervalTime = 16000, resourceId = "100101", pathId = 31, deadGold = 18},
        ["sub_round:3"] = {num = 1, delayTime = 4000, intervalTime = 16000, resourceId = "100101", pathId = 2, deadGold = 18},
        ["sub_round:4"] = {num = 1, delayTime = 12000, intervalTime = 16000, resourceId = "100101", pathId = 32, deadGold = 18}
    },
    ["round:8"] = {
        delayTime = 46000, award = 55, total = 6,
        ["sub_round:1"] = {num = 5, delayTime = 0, intervalTime = 4200, resourceId = "100409", pathId = 1, deadGold = 8},
        ["sub_round:2"] = {num = 5, delayTime = 1400, intervalTime = 4200, resourceId = "100409", pathId = 31, deadGold = 8},
        ["sub_round:3"] = {num = 5, delayTime = 2800, intervalTime = 4200, resourceId = "100409", pathId = 41, deadGold = 8},
        ["sub_round:4"] = {num = 8, delayTime = 2000, intervalTime = 3300, resourceId = "100206", pathId = 2, deadGold = 11},
        ["sub_round:5"] = {num = 7, delayTime = 3100, intervalTime = 3300, resourceId = "100206", pathId = 32, deadGold = 11},
        ["sub_round:6"] = {num = 7, delayTime = 4200, intervalTime = 3300, resourceId = "100206", pathId = 42, deadGold = 11}
    },
    ["round:9"] = {
        delayTime = 48000, award = 75, total = 6,
        ["sub_round:1"] = {num = 5, delayTime = 0, intervalTime = 5200, resourceId = "100412", pathId = 2, deadGold = 19},
        ["sub_round:2"] = {num = 5, delayTime = 1700, intervalTime = 5200, resourceId = "100412", pathId = 32, deadGold = 19},
        ["sub_round:3"] = {num = 4, delayTime = 3500, intervalTime = 5200, resourceId = "100412", pathId = 42, deadGold = 19},
        ["sub_round:4"] = {num = 11, delayTime = 2000, intervalTime = 2100, resourceId = "100413", pathId = 1, deadGold = 7},
        ["sub_round:5"] = {num = 11, delayTime = 2700, intervalTime = 2100, resourceId = "100413", pathId = 31, deadGold = 7},
        ["sub_round:6"] = {num = 10, delayTime = 3400, intervalTime = 2100, resourceId = "100413", pathId = 41, deadGold = 7}
    },
    ["round:10"] = {
        delayTime = 50000, award = 100, total = 9,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 7000, resourceId = "100407", pathId = 1, deadGold = 36},
        ["sub_round:2"] = {num = 4, delayTime = 2333, intervalTime = 7000, resourceId = "100407", pathId = 31, deadGold = 36},
        ["sub_round:3"] = {num = 4, delayTime = 4667, intervalTime = 7000, resourceId = "100407", pathId = 41, deadGold = 36},
        ["sub_round:4"] = {num = 3, delayTime = 2000, intervalTime = 9000, resourceId = "100303", pathId = 2, deadGold = 18},
        ["sub_round:5"] = {num = 3, delayTime = 5000, intervalTime = 9000, resourceId = "100303", pathId = 32, deadGold = 18},
        ["sub_round:6"] = {num = 2, delayTime = 8000, intervalTime = 9000, resourceId = "100303", pathId = 42, deadGold = 18},
        ["sub_round:7"] = {num = 3, delayTime = 4000, intervalTime = 7000, resourceId = "100206", pathId = 2, deadGold = 11},
        ["sub_round:8"] = {num = 3, delayTime = 6333, intervalTime = 7000, resourceId = "100206", pathId = 32, deadGold = 11},
        ["sub_round:9"] = {num = 2, delayTime = 8667, intervalTime = 7000, resourceId = "100206", pathId = 42, deadGold = 11}
    },
    ["round:11"] = {
        delayTime = 50000, award = 90, total = 7,
        ["sub_round:1"] = {num = 7, delayTime = 0, intervalTime = 4200, resourceId = "100302", pathId = 2, deadGold = 13},
        ["sub_round:2"] = {num = 7, delayTime = 1400, intervalTime = 4200, resourceId = "100302", pathId = 32, deadGold = 13},
        ["sub_round:3"] = {num = 7, delayTime = 2800, intervalTime = 4200, resourceId = "100302", pathId = 42, deadGold = 13},
        ["sub_round:4"] = {num = 5, delayTime = 2000, intervalTime = 4600, resourceId = "100103", pathId = 3, deadGold = 39},
        ["sub_round:5"] = {num = 6, delayTime = 6000, intervalTime = 3000, resourceId = "100413", pathId = 1, deadGold = 7},
        ["sub_round:6"] = {num = 6, delayTime = 7000, intervalTime = 3000, resourceId = "100413", pathId = 31, deadGold = 7},
        ["sub_round:7"] = {num = 6, delayTime = 8000, intervalTime = 3000, resourceId = "100413", pathId = 41, deadGold = 7}
    },
    ["round:12"] = {
        delayTime = 60000, award = 185, total = 13,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 9000, resourceId = "100204", pathId = 1, deadGold = 56},
        ["sub_round:2"] = {num = 3, delayTime = 3000, intervalTime = 9000, resourceId = "100204", pathId = 31, deadGold = 56},
        ["sub_round:3"] = {num = 3, delayTime = 6000, intervalTime = 9000, resourceId = "100204", pathId = 41, deadGold = 56},
        ["sub_round:4"] = {num = 3, delayTime = 2000, intervalTime = 11000, resourceId = "100412", pathId = 2, deadGold = 19},
        ["sub_round:5"] = {num = 2, delayTime = 5667, intervalTime = 11000, resourceId = "100412", pathId = 32, deadGold = 19},
        ["sub_round:6"] = {num = 2, delayTime = 9333, intervalTime = 11000, resourceId = "100412", pathId = 42, deadGold = 19},
        ["sub_round:7"] = {num = 4, delayTime = 6000, intervalTime = 6000, resourceId = "100206", pathId = 1, deadGold = 11},
        ["sub_round:8"] = {num = 4, delayTime = 8000, intervalTime = 6000, resourceId = "100206", pathId = 31, deadGold = 11},
        ["sub_round:9"] = {num = 4, delayTime = 10000, intervalTime = 6000, resourceId = "100206", pathId = 41, deadGold = 11},
        ["sub_round:10"] = {num = 2, delayTime = 6000, intervalTime = 9000, resourceId = "100411", pathId = 2, deadGold = 25},
        ["sub_round:11"] = {num = 2, delayTime = 9000, intervalTime = 9000, resourceId = "100411", pathId = 32, deadGold = 25},
        ["sub_round:12"] = {num = 2, delayTime = 12000, intervalTime = 9000, resourceId = "100411", pathId = 42, deadGold = 25},
        ["sub_round:13"] = {num = 10, delayTime = 8000, intervalTime = 2300, resourceId = "100203", pathId = 3, deadGold = 26}
    }
}

return monster

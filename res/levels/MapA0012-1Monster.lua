
------------ WAVES A0012 ------------

local monster = {}

monster.objects = {
    total = 13,
    heroUpLevelLimit = {190, 290, 430, 640, 960, 1450}, heroAddExp = 2, addMonsterHp = {94, 113},
    -- North and south of the mountain
    ["round:1"] = {
        delayTime = 38000, award = 0, total = 6,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 4300, resourceId = "100401", pathId = 1, deadGold = 4},
        ["sub_round:2"] = {num = 3, delayTime = 1400, intervalTime = 4300, resourceId = "100401", pathId = 31, deadGold = 4},
        ["sub_round:3"] = {num = 2, delayTime = 2800, intervalTime = 4300, resourceId = "100401", pathId = 41, deadGold = 4},
        ["sub_round:4"] = {num = 3, delayTime = 6000, intervalTime = 2700, resourceId = "100106", pathId = 2, deadGold = 3},
        ["sub_round:5"] = {num = 3, delayTime = 7350, intervalTime = 2700, resourceId = "100106", pathId = 32, deadGold = 3},
        ["sub_round:6"] = {num = 2, delayTime = 7800, intervalTime = 2700, resourceId = "100106", pathId = 42, deadGold = 3}
    },
    ["round:2"] = {
        delayTime = 40000, award = 10, total = 2,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 7400, resourceId = "100303", pathId = 2, deadGold = 18},
        ["sub_round:2"] = {num = 1, delayTime = 3700, intervalTime = 7400, resourceId = "100303", pathId = 32, deadGold = 18}
    },
    -- On the warm air they go round once more
    ["round:3"] = {
        delayTime = 48000, award = 10, total = 4,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 14100, resourceId = "100103", pathId = 3, deadGold = 39},
        ["sub_round:2"] = {num = 2, delayTime = 6000, intervalTime = 8500, resourceId = "100206", pathId = 1, deadGold = 11},
        ["sub_round:3"] = {num = 1, delayTime = 8800, intervalTime = 8500, resourceId = "100206", pathId = 31, deadGold = 11},
        ["sub_round:4"] = {num = 1, delayTime = 11700, intervalTime = 8500, resourceId = "100206", pathId = 41, deadGold = 11}
    },
    ["round:4"] = {
        delayTime = 42000, award = 10, total = 4,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 6400, resourceId = "100302", pathId = 1, deadGold = 13},
        ["sub_round:2"] = {num = 1, delayTime = 3200, intervalTime = 6400, resourceId = "100302", pathId = 31, deadGold = 13},
        ["sub_round:3"] = {num = 2, delayTime = 4000, intervalTime = 6400, resourceId = "100302", pathId = 2, deadGold = 13},
        ["sub_round:4"] = {num = 1, delayTime = 7200, intervalTime = 6400, resourceId = "100302", pathId = 32, deadGold = 13}
    },
    ["round:5"] = {
        delayTime = 46000, award = 25, total = 4,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 17000, resourceId = "100204", pathId = 2, deadGold = 56},
        ["sub_round:2"] = {num = 1, delayTime = 8500, intervalTime = 17000, resourceId = "100204", pathId = 32, deadGold = 56},
        ["sub_round:3"] = {num = 2, delayTime = 5000, intervalTime = 6800, resourceId = "100303", pathId = 1, deadGold = 18},
        ["sub_round:4"] = {num = 1, delayTime = 8400, intervalTime = 6800, resourceId = "100303", pathId = 31, deadGold = 18}
    },
    -- Nobody to be seen
    ["round:6"] = {
        delayTime = 42000, award = 5, total = 4,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 4500, resourceId = "100102", pathId = 1, deadGold = 9},
        ["sub_round:2"] = {num = 1, delayTime = 2200, intervalTime = 4500, resourceId = "100102", pathId = 31, deadGold = 9},
        ["sub_round:3"] = {num = 1, delayTime = 1000, intervalTime = 4500, resourceId = "100102", pathId = 2, deadGold = 9},
        ["sub_round:4"] = {num = 1, delayTime = 3200, intervalTime = 4500, resourceId = "100102", pathId = 32, deadGold = 9}
    },
    ["round:7"] = {
        delayTime = 48000, award = 15, total = 3,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 5700, resourceId = "100203", pathId = 3, deadGold = 26},
        ["sub_round:2"] = {num = 1, delayTime = 3000, intervalTime = 10200, resourceId = "100407", pathId = 2, deadGold = 36},
        ["sub_round:3"] = {num = 1, delayTime = 8100, intervalTime = 10200, resourceId = "100407", pathId = 32, deadGold = 36}
    },
    ["round:8"] = {
        delayTime = 51300, award = 65, total = 9,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 12000, resourceId = "100104", pathId = 1, deadGold = 15},
        ["sub_round:2"] = {num = 4, delayTime = 5000, intervalTime = 4300, resourceId = "100413", pathId = 2, deadGold = 7},
        ["sub_round:3"] = {num = 4, delayTime = 6400, intervalTime = 4300, resourceId = "100413", pathId = 32, deadGold = 7},
        ["sub_round:4"] = {num = 3, delayTime = 7900, intervalTime = 4300, resourceId = "100413", pathId = 42, deadGold = 7},
        ["sub_round:5"] = {num = 6, delayTime = 4000, intervalTime = 2900, resourceId = "100401", pathId = 1, deadGold = 4},
        ["sub_round:6"] = {num = 6, delayTime = 5000, intervalTime = 2900, resourceId = "100401", pathId = 31, deadGold = 4},
        ["sub_round:7"] = {num = 5, delayTime = 6450, intervalTime = 2900, resourceId = "100401", pathId = 41, deadGold = 4},
        ["sub_round:8"] = {num = 7, delayTime = 12000, intervalTime = 2100, resourceId = "100412", pathId = 1, deadGold = 19},
        ["sub_round:9"] = {num = 7, delayTime = 13050, intervalTime = 2100, resourceId = "100412", pathId = 32, deadGold = 19}
    },
    ["round:9"] = {
        delayTime = 48000, award = 30, total = 5,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 7200, resourceId = "100412", pathId = 1, deadGold = 19},
        ["sub_round:2"] = {num = 1, delayTime = 2400, intervalTime = 7200, resourceId = "100412", pathId = 31, deadGold = 19},
        ["sub_round:3"] = {num = 2, delayTime = 4800, intervalTime = 7200, resourceId = "100412", pathId = 41, deadGold = 19},
        ["sub_round:4"] = {num = 1, delayTime = 6000, intervalTime = 14300, resourceId = "100204", pathId = 2, deadGold = 56},
        ["sub_round:5"] = {num = 1, delayTime = 13200, intervalTime = 14300, resourceId = "100204", pathId = 32, deadGold = 56}
    },
    ["round:10"] = {
        delayTime = 50000, award = 20, total = 3,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 6200, resourceId = "100103", pathId = 3, deadGold = 39},
        ["sub_round:2"] = {num = 4, delayTime = 6000, intervalTime = 3000, resourceId = "100409", pathId = 1, deadGold = 8},
        ["sub_round:3"] = {num = 4, delayTime = 7500, intervalTime = 3000, resourceId = "100409", pathId = 31, deadGold = 8}
    },
    ["round:11"] = {
        delayTime = 50000, award = 40, total = 5,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 8900, resourceId = "100411", pathId = 1, deadGold = 25},
        ["sub_round:2"] = {num = 2, delayTime = 4500, intervalTime = 8900, resourceId = "100411", pathId = 31, deadGold = 25},
        ["sub_round:3"] = {num = 4, delayTime = 6000, intervalTime = 4500, resourceId = "100303", pathId = 2, deadGold = 18},
        ["sub_round:4"] = {num = 3, delayTime = 8200, intervalTime = 4500, resourceId = "100303", pathId = 32, deadGold = 18},
        ["sub_round:5"] = {num = 1, delayTime = 6000, intervalTime = 3000, resourceId = "100204", pathId = 2, deadGold = 56}
    },
    ["round:12"] = {
        delayTime = 70000, award = 145, total = 7,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 2300, resourceId = "100413", pathId = 1, deadGold = 7},
        ["sub_round:2"] = {num = 3, delayTime = 1150, intervalTime = 2300, resourceId = "100413", pathId = 31, deadGold = 7},
        ["sub_round:3"] = {num = 3, delayTime = 1500, intervalTime = 2300, resourceId = "100413", pathId = 41, deadGold = 7},
        ["sub_round:4"] = {num = 7, delayTime = 5000, intervalTime = 1100, resourceId = "100106", pathId = 2, deadGold = 3},
        ["sub_round:5"] = {num = 7, delayTime = 5550, intervalTime = 1100, resourceId = "100106", pathId = 42, deadGold = 3},
        ["sub_round:6"] = {num = 23, delayTime = 4000, intervalTime = 2100, resourceId = "100412", pathId = 1, deadGold = 19},
        ["sub_round:7"] = {num = 23, delayTime = 5050, intervalTime = 2100, resourceId = "100412", pathId = 32, deadGold = 19}
    },
    -- The Knarama has come to work. His deckchair stays empty
    ["round:13"] = {
        delayTime = 70000, award = 115, total = 9,
        ["sub_round:1"] = {num = 1, delayTime = 3000, intervalTime = 1000, resourceId = "100504", pathId = 1, deadGold = 369},
        ["sub_round:2"] = {num = 2, delayTime = 0, intervalTime = 11200, resourceId = "100412", pathId = 2, deadGold = 19},
        ["sub_round:3"] = {num = 2, delayTime = 3700, intervalTime = 11200, resourceId = "100412", pathId = 32, deadGold = 19},
        ["sub_round:4"] = {num = 1, delayTime = 7400, intervalTime = 11200, resourceId = "100412", pathId = 42, deadGold = 19},
        ["sub_round:5"] = {num = 2, delayTime = 22000, intervalTime = 7400, resourceId = "100103", pathId = 3, deadGold = 39},
        ["sub_round:6"] = {num = 3, delayTime = 30000, intervalTime = 5000, resourceId = "100303", pathId = 2, deadGold = 18},
        ["sub_round:7"] = {num = 3, delayTime = 32500, intervalTime = 5000, resourceId = "100303", pathId = 32, deadGold = 18},
        ["sub_round:8"] = {num = 1, delayTime = 42000, intervalTime = 12400, resourceId = "100204", pathId = 1, deadGold = 56},
        ["sub_round:9"] = {num = 1, delayTime = 48200, intervalTime = 12400, resourceId = "100204", pathId = 31, deadGold = 56}
    }
}

return monster

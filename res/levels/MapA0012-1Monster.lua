
------------ WAVES A0012 ------------

local monster = {}

monster.objects = {
    total = 13,
    heroUpLevelLimit = {190, 280, 420, 630, 950, 1420}, heroAddExp = 2, addMonsterHp = {124, 142},
    -- North and south of the mountain
    ["round:1"] = {
        delayTime = 38000, award = 0, total = 6,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 6000, resourceId = "100401", pathId = 1, deadGold = 4},
        ["sub_round:2"] = {num = 3, delayTime = 2000, intervalTime = 6000, resourceId = "100401", pathId = 31, deadGold = 4},
        ["sub_round:3"] = {num = 2, delayTime = 4000, intervalTime = 6000, resourceId = "100401", pathId = 41, deadGold = 4},
        ["sub_round:4"] = {num = 2, delayTime = 8000, intervalTime = 4200, resourceId = "100106", pathId = 2, deadGold = 3},
        ["sub_round:5"] = {num = 2, delayTime = 9400, intervalTime = 4200, resourceId = "100106", pathId = 32, deadGold = 3},
        ["sub_round:6"] = {num = 2, delayTime = 10800, intervalTime = 4200, resourceId = "100106", pathId = 42, deadGold = 3}
    },
    ["round:2"] = {
        delayTime = 40000, award = 10, total = 5,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 8000, resourceId = "100303", pathId = 2, deadGold = 18},
        ["sub_round:2"] = {num = 1, delayTime = 4000, intervalTime = 8000, resourceId = "100303", pathId = 32, deadGold = 18},
        ["sub_round:3"] = {num = 2, delayTime = 8000, intervalTime = 6000, resourceId = "100401", pathId = 1, deadGold = 4},
        ["sub_round:4"] = {num = 2, delayTime = 10000, intervalTime = 6000, resourceId = "100401", pathId = 31, deadGold = 4},
        ["sub_round:5"] = {num = 2, delayTime = 12000, intervalTime = 6000, resourceId = "100401", pathId = 41, deadGold = 4}
    },
    -- On the warm air they go round once more
    ["round:3"] = {
        delayTime = 48000, award = 20, total = 4,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 14000, resourceId = "100103", pathId = 3, deadGold = 39},
        ["sub_round:2"] = {num = 3, delayTime = 6000, intervalTime = 8400, resourceId = "100206", pathId = 1, deadGold = 11},
        ["sub_round:3"] = {num = 3, delayTime = 8800, intervalTime = 8400, resourceId = "100206", pathId = 31, deadGold = 11},
        ["sub_round:4"] = {num = 2, delayTime = 11600, intervalTime = 8400, resourceId = "100206", pathId = 41, deadGold = 11}
    },
    ["round:4"] = {
        delayTime = 42000, award = 15, total = 4,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 10400, resourceId = "100302", pathId = 1, deadGold = 13},
        ["sub_round:2"] = {num = 2, delayTime = 2600, intervalTime = 10400, resourceId = "100302", pathId = 31, deadGold = 13},
        ["sub_round:3"] = {num = 2, delayTime = 5200, intervalTime = 10400, resourceId = "100302", pathId = 2, deadGold = 13},
        ["sub_round:4"] = {num = 2, delayTime = 7800, intervalTime = 10400, resourceId = "100302", pathId = 32, deadGold = 13}
    },
    ["round:5"] = {
        delayTime = 46000, award = 30, total = 6,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 17000, resourceId = "100204", pathId = 2, deadGold = 56},
        ["sub_round:2"] = {num = 1, delayTime = 8500, intervalTime = 17000, resourceId = "100204", pathId = 32, deadGold = 56},
        ["sub_round:3"] = {num = 2, delayTime = 5000, intervalTime = 7600, resourceId = "100303", pathId = 1, deadGold = 18},
        ["sub_round:4"] = {num = 2, delayTime = 8800, intervalTime = 7600, resourceId = "100303", pathId = 31, deadGold = 18},
        ["sub_round:5"] = {num = 2, delayTime = 18000, intervalTime = 3000, resourceId = "100413", pathId = 1, deadGold = 7},
        ["sub_round:6"] = {num = 2, delayTime = 19500, intervalTime = 3000, resourceId = "100413", pathId = 31, deadGold = 7}
    },
    -- Nobody to be seen
    ["round:6"] = {
        delayTime = 42000, award = 10, total = 4,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 12000, resourceId = "100102", pathId = 1, deadGold = 9},
        ["sub_round:2"] = {num = 2, delayTime = 3000, intervalTime = 12000, resourceId = "100102", pathId = 2, deadGold = 9},
        ["sub_round:3"] = {num = 1, delayTime = 6000, intervalTime = 12000, resourceId = "100102", pathId = 31, deadGold = 9},
        ["sub_round:4"] = {num = 1, delayTime = 9000, intervalTime = 12000, resourceId = "100102", pathId = 32, deadGold = 9}
    },
    ["round:7"] = {
        delayTime = 48000, award = 30, total = 5,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 7000, resourceId = "100203", pathId = 3, deadGold = 26},
        ["sub_round:2"] = {num = 2, delayTime = 3000, intervalTime = 12000, resourceId = "100407", pathId = 2, deadGold = 36},
        ["sub_round:3"] = {num = 1, delayTime = 9000, intervalTime = 12000, resourceId = "100407", pathId = 32, deadGold = 36},
        ["sub_round:4"] = {num = 4, delayTime = 14000, intervalTime = 3000, resourceId = "100106", pathId = 1, deadGold = 3},
        ["sub_round:5"] = {num = 4, delayTime = 15500, intervalTime = 3000, resourceId = "100106", pathId = 31, deadGold = 3}
    },
    ["round:8"] = {
        delayTime = 54000, award = 50, total = 8,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 12000, resourceId = "100104", pathId = 1, deadGold = 15},
        ["sub_round:2"] = {num = 3, delayTime = 5000, intervalTime = 7200, resourceId = "100413", pathId = 2, deadGold = 7},
        ["sub_round:3"] = {num = 3, delayTime = 7400, intervalTime = 7200, resourceId = "100413", pathId = 32, deadGold = 7},
        ["sub_round:4"] = {num = 2, delayTime = 9800, intervalTime = 7200, resourceId = "100413", pathId = 42, deadGold = 7},
        ["sub_round:5"] = {num = 6, delayTime = 10000, intervalTime = 4800, resourceId = "100412", pathId = 1, deadGold = 19},
        ["sub_round:6"] = {num = 6, delayTime = 12400, intervalTime = 4800, resourceId = "100412", pathId = 32, deadGold = 19},
        ["sub_round:7"] = {num = 3, delayTime = 4000, intervalTime = 4000, resourceId = "100401", pathId = 1, deadGold = 4},
        ["sub_round:8"] = {num = 3, delayTime = 6000, intervalTime = 4000, resourceId = "100401", pathId = 31, deadGold = 4}
    },
    ["round:9"] = {
        delayTime = 48000, award = 40, total = 7,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 10800, resourceId = "100412", pathId = 1, deadGold = 19},
        ["sub_round:2"] = {num = 2, delayTime = 3600, intervalTime = 10800, resourceId = "100412", pathId = 31, deadGold = 19},
        ["sub_round:3"] = {num = 1, delayTime = 7200, intervalTime = 10800, resourceId = "100412", pathId = 41, deadGold = 19},
        ["sub_round:4"] = {num = 1, delayTime = 6000, intervalTime = 18000, resourceId = "100204", pathId = 2, deadGold = 56},
        ["sub_round:5"] = {num = 1, delayTime = 15000, intervalTime = 18000, resourceId = "100204", pathId = 32, deadGold = 56},
        ["sub_round:6"] = {num = 3, delayTime = 14000, intervalTime = 5200, resourceId = "100206", pathId = 2, deadGold = 11},
        ["sub_round:7"] = {num = 3, delayTime = 16600, intervalTime = 5200, resourceId = "100206", pathId = 42, deadGold = 11}
    },
    ["round:10"] = {
        delayTime = 50000, award = 35, total = 5,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 8000, resourceId = "100103", pathId = 3, deadGold = 39},
        ["sub_round:2"] = {num = 4, delayTime = 6000, intervalTime = 3600, resourceId = "100409", pathId = 1, deadGold = 8},
        ["sub_round:3"] = {num = 4, delayTime = 7800, intervalTime = 3600, resourceId = "100409", pathId = 31, deadGold = 8},
        ["sub_round:4"] = {num = 3, delayTime = 16000, intervalTime = 5600, resourceId = "100302", pathId = 2, deadGold = 13},
        ["sub_round:5"] = {num = 3, delayTime = 18800, intervalTime = 5600, resourceId = "100302", pathId = 32, deadGold = 13}
    },
    ["round:11"] = {
        delayTime = 52000, award = 55, total = 5,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 9000, resourceId = "100411", pathId = 1, deadGold = 25},
        ["sub_round:2"] = {num = 3, delayTime = 4500, intervalTime = 9000, resourceId = "100411", pathId = 31, deadGold = 25},
        ["sub_round:3"] = {num = 2, delayTime = 6000, intervalTime = 12000, resourceId = "100303", pathId = 2, deadGold = 18},
        ["sub_round:4"] = {num = 2, delayTime = 12000, intervalTime = 12000, resourceId = "100303", pathId = 32, deadGold = 18},
        ["sub_round:5"] = {num = 2, delayTime = 4000, intervalTime = 12000, resourceId = "100204", pathId = 2, deadGold = 56}
    },
    ["round:12"] = {
        delayTime = 70000, award = 75, total = 7,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 4800, resourceId = "100413", pathId = 1, deadGold = 7},
        ["sub_round:2"] = {num = 3, delayTime = 1600, intervalTime = 4800, resourceId = "100413", pathId = 31, deadGold = 7},
        ["sub_round:3"] = {num = 2, delayTime = 3200, intervalTime = 4800, resourceId = "100413", pathId = 41, deadGold = 7},
        ["sub_round:4"] = {num = 6, delayTime = 6000, intervalTime = 6000, resourceId = "100412", pathId = 1, deadGold = 19},
        ["sub_round:5"] = {num = 6, delayTime = 9000, intervalTime = 6000, resourceId = "100412", pathId = 32, deadGold = 19},
        ["sub_round:6"] = {num = 4, delayTime = 12000, intervalTime = 9200, resourceId = "100411", pathId = 2, deadGold = 25},
        ["sub_round:7"] = {num = 4, delayTime = 16600, intervalTime = 9200, resourceId = "100411", pathId = 42, deadGold = 25}
    },
    -- The Knarama has come to work. His deckchair stays empty
    ["round:13"] = {
        delayTime = 70000, award = 125, total = 9,
        ["sub_round:1"] = {num = 1, delayTime = 3000, intervalTime = 1000, resourceId = "100504", pathId = 1, deadGold = 369},
        ["sub_round:2"] = {num = 2, delayTime = 24000, intervalTime = 10800, resourceId = "100412", pathId = 2, deadGold = 19},
        ["sub_round:3"] = {num = 2, delayTime = 27600, intervalTime = 10800, resourceId = "100412", pathId = 32, deadGold = 19},
        ["sub_round:4"] = {num = 2, delayTime = 31200, intervalTime = 10800, resourceId = "100412", pathId = 42, deadGold = 19},
        ["sub_round:5"] = {num = 2, delayTime = 30000, intervalTime = 7000, resourceId = "100103", pathId = 3, deadGold = 39},
        ["sub_round:6"] = {num = 3, delayTime = 36000, intervalTime = 5200, resourceId = "100303", pathId = 2, deadGold = 18},
        ["sub_round:7"] = {num = 3, delayTime = 38600, intervalTime = 5200, resourceId = "100303", pathId = 32, deadGold = 18},
        ["sub_round:8"] = {num = 2, delayTime = 46000, intervalTime = 12000, resourceId = "100204", pathId = 1, deadGold = 56},
        ["sub_round:9"] = {num = 1, delayTime = 52000, intervalTime = 12000, resourceId = "100204", pathId = 31, deadGold = 56}
    }
}

return monster


------------ WAVES A0009 ------------

local monster = {}

monster.objects = {
    total = 13,
    heroUpLevelLimit = {280, 420, 640, 950, 1430}, heroAddExp = 2, addMonsterHp = {100, 130},
    ["round:1"] = {
        delayTime = 55000, award = 0, total = 4,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 11600, resourceId = "100206", pathId = 1, deadGold = 13},
        ["sub_round:2"] = {num = 3, delayTime = 2900, intervalTime = 11600, resourceId = "100206", pathId = 2, deadGold = 13},
        ["sub_round:3"] = {num = 2, delayTime = 5800, intervalTime = 11600, resourceId = "100206", pathId = 31, deadGold = 13},
        ["sub_round:4"] = {num = 2, delayTime = 8700, intervalTime = 11600, resourceId = "100206", pathId = 32, deadGold = 13}
    },
    ["round:2"] = {
        delayTime = 55000, award = 30, total = 4,
        ["sub_round:1"] = {num = 5, delayTime = 0, intervalTime = 5900, resourceId = "100413", pathId = 1, deadGold = 10},
        ["sub_round:2"] = {num = 5, delayTime = 1500, intervalTime = 5900, resourceId = "100413", pathId = 2, deadGold = 10},
        ["sub_round:3"] = {num = 5, delayTime = 2900, intervalTime = 5900, resourceId = "100413", pathId = 31, deadGold = 10},
        ["sub_round:4"] = {num = 5, delayTime = 4400, intervalTime = 5900, resourceId = "100413", pathId = 32, deadGold = 10}
    },
    ["round:3"] = {
        delayTime = 60000, award = 15, total = 1,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 17000, resourceId = "100203", pathId = 1, deadGold = 36}
    },
    ["round:4"] = {
        delayTime = 46000, award = 15, total = 4,
        ["sub_round:1"] = {num = 4, delayTime = 2000, intervalTime = 5500, resourceId = "100402", pathId = 1, deadGold = 7},
        ["sub_round:2"] = {num = 4, delayTime = 3400, intervalTime = 5500, resourceId = "100402", pathId = 2, deadGold = 7},
        ["sub_round:3"] = {num = 3, delayTime = 4800, intervalTime = 5500, resourceId = "100402", pathId = 31, deadGold = 7},
        ["sub_round:4"] = {num = 3, delayTime = 6200, intervalTime = 5500, resourceId = "100402", pathId = 32, deadGold = 7}
    },
    ["round:5"] = {
        delayTime = 60000, award = 40, total = 6,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 21300, resourceId = "100407", pathId = 1, deadGold = 42},
        ["sub_round:2"] = {num = 2, delayTime = 10700, intervalTime = 21300, resourceId = "100407", pathId = 2, deadGold = 42},
        ["sub_round:3"] = {num = 3, delayTime = 8000, intervalTime = 11600, resourceId = "100202", pathId = 1, deadGold = 11},
        ["sub_round:4"] = {num = 3, delayTime = 10900, intervalTime = 11600, resourceId = "100202", pathId = 2, deadGold = 11},
        ["sub_round:5"] = {num = 2, delayTime = 13800, intervalTime = 11600, resourceId = "100202", pathId = 31, deadGold = 11},
        ["sub_round:6"] = {num = 2, delayTime = 16700, intervalTime = 11600, resourceId = "100202", pathId = 32, deadGold = 11}
    },
    -- They meet their own tail at the crossing
    ["round:6"] = {
        delayTime = 56000, award = 30, total = 3,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 16000, resourceId = "100104", pathId = 1, deadGold = 27},
        ["sub_round:2"] = {num = 2, delayTime = 5300, intervalTime = 16000, resourceId = "100104", pathId = 2, deadGold = 27},
        ["sub_round:3"] = {num = 2, delayTime = 10700, intervalTime = 16000, resourceId = "100104", pathId = 31, deadGold = 27}
    },
    ["round:7"] = {
        delayTime = 46000, award = 25, total = 4,
        ["sub_round:1"] = {num = 5, delayTime = 2000, intervalTime = 4700, resourceId = "100409", pathId = 1, deadGold = 10},
        ["sub_round:2"] = {num = 5, delayTime = 3200, intervalTime = 4700, resourceId = "100409", pathId = 2, deadGold = 10},
        ["sub_round:3"] = {num = 4, delayTime = 4400, intervalTime = 4700, resourceId = "100409", pathId = 31, deadGold = 10},
        ["sub_round:4"] = {num = 4, delayTime = 5500, intervalTime = 4700, resourceId = "100409", pathId = 32, deadGold = 10}
    },
    ["round:8"] = {
        delayTime = 62000, award = 55, total = 6,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 21600, resourceId = "100411", pathId = 1, deadGold = 35},
        ["sub_round:2"] = {num = 2, delayTime = 7200, intervalTime = 21600, resourceId = "100411", pathId = 2, deadGold = 35},
        ["sub_round:3"] = {num = 2, delayTime = 14400, intervalTime = 21600, resourceId = "100411", pathId = 31, deadGold = 35},
        ["sub_round:4"] = {num = 2, delayTime = 4000, intervalTime = 20400, resourceId = "100101", pathId = 1, deadGold = 25},
        ["sub_round:5"] = {num = 2, delayTime = 10800, intervalTime = 20400, resourceId = "100101", pathId = 2, deadGold = 25},
        ["sub_round:6"] = {num = 2, delayTime = 17600, intervalTime = 20400, resourceId = "100101", pathId = 31, deadGold = 25}
    },
    ["round:9"] = {
        delayTime = 62000, award = 60, total = 7,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 15100, resourceId = "100302", pathId = 1, deadGold = 18},
        ["sub_round:2"] = {num = 3, delayTime = 3800, intervalTime = 15100, resourceId = "100302", pathId = 2, deadGold = 18},
        ["sub_round:3"] = {num = 2, delayTime = 7600, intervalTime = 15100, resourceId = "100302", pathId = 31, deadGold = 18},
        ["sub_round:4"] = {num = 2, delayTime = 11300, intervalTime = 15100, resourceId = "100302", pathId = 32, deadGold = 18},
        ["sub_round:5"] = {num = 2, delayTime = 6000, intervalTime = 19200, resourceId = "100203", pathId = 1, deadGold = 36},
        ["sub_round:6"] = {num = 2, delayTime = 12400, intervalTime = 19200, resourceId = "100203", pathId = 2, deadGold = 36},
        ["sub_round:7"] = {num = 2, delayTime = 18800, intervalTime = 19200, resourceId = "100203", pathId = 31, deadGold = 36}
    },
    -- Mittenspiders, four lines thick
    ["round:10"] = {
        delayTime = 58000, award = 110, total = 4,
        ["sub_round:1"] = {num = 19, delayTime = 0, intervalTime = 1800, resourceId = "100413", pathId = 1, deadGold = 10},
        ["sub_round:2"] = {num = 19, delayTime = 500, intervalTime = 1800, resourceId = "100413", pathId = 2, deadGold = 10},
        ["sub_round:3"] = {num = 19, delayTime = 900, intervalTime = 1800, resourceId = "100413", pathId = 31, deadGold = 10},
        ["sub_round:4"] = {num = 18, delayTime = 1400, intervalTime = 1800, resourceId = "100413", pathId = 32, deadGold = 10}
    },
    ["round:11"] = {
        delayTime = 50000, award = 35, total = 4,
        ["sub_round:1"] = {num = 5, delayTime = 2000, intervalTime = 5300, resourceId = "100102", pathId = 1, deadGold = 12},
        ["sub_round:2"] = {num = 5, delayTime = 3300, intervalTime = 5300, resourceId = "100102", pathId = 2, deadGold = 12},
        ["sub_round:3"] = {num = 5, delayTime = 4700, intervalTime = 5300, resourceId = "100102", pathId = 31, deadGold = 12},
        ["sub_round:4"] = {num = 4, delayTime = 6000, intervalTime = 5300, resourceId = "100102", pathId = 32, deadGold = 12}
    },
    ["round:12"] = {
        delayTime = 66000, award = 90, total = 9,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 22900, resourceId = "100104", pathId = 1, deadGold = 27},
        ["sub_round:2"] = {num = 2, delayTime = 5700, intervalTime = 22900, resourceId = "100104", pathId = 2, deadGold = 27},
        ["sub_round:3"] = {num = 2, delayTime = 11400, intervalTime = 22900, resourceId = "100104", pathId = 31, deadGold = 27},
        ["sub_round:4"] = {num = 2, delayTime = 17100, intervalTime = 22900, resourceId = "100104", pathId = 32, deadGold = 27},
        ["sub_round:5"] = {num = 2, delayTime = 4000, intervalTime = 22800, resourceId = "100203", pathId = 1, deadGold = 36},
        ["sub_round:6"] = {num = 2, delayTime = 11600, intervalTime = 22800, resourceId = "100203", pathId = 2, deadGold = 36},
        ["sub_round:7"] = {num = 2, delayTime = 19200, intervalTime = 22800, resourceId = "100203", pathId = 31, deadGold = 36},
        ["sub_round:8"] = {num = 2, delayTime = 8000, intervalTime = 22700, resourceId = "100407", pathId = 1, deadGold = 42},
        ["sub_round:9"] = {num = 2, delayTime = 19300, intervalTime = 22700, resourceId = "100407", pathId = 2, deadGold = 42}
    },
    -- The Frost Wyrm alone. Is that all? Then his friends come running, quick on his ice
    ["round:13"] = {
        delayTime = 60000, award = 220, total = 9,
        ["sub_round:1"] = {num = 1, delayTime = 2000, intervalTime = 1000, resourceId = "100503", pathId = 1, deadGold = 502},
        ["sub_round:2"] = {num = 15, delayTime = 48000, intervalTime = 2100, resourceId = "100413", pathId = 1, deadGold = 10},
        ["sub_round:3"] = {num = 14, delayTime = 48500, intervalTime = 2100, resourceId = "100413", pathId = 2, deadGold = 10},
        ["sub_round:4"] = {num = 14, delayTime = 49100, intervalTime = 2100, resourceId = "100413", pathId = 31, deadGold = 10},
        ["sub_round:5"] = {num = 14, delayTime = 49600, intervalTime = 2100, resourceId = "100413", pathId = 32, deadGold = 10},
        ["sub_round:6"] = {num = 3, delayTime = 54000, intervalTime = 12000, resourceId = "100203", pathId = 1, deadGold = 36},
        ["sub_round:7"] = {num = 3, delayTime = 57000, intervalTime = 12000, resourceId = "100203", pathId = 2, deadGold = 36},
        ["sub_round:8"] = {num = 3, delayTime = 60000, intervalTime = 12000, resourceId = "100203", pathId = 31, deadGold = 36},
        ["sub_round:9"] = {num = 2, delayTime = 63000, intervalTime = 12000, resourceId = "100203", pathId = 32, deadGold = 36}
    }
}

return monster


------------ WAVES A0009 ------------

local monster = {}

monster.objects = {
    total = 13,
    heroUpLevelLimit = {360, 540, 810, 1220, 1830}, heroAddExp = 2, addMonsterHp = {139, 146},
    ["round:1"] = {
        delayTime = 55000, award = 0, total = 4,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 10400, resourceId = "100206", pathId = 1, deadGold = 15},
        ["sub_round:2"] = {num = 3, delayTime = 2600, intervalTime = 10400, resourceId = "100206", pathId = 2, deadGold = 15},
        ["sub_round:3"] = {num = 3, delayTime = 5200, intervalTime = 10400, resourceId = "100206", pathId = 31, deadGold = 15},
        ["sub_round:4"] = {num = 2, delayTime = 7800, intervalTime = 10400, resourceId = "100206", pathId = 32, deadGold = 15}
    },
    ["round:2"] = {
        delayTime = 55000, award = 30, total = 4,
        ["sub_round:1"] = {num = 5, delayTime = 0, intervalTime = 5600, resourceId = "100413", pathId = 1, deadGold = 10},
        ["sub_round:2"] = {num = 5, delayTime = 1400, intervalTime = 5600, resourceId = "100413", pathId = 2, deadGold = 10},
        ["sub_round:3"] = {num = 5, delayTime = 2800, intervalTime = 5600, resourceId = "100413", pathId = 31, deadGold = 10},
        ["sub_round:4"] = {num = 5, delayTime = 4200, intervalTime = 5600, resourceId = "100413", pathId = 32, deadGold = 10}
    },
    ["round:3"] = {
        delayTime = 60000, award = 10, total = 1,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 17000, resourceId = "100203", pathId = 1, deadGold = 36}
    },
    ["round:4"] = {
        delayTime = 46000, award = 15, total = 4,
        ["sub_round:1"] = {num = 3, delayTime = 2000, intervalTime = 5100, resourceId = "100402", pathId = 1, deadGold = 8},
        ["sub_round:2"] = {num = 3, delayTime = 3300, intervalTime = 5100, resourceId = "100402", pathId = 2, deadGold = 8},
        ["sub_round:3"] = {num = 3, delayTime = 4600, intervalTime = 5100, resourceId = "100402", pathId = 31, deadGold = 8},
        ["sub_round:4"] = {num = 3, delayTime = 5900, intervalTime = 5100, resourceId = "100402", pathId = 32, deadGold = 8}
    },
    ["round:5"] = {
        delayTime = 60000, award = 50, total = 4,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 11000, resourceId = "100407", pathId = 1, deadGold = 50},
        ["sub_round:2"] = {num = 3, delayTime = 5500, intervalTime = 11000, resourceId = "100407", pathId = 2, deadGold = 50},
        ["sub_round:3"] = {num = 2, delayTime = 10000, intervalTime = 14000, resourceId = "100202", pathId = 31, deadGold = 11},
        ["sub_round:4"] = {num = 2, delayTime = 17000, intervalTime = 14000, resourceId = "100202", pathId = 32, deadGold = 11}
    },
    -- They meet their own tail at the crossing
    ["round:6"] = {
        delayTime = 56000, award = 40, total = 4,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 10700, resourceId = "100104", pathId = 1, deadGold = 20},
        ["sub_round:2"] = {num = 3, delayTime = 2700, intervalTime = 10700, resourceId = "100104", pathId = 2, deadGold = 20},
        ["sub_round:3"] = {num = 3, delayTime = 5300, intervalTime = 10700, resourceId = "100104", pathId = 31, deadGold = 20},
        ["sub_round:4"] = {num = 3, delayTime = 8000, intervalTime = 10700, resourceId = "100104", pathId = 32, deadGold = 20}
    },
    ["round:7"] = {
        delayTime = 54000, award = 30, total = 6,
        ["sub_round:1"] = {num = 1, delayTime = 2000, intervalTime = 4200, resourceId = "100409", pathId = 1, deadGold = 10},
        ["sub_round:2"] = {num = 1, delayTime = 3100, intervalTime = 4200, resourceId = "100409", pathId = 2, deadGold = 10},
        ["sub_round:3"] = {num = 1, delayTime = 4100, intervalTime = 4200, resourceId = "100409", pathId = 31, deadGold = 10},
        ["sub_round:4"] = {num = 2, delayTime = 5200, intervalTime = 4200, resourceId = "100409", pathId = 32, deadGold = 10},
        ["sub_round:5"] = {num = 4, delayTime = 8000, intervalTime = 1800, resourceId = "100302", pathId = 1, deadGold = 18},
        ["sub_round:6"] = {num = 4, delayTime = 8900, intervalTime = 1800, resourceId = "100302", pathId = 32, deadGold = 18}
    },
    ["round:8"] = {
        delayTime = 60000, award = 65, total = 2,
        ["sub_round:1"] = {num = 6, delayTime = 4000, intervalTime = 6000, resourceId = "100411", pathId = 1, deadGold = 35},
        ["sub_round:2"] = {num = 6, delayTime = 7000, intervalTime = 6000, resourceId = "100411", pathId = 32, deadGold = 35}
    },
    ["round:9"] = {
        delayTime = 62000, award = 70, total = 8,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 13600, resourceId = "100302", pathId = 1, deadGold = 18},
        ["sub_round:2"] = {num = 3, delayTime = 3400, intervalTime = 13600, resourceId = "100302", pathId = 2, deadGold = 18},
        ["sub_round:3"] = {num = 3, delayTime = 6800, intervalTime = 13600, resourceId = "100302", pathId = 31, deadGold = 18},
        ["sub_round:4"] = {num = 2, delayTime = 10200, intervalTime = 13600, resourceId = "100302", pathId = 32, deadGold = 18},
        ["sub_round:5"] = {num = 1, delayTime = 6000, intervalTime = 16000, resourceId = "100203", pathId = 1, deadGold = 36},
        ["sub_round:6"] = {num = 1, delayTime = 11300, intervalTime = 16000, resourceId = "100203", pathId = 2, deadGold = 36},
        ["sub_round:7"] = {num = 2, delayTime = 6000, intervalTime = 3000, resourceId = "100407", pathId = 1, deadGold = 50},
        ["sub_round:8"] = {num = 2, delayTime = 7500, intervalTime = 3000, resourceId = "100407", pathId = 2, deadGold = 50}
    },
    -- A parade of saddles, with scales in its middle: arrows bounce off
    ["round:10"] = {
        delayTime = 64000, award = 80, total = 3,
        ["sub_round:1"] = {num = 10, delayTime = 4000, intervalTime = 4400, resourceId = "100206", pathId = 1, deadGold = 15},
        ["sub_round:2"] = {num = 9, delayTime = 6200, intervalTime = 4400, resourceId = "100206", pathId = 32, deadGold = 15},
        ["sub_round:3"] = {num = 5, delayTime = 4000, intervalTime = 8000, resourceId = "100407", pathId = 2, deadGold = 50}
    },
    -- Two long ranks: one brings lances, the other mouths
    ["round:11"] = {
        delayTime = 67000, award = 100, total = 6,
        ["sub_round:1"] = {num = 2, delayTime = 2000, intervalTime = 8000, resourceId = "100102", pathId = 1, deadGold = 12},
        ["sub_round:2"] = {num = 2, delayTime = 4000, intervalTime = 8000, resourceId = "100102", pathId = 2, deadGold = 12},
        ["sub_round:3"] = {num = 1, delayTime = 6000, intervalTime = 8000, resourceId = "100102", pathId = 31, deadGold = 12},
        ["sub_round:4"] = {num = 1, delayTime = 8000, intervalTime = 8000, resourceId = "100102", pathId = 32, deadGold = 12},
        ["sub_round:5"] = {num = 11, delayTime = 4000, intervalTime = 3400, resourceId = "100302", pathId = 1, deadGold = 18},
        ["sub_round:6"] = {num = 11, delayTime = 5500, intervalTime = 4000, resourceId = "100411", pathId = 32, deadGold = 35}
    },
    ["round:12"] = {
        delayTime = 66000, award = 160, total = 6,
        ["sub_round:1"] = {num = 8, delayTime = 6000, intervalTime = 5800, resourceId = "100411", pathId = 1, deadGold = 35},
        ["sub_round:2"] = {num = 8, delayTime = 8900, intervalTime = 5800, resourceId = "100411", pathId = 32, deadGold = 35},
        ["sub_round:3"] = {num = 2, delayTime = 4000, intervalTime = 18900, resourceId = "100203", pathId = 1, deadGold = 36},
        ["sub_round:4"] = {num = 1, delayTime = 10300, intervalTime = 18900, resourceId = "100203", pathId = 2, deadGold = 36},
        ["sub_round:5"] = {num = 1, delayTime = 16600, intervalTime = 18900, resourceId = "100203", pathId = 31, deadGold = 36},
        ["sub_round:6"] = {num = 7, delayTime = 0, intervalTime = 6000, resourceId = "100407", pathId = 31, deadGold = 50}
    },
    -- The Frost Wyrm alone. Is that all? Then his friends come running, quick on his ice
    ["round:13"] = {
        delayTime = 60000, award = 220, total = 6,
        ["sub_round:1"] = {num = 1, delayTime = 2000, intervalTime = 1000, resourceId = "100503", pathId = 2, deadGold = 502},
        ["sub_round:2"] = {num = 10, delayTime = 24000, intervalTime = 4400, resourceId = "100411", pathId = 1, deadGold = 35},
        ["sub_round:3"] = {num = 7, delayTime = 26000, intervalTime = 6000, resourceId = "100407", pathId = 32, deadGold = 50},
        ["sub_round:4"] = {num = 6, delayTime = 48000, intervalTime = 3500, resourceId = "100302", pathId = 2, deadGold = 18},
        ["sub_round:5"] = {num = 2, delayTime = 56000, intervalTime = 14000, resourceId = "100203", pathId = 2, deadGold = 36},
        ["sub_round:6"] = {num = 2, delayTime = 63000, intervalTime = 14000, resourceId = "100203", pathId = 32, deadGold = 36}
    }
}

return monster


------------ WAVES A0009 ------------

local monster = {}

monster.objects = {
    total = 10,
    heroUpLevelLimit = {850, 1270, 1900, 2850, 4280}, heroAddExp = 2, addMonsterHp = {100, 100},
    -- Everybody is out after 18 s, so that one good run ends the wave
    ["round:1"] = {
        delayTime = 50000, award = 0, total = 5,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 2700, resourceId = "100411", pathId = 1, deadGold = 35},
        ["sub_round:2"] = {num = 7, delayTime = 2000, intervalTime = 2200, resourceId = "100206", pathId = 1, deadGold = 15},
        ["sub_round:3"] = {num = 7, delayTime = 3100, intervalTime = 2200, resourceId = "100206", pathId = 2, deadGold = 15},
        ["sub_round:4"] = {num = 7, delayTime = 4300, intervalTime = 2200, resourceId = "100206", pathId = 31, deadGold = 15},
        ["sub_round:5"] = {num = 6, delayTime = 5400, intervalTime = 1800, resourceId = "100206", pathId = 32, deadGold = 15}
    },
    ["round:2"] = {
        delayTime = 50000, award = 95, total = 5,
        ["sub_round:1"] = {num = 5, delayTime = 0, intervalTime = 2700, resourceId = "100407", pathId = 1, deadGold = 50},
        ["sub_round:2"] = {num = 10, delayTime = 3000, intervalTime = 1400, resourceId = "100413", pathId = 1, deadGold = 10},
        ["sub_round:3"] = {num = 10, delayTime = 3600, intervalTime = 1400, resourceId = "100413", pathId = 2, deadGold = 10},
        ["sub_round:4"] = {num = 10, delayTime = 4200, intervalTime = 1400, resourceId = "100413", pathId = 31, deadGold = 10},
        ["sub_round:5"] = {num = 9, delayTime = 4700, intervalTime = 1400, resourceId = "100413", pathId = 32, deadGold = 10}
    },
    ["round:3"] = {
        delayTime = 50000, award = 115, total = 8,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 2200, resourceId = "100101", pathId = 1, deadGold = 25},
        ["sub_round:2"] = {num = 4, delayTime = 1100, intervalTime = 2200, resourceId = "100101", pathId = 2, deadGold = 25},
        ["sub_round:3"] = {num = 4, delayTime = 2300, intervalTime = 2200, resourceId = "100101", pathId = 31, deadGold = 25},
        ["sub_round:4"] = {num = 4, delayTime = 3400, intervalTime = 2200, resourceId = "100101", pathId = 32, deadGold = 25},
        ["sub_round:5"] = {num = 12, delayTime = 3000, intervalTime = 1400, resourceId = "100402", pathId = 1, deadGold = 8},
        ["sub_round:6"] = {num = 12, delayTime = 3400, intervalTime = 1400, resourceId = "100402", pathId = 2, deadGold = 8},
        ["sub_round:7"] = {num = 12, delayTime = 3800, intervalTime = 1400, resourceId = "100402", pathId = 31, deadGold = 8},
        ["sub_round:8"] = {num = 10, delayTime = 4200, intervalTime = 1300, resourceId = "100402", pathId = 32, deadGold = 8}
    },
    ["round:4"] = {
        delayTime = 50000, award = 165, total = 7,
        ["sub_round:1"] = {num = 6, delayTime = 0, intervalTime = 3300, resourceId = "100411", pathId = 1, deadGold = 35},
        ["sub_round:2"] = {num = 4, delayTime = 1700, intervalTime = 4000, resourceId = "100411", pathId = 2, deadGold = 35},
        ["sub_round:3"] = {num = 4, delayTime = 3300, intervalTime = 4000, resourceId = "100411", pathId = 31, deadGold = 35},
        ["sub_round:4"] = {num = 9, delayTime = 3000, intervalTime = 1500, resourceId = "100302", pathId = 1, deadGold = 18},
        ["sub_round:5"] = {num = 9, delayTime = 3800, intervalTime = 1500, resourceId = "100302", pathId = 2, deadGold = 18},
        ["sub_round:6"] = {num = 9, delayTime = 4700, intervalTime = 1500, resourceId = "100302", pathId = 31, deadGold = 18},
        ["sub_round:7"] = {num = 6, delayTime = 5500, intervalTime = 1900, resourceId = "100302", pathId = 32, deadGold = 18}
    },
    ["round:5"] = {
        delayTime = 50000, award = 135, total = 8,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 3200, resourceId = "100407", pathId = 1, deadGold = 50},
        ["sub_round:2"] = {num = 2, delayTime = 800, intervalTime = 6600, resourceId = "100407", pathId = 2, deadGold = 50},
        ["sub_round:3"] = {num = 2, delayTime = 1700, intervalTime = 6600, resourceId = "100407", pathId = 31, deadGold = 50},
        ["sub_round:4"] = {num = 2, delayTime = 2500, intervalTime = 6600, resourceId = "100407", pathId = 32, deadGold = 50},
        ["sub_round:5"] = {num = 26, delayTime = 3000, intervalTime = 700, resourceId = "100106", pathId = 1, deadGold = 4},
        ["sub_round:6"] = {num = 26, delayTime = 3100, intervalTime = 700, resourceId = "100106", pathId = 2, deadGold = 4},
        ["sub_round:7"] = {num = 22, delayTime = 3300, intervalTime = 700, resourceId = "100106", pathId = 31, deadGold = 4},
        ["sub_round:8"] = {num = 22, delayTime = 3400, intervalTime = 700, resourceId = "100106", pathId = 32, deadGold = 4}
    },
    ["round:6"] = {
        delayTime = 50000, award = 205, total = 8,
        ["sub_round:1"] = {num = 5, delayTime = 0, intervalTime = 2400, resourceId = "100101", pathId = 1, deadGold = 25},
        ["sub_round:2"] = {num = 5, delayTime = 900, intervalTime = 2400, resourceId = "100101", pathId = 2, deadGold = 25},
        ["sub_round:3"] = {num = 5, delayTime = 1800, intervalTime = 2400, resourceId = "100101", pathId = 31, deadGold = 25},
        ["sub_round:4"] = {num = 5, delayTime = 2700, intervalTime = 2400, resourceId = "100101", pathId = 32, deadGold = 25},
        ["sub_round:5"] = {num = 6, delayTime = 4000, intervalTime = 2100, resourceId = "100203", pathId = 1, deadGold = 36},
        ["sub_round:6"] = {num = 6, delayTime = 5300, intervalTime = 2100, resourceId = "100203", pathId = 2, deadGold = 36},
        ["sub_round:7"] = {num = 6, delayTime = 6500, intervalTime = 2100, resourceId = "100203", pathId = 31, deadGold = 36},
        ["sub_round:8"] = {num = 6, delayTime = 7800, intervalTime = 2100, resourceId = "100203", pathId = 32, deadGold = 36}
    },
    ["round:7"] = {
        delayTime = 50000, award = 245, total = 8,
        ["sub_round:1"] = {num = 6, delayTime = 0, intervalTime = 2700, resourceId = "100411", pathId = 1, deadGold = 35},
        ["sub_round:2"] = {num = 6, delayTime = 700, intervalTime = 2700, resourceId = "100411", pathId = 2, deadGold = 35},
        ["sub_round:3"] = {num = 6, delayTime = 1300, intervalTime = 2700, resourceId = "100411", pathId = 31, deadGold = 35},
        ["sub_round:4"] = {num = 6, delayTime = 2000, intervalTime = 2700, resourceId = "100411", pathId = 32, deadGold = 35},
        ["sub_round:5"] = {num = 20, delayTime = 3000, intervalTime = 900, resourceId = "100413", pathId = 1, deadGold = 10},
        ["sub_round:6"] = {num = 20, delayTime = 3200, intervalTime = 900, resourceId = "100413", pathId = 2, deadGold = 10},
        ["sub_round:7"] = {num = 19, delayTime = 3400, intervalTime = 800, resourceId = "100413", pathId = 31, deadGold = 10},
        ["sub_round:8"] = {num = 19, delayTime = 3600, intervalTime = 800, resourceId = "100413", pathId = 32, deadGold = 10}
    },
    ["round:8"] = {
        delayTime = 50000, award = 345, total = 8,
        ["sub_round:1"] = {num = 7, delayTime = 0, intervalTime = 2100, resourceId = "100407", pathId = 1, deadGold = 50},
        ["sub_round:2"] = {num = 7, delayTime = 500, intervalTime = 2000, resourceId = "100407", pathId = 2, deadGold = 50},
        ["sub_round:3"] = {num = 7, delayTime = 1000, intervalTime = 2000, resourceId = "100407", pathId = 31, deadGold = 50},
        ["sub_round:4"] = {num = 7, delayTime = 1500, intervalTime = 2000, resourceId = "100407", pathId = 32, deadGold = 50},
        ["sub_round:5"] = {num = 12, delayTime = 3000, intervalTime = 1400, resourceId = "100104", pathId = 1, deadGold = 20},
        ["sub_round:6"] = {num = 12, delayTime = 3500, intervalTime = 1400, resourceId = "100104", pathId = 2, deadGold = 20},
        ["sub_round:7"] = {num = 12, delayTime = 4000, intervalTime = 1400, resourceId = "100104", pathId = 31, deadGold = 20},
        ["sub_round:8"] = {num = 9, delayTime = 4500, intervalTime = 1500, resourceId = "100104", pathId = 32, deadGold = 20}
    },
    ["round:9"] = {
        delayTime = 50000, award = 285, total = 12,
        ["sub_round:1"] = {num = 5, delayTime = 0, intervalTime = 2100, resourceId = "100101", pathId = 1, deadGold = 25},
        ["sub_round:2"] = {num = 5, delayTime = 500, intervalTime = 2100, resourceId = "100101", pathId = 2, deadGold = 25},
        ["sub_round:3"] = {num = 5, delayTime = 1100, intervalTime = 2100, resourceId = "100101", pathId = 31, deadGold = 25},
        ["sub_round:4"] = {num = 5, delayTime = 1600, intervalTime = 2100, resourceId = "100101", pathId = 32, deadGold = 25},
        ["sub_round:5"] = {num = 4, delayTime = 2000, intervalTime = 3000, resourceId = "100411", pathId = 1, deadGold = 35},
        ["sub_round:6"] = {num = 4, delayTime = 2700, intervalTime = 3000, resourceId = "100411", pathId = 2, deadGold = 35},
        ["sub_round:7"] = {num = 4, delayTime = 3400, intervalTime = 3000, resourceId = "100411", pathId = 31, deadGold = 35},
        ["sub_round:8"] = {num = 3, delayTime = 4100, intervalTime = 2800, resourceId = "100411", pathId = 32, deadGold = 35},
        ["sub_round:9"] = {num = 16, delayTime = 4000, intervalTime = 800, resourceId = "100206", pathId = 1, deadGold = 15},
        ["sub_round:10"] = {num = 14, delayTime = 4200, intervalTime = 1000, resourceId = "100206", pathId = 2, deadGold = 15},
        ["sub_round:11"] = {num = 14, delayTime = 4500, intervalTime = 1000, resourceId = "100206", pathId = 31, deadGold = 15},
        ["sub_round:12"] = {num = 14, delayTime = 4700, intervalTime = 1000, resourceId = "100206", pathId = 32, deadGold = 15}
    },
    -- The Frost Wyrm brings the whole land
    ["round:10"] = {
        delayTime = 60000, award = 475, total = 17,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 1000, resourceId = "100503", pathId = 2, deadGold = 502},
        ["sub_round:2"] = {num = 4, delayTime = 1000, intervalTime = 3700, resourceId = "100411", pathId = 1, deadGold = 35},
        ["sub_round:3"] = {num = 4, delayTime = 1900, intervalTime = 2400, resourceId = "100411", pathId = 2, deadGold = 35},
        ["sub_round:4"] = {num = 4, delayTime = 2800, intervalTime = 2400, resourceId = "100411", pathId = 31, deadGold = 35},
        ["sub_round:5"] = {num = 4, delayTime = 3800, intervalTime = 2400, resourceId = "100411", pathId = 32, deadGold = 35},
        ["sub_round:6"] = {num = 6, delayTime = 2000, intervalTime = 3000, resourceId = "100407", pathId = 1, deadGold = 50},
        ["sub_round:7"] = {num = 6, delayTime = 3000, intervalTime = 2700, resourceId = "100407", pathId = 2, deadGold = 50},
        ["sub_round:8"] = {num = 4, delayTime = 4000, intervalTime = 2700, resourceId = "100407", pathId = 31, deadGold = 50},
        ["sub_round:9"] = {num = 4, delayTime = 5000, intervalTime = 2700, resourceId = "100407", pathId = 32, deadGold = 50},
        ["sub_round:10"] = {num = 9, delayTime = 4000, intervalTime = 1600, resourceId = "100206", pathId = 1, deadGold = 15},
        ["sub_round:11"] = {num = 9, delayTime = 4300, intervalTime = 1600, resourceId = "100206", pathId = 2, deadGold = 15},
        ["sub_round:12"] = {num = 9, delayTime = 4700, intervalTime = 1600, resourceId = "100206", pathId = 31, deadGold = 15},
        ["sub_round:13"] = {num = 9, delayTime = 5000, intervalTime = 1600, resourceId = "100206", pathId = 32, deadGold = 15},
        ["sub_round:14"] = {num = 15, delayTime = 4000, intervalTime = 1000, resourceId = "100413", pathId = 1, deadGold = 10},
        ["sub_round:15"] = {num = 15, delayTime = 4200, intervalTime = 1000, resourceId = "100413", pathId = 2, deadGold = 10},
        ["sub_round:16"] = {num = 14, delayTime = 4400, intervalTime = 1000, resourceId = "100413", pathId = 31, deadGold = 10},
        ["sub_round:17"] = {num = 14, delayTime = 4600, intervalTime = 1000, resourceId = "100413", pathId = 32, deadGold = 10}
    }
}

return monster

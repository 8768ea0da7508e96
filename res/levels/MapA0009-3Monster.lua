
------------ WAVES A0009 ------------

local monster = {}

monster.objects = {
    total = 10,
    heroUpLevelLimit = {520, 780, 1170, 1750, 2630}, heroAddExp = 2, addMonsterHp = {100, 100},
    -- Packs with room between them: one run for each
    ["round:1"] = {
        delayTime = 50000, award = 0, total = 5,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 8100, resourceId = "100411", pathId = 1, deadGold = 35},
        ["sub_round:2"] = {num = 2, delayTime = 2000, intervalTime = 14300, resourceId = "100407", pathId = 1, deadGold = 50},
        ["sub_round:3"] = {num = 1, delayTime = 9150, intervalTime = 14300, resourceId = "100407", pathId = 2, deadGold = 50},
        ["sub_round:4"] = {num = 1, delayTime = 4300, intervalTime = 2200, resourceId = "100407", pathId = 31, deadGold = 50},
        ["sub_round:5"] = {num = 1, delayTime = 5400, intervalTime = 1800, resourceId = "100407", pathId = 32, deadGold = 50}
    },
    ["round:2"] = {
        delayTime = 50000, award = 60, total = 5,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 5400, resourceId = "100407", pathId = 1, deadGold = 50},
        ["sub_round:2"] = {num = 3, delayTime = 3000, intervalTime = 975, resourceId = "100104", pathId = 1, deadGold = 20},
        ["sub_round:3"] = {num = 3, delayTime = 3325, intervalTime = 975, resourceId = "100104", pathId = 2, deadGold = 20},
        ["sub_round:4"] = {num = 3, delayTime = 3650, intervalTime = 975, resourceId = "100104", pathId = 31, deadGold = 20},
        ["sub_round:5"] = {num = 3, delayTime = 4700, intervalTime = 5600, resourceId = "100104", pathId = 32, deadGold = 20}
    },
    ["round:3"] = {
        delayTime = 50000, award = 70, total = 8,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 7700, resourceId = "100411", pathId = 1, deadGold = 35},
        ["sub_round:2"] = {num = 1, delayTime = 3850, intervalTime = 7700, resourceId = "100411", pathId = 2, deadGold = 35},
        ["sub_round:3"] = {num = 2, delayTime = 2300, intervalTime = 7700, resourceId = "100411", pathId = 31, deadGold = 35},
        ["sub_round:4"] = {num = 1, delayTime = 6150, intervalTime = 7700, resourceId = "100411", pathId = 32, deadGold = 35},
        ["sub_round:5"] = {num = 2, delayTime = 3000, intervalTime = 2025, resourceId = "100407", pathId = 1, deadGold = 50},
        ["sub_round:6"] = {num = 1, delayTime = 3675, intervalTime = 2025, resourceId = "100407", pathId = 2, deadGold = 50},
        ["sub_round:7"] = {num = 1, delayTime = 4350, intervalTime = 2025, resourceId = "100407", pathId = 31, deadGold = 50},
        ["sub_round:8"] = {num = 1, delayTime = 4200, intervalTime = 1300, resourceId = "100407", pathId = 32, deadGold = 50}
    },
    ["round:4"] = {
        delayTime = 50000, award = 100, total = 7,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 1675, resourceId = "100411", pathId = 1, deadGold = 35},
        ["sub_round:2"] = {num = 3, delayTime = 12000, intervalTime = 1650, resourceId = "100411", pathId = 2, deadGold = 35},
        ["sub_round:3"] = {num = 2, delayTime = 12825, intervalTime = 1650, resourceId = "100411", pathId = 31, deadGold = 35},
        ["sub_round:4"] = {num = 6, delayTime = 3000, intervalTime = 1250, resourceId = "100302", pathId = 1, deadGold = 18},
        ["sub_round:5"] = {num = 5, delayTime = 3625, intervalTime = 1250, resourceId = "100302", pathId = 2, deadGold = 18},
        ["sub_round:6"] = {num = 5, delayTime = 4700, intervalTime = 1250, resourceId = "100302", pathId = 31, deadGold = 18},
        ["sub_round:7"] = {num = 4, delayTime = 15500, intervalTime = 1250, resourceId = "100302", pathId = 32, deadGold = 18}
    },
    ["round:5"] = {
        delayTime = 50000, award = 75, total = 12,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 9600, resourceId = "100407", pathId = 1, deadGold = 50},
        ["sub_round:2"] = {num = 2, delayTime = 20000, intervalTime = 2025, resourceId = "100407", pathId = 2, deadGold = 50},
        ["sub_round:3"] = {num = 1, delayTime = 20675, intervalTime = 2025, resourceId = "100407", pathId = 31, deadGold = 50},
        ["sub_round:4"] = {num = 1, delayTime = 21350, intervalTime = 2025, resourceId = "100407", pathId = 32, deadGold = 50},
        ["sub_round:5"] = {num = 3, delayTime = 3000, intervalTime = 900, resourceId = "100413", pathId = 1, deadGold = 10},
        ["sub_round:6"] = {num = 3, delayTime = 3225, intervalTime = 900, resourceId = "100413", pathId = 2, deadGold = 10},
        ["sub_round:7"] = {num = 2, delayTime = 3450, intervalTime = 900, resourceId = "100413", pathId = 31, deadGold = 10},
        ["sub_round:8"] = {num = 2, delayTime = 3675, intervalTime = 900, resourceId = "100413", pathId = 32, deadGold = 10},
        ["sub_round:9"] = {num = 3, delayTime = 12000, intervalTime = 900, resourceId = "100413", pathId = 1, deadGold = 10},
        ["sub_round:10"] = {num = 3, delayTime = 12225, intervalTime = 900, resourceId = "100413", pathId = 2, deadGold = 10},
        ["sub_round:11"] = {num = 2, delayTime = 12450, intervalTime = 900, resourceId = "100413", pathId = 31, deadGold = 10},
        ["sub_round:12"] = {num = 2, delayTime = 12675, intervalTime = 900, resourceId = "100413", pathId = 32, deadGold = 10}
    },
    ["round:6"] = {
        delayTime = 50000, award = 120, total = 8,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 1650, resourceId = "100411", pathId = 1, deadGold = 35},
        ["sub_round:2"] = {num = 2, delayTime = 550, intervalTime = 1650, resourceId = "100411", pathId = 2, deadGold = 35},
        ["sub_round:3"] = {num = 2, delayTime = 1100, intervalTime = 1650, resourceId = "100411", pathId = 31, deadGold = 35},
        ["sub_round:4"] = {num = 2, delayTime = 10000, intervalTime = 9600, resourceId = "100411", pathId = 32, deadGold = 35},
        ["sub_round:5"] = {num = 4, delayTime = 4000, intervalTime = 1100, resourceId = "100203", pathId = 1, deadGold = 36},
        ["sub_round:6"] = {num = 3, delayTime = 4550, intervalTime = 1100, resourceId = "100203", pathId = 2, deadGold = 36},
        ["sub_round:7"] = {num = 4, delayTime = 20500, intervalTime = 1100, resourceId = "100203", pathId = 31, deadGold = 36},
        ["sub_round:8"] = {num = 3, delayTime = 21050, intervalTime = 1100, resourceId = "100203", pathId = 32, deadGold = 36}
    },
    ["round:7"] = {
        delayTime = 50000, award = 140, total = 12,
        ["sub_round:1"] = {num = 2, delayTime = 20500, intervalTime = 1700, resourceId = "100411", pathId = 1, deadGold = 35},
        ["sub_round:2"] = {num = 2, delayTime = 20925, intervalTime = 1700, resourceId = "100411", pathId = 2, deadGold = 35},
        ["sub_round:3"] = {num = 2, delayTime = 21350, intervalTime = 1700, resourceId = "100411", pathId = 31, deadGold = 35},
        ["sub_round:4"] = {num = 1, delayTime = 21775, intervalTime = 1700, resourceId = "100411", pathId = 32, deadGold = 35},
        ["sub_round:5"] = {num = 2, delayTime = 9000, intervalTime = 1700, resourceId = "100411", pathId = 1, deadGold = 35},
        ["sub_round:6"] = {num = 2, delayTime = 9425, intervalTime = 1700, resourceId = "100411", pathId = 2, deadGold = 35},
        ["sub_round:7"] = {num = 2, delayTime = 9850, intervalTime = 1700, resourceId = "100411", pathId = 31, deadGold = 35},
        ["sub_round:8"] = {num = 1, delayTime = 10275, intervalTime = 1700, resourceId = "100411", pathId = 32, deadGold = 35},
        ["sub_round:9"] = {num = 6, delayTime = 3000, intervalTime = 950, resourceId = "100104", pathId = 1, deadGold = 20},
        ["sub_round:10"] = {num = 6, delayTime = 3475, intervalTime = 950, resourceId = "100104", pathId = 2, deadGold = 20},
        ["sub_round:11"] = {num = 6, delayTime = 19500, intervalTime = 950, resourceId = "100104", pathId = 31, deadGold = 20},
        ["sub_round:12"] = {num = 5, delayTime = 19975, intervalTime = 950, resourceId = "100104", pathId = 32, deadGold = 20}
    },
    ["round:8"] = {
        delayTime = 50000, award = 200, total = 11,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 2000, resourceId = "100407", pathId = 1, deadGold = 50},
        ["sub_round:2"] = {num = 4, delayTime = 17000, intervalTime = 2025, resourceId = "100407", pathId = 2, deadGold = 50},
        ["sub_round:3"] = {num = 4, delayTime = 17675, intervalTime = 2025, resourceId = "100407", pathId = 31, deadGold = 50},
        ["sub_round:4"] = {num = 4, delayTime = 18350, intervalTime = 2025, resourceId = "100407", pathId = 32, deadGold = 50},
        ["sub_round:5"] = {num = 4, delayTime = 3000, intervalTime = 975, resourceId = "100104", pathId = 1, deadGold = 20},
        ["sub_round:6"] = {num = 4, delayTime = 3325, intervalTime = 975, resourceId = "100104", pathId = 2, deadGold = 20},
        ["sub_round:7"] = {num = 3, delayTime = 3650, intervalTime = 975, resourceId = "100104", pathId = 31, deadGold = 20},
        ["sub_round:8"] = {num = 4, delayTime = 12000, intervalTime = 975, resourceId = "100104", pathId = 1, deadGold = 20},
        ["sub_round:9"] = {num = 3, delayTime = 12325, intervalTime = 975, resourceId = "100104", pathId = 2, deadGold = 20},
        ["sub_round:10"] = {num = 3, delayTime = 12650, intervalTime = 975, resourceId = "100104", pathId = 31, deadGold = 20},
        ["sub_round:11"] = {num = 5, delayTime = 4500, intervalTime = 975, resourceId = "100104", pathId = 32, deadGold = 20}
    },
    ["round:9"] = {
        delayTime = 50000, award = 170, total = 12,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 1700, resourceId = "100411", pathId = 1, deadGold = 35},
        ["sub_round:2"] = {num = 2, delayTime = 425, intervalTime = 1700, resourceId = "100411", pathId = 2, deadGold = 35},
        ["sub_round:3"] = {num = 2, delayTime = 850, intervalTime = 1700, resourceId = "100411", pathId = 31, deadGold = 35},
        ["sub_round:4"] = {num = 2, delayTime = 1275, intervalTime = 1700, resourceId = "100411", pathId = 32, deadGold = 35},
        ["sub_round:5"] = {num = 3, delayTime = 19500, intervalTime = 1650, resourceId = "100411", pathId = 1, deadGold = 35},
        ["sub_round:6"] = {num = 2, delayTime = 20050, intervalTime = 1650, resourceId = "100411", pathId = 2, deadGold = 35},
        ["sub_round:7"] = {num = 2, delayTime = 20600, intervalTime = 1650, resourceId = "100411", pathId = 31, deadGold = 35},
        ["sub_round:8"] = {num = 2, delayTime = 4100, intervalTime = 5600, resourceId = "100411", pathId = 32, deadGold = 35},
        ["sub_round:9"] = {num = 3, delayTime = 4000, intervalTime = 6000, resourceId = "100407", pathId = 1, deadGold = 50},
        ["sub_round:10"] = {num = 3, delayTime = 4200, intervalTime = 2025, resourceId = "100407", pathId = 2, deadGold = 50},
        ["sub_round:11"] = {num = 3, delayTime = 4875, intervalTime = 2025, resourceId = "100407", pathId = 31, deadGold = 50},
        ["sub_round:12"] = {num = 2, delayTime = 5550, intervalTime = 2025, resourceId = "100407", pathId = 32, deadGold = 50}
    },
    -- The Frost Wyrm brings the whole land
    ["round:10"] = {
        delayTime = 60000, award = 315, total = 21,
        ["sub_round:1"] = {num = 1, delayTime = 22000, intervalTime = 1000, resourceId = "100503", pathId = 2, deadGold = 502},
        ["sub_round:2"] = {num = 2, delayTime = 1000, intervalTime = 11100, resourceId = "100411", pathId = 1, deadGold = 35},
        ["sub_round:3"] = {num = 3, delayTime = 1900, intervalTime = 1650, resourceId = "100411", pathId = 2, deadGold = 35},
        ["sub_round:4"] = {num = 2, delayTime = 2450, intervalTime = 1650, resourceId = "100411", pathId = 31, deadGold = 35},
        ["sub_round:5"] = {num = 2, delayTime = 3000, intervalTime = 1650, resourceId = "100411", pathId = 32, deadGold = 35},
        ["sub_round:6"] = {num = 4, delayTime = 34500, intervalTime = 2000, resourceId = "100407", pathId = 1, deadGold = 50},
        ["sub_round:7"] = {num = 3, delayTime = 17500, intervalTime = 2025, resourceId = "100407", pathId = 2, deadGold = 50},
        ["sub_round:8"] = {num = 3, delayTime = 18175, intervalTime = 2025, resourceId = "100407", pathId = 31, deadGold = 50},
        ["sub_round:9"] = {num = 2, delayTime = 18850, intervalTime = 2025, resourceId = "100407", pathId = 32, deadGold = 50},
        ["sub_round:10"] = {num = 2, delayTime = 4000, intervalTime = 2000, resourceId = "100407", pathId = 1, deadGold = 50},
        ["sub_round:11"] = {num = 2, delayTime = 4500, intervalTime = 2000, resourceId = "100407", pathId = 2, deadGold = 50},
        ["sub_round:12"] = {num = 2, delayTime = 5000, intervalTime = 2000, resourceId = "100407", pathId = 31, deadGold = 50},
        ["sub_round:13"] = {num = 1, delayTime = 5500, intervalTime = 2000, resourceId = "100407", pathId = 32, deadGold = 50},
        ["sub_round:14"] = {num = 3, delayTime = 1500, intervalTime = 1000, resourceId = "100104", pathId = 1, deadGold = 20},
        ["sub_round:15"] = {num = 2, delayTime = 1750, intervalTime = 1000, resourceId = "100104", pathId = 2, deadGold = 20},
        ["sub_round:16"] = {num = 2, delayTime = 2000, intervalTime = 1000, resourceId = "100104", pathId = 31, deadGold = 20},
        ["sub_round:17"] = {num = 2, delayTime = 2250, intervalTime = 1000, resourceId = "100104", pathId = 32, deadGold = 20},
        ["sub_round:18"] = {num = 2, delayTime = 42500, intervalTime = 1000, resourceId = "100104", pathId = 1, deadGold = 20},
        ["sub_round:19"] = {num = 2, delayTime = 42750, intervalTime = 1000, resourceId = "100104", pathId = 2, deadGold = 20},
        ["sub_round:20"] = {num = 2, delayTime = 43000, intervalTime = 1000, resourceId = "100104", pathId = 31, deadGold = 20},
        ["sub_round:21"] = {num = 2, delayTime = 43250, intervalTime = 1000, resourceId = "100104", pathId = 32, deadGold = 20}
    }
}

return monster

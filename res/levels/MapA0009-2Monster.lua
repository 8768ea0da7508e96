
------------ WAVES A0009 ------------

local monster = {}

monster.objects = {
    total = 11,
    heroUpLevelLimit = {300, 450, 680, 1020, 1520}, heroAddExp = 2, addMonsterHp = {100, 100},
    -- Few kinds, many of each
    ["round:1"] = {
        delayTime = 55000, award = 0, total = 4,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 9300, resourceId = "100206", pathId = 1, deadGold = 15},
        ["sub_round:2"] = {num = 3, delayTime = 2300, intervalTime = 9300, resourceId = "100206", pathId = 2, deadGold = 15},
        ["sub_round:3"] = {num = 3, delayTime = 4700, intervalTime = 9300, resourceId = "100206", pathId = 31, deadGold = 15},
        ["sub_round:4"] = {num = 3, delayTime = 7000, intervalTime = 9300, resourceId = "100206", pathId = 32, deadGold = 15}
    },
    ["round:2"] = {
        delayTime = 55000, award = 35, total = 4,
        ["sub_round:1"] = {num = 6, delayTime = 0, intervalTime = 5100, resourceId = "100413", pathId = 1, deadGold = 10},
        ["sub_round:2"] = {num = 6, delayTime = 1300, intervalTime = 5100, resourceId = "100413", pathId = 2, deadGold = 10},
        ["sub_round:3"] = {num = 6, delayTime = 2500, intervalTime = 5100, resourceId = "100413", pathId = 31, deadGold = 10},
        ["sub_round:4"] = {num = 5, delayTime = 3800, intervalTime = 5100, resourceId = "100413", pathId = 32, deadGold = 10}
    },
    ["round:3"] = {
        delayTime = 58000, award = 40, total = 4,
        ["sub_round:1"] = {num = 7, delayTime = 0, intervalTime = 4400, resourceId = "100409", pathId = 1, deadGold = 10},
        ["sub_round:2"] = {num = 7, delayTime = 1100, intervalTime = 4400, resourceId = "100409", pathId = 2, deadGold = 10},
        ["sub_round:3"] = {num = 7, delayTime = 2200, intervalTime = 4400, resourceId = "100409", pathId = 31, deadGold = 10},
        ["sub_round:4"] = {num = 7, delayTime = 3300, intervalTime = 4400, resourceId = "100409", pathId = 32, deadGold = 10}
    },
    ["round:4"] = {
        delayTime = 58000, award = 50, total = 3,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 16000, resourceId = "100407", pathId = 1, deadGold = 50},
        ["sub_round:2"] = {num = 2, delayTime = 5300, intervalTime = 16000, resourceId = "100407", pathId = 2, deadGold = 50},
        ["sub_round:3"] = {num = 2, delayTime = 10700, intervalTime = 16000, resourceId = "100407", pathId = 31, deadGold = 50}
    },
    ["round:5"] = {
        delayTime = 56000, award = 50, total = 4,
        ["sub_round:1"] = {num = 5, delayTime = 2000, intervalTime = 6800, resourceId = "100302", pathId = 1, deadGold = 18},
        ["sub_round:2"] = {num = 5, delayTime = 3700, intervalTime = 6800, resourceId = "100302", pathId = 2, deadGold = 18},
        ["sub_round:3"] = {num = 5, delayTime = 5400, intervalTime = 6800, resourceId = "100302", pathId = 31, deadGold = 18},
        ["sub_round:4"] = {num = 4, delayTime = 7100, intervalTime = 6800, resourceId = "100302", pathId = 32, deadGold = 18}
    },
    -- The Frost Wyrm, too early
    ["round:6"] = {
        delayTime = 75000, award = 75, total = 2,
        ["sub_round:1"] = {num = 1, delayTime = 2000, intervalTime = 1000, resourceId = "100503", pathId = 2, deadGold = 502},
        ["sub_round:2"] = {num = 1, delayTime = 20000, intervalTime = 1000, resourceId = "100413", pathId = 1, deadGold = 10}
    },
    ["round:7"] = {
        delayTime = 58000, award = 70, total = 10,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 14000, resourceId = "100202", pathId = 1, deadGold = 11},
        ["sub_round:2"] = {num = 2, delayTime = 3500, intervalTime = 14000, resourceId = "100202", pathId = 2, deadGold = 11},
        ["sub_round:3"] = {num = 2, delayTime = 7000, intervalTime = 14000, resourceId = "100202", pathId = 31, deadGold = 11},
        ["sub_round:4"] = {num = 2, delayTime = 10500, intervalTime = 14000, resourceId = "100202", pathId = 32, deadGold = 11},
        ["sub_round:5"] = {num = 3, delayTime = 1000, intervalTime = 9000, resourceId = "100302", pathId = 1, deadGold = 18},
        ["sub_round:6"] = {num = 3, delayTime = 3250, intervalTime = 9000, resourceId = "100302", pathId = 2, deadGold = 18},
        ["sub_round:7"] = {num = 3, delayTime = 5500, intervalTime = 9000, resourceId = "100302", pathId = 31, deadGold = 18},
        ["sub_round:8"] = {num = 3, delayTime = 7750, intervalTime = 9000, resourceId = "100302", pathId = 32, deadGold = 18},
        ["sub_round:9"] = {num = 3, delayTime = 3000, intervalTime = 10000, resourceId = "100411", pathId = 1, deadGold = 35},
        ["sub_round:10"] = {num = 2, delayTime = 8000, intervalTime = 10000, resourceId = "100411", pathId = 31, deadGold = 35}
    },
    ["round:8"] = {
        delayTime = 60000, award = 80, total = 4,
        ["sub_round:1"] = {num = 7, delayTime = 0, intervalTime = 5800, resourceId = "100104", pathId = 1, deadGold = 20},
        ["sub_round:2"] = {num = 7, delayTime = 1400, intervalTime = 5800, resourceId = "100104", pathId = 2, deadGold = 20},
        ["sub_round:3"] = {num = 6, delayTime = 2900, intervalTime = 5800, resourceId = "100104", pathId = 31, deadGold = 20},
        ["sub_round:4"] = {num = 6, delayTime = 4300, intervalTime = 5800, resourceId = "100104", pathId = 32, deadGold = 20}
    },
    ["round:9"] = {
        delayTime = 60000, award = 60, total = 4,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 14400, resourceId = "100203", pathId = 1, deadGold = 36},
        ["sub_round:2"] = {num = 3, delayTime = 3600, intervalTime = 14400, resourceId = "100203", pathId = 2, deadGold = 36},
        ["sub_round:3"] = {num = 3, delayTime = 7200, intervalTime = 14400, resourceId = "100203", pathId = 31, deadGold = 36},
        ["sub_round:4"] = {num = 2, delayTime = 10800, intervalTime = 14400, resourceId = "100203", pathId = 32, deadGold = 36}
    },
    ["round:10"] = {
        delayTime = 60000, award = 90, total = 4,
        ["sub_round:1"] = {num = 5, delayTime = 0, intervalTime = 9000, resourceId = "100411", pathId = 1, deadGold = 35},
        ["sub_round:2"] = {num = 4, delayTime = 2200, intervalTime = 9000, resourceId = "100411", pathId = 2, deadGold = 35},
        ["sub_round:3"] = {num = 4, delayTime = 4500, intervalTime = 9000, resourceId = "100411", pathId = 31, deadGold = 35},
        ["sub_round:4"] = {num = 4, delayTime = 6800, intervalTime = 9000, resourceId = "100411", pathId = 32, deadGold = 35}
    },
    -- And again, well rested
    ["round:11"] = {
        delayTime = 60000, award = 170, total = 9,
        ["sub_round:1"] = {num = 1, delayTime = 2000, intervalTime = 1000, resourceId = "100503", pathId = 2, deadGold = 502},
        ["sub_round:2"] = {num = 8, delayTime = 20000, intervalTime = 5200, resourceId = "100413", pathId = 1, deadGold = 10},
        ["sub_round:3"] = {num = 8, delayTime = 21300, intervalTime = 5200, resourceId = "100413", pathId = 2, deadGold = 10},
        ["sub_round:4"] = {num = 8, delayTime = 22600, intervalTime = 5200, resourceId = "100413", pathId = 31, deadGold = 10},
        ["sub_round:5"] = {num = 8, delayTime = 23900, intervalTime = 5200, resourceId = "100413", pathId = 32, deadGold = 10},
        ["sub_round:6"] = {num = 3, delayTime = 30000, intervalTime = 15000, resourceId = "100203", pathId = 1, deadGold = 36},
        ["sub_round:7"] = {num = 2, delayTime = 33750, intervalTime = 15000, resourceId = "100203", pathId = 2, deadGold = 36},
        ["sub_round:8"] = {num = 2, delayTime = 37500, intervalTime = 15000, resourceId = "100203", pathId = 31, deadGold = 36},
        ["sub_round:9"] = {num = 2, delayTime = 41250, intervalTime = 15000, resourceId = "100203", pathId = 32, deadGold = 36}
    }
}

return monster

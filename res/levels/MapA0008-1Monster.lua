
------------ WAVES A0008 ------------

local monster = {}

monster.objects = {
    total = 12,
    heroUpLevelLimit = {210, 310, 460, 700, 1040}, heroAddExp = 2, addMonsterHp = {122, 149},
    ["round:1"] = {
        delayTime = 46000, award = 0, total = 6,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 9450, resourceId = "100401", pathId = 1, deadGold = 7},
        ["sub_round:2"] = {num = 3, delayTime = 3150, intervalTime = 9450, resourceId = "100401", pathId = 31, deadGold = 7},
        ["sub_round:3"] = {num = 2, delayTime = 6300, intervalTime = 9450, resourceId = "100401", pathId = 32, deadGold = 7},
        ["sub_round:4"] = {num = 2, delayTime = 8000, intervalTime = 12000, resourceId = "100402", pathId = 1, deadGold = 11},
        ["sub_round:5"] = {num = 2, delayTime = 12000, intervalTime = 12000, resourceId = "100402", pathId = 31, deadGold = 11},
        ["sub_round:6"] = {num = 1, delayTime = 16000, intervalTime = 12000, resourceId = "100402", pathId = 32, deadGold = 11}
    },
    ["round:2"] = {
        delayTime = 46000, award = 20, total = 3,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 7350, resourceId = "100413", pathId = 1, deadGold = 13},
        ["sub_round:2"] = {num = 3, delayTime = 2450, intervalTime = 7350, resourceId = "100413", pathId = 31, deadGold = 13},
        ["sub_round:3"] = {num = 3, delayTime = 4900, intervalTime = 7350, resourceId = "100413", pathId = 32, deadGold = 13}
    },
    -- Three Bellysliders on the run, and nobody else
    ["round:3"] = {
        delayTime = 46000, award = 10, total = 1,
        ["sub_round:1"] = {num = 3, delayTime = 3000, intervalTime = 6000, resourceId = "100104", pathId = 2, deadGold = 27}
    },
    ["round:4"] = {
        delayTime = 42000, award = 20, total = 3,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 11400, resourceId = "100206", pathId = 1, deadGold = 20},
        ["sub_round:2"] = {num = 2, delayTime = 3800, intervalTime = 11400, resourceId = "100206", pathId = 31, deadGold = 20},
        ["sub_round:3"] = {num = 2, delayTime = 7600, intervalTime = 11400, resourceId = "100206", pathId = 32, deadGold = 20}
    },
    ["round:5"] = {
        delayTime = 54000, award = 40, total = 4,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 12000, resourceId = "100203", pathId = 1, deadGold = 48},
        ["sub_round:2"] = {num = 3, delayTime = 6000, intervalTime = 8000, resourceId = "100104", pathId = 2, deadGold = 27},
        ["sub_round:3"] = {num = 3, delayTime = 10000, intervalTime = 4000, resourceId = "100401", pathId = 31, deadGold = 7},
        ["sub_round:4"] = {num = 3, delayTime = 12000, intervalTime = 4000, resourceId = "100401", pathId = 32, deadGold = 7}
    },
    ["round:6"] = {
        delayTime = 54000, award = 40, total = 3,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 16000, resourceId = "100411", pathId = 1, deadGold = 46},
        ["sub_round:2"] = {num = 4, delayTime = 6000, intervalTime = 10000, resourceId = "100302", pathId = 1, deadGold = 24},
        ["sub_round:3"] = {num = 3, delayTime = 11000, intervalTime = 10000, resourceId = "100302", pathId = 31, deadGold = 24}
    },
    -- The heats: five Bellysliders, two seconds apart
    ["round:7"] = {
        delayTime = 50000, award = 35, total = 5,
        ["sub_round:1"] = {num = 2, delayTime = 2000, intervalTime = 7050, resourceId = "100104", pathId = 2, deadGold = 27},
        ["sub_round:2"] = {num = 2, delayTime = 4350, intervalTime = 7050, resourceId = "100104", pathId = 33, deadGold = 27},
        ["sub_round:3"] = {num = 2, delayTime = 6700, intervalTime = 7050, resourceId = "100104", pathId = 34, deadGold = 27},
        ["sub_round:4"] = {num = 3, delayTime = 18000, intervalTime = 4800, resourceId = "100402", pathId = 1, deadGold = 11},
        ["sub_round:5"] = {num = 3, delayTime = 20400, intervalTime = 4800, resourceId = "100402", pathId = 32, deadGold = 11}
    },
    ["round:8"] = {
        delayTime = 52000, award = 50, total = 7,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 22050, resourceId = "100302", pathId = 1, deadGold = 24},
        ["sub_round:2"] = {num = 1, delayTime = 7350, intervalTime = 22050, resourceId = "100302", pathId = 31, deadGold = 24},
        ["sub_round:3"] = {num = 1, delayTime = 14700, intervalTime = 22050, resourceId = "100302", pathId = 32, deadGold = 24},
        ["sub_round:4"] = {num = 1, delayTime = 10000, intervalTime = 16200, resourceId = "100411", pathId = 1, deadGold = 46},
        ["sub_round:5"] = {num = 1, delayTime = 18100, intervalTime = 16200, resourceId = "100411", pathId = 32, deadGold = 46},
        ["sub_round:6"] = {num = 3, delayTime = 24000, intervalTime = 3200, resourceId = "100302", pathId = 1, deadGold = 24},
        ["sub_round:7"] = {num = 3, delayTime = 25600, intervalTime = 3200, resourceId = "100302", pathId = 32, deadGold = 24}
    },
    -- Heelnips are faster than the champions
    ["round:9"] = {
        delayTime = 56000, award = 50, total = 6,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 24000, resourceId = "100407", pathId = 1, deadGold = 66},
        ["sub_round:2"] = {num = 1, delayTime = 8000, intervalTime = 24000, resourceId = "100407", pathId = 31, deadGold = 66},
        ["sub_round:3"] = {num = 1, delayTime = 16000, intervalTime = 24000, resourceId = "100407", pathId = 32, deadGold = 66},
        ["sub_round:4"] = {num = 5, delayTime = 10000, intervalTime = 2400, resourceId = "100106", pathId = 2, deadGold = 5},
        ["sub_round:5"] = {num = 5, delayTime = 10800, intervalTime = 2400, resourceId = "100106", pathId = 33, deadGold = 5},
        ["sub_round:6"] = {num = 5, delayTime = 11600, intervalTime = 2400, resourceId = "100106", pathId = 34, deadGold = 5}
    },
    ["round:10"] = {
        delayTime = 54000, award = 85, total = 6,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 20000, resourceId = "100203", pathId = 1, deadGold = 48},
        ["sub_round:2"] = {num = 2, delayTime = 10000, intervalTime = 20000, resourceId = "100203", pathId = 31, deadGold = 48},
        ["sub_round:3"] = {num = 3, delayTime = 10000, intervalTime = 7350, resourceId = "100409", pathId = 1, deadGold = 14},
        ["sub_round:4"] = {num = 3, delayTime = 12450, intervalTime = 7350, resourceId = "100409", pathId = 31, deadGold = 14},
        ["sub_round:5"] = {num = 2, delayTime = 14900, intervalTime = 7350, resourceId = "100409", pathId = 32, deadGold = 14},
        ["sub_round:6"] = {num = 4, delayTime = 4000, intervalTime = 8000, resourceId = "100407", pathId = 2, deadGold = 66}
    },
    ["round:11"] = {
        delayTime = 68000, award = 165, total = 5,
        ["sub_round:1"] = {num = 9, delayTime = 0, intervalTime = 5200, resourceId = "100411", pathId = 1, deadGold = 46},
        ["sub_round:2"] = {num = 4, delayTime = 1900, intervalTime = 10150, resourceId = "100407", pathId = 32, deadGold = 66},
        ["sub_round:3"] = {num = 4, delayTime = 36000, intervalTime = 6300, resourceId = "100411", pathId = 1, deadGold = 46},
        ["sub_round:4"] = {num = 3, delayTime = 39150, intervalTime = 6300, resourceId = "100411", pathId = 32, deadGold = 46},
        ["sub_round:5"] = {num = 3, delayTime = 4000, intervalTime = 12000, resourceId = "100101", pathId = 31, deadGold = 33}
    },
    -- The final: some slide uphill
    ["round:12"] = {
        delayTime = 60000, award = 180, total = 11,
        ["sub_round:1"] = {num = 4, delayTime = 2000, intervalTime = 10950, resourceId = "100104", pathId = 2, deadGold = 27},
        ["sub_round:2"] = {num = 4, delayTime = 5650, intervalTime = 10950, resourceId = "100104", pathId = 33, deadGold = 27},
        ["sub_round:3"] = {num = 3, delayTime = 9300, intervalTime = 10950, resourceId = "100104", pathId = 34, deadGold = 27},
        ["sub_round:4"] = {num = 2, delayTime = 4000, intervalTime = 16800, resourceId = "100104", pathId = 1, deadGold = 27},
        ["sub_round:5"] = {num = 2, delayTime = 9600, intervalTime = 16800, resourceId = "100104", pathId = 31, deadGold = 27},
        ["sub_round:6"] = {num = 2, delayTime = 15200, intervalTime = 16800, resourceId = "100104", pathId = 32, deadGold = 27},
        ["sub_round:7"] = {num = 4, delayTime = 0, intervalTime = 7100, resourceId = "100407", pathId = 1, deadGold = 66},
        ["sub_round:8"] = {num = 4, delayTime = 3550, intervalTime = 7100, resourceId = "100407", pathId = 32, deadGold = 66},
        ["sub_round:9"] = {num = 1, delayTime = 20000, intervalTime = 35700, resourceId = "100407", pathId = 1, deadGold = 66},
        ["sub_round:10"] = {num = 1, delayTime = 37850, intervalTime = 35700, resourceId = "100407", pathId = 32, deadGold = 66},
        ["sub_round:11"] = {num = 1, delayTime = 6000, intervalTime = 8000, resourceId = "100407", pathId = 2, deadGold = 66}
    }
}

return monster

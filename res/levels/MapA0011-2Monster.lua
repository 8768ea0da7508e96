
------------ WAVES A0011 ------------

local monster = {}

monster.objects = {
    total = 10,
    heroUpLevelLimit = {40, 70, 100, 150, 220, 330}, heroAddExp = 2, addMonsterHp = {100, 100},
    -- Thick on one road, thin on the other. Every second time they change places
    ["round:1"] = {
        delayTime = 42000, award = 0, total = 4,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 7100, resourceId = "100401", pathId = 1, deadGold = 4},
        ["sub_round:2"] = {num = 1, delayTime = 2400, intervalTime = 7100, resourceId = "100401", pathId = 31, deadGold = 4},
        ["sub_round:3"] = {num = 1, delayTime = 4700, intervalTime = 7100, resourceId = "100401", pathId = 41, deadGold = 4},
        ["sub_round:4"] = {num = 2, delayTime = 5000, intervalTime = 2400, resourceId = "100106", pathId = 2, deadGold = 3}
    },
    ["round:2"] = {
        delayTime = 44000, award = 5, total = 2,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 5400, resourceId = "100303", pathId = 1, deadGold = 21},
        ["sub_round:2"] = {num = 1, delayTime = 5000, intervalTime = 6700, resourceId = "100401", pathId = 2, deadGold = 4}
    },
    ["round:3"] = {
        delayTime = 44000, award = 15, total = 4,
        ["sub_round:1"] = {num = 5, delayTime = 0, intervalTime = 3600, resourceId = "100206", pathId = 2, deadGold = 12},
        ["sub_round:2"] = {num = 2, delayTime = 2200, intervalTime = 4400, resourceId = "100206", pathId = 32, deadGold = 12},
        ["sub_round:3"] = {num = 1, delayTime = 4400, intervalTime = 6600, resourceId = "100401", pathId = 42, deadGold = 4},
        ["sub_round:4"] = {num = 2, delayTime = 6000, intervalTime = 3400, resourceId = "100413", pathId = 1, deadGold = 8}
    },
    ["round:4"] = {
        delayTime = 48000, award = 15, total = 4,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 4200, resourceId = "100206", pathId = 2, deadGold = 12},
        ["sub_round:2"] = {num = 2, delayTime = 3000, intervalTime = 5200, resourceId = "100206", pathId = 32, deadGold = 12},
        ["sub_round:3"] = {num = 1, delayTime = 6100, intervalTime = 9100, resourceId = "100401", pathId = 42, deadGold = 4},
        ["sub_round:4"] = {num = 1, delayTime = 8000, intervalTime = 6800, resourceId = "100303", pathId = 1, deadGold = 21}
    },
    ["round:5"] = {
        delayTime = 46000, award = 10, total = 5,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 4000, resourceId = "100206", pathId = 1, deadGold = 12},
        ["sub_round:2"] = {num = 1, delayTime = 2000, intervalTime = 6000, resourceId = "100413", pathId = 31, deadGold = 8},
        ["sub_round:3"] = {num = 1, delayTime = 4000, intervalTime = 6000, resourceId = "100413", pathId = 41, deadGold = 8},
        ["sub_round:4"] = {num = 1, delayTime = 4000, intervalTime = 10000, resourceId = "100101", pathId = 1, deadGold = 20},
        ["sub_round:5"] = {num = 1, delayTime = 6000, intervalTime = 5000, resourceId = "100409", pathId = 2, deadGold = 8}
    },
    ["round:6"] = {
        delayTime = 50000, award = 25, total = 7,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 11000, resourceId = "100412", pathId = 1, deadGold = 21},
        ["sub_round:2"] = {num = 1, delayTime = 3700, intervalTime = 11000, resourceId = "100412", pathId = 31, deadGold = 21},
        ["sub_round:3"] = {num = 1, delayTime = 7300, intervalTime = 11000, resourceId = "100412", pathId = 41, deadGold = 21},
        ["sub_round:4"] = {num = 6, delayTime = 2000, intervalTime = 2200, resourceId = "100106", pathId = 1, deadGold = 3},
        ["sub_round:5"] = {num = 5, delayTime = 3500, intervalTime = 2200, resourceId = "100106", pathId = 31, deadGold = 3},
        ["sub_round:6"] = {num = 5, delayTime = 4900, intervalTime = 2200, resourceId = "100106", pathId = 41, deadGold = 3},
        ["sub_round:7"] = {num = 9, delayTime = 6000, intervalTime = 2500, resourceId = "100409", pathId = 2, deadGold = 8}
    },
    ["round:7"] = {
        delayTime = 50000, award = 10, total = 4,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 11500, resourceId = "100303", pathId = 2, deadGold = 21},
        ["sub_round:2"] = {num = 1, delayTime = 3800, intervalTime = 11500, resourceId = "100303", pathId = 32, deadGold = 21},
        ["sub_round:3"] = {num = 1, delayTime = 7700, intervalTime = 11500, resourceId = "100303", pathId = 42, deadGold = 21},
        ["sub_round:4"] = {num = 2, delayTime = 6000, intervalTime = 3400, resourceId = "100413", pathId = 1, deadGold = 8}
    },
    -- The thin side is not so thin
    ["round:8"] = {
        delayTime = 52000, award = 25, total = 4,
        ["sub_round:1"] = {num = 6, delayTime = 0, intervalTime = 2600, resourceId = "100409", pathId = 2, deadGold = 8},
        ["sub_round:2"] = {num = 6, delayTime = 1900, intervalTime = 2600, resourceId = "100409", pathId = 32, deadGold = 8},
        ["sub_round:3"] = {num = 6, delayTime = 3900, intervalTime = 2600, resourceId = "100409", pathId = 42, deadGold = 8},
        ["sub_round:4"] = {num = 1, delayTime = 4000, intervalTime = 10600, resourceId = "100101", pathId = 1, deadGold = 20}
    },
    ["round:9"] = {
        delayTime = 54000, award = 20, total = 4,
        ["sub_round:1"] = {num = 5, delayTime = 0, intervalTime = 3000, resourceId = "100409", pathId = 1, deadGold = 8},
        ["sub_round:2"] = {num = 1, delayTime = 4000, intervalTime = 8200, resourceId = "100412", pathId = 1, deadGold = 21},
        ["sub_round:3"] = {num = 1, delayTime = 8100, intervalTime = 8200, resourceId = "100412", pathId = 31, deadGold = 21},
        ["sub_round:4"] = {num = 7, delayTime = 8000, intervalTime = 2400, resourceId = "100409", pathId = 2, deadGold = 8}
    },
    -- Everybody, and then they turn
    ["round:10"] = {
        delayTime = 60000, award = 25, total = 8,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 1000, resourceId = "100101", pathId = 3, deadGold = 20},
        ["sub_round:2"] = {num = 2, delayTime = 4000, intervalTime = 12000, resourceId = "100303", pathId = 4, deadGold = 21},
        ["sub_round:3"] = {num = 1, delayTime = 10000, intervalTime = 12000, resourceId = "100303", pathId = 34, deadGold = 21},
        ["sub_round:4"] = {num = 3, delayTime = 8000, intervalTime = 3600, resourceId = "100401", pathId = 1, deadGold = 4},
        ["sub_round:5"] = {num = 3, delayTime = 11000, intervalTime = 3600, resourceId = "100401", pathId = 31, deadGold = 4},
        ["sub_round:6"] = {num = 3, delayTime = 14000, intervalTime = 3600, resourceId = "100401", pathId = 41, deadGold = 4},
        ["sub_round:7"] = {num = 2, delayTime = 24000, intervalTime = 6000, resourceId = "100413", pathId = 4, deadGold = 8},
        ["sub_round:8"] = {num = 2, delayTime = 27000, intervalTime = 6000, resourceId = "100413", pathId = 34, deadGold = 8}
    }
}

return monster

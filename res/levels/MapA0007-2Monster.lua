
------------ WAVES A0007 ------------

local monster = {}

monster.objects = {
    total = 9,
    heroUpLevelLimit = {50, 70, 100, 150, 230}, heroAddExp = 2, addMonsterHp = {100, 100},
    -- Walkers south, flyers north
    ["round:1"] = {
        delayTime = 46000, award = 0, total = 3,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 14700, resourceId = "100413", pathId = 1, deadGold = 12},
        ["sub_round:2"] = {num = 2, delayTime = 7300, intervalTime = 14700, resourceId = "100413", pathId = 31, deadGold = 12},
        ["sub_round:3"] = {num = 2, delayTime = 6000, intervalTime = 16000, resourceId = "100409", pathId = 2, deadGold = 13}
    },
    ["round:2"] = {
        delayTime = 46000, award = 10, total = 2,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 12000, resourceId = "100206", pathId = 1, deadGold = 18},
        ["sub_round:2"] = {num = 2, delayTime = 8000, intervalTime = 16000, resourceId = "100409", pathId = 2, deadGold = 13}
    },
    ["round:3"] = {
        delayTime = 50000, award = 15, total = 2,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 1000, resourceId = "100411", pathId = 1, deadGold = 43},
        ["sub_round:2"] = {num = 1, delayTime = 6000, intervalTime = 1000, resourceId = "100203", pathId = 2, deadGold = 45}
    },
    ["round:4"] = {
        delayTime = 50000, award = 20, total = 4,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 10500, resourceId = "100413", pathId = 1, deadGold = 12},
        ["sub_round:2"] = {num = 3, delayTime = 3500, intervalTime = 10500, resourceId = "100413", pathId = 31, deadGold = 12},
        ["sub_round:3"] = {num = 3, delayTime = 7000, intervalTime = 10500, resourceId = "100413", pathId = 32, deadGold = 12},
        ["sub_round:4"] = {num = 2, delayTime = 8000, intervalTime = 18000, resourceId = "100409", pathId = 2, deadGold = 13}
    },
    ["round:5"] = {
        delayTime = 54000, award = 15, total = 2,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 1000, resourceId = "100407", pathId = 1, deadGold = 62},
        ["sub_round:2"] = {num = 1, delayTime = 4000, intervalTime = 1000, resourceId = "100203", pathId = 2, deadGold = 45}
    },
    -- And now the other way round
    ["round:6"] = {
        delayTime = 50000, award = 25, total = 4,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 13000, resourceId = "100206", pathId = 2, deadGold = 18},
        ["sub_round:2"] = {num = 2, delayTime = 6500, intervalTime = 13000, resourceId = "100206", pathId = 33, deadGold = 18},
        ["sub_round:3"] = {num = 3, delayTime = 6000, intervalTime = 10000, resourceId = "100409", pathId = 1, deadGold = 13},
        ["sub_round:4"] = {num = 2, delayTime = 11000, intervalTime = 10000, resourceId = "100409", pathId = 31, deadGold = 13}
    },
    ["round:7"] = {
        delayTime = 54000, award = 20, total = 4,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 18000, resourceId = "100413", pathId = 2, deadGold = 12},
        ["sub_round:2"] = {num = 2, delayTime = 6000, intervalTime = 18000, resourceId = "100413", pathId = 33, deadGold = 12},
        ["sub_round:3"] = {num = 2, delayTime = 12000, intervalTime = 18000, resourceId = "100413", pathId = 34, deadGold = 12},
        ["sub_round:4"] = {num = 1, delayTime = 4000, intervalTime = 1000, resourceId = "100203", pathId = 1, deadGold = 45}
    },
    ["round:8"] = {
        delayTime = 56000, award = 25, total = 5,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 21300, resourceId = "100202", pathId = 2, deadGold = 14},
        ["sub_round:2"] = {num = 2, delayTime = 10700, intervalTime = 21300, resourceId = "100202", pathId = 33, deadGold = 14},
        ["sub_round:3"] = {num = 2, delayTime = 6000, intervalTime = 17300, resourceId = "100102", pathId = 2, deadGold = 15},
        ["sub_round:4"] = {num = 2, delayTime = 14700, intervalTime = 17300, resourceId = "100102", pathId = 33, deadGold = 15},
        ["sub_round:5"] = {num = 3, delayTime = 10000, intervalTime = 11000, resourceId = "100409", pathId = 1, deadGold = 13}
    },
    ["round:9"] = {
        delayTime = 60000, award = 30, total = 4,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 1000, resourceId = "100411", pathId = 2, deadGold = 43},
        ["sub_round:2"] = {num = 2, delayTime = 4000, intervalTime = 32000, resourceId = "100203", pathId = 1, deadGold = 45},
        ["sub_round:3"] = {num = 3, delayTime = 12000, intervalTime = 12000, resourceId = "100413", pathId = 2, deadGold = 12},
        ["sub_round:4"] = {num = 2, delayTime = 18000, intervalTime = 12000, resourceId = "100413", pathId = 33, deadGold = 12}
    }
}

return monster

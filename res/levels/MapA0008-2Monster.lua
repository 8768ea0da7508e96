
------------ WAVES A0008 ------------

local monster = {}

monster.objects = {
    total = 9,
    heroUpLevelLimit = {70, 100, 160, 230, 350}, heroAddExp = 2, addMonsterHp = {100, 100},
    ["round:1"] = {
        delayTime = 46000, award = 0, total = 5,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 9400, resourceId = "100401", pathId = 1, deadGold = 6},
        ["sub_round:2"] = {num = 3, delayTime = 3100, intervalTime = 9400, resourceId = "100401", pathId = 31, deadGold = 6},
        ["sub_round:3"] = {num = 2, delayTime = 6300, intervalTime = 9400, resourceId = "100401", pathId = 32, deadGold = 6},
        ["sub_round:4"] = {num = 2, delayTime = 6000, intervalTime = 10700, resourceId = "100402", pathId = 1, deadGold = 9},
        ["sub_round:5"] = {num = 2, delayTime = 11300, intervalTime = 10700, resourceId = "100402", pathId = 31, deadGold = 9}
    },
    ["round:2"] = {
        delayTime = 46000, award = 15, total = 3,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 8200, resourceId = "100413", pathId = 1, deadGold = 11},
        ["sub_round:2"] = {num = 3, delayTime = 2800, intervalTime = 8200, resourceId = "100413", pathId = 31, deadGold = 11},
        ["sub_round:3"] = {num = 3, delayTime = 5500, intervalTime = 8200, resourceId = "100413", pathId = 32, deadGold = 11}
    },
    ["round:3"] = {
        delayTime = 46000, award = 10, total = 2,
        ["sub_round:1"] = {num = 1, delayTime = 3000, intervalTime = 1000, resourceId = "100104", pathId = 2, deadGold = 22},
        ["sub_round:2"] = {num = 3, delayTime = 4000, intervalTime = 9000, resourceId = "100206", pathId = 1, deadGold = 16}
    },
    ["round:4"] = {
        delayTime = 50000, award = 20, total = 5,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 15600, resourceId = "100302", pathId = 1, deadGold = 20},
        ["sub_round:2"] = {num = 2, delayTime = 5200, intervalTime = 15600, resourceId = "100302", pathId = 31, deadGold = 20},
        ["sub_round:3"] = {num = 2, delayTime = 10400, intervalTime = 15600, resourceId = "100302", pathId = 32, deadGold = 20},
        ["sub_round:4"] = {num = 2, delayTime = 8000, intervalTime = 6700, resourceId = "100106", pathId = 2, deadGold = 4},
        ["sub_round:5"] = {num = 2, delayTime = 11300, intervalTime = 6700, resourceId = "100106", pathId = 33, deadGold = 4}
    },
    ["round:5"] = {
        delayTime = 52000, award = 20, total = 4,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 1000, resourceId = "100302", pathId = 1, deadGold = 20},
        ["sub_round:2"] = {num = 2, delayTime = 4000, intervalTime = 16000, resourceId = "100206", pathId = 1, deadGold = 16},
        ["sub_round:3"] = {num = 2, delayTime = 12000, intervalTime = 16000, resourceId = "100206", pathId = 31, deadGold = 16},
        ["sub_round:4"] = {num = 3, delayTime = 8000, intervalTime = 4000, resourceId = "100409", pathId = 32, deadGold = 12}
    },
    ["round:6"] = {
        delayTime = 52000, award = 20, total = 2,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 28000, resourceId = "100411", pathId = 1, deadGold = 39},
        ["sub_round:2"] = {num = 2, delayTime = 6000, intervalTime = 12000, resourceId = "100104", pathId = 2, deadGold = 22}
    },
    ["round:7"] = {
        delayTime = 54000, award = 30, total = 8,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 12000, resourceId = "100202", pathId = 1, deadGold = 12},
        ["sub_round:2"] = {num = 2, delayTime = 4000, intervalTime = 12000, resourceId = "100202", pathId = 31, deadGold = 12},
        ["sub_round:3"] = {num = 2, delayTime = 8000, intervalTime = 12000, resourceId = "100202", pathId = 32, deadGold = 12},
        ["sub_round:4"] = {num = 2, delayTime = 2000, intervalTime = 10000, resourceId = "100302", pathId = 1, deadGold = 20},
        ["sub_round:5"] = {num = 2, delayTime = 7000, intervalTime = 10000, resourceId = "100302", pathId = 31, deadGold = 20},
        ["sub_round:6"] = {num = 3, delayTime = 8000, intervalTime = 8600, resourceId = "100106", pathId = 2, deadGold = 4},
        ["sub_round:7"] = {num = 3, delayTime = 10867, intervalTime = 8600, resourceId = "100106", pathId = 33, deadGold = 4},
        ["sub_round:8"] = {num = 2, delayTime = 13733, intervalTime = 8600, resourceId = "100106", pathId = 34, deadGold = 4}
    },
    ["round:8"] = {
        delayTime = 56000, award = 45, total = 4,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 20000, resourceId = "100407", pathId = 1, deadGold = 55},
        ["sub_round:2"] = {num = 2, delayTime = 10000, intervalTime = 20000, resourceId = "100407", pathId = 31, deadGold = 55},
        ["sub_round:3"] = {num = 3, delayTime = 6000, intervalTime = 9000, resourceId = "100409", pathId = 1, deadGold = 12},
        ["sub_round:4"] = {num = 3, delayTime = 14700, intervalTime = 9000, resourceId = "100409", pathId = 31, deadGold = 12}
    },
    -- The heats again: all twelve
    ["round:9"] = {
        delayTime = 60000, award = 40, total = 3,
        ["sub_round:1"] = {num = 4, delayTime = 2000, intervalTime = 9300, resourceId = "100104", pathId = 2, deadGold = 22},
        ["sub_round:2"] = {num = 4, delayTime = 5100, intervalTime = 9300, resourceId = "100104", pathId = 33, deadGold = 22},
        ["sub_round:3"] = {num = 4, delayTime = 8200, intervalTime = 9300, resourceId = "100104", pathId = 34, deadGold = 22}
    }
}

return monster


------------ WAVES A0010 ------------

local monster = {}

monster.objects = {
    total = 10,
    heroUpLevelLimit = {50, 70, 110, 160, 240, 360}, heroAddExp = 2, addMonsterHp = {100, 100},
    -- Half of every wave flies, the other half wears armour: neither kind of tower can do it alone
    ["round:1"] = {
        delayTime = 40000, award = 0, total = 4,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 5800, resourceId = "100301", pathId = 1, deadGold = 4},
        ["sub_round:2"] = {num = 1, delayTime = 2900, intervalTime = 5800, resourceId = "100301", pathId = 2, deadGold = 4},
        ["sub_round:3"] = {num = 3, delayTime = 4000, intervalTime = 5400, resourceId = "100402", pathId = 31, deadGold = 7},
        ["sub_round:4"] = {num = 2, delayTime = 6700, intervalTime = 5400, resourceId = "100402", pathId = 2, deadGold = 7}
    },
    ["round:2"] = {
        delayTime = 42000, award = 5, total = 5,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 8600, resourceId = "100301", pathId = 1, deadGold = 4},
        ["sub_round:2"] = {num = 1, delayTime = 2200, intervalTime = 4300, resourceId = "100301", pathId = 2, deadGold = 4},
        ["sub_round:3"] = {num = 2, delayTime = 6000, intervalTime = 6500, resourceId = "100402", pathId = 1, deadGold = 7},
        ["sub_round:4"] = {num = 2, delayTime = 8200, intervalTime = 6500, resourceId = "100402", pathId = 2, deadGold = 7},
        ["sub_round:5"] = {num = 1, delayTime = 10300, intervalTime = 6500, resourceId = "100402", pathId = 31, deadGold = 7}
    },
    ["round:3"] = {
        delayTime = 46000, award = 15, total = 4,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 8700, resourceId = "100409", pathId = 1, deadGold = 9},
        ["sub_round:2"] = {num = 1, delayTime = 4300, intervalTime = 8700, resourceId = "100409", pathId = 2, deadGold = 9},
        ["sub_round:3"] = {num = 1, delayTime = 6000, intervalTime = 13000, resourceId = "100407", pathId = 1, deadGold = 45},
        ["sub_round:4"] = {num = 1, delayTime = 12500, intervalTime = 13000, resourceId = "100407", pathId = 2, deadGold = 45}
    },
    ["round:4"] = {
        delayTime = 46000, award = 15, total = 4,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 5800, resourceId = "100301", pathId = 1, deadGold = 4},
        ["sub_round:2"] = {num = 2, delayTime = 2000, intervalTime = 5800, resourceId = "100301", pathId = 2, deadGold = 4},
        ["sub_round:3"] = {num = 2, delayTime = 5000, intervalTime = 8700, resourceId = "100412", pathId = 31, deadGold = 23},
        ["sub_round:4"] = {num = 1, delayTime = 9300, intervalTime = 8700, resourceId = "100412", pathId = 2, deadGold = 23}
    },
    ["round:5"] = {
        delayTime = 48000, award = 20, total = 5,
        ["sub_round:1"] = {num = 1, delayTime = 4000, intervalTime = 10400, resourceId = "100409", pathId = 1, deadGold = 9},
        ["sub_round:2"] = {num = 1, delayTime = 7500, intervalTime = 10400, resourceId = "100409", pathId = 2, deadGold = 9},
        ["sub_round:3"] = {num = 1, delayTime = 10900, intervalTime = 10400, resourceId = "100409", pathId = 31, deadGold = 9},
        ["sub_round:4"] = {num = 1, delayTime = 0, intervalTime = 11500, resourceId = "100407", pathId = 1, deadGold = 45},
        ["sub_round:5"] = {num = 1, delayTime = 5800, intervalTime = 11500, resourceId = "100407", pathId = 2, deadGold = 45}
    },
    ["round:6"] = {
        delayTime = 50000, award = 15, total = 5,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 7400, resourceId = "100409", pathId = 1, deadGold = 9},
        ["sub_round:2"] = {num = 1, delayTime = 3700, intervalTime = 7400, resourceId = "100409", pathId = 2, deadGold = 9},
        ["sub_round:3"] = {num = 4, delayTime = 4000, intervalTime = 5200, resourceId = "100402", pathId = 1, deadGold = 7},
        ["sub_round:4"] = {num = 3, delayTime = 5700, intervalTime = 5200, resourceId = "100402", pathId = 2, deadGold = 7},
        ["sub_round:5"] = {num = 3, delayTime = 7500, intervalTime = 5200, resourceId = "100402", pathId = 31, deadGold = 7}
    },
    -- Nobody flies, they all dig: only magic finds them
    ["round:7"] = {
        delayTime = 48000, award = 15, total = 3,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 6200, resourceId = "100102", pathId = 1, deadGold = 11},
        ["sub_round:2"] = {num = 3, delayTime = 2100, intervalTime = 6200, resourceId = "100102", pathId = 2, deadGold = 11},
        ["sub_round:3"] = {num = 3, delayTime = 4200, intervalTime = 6200, resourceId = "100102", pathId = 31, deadGold = 11}
    },
    ["round:8"] = {
        delayTime = 50000, award = 20, total = 7,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 3500, resourceId = "100301", pathId = 1, deadGold = 4},
        ["sub_round:2"] = {num = 2, delayTime = 1200, intervalTime = 3500, resourceId = "100301", pathId = 2, deadGold = 4},
        ["sub_round:3"] = {num = 2, delayTime = 2300, intervalTime = 3500, resourceId = "100301", pathId = 31, deadGold = 4},
        ["sub_round:4"] = {num = 2, delayTime = 8000, intervalTime = 4600, resourceId = "100409", pathId = 1, deadGold = 9},
        ["sub_round:5"] = {num = 1, delayTime = 10300, intervalTime = 4600, resourceId = "100409", pathId = 2, deadGold = 9},
        ["sub_round:6"] = {num = 2, delayTime = 4000, intervalTime = 6900, resourceId = "100412", pathId = 31, deadGold = 23},
        ["sub_round:7"] = {num = 2, delayTime = 7500, intervalTime = 6900, resourceId = "100412", pathId = 2, deadGold = 23}
    },
    ["round:9"] = {
        delayTime = 54000, award = 30, total = 6,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 11600, resourceId = "100203", pathId = 1, deadGold = 33},
        ["sub_round:2"] = {num = 1, delayTime = 10000, intervalTime = 5400, resourceId = "100301", pathId = 1, deadGold = 4},
        ["sub_round:3"] = {num = 2, delayTime = 11800, intervalTime = 5400, resourceId = "100301", pathId = 2, deadGold = 4},
        ["sub_round:4"] = {num = 2, delayTime = 13600, intervalTime = 5400, resourceId = "100301", pathId = 31, deadGold = 4},
        ["sub_round:5"] = {num = 2, delayTime = 4000, intervalTime = 10300, resourceId = "100407", pathId = 31, deadGold = 45},
        ["sub_round:6"] = {num = 1, delayTime = 9200, intervalTime = 10300, resourceId = "100407", pathId = 2, deadGold = 45}
    },
    ["round:10"] = {
        delayTime = 60000, award = 40, total = 9,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 20700, resourceId = "100203", pathId = 1, deadGold = 33},
        ["sub_round:2"] = {num = 1, delayTime = 10300, intervalTime = 20700, resourceId = "100203", pathId = 2, deadGold = 33},
        ["sub_round:3"] = {num = 1, delayTime = 14000, intervalTime = 6200, resourceId = "100409", pathId = 1, deadGold = 9},
        ["sub_round:4"] = {num = 1, delayTime = 16100, intervalTime = 6200, resourceId = "100409", pathId = 2, deadGold = 9},
        ["sub_round:5"] = {num = 1, delayTime = 18100, intervalTime = 6200, resourceId = "100409", pathId = 31, deadGold = 9},
        ["sub_round:6"] = {num = 2, delayTime = 4000, intervalTime = 7700, resourceId = "100412", pathId = 31, deadGold = 23},
        ["sub_round:7"] = {num = 2, delayTime = 7900, intervalTime = 7700, resourceId = "100412", pathId = 2, deadGold = 23},
        ["sub_round:8"] = {num = 1, delayTime = 16000, intervalTime = 9300, resourceId = "100407", pathId = 1, deadGold = 45},
        ["sub_round:9"] = {num = 1, delayTime = 20600, intervalTime = 9300, resourceId = "100407", pathId = 2, deadGold = 45}
    }
}

return monster


------------ WAVES A0003 ------------

local monster = {}

monster.objects = {
    total = 9,
    heroUpLevelLimit = {870, 1310, 1960}, heroAddExp = 2, addMonsterHp = {100, 100},
    ["round:1"] = {
        delayTime = 42000, award = 0, total = 2,
        ["sub_round:1"] = {num = 8, delayTime = 0, intervalTime = 2200, resourceId = "100401", pathId = 1, deadGold = 2},
        ["sub_round:2"] = {num = 8, delayTime = 1000, intervalTime = 2200, resourceId = "100401", pathId = 2, deadGold = 2}
    },
    -- A sack is slow. Who overtakes it?
    ["round:2"] = {
        delayTime = 46000, award = 15, total = 5,
        ["sub_round:1"] = {num = 5, delayTime = 0, intervalTime = 2800, resourceId = "100101", pathId = 2, deadGold = 12},
        ["sub_round:2"] = {num = 5, delayTime = 10000, intervalTime = 500, resourceId = "100106", pathId = 1, deadGold = 2},
        ["sub_round:3"] = {num = 5, delayTime = 10250, intervalTime = 500, resourceId = "100106", pathId = 61, deadGold = 2},
        ["sub_round:4"] = {num = 5, delayTime = 20000, intervalTime = 500, resourceId = "100106", pathId = 1, deadGold = 2},
        ["sub_round:5"] = {num = 5, delayTime = 20250, intervalTime = 500, resourceId = "100106", pathId = 61, deadGold = 2}
    },
    -- The other way round
    ["round:3"] = {
        delayTime = 46000, award = 20, total = 6,
        ["sub_round:1"] = {num = 6, delayTime = 0, intervalTime = 2800, resourceId = "100101", pathId = 1, deadGold = 12},
        ["sub_round:2"] = {num = 5, delayTime = 10000, intervalTime = 500, resourceId = "100106", pathId = 2, deadGold = 2},
        ["sub_round:3"] = {num = 5, delayTime = 10250, intervalTime = 500, resourceId = "100106", pathId = 62, deadGold = 2},
        ["sub_round:4"] = {num = 5, delayTime = 18000, intervalTime = 500, resourceId = "100106", pathId = 2, deadGold = 2},
        ["sub_round:5"] = {num = 5, delayTime = 18250, intervalTime = 500, resourceId = "100106", pathId = 62, deadGold = 2},
        ["sub_round:6"] = {num = 6, delayTime = 2000, intervalTime = 2000, resourceId = "100401", pathId = 2, deadGold = 2}
    },
    -- Pies, and those who cannot wait
    ["round:4"] = {
        delayTime = 48000, award = 20, total = 6,
        ["sub_round:1"] = {num = 6, delayTime = 0, intervalTime = 2000, resourceId = "100403", pathId = 1, deadGold = 8},
        ["sub_round:2"] = {num = 6, delayTime = 1000, intervalTime = 2000, resourceId = "100403", pathId = 2, deadGold = 8},
        ["sub_round:3"] = {num = 5, delayTime = 14000, intervalTime = 500, resourceId = "100106", pathId = 1, deadGold = 2},
        ["sub_round:4"] = {num = 5, delayTime = 14250, intervalTime = 500, resourceId = "100106", pathId = 61, deadGold = 2},
        ["sub_round:5"] = {num = 5, delayTime = 24000, intervalTime = 500, resourceId = "100106", pathId = 1, deadGold = 2},
        ["sub_round:6"] = {num = 5, delayTime = 24250, intervalTime = 500, resourceId = "100106", pathId = 61, deadGold = 2}
    },
    -- Both roads at once
    ["round:5"] = {
        delayTime = 50000, award = 40, total = 6,
        ["sub_round:1"] = {num = 9, delayTime = 0, intervalTime = 2700, resourceId = "100101", pathId = 1, deadGold = 12},
        ["sub_round:2"] = {num = 8, delayTime = 0, intervalTime = 3000, resourceId = "100101", pathId = 2, deadGold = 12},
        ["sub_round:3"] = {num = 6, delayTime = 14000, intervalTime = 500, resourceId = "100106", pathId = 1, deadGold = 2},
        ["sub_round:4"] = {num = 6, delayTime = 14250, intervalTime = 500, resourceId = "100106", pathId = 61, deadGold = 2},
        ["sub_round:5"] = {num = 6, delayTime = 22000, intervalTime = 500, resourceId = "100106", pathId = 2, deadGold = 2},
        ["sub_round:6"] = {num = 6, delayTime = 22250, intervalTime = 500, resourceId = "100106", pathId = 62, deadGold = 2}
    },
    -- Sacks on both sides
    ["round:6"] = {
        delayTime = 54000, award = 55, total = 6,
        ["sub_round:1"] = {num = 13, delayTime = 0, intervalTime = 1800, resourceId = "100101", pathId = 1, deadGold = 12},
        ["sub_round:2"] = {num = 13, delayTime = 2000, intervalTime = 1800, resourceId = "100101", pathId = 2, deadGold = 12},
        ["sub_round:3"] = {num = 6, delayTime = 13000, intervalTime = 500, resourceId = "100106", pathId = 2, deadGold = 2},
        ["sub_round:4"] = {num = 6, delayTime = 13250, intervalTime = 500, resourceId = "100106", pathId = 62, deadGold = 2},
        ["sub_round:5"] = {num = 6, delayTime = 23000, intervalTime = 500, resourceId = "100106", pathId = 2, deadGold = 2},
        ["sub_round:6"] = {num = 6, delayTime = 23250, intervalTime = 500, resourceId = "100106", pathId = 62, deadGold = 2}
    },
    -- Runners first, then runners
    ["round:7"] = {
        delayTime = 50000, award = 40, total = 14,
        ["sub_round:1"] = {num = 6, delayTime = 0, intervalTime = 500, resourceId = "100106", pathId = 1, deadGold = 2},
        ["sub_round:2"] = {num = 6, delayTime = 250, intervalTime = 500, resourceId = "100106", pathId = 61, deadGold = 2},
        ["sub_round:3"] = {num = 6, delayTime = 12000, intervalTime = 500, resourceId = "100106", pathId = 1, deadGold = 2},
        ["sub_round:4"] = {num = 6, delayTime = 12250, intervalTime = 500, resourceId = "100106", pathId = 61, deadGold = 2},
        ["sub_round:5"] = {num = 6, delayTime = 24000, intervalTime = 500, resourceId = "100106", pathId = 1, deadGold = 2},
        ["sub_round:6"] = {num = 6, delayTime = 24250, intervalTime = 500, resourceId = "100106", pathId = 61, deadGold = 2},
        ["sub_round:7"] = {num = 6, delayTime = 6000, intervalTime = 500, resourceId = "100106", pathId = 2, deadGold = 2},
        ["sub_round:8"] = {num = 6, delayTime = 6250, intervalTime = 500, resourceId = "100106", pathId = 62, deadGold = 2},
        ["sub_round:9"] = {num = 6, delayTime = 18000, intervalTime = 500, resourceId = "100106", pathId = 2, deadGold = 2},
        ["sub_round:10"] = {num = 6, delayTime = 18250, intervalTime = 500, resourceId = "100106", pathId = 62, deadGold = 2},
        ["sub_round:11"] = {num = 6, delayTime = 30000, intervalTime = 500, resourceId = "100106", pathId = 2, deadGold = 2},
        ["sub_round:12"] = {num = 6, delayTime = 30250, intervalTime = 500, resourceId = "100106", pathId = 62, deadGold = 2},
        ["sub_round:13"] = {num = 9, delayTime = 4000, intervalTime = 3000, resourceId = "100403", pathId = 1, deadGold = 8},
        ["sub_round:14"] = {num = 9, delayTime = 4000, intervalTime = 3000, resourceId = "100206", pathId = 2, deadGold = 7}
    },
    -- All that legs can carry
    ["round:8"] = {
        delayTime = 56000, award = 65, total = 8,
        ["sub_round:1"] = {num = 15, delayTime = 0, intervalTime = 1600, resourceId = "100101", pathId = 1, deadGold = 12},
        ["sub_round:2"] = {num = 15, delayTime = 2000, intervalTime = 1600, resourceId = "100101", pathId = 2, deadGold = 12},
        ["sub_round:3"] = {num = 6, delayTime = 10000, intervalTime = 500, resourceId = "100106", pathId = 1, deadGold = 2},
        ["sub_round:4"] = {num = 6, delayTime = 10250, intervalTime = 500, resourceId = "100106", pathId = 61, deadGold = 2},
        ["sub_round:5"] = {num = 6, delayTime = 26000, intervalTime = 500, resourceId = "100106", pathId = 1, deadGold = 2},
        ["sub_round:6"] = {num = 6, delayTime = 26250, intervalTime = 500, resourceId = "100106", pathId = 61, deadGold = 2},
        ["sub_round:7"] = {num = 6, delayTime = 18000, intervalTime = 500, resourceId = "100106", pathId = 2, deadGold = 2},
        ["sub_round:8"] = {num = 6, delayTime = 18250, intervalTime = 500, resourceId = "100106", pathId = 62, deadGold = 2}
    },
    -- Everybody for himself
    ["round:9"] = {
        delayTime = 70000, award = 75, total = 10,
        ["sub_round:1"] = {num = 17, delayTime = 0, intervalTime = 1400, resourceId = "100101", pathId = 1, deadGold = 12},
        ["sub_round:2"] = {num = 17, delayTime = 2000, intervalTime = 1400, resourceId = "100101", pathId = 2, deadGold = 12},
        ["sub_round:3"] = {num = 6, delayTime = 10000, intervalTime = 500, resourceId = "100106", pathId = 1, deadGold = 2},
        ["sub_round:4"] = {num = 6, delayTime = 10250, intervalTime = 500, resourceId = "100106", pathId = 61, deadGold = 2},
        ["sub_round:5"] = {num = 6, delayTime = 26000, intervalTime = 500, resourceId = "100106", pathId = 1, deadGold = 2},
        ["sub_round:6"] = {num = 6, delayTime = 26250, intervalTime = 500, resourceId = "100106", pathId = 61, deadGold = 2},
        ["sub_round:7"] = {num = 6, delayTime = 18000, intervalTime = 500, resourceId = "100106", pathId = 2, deadGold = 2},
        ["sub_round:8"] = {num = 6, delayTime = 18250, intervalTime = 500, resourceId = "100106", pathId = 62, deadGold = 2},
        ["sub_round:9"] = {num = 6, delayTime = 34000, intervalTime = 500, resourceId = "100106", pathId = 2, deadGold = 2},
        ["sub_round:10"] = {num = 6, delayTime = 34250, intervalTime = 500, resourceId = "100106", pathId = 62, deadGold = 2}
    }
}

return monster


------------ WAVES A0011 ------------

local monster = {}

monster.objects = {
    total = 12,
    heroUpLevelLimit = {140, 210, 320, 480, 720, 1080}, heroAddExp = 2, addMonsterHp = {88, 95},
    -- One road
    ["round:1"] = {
        delayTime = 38000, award = 0, total = 3,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 6200, resourceId = "100206", pathId = 1, deadGold = 12},
        ["sub_round:2"] = {num = 2, delayTime = 2100, intervalTime = 6200, resourceId = "100206", pathId = 31, deadGold = 12},
        ["sub_round:3"] = {num = 1, delayTime = 4100, intervalTime = 6200, resourceId = "100206", pathId = 41, deadGold = 12}
    },
    -- The other, and those who are faster
    ["round:2"] = {
        delayTime = 40000, award = 10, total = 6,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 7700, resourceId = "100206", pathId = 2, deadGold = 12},
        ["sub_round:2"] = {num = 1, delayTime = 2600, intervalTime = 7700, resourceId = "100206", pathId = 32, deadGold = 12},
        ["sub_round:3"] = {num = 1, delayTime = 5200, intervalTime = 7700, resourceId = "100206", pathId = 42, deadGold = 12},
        ["sub_round:4"] = {num = 4, delayTime = 8000, intervalTime = 1900, resourceId = "100106", pathId = 1, deadGold = 3},
        ["sub_round:5"] = {num = 3, delayTime = 8950, intervalTime = 1900, resourceId = "100106", pathId = 31, deadGold = 3},
        ["sub_round:6"] = {num = 3, delayTime = 9300, intervalTime = 1900, resourceId = "100106", pathId = 41, deadGold = 3}
    },
    ["round:3"] = {
        delayTime = 42000, award = 20, total = 4,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 6500, resourceId = "100303", pathId = 1, deadGold = 21},
        ["sub_round:2"] = {num = 2, delayTime = 3200, intervalTime = 6500, resourceId = "100303", pathId = 31, deadGold = 21},
        ["sub_round:3"] = {num = 3, delayTime = 5000, intervalTime = 3800, resourceId = "100409", pathId = 2, deadGold = 8},
        ["sub_round:4"] = {num = 2, delayTime = 6900, intervalTime = 3800, resourceId = "100409", pathId = 32, deadGold = 8}
    },
    -- A Gasbag, all alone above everybody
    ["round:4"] = {
        delayTime = 50000, award = 10, total = 4,
        ["sub_round:1"] = {num = 1, delayTime = 4000, intervalTime = 1000, resourceId = "100103", pathId = 2, deadGold = 44},
        ["sub_round:2"] = {num = 3, delayTime = 10000, intervalTime = 2800, resourceId = "100401", pathId = 1, deadGold = 4},
        ["sub_round:3"] = {num = 2, delayTime = 11400, intervalTime = 2800, resourceId = "100401", pathId = 31, deadGold = 4},
        ["sub_round:4"] = {num = 2, delayTime = 11900, intervalTime = 2800, resourceId = "100401", pathId = 41, deadGold = 4}
    },
    ["round:5"] = {
        delayTime = 46000, award = 20, total = 2,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 5300, resourceId = "100412", pathId = 2, deadGold = 21},
        ["sub_round:2"] = {num = 3, delayTime = 2600, intervalTime = 5300, resourceId = "100412", pathId = 32, deadGold = 21}
    },
    -- Broodkettles let out spiders as they go
    ["round:6"] = {
        delayTime = 42000, award = 10, total = 3,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 12700, resourceId = "100204", pathId = 1, deadGold = 62},
        ["sub_round:2"] = {num = 1, delayTime = 4000, intervalTime = 4200, resourceId = "100413", pathId = 2, deadGold = 8},
        ["sub_round:3"] = {num = 1, delayTime = 5400, intervalTime = 4200, resourceId = "100413", pathId = 32, deadGold = 8}
    },
    -- At the crossing they turn, and both ways out get the wrong guests
    ["round:7"] = {
        delayTime = 46000, award = 25, total = 4,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 3500, resourceId = "100206", pathId = 3, deadGold = 12},
        ["sub_round:2"] = {num = 4, delayTime = 1800, intervalTime = 3500, resourceId = "100206", pathId = 33, deadGold = 12},
        ["sub_round:3"] = {num = 2, delayTime = 4000, intervalTime = 5900, resourceId = "100303", pathId = 4, deadGold = 21},
        ["sub_round:4"] = {num = 2, delayTime = 7000, intervalTime = 5900, resourceId = "100303", pathId = 34, deadGold = 21}
    },
    ["round:8"] = {
        delayTime = 50000, award = 55, total = 6,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 9900, resourceId = "100103", pathId = 1, deadGold = 44},
        ["sub_round:2"] = {num = 2, delayTime = 4000, intervalTime = 6800, resourceId = "100102", pathId = 2, deadGold = 10},
        ["sub_round:3"] = {num = 2, delayTime = 6300, intervalTime = 6800, resourceId = "100102", pathId = 32, deadGold = 10},
        ["sub_round:4"] = {num = 2, delayTime = 8500, intervalTime = 6800, resourceId = "100102", pathId = 42, deadGold = 10},
        ["sub_round:5"] = {num = 5, delayTime = 20000, intervalTime = 1800, resourceId = "100412", pathId = 1, deadGold = 21},
        ["sub_round:6"] = {num = 5, delayTime = 20900, intervalTime = 1800, resourceId = "100412", pathId = 32, deadGold = 21}
    },
    -- Nobody stops them, but towers may
    ["round:9"] = {
        delayTime = 46000, award = 20, total = 5,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 11600, resourceId = "100104", pathId = 3, deadGold = 16},
        ["sub_round:2"] = {num = 4, delayTime = 5000, intervalTime = 5700, resourceId = "100413", pathId = 3, deadGold = 8},
        ["sub_round:3"] = {num = 3, delayTime = 6400, intervalTime = 5700, resourceId = "100413", pathId = 33, deadGold = 8},
        ["sub_round:4"] = {num = 3, delayTime = 7800, intervalTime = 5700, resourceId = "100413", pathId = 4, deadGold = 8},
        ["sub_round:5"] = {num = 3, delayTime = 9300, intervalTime = 5700, resourceId = "100413", pathId = 34, deadGold = 8}
    },
    ["round:10"] = {
        delayTime = 50000, award = 45, total = 5,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 14100, resourceId = "100204", pathId = 4, deadGold = 62},
        ["sub_round:2"] = {num = 1, delayTime = 7100, intervalTime = 14100, resourceId = "100204", pathId = 34, deadGold = 62},
        ["sub_round:3"] = {num = 1, delayTime = 4000, intervalTime = 11300, resourceId = "100203", pathId = 1, deadGold = 29},
        ["sub_round:4"] = {num = 1, delayTime = 9700, intervalTime = 11300, resourceId = "100203", pathId = 31, deadGold = 29},
        ["sub_round:5"] = {num = 2, delayTime = 6000, intervalTime = 3000, resourceId = "100204", pathId = 2, deadGold = 62}
    },
    ["round:11"] = {
        delayTime = 64000, award = 110, total = 8,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 4500, resourceId = "100413", pathId = 1, deadGold = 8},
        ["sub_round:2"] = {num = 2, delayTime = 1500, intervalTime = 4500, resourceId = "100413", pathId = 31, deadGold = 8},
        ["sub_round:3"] = {num = 2, delayTime = 3000, intervalTime = 4500, resourceId = "100413", pathId = 41, deadGold = 8},
        ["sub_round:4"] = {num = 5, delayTime = 5000, intervalTime = 8800, resourceId = "100411", pathId = 2, deadGold = 28},
        ["sub_round:5"] = {num = 5, delayTime = 9400, intervalTime = 8800, resourceId = "100411", pathId = 42, deadGold = 28},
        ["sub_round:6"] = {num = 3, delayTime = 8000, intervalTime = 12000, resourceId = "100204", pathId = 1, deadGold = 62},
        ["sub_round:7"] = {num = 6, delayTime = 6000, intervalTime = 6800, resourceId = "100412", pathId = 1, deadGold = 21},
        ["sub_round:8"] = {num = 5, delayTime = 9400, intervalTime = 6800, resourceId = "100412", pathId = 32, deadGold = 21}
    },
    -- Everybody, on all four ways
    ["round:12"] = {
        delayTime = 60000, award = 110, total = 9,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 20000, resourceId = "100204", pathId = 3, deadGold = 62},
        ["sub_round:2"] = {num = 2, delayTime = 10000, intervalTime = 20000, resourceId = "100204", pathId = 33, deadGold = 62},
        ["sub_round:3"] = {num = 5, delayTime = 4000, intervalTime = 6800, resourceId = "100206", pathId = 1, deadGold = 12},
        ["sub_round:4"] = {num = 4, delayTime = 7400, intervalTime = 6800, resourceId = "100206", pathId = 31, deadGold = 12},
        ["sub_round:5"] = {num = 2, delayTime = 6000, intervalTime = 8000, resourceId = "100303", pathId = 4, deadGold = 21},
        ["sub_round:6"] = {num = 2, delayTime = 10000, intervalTime = 8000, resourceId = "100303", pathId = 34, deadGold = 21},
        ["sub_round:7"] = {num = 3, delayTime = 10000, intervalTime = 10000, resourceId = "100103", pathId = 2, deadGold = 44},
        ["sub_round:8"] = {num = 4, delayTime = 16000, intervalTime = 8000, resourceId = "100412", pathId = 2, deadGold = 21},
        ["sub_round:9"] = {num = 4, delayTime = 20000, intervalTime = 8000, resourceId = "100412", pathId = 32, deadGold = 21}
    }
}

return monster

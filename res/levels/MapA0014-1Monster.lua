
------------ WAVES A0014 ------------

local monster = {}

monster.objects = {
    total = 12,
    heroUpLevelLimit = {120, 180, 260, 400, 590, 890, 1340}, heroAddExp = 2, addMonsterHp = {111, 118},
    ["round:1"] = {
        delayTime = 46000, award = 0, total = 6,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 4000, resourceId = "100206", pathId = 1, deadGold = 9},
        ["sub_round:2"] = {num = 3, delayTime = 250, intervalTime = 4000, resourceId = "100206", pathId = 2, deadGold = 9},
        ["sub_round:3"] = {num = 1, delayTime = 18000, intervalTime = 1000, resourceId = "100401", pathId = 51, deadGold = 3},
        ["sub_round:4"] = {num = 1, delayTime = 18250, intervalTime = 1000, resourceId = "100401", pathId = 1, deadGold = 3},
        ["sub_round:5"] = {num = 1, delayTime = 18000, intervalTime = 1000, resourceId = "100401", pathId = 2, deadGold = 3},
        ["sub_round:6"] = {num = 1, delayTime = 18250, intervalTime = 1000, resourceId = "100401", pathId = 52, deadGold = 3}
    },
    -- Three of them know the way
    ["round:2"] = {
        delayTime = 46000, award = 10, total = 5,
        ["sub_round:1"] = {num = 6, delayTime = 0, intervalTime = 1100, resourceId = "100106", pathId = 51, deadGold = 2},
        ["sub_round:2"] = {num = 6, delayTime = 550, intervalTime = 1100, resourceId = "100106", pathId = 52, deadGold = 2},
        ["sub_round:3"] = {num = 3, delayTime = 14000, intervalTime = 2000, resourceId = "100106", pathId = 3, deadGold = 2},
        ["sub_round:4"] = {num = 2, delayTime = 18000, intervalTime = 3000, resourceId = "100402", pathId = 1, deadGold = 5},
        ["sub_round:5"] = {num = 2, delayTime = 19500, intervalTime = 3000, resourceId = "100402", pathId = 2, deadGold = 5}
    },
    -- One falls, one runs on
    ["round:3"] = {
        delayTime = 52000, award = 20, total = 1,
        ["sub_round:1"] = {num = 5, delayTime = 0, intervalTime = 5000, resourceId = "100105", pathId = 1, deadGold = 25}
    },
    ["round:4"] = {
        delayTime = 48000, award = 10, total = 4,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 2000, resourceId = "100409", pathId = 51, deadGold = 6},
        ["sub_round:2"] = {num = 3, delayTime = 1000, intervalTime = 2000, resourceId = "100409", pathId = 52, deadGold = 6},
        ["sub_round:3"] = {num = 3, delayTime = 6000, intervalTime = 4000, resourceId = "100202", pathId = 1, deadGold = 7},
        ["sub_round:4"] = {num = 3, delayTime = 6250, intervalTime = 4000, resourceId = "100202", pathId = 2, deadGold = 7}
    },
    ["round:5"] = {
        delayTime = 46000, award = 10, total = 4,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 2000, resourceId = "100402", pathId = 51, deadGold = 5},
        ["sub_round:2"] = {num = 3, delayTime = 250, intervalTime = 2000, resourceId = "100402", pathId = 1, deadGold = 5},
        ["sub_round:3"] = {num = 3, delayTime = 0, intervalTime = 2000, resourceId = "100402", pathId = 2, deadGold = 5},
        ["sub_round:4"] = {num = 3, delayTime = 250, intervalTime = 2000, resourceId = "100402", pathId = 52, deadGold = 5}
    },
    -- The drum cures the backs of those who march before it
    ["round:6"] = {
        delayTime = 52000, award = 15, total = 7,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 2000, resourceId = "100402", pathId = 51, deadGold = 5},
        ["sub_round:2"] = {num = 3, delayTime = 250, intervalTime = 2000, resourceId = "100402", pathId = 1, deadGold = 5},
        ["sub_round:3"] = {num = 3, delayTime = 0, intervalTime = 2000, resourceId = "100402", pathId = 2, deadGold = 5},
        ["sub_round:4"] = {num = 3, delayTime = 250, intervalTime = 2000, resourceId = "100402", pathId = 52, deadGold = 5},
        ["sub_round:5"] = {num = 1, delayTime = 7000, intervalTime = 1000, resourceId = "100415", pathId = 1, deadGold = 26},
        ["sub_round:6"] = {num = 2, delayTime = 16000, intervalTime = 2000, resourceId = "100402", pathId = 51, deadGold = 5},
        ["sub_round:7"] = {num = 2, delayTime = 17000, intervalTime = 2000, resourceId = "100402", pathId = 52, deadGold = 5}
    },
    -- While the heavy ones are behind the village, the light ones know the way
    ["round:7"] = {
        delayTime = 58000, award = 50, total = 5,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 6000, resourceId = "100101", pathId = 1, deadGold = 15},
        ["sub_round:2"] = {num = 3, delayTime = 250, intervalTime = 6000, resourceId = "100101", pathId = 2, deadGold = 15},
        ["sub_round:3"] = {num = 8, delayTime = 24000, intervalTime = 1000, resourceId = "100106", pathId = 3, deadGold = 2},
        ["sub_round:4"] = {num = 11, delayTime = 24000, intervalTime = 1500, resourceId = "100302", pathId = 51, deadGold = 10},
        ["sub_round:5"] = {num = 11, delayTime = 24750, intervalTime = 1500, resourceId = "100302", pathId = 52, deadGold = 10}
    },
    -- They never stop for anybody
    ["round:8"] = {
        delayTime = 52000, award = 20, total = 4,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 6000, resourceId = "100104", pathId = 1, deadGold = 12},
        ["sub_round:2"] = {num = 3, delayTime = 12000, intervalTime = 4000, resourceId = "100303", pathId = 2, deadGold = 15},
        ["sub_round:3"] = {num = 6, delayTime = 18000, intervalTime = 1200, resourceId = "100301", pathId = 51, deadGold = 3},
        ["sub_round:4"] = {num = 6, delayTime = 18600, intervalTime = 1200, resourceId = "100301", pathId = 52, deadGold = 3}
    },
    ["round:9"] = {
        delayTime = 48000, award = 30, total = 8,
        ["sub_round:1"] = {num = 12, delayTime = 0, intervalTime = 1200, resourceId = "100301", pathId = 51, deadGold = 3},
        ["sub_round:2"] = {num = 12, delayTime = 600, intervalTime = 1200, resourceId = "100301", pathId = 52, deadGold = 3},
        ["sub_round:3"] = {num = 3, delayTime = 10000, intervalTime = 4000, resourceId = "100201", pathId = 1, deadGold = 4},
        ["sub_round:4"] = {num = 3, delayTime = 10250, intervalTime = 4000, resourceId = "100201", pathId = 2, deadGold = 4},
        ["sub_round:5"] = {num = 2, delayTime = 20000, intervalTime = 2000, resourceId = "100302", pathId = 1, deadGold = 10},
        ["sub_round:6"] = {num = 2, delayTime = 21000, intervalTime = 2000, resourceId = "100302", pathId = 2, deadGold = 10},
        ["sub_round:7"] = {num = 1, delayTime = 6000, intervalTime = 3000, resourceId = "100407", pathId = 1, deadGold = 29},
        ["sub_round:8"] = {num = 1, delayTime = 7500, intervalTime = 3000, resourceId = "100407", pathId = 2, deadGold = 29}
    },
    ["round:10"] = {
        delayTime = 58000, award = 65, total = 4,
        ["sub_round:1"] = {num = 8, delayTime = 0, intervalTime = 3200, resourceId = "100105", pathId = 1, deadGold = 25},
        ["sub_round:2"] = {num = 8, delayTime = 1600, intervalTime = 3200, resourceId = "100105", pathId = 52, deadGold = 25},
        ["sub_round:3"] = {num = 3, delayTime = 10000, intervalTime = 5000, resourceId = "100413", pathId = 1, deadGold = 6},
        ["sub_round:4"] = {num = 3, delayTime = 10250, intervalTime = 5000, resourceId = "100413", pathId = 2, deadGold = 6}
    },
    -- Glass in front, drums behind: they keep each other going
    ["round:11"] = {
        delayTime = 67000, award = 90, total = 7,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 5000, resourceId = "100412", pathId = 51, deadGold = 15},
        ["sub_round:2"] = {num = 2, delayTime = 250, intervalTime = 5000, resourceId = "100412", pathId = 52, deadGold = 15},
        ["sub_round:3"] = {num = 1, delayTime = 4000, intervalTime = 7000, resourceId = "100415", pathId = 1, deadGold = 26},
        ["sub_round:4"] = {num = 3, delayTime = 20000, intervalTime = 3000, resourceId = "100206", pathId = 1, deadGold = 9},
        ["sub_round:5"] = {num = 3, delayTime = 21500, intervalTime = 3000, resourceId = "100206", pathId = 2, deadGold = 9},
        ["sub_round:6"] = {num = 11, delayTime = 26000, intervalTime = 2600, resourceId = "100411", pathId = 51, deadGold = 21},
        ["sub_round:7"] = {num = 11, delayTime = 27300, intervalTime = 2600, resourceId = "100411", pathId = 52, deadGold = 21}
    },
    -- The heavy ones know the way now, and the runners go round
    ["round:12"] = {
        delayTime = 60000, award = 105, total = 5,
        ["sub_round:1"] = {num = 18, delayTime = 0, intervalTime = 1100, resourceId = "100106", pathId = 51, deadGold = 2},
        ["sub_round:2"] = {num = 18, delayTime = 550, intervalTime = 1100, resourceId = "100106", pathId = 52, deadGold = 2},
        ["sub_round:3"] = {num = 1, delayTime = 32000, intervalTime = 8000, resourceId = "100204", pathId = 3, deadGold = 45},
        ["sub_round:4"] = {num = 18, delayTime = 22000, intervalTime = 1800, resourceId = "100206", pathId = 51, deadGold = 9},
        ["sub_round:5"] = {num = 14, delayTime = 14000, intervalTime = 3800, resourceId = "100407", pathId = 52, deadGold = 29}
    }
}

return monster


------------ WAVES A0014 ------------

local monster = {}

monster.objects = {
    total = 12,
    heroUpLevelLimit = {90, 130, 190, 290, 430, 650, 980}, heroAddExp = 2, addMonsterHp = {130, 158},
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
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 7600, resourceId = "100402", pathId = 51, deadGold = 5},
        ["sub_round:2"] = {num = 3, delayTime = 1900, intervalTime = 7600, resourceId = "100402", pathId = 1, deadGold = 5},
        ["sub_round:3"] = {num = 3, delayTime = 3800, intervalTime = 7600, resourceId = "100402", pathId = 2, deadGold = 5},
        ["sub_round:4"] = {num = 3, delayTime = 5700, intervalTime = 7600, resourceId = "100402", pathId = 52, deadGold = 5}
    },
    -- The drum cures the backs of those who march before it
    ["round:6"] = {
        delayTime = 62000, award = 15, total = 7,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 10400, resourceId = "100402", pathId = 51, deadGold = 5},
        ["sub_round:2"] = {num = 2, delayTime = 2600, intervalTime = 10400, resourceId = "100402", pathId = 2, deadGold = 5},
        ["sub_round:3"] = {num = 1, delayTime = 5200, intervalTime = 10400, resourceId = "100402", pathId = 1, deadGold = 5},
        ["sub_round:4"] = {num = 1, delayTime = 7800, intervalTime = 10400, resourceId = "100402", pathId = 52, deadGold = 5},
        ["sub_round:5"] = {num = 1, delayTime = 7000, intervalTime = 1000, resourceId = "100415", pathId = 1, deadGold = 26},
        ["sub_round:6"] = {num = 2, delayTime = 24000, intervalTime = 4800, resourceId = "100206", pathId = 51, deadGold = 9},
        ["sub_round:7"] = {num = 2, delayTime = 26400, intervalTime = 4800, resourceId = "100206", pathId = 52, deadGold = 9}
    },
    -- While the heavy ones are behind the village, the light ones know the way
    ["round:7"] = {
        delayTime = 64000, award = 25, total = 5,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 9000, resourceId = "100101", pathId = 1, deadGold = 15},
        ["sub_round:2"] = {num = 2, delayTime = 4500, intervalTime = 9000, resourceId = "100101", pathId = 2, deadGold = 15},
        ["sub_round:3"] = {num = 7, delayTime = 26000, intervalTime = 1700, resourceId = "100106", pathId = 3, deadGold = 2},
        ["sub_round:4"] = {num = 5, delayTime = 30000, intervalTime = 4800, resourceId = "100302", pathId = 51, deadGold = 10},
        ["sub_round:5"] = {num = 5, delayTime = 32400, intervalTime = 4800, resourceId = "100302", pathId = 52, deadGold = 10}
    },
    -- They never stop for anybody
    ["round:8"] = {
        delayTime = 52000, award = 20, total = 4,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 6000, resourceId = "100104", pathId = 1, deadGold = 12},
        ["sub_round:2"] = {num = 4, delayTime = 10000, intervalTime = 4000, resourceId = "100303", pathId = 2, deadGold = 15},
        ["sub_round:3"] = {num = 6, delayTime = 16000, intervalTime = 2400, resourceId = "100301", pathId = 51, deadGold = 3},
        ["sub_round:4"] = {num = 5, delayTime = 17200, intervalTime = 2400, resourceId = "100301", pathId = 52, deadGold = 3}
    },
    ["round:9"] = {
        delayTime = 48000, award = 25, total = 8,
        ["sub_round:1"] = {num = 6, delayTime = 0, intervalTime = 2600, resourceId = "100301", pathId = 51, deadGold = 3},
        ["sub_round:2"] = {num = 6, delayTime = 1300, intervalTime = 2600, resourceId = "100301", pathId = 52, deadGold = 3},
        ["sub_round:3"] = {num = 2, delayTime = 10000, intervalTime = 9000, resourceId = "100201", pathId = 1, deadGold = 4},
        ["sub_round:4"] = {num = 2, delayTime = 14500, intervalTime = 9000, resourceId = "100201", pathId = 2, deadGold = 4},
        ["sub_round:5"] = {num = 2, delayTime = 20000, intervalTime = 6000, resourceId = "100302", pathId = 1, deadGold = 10},
        ["sub_round:6"] = {num = 2, delayTime = 23000, intervalTime = 6000, resourceId = "100302", pathId = 2, deadGold = 10},
        ["sub_round:7"] = {num = 2, delayTime = 6000, intervalTime = 12000, resourceId = "100407", pathId = 1, deadGold = 29},
        ["sub_round:8"] = {num = 1, delayTime = 12000, intervalTime = 12000, resourceId = "100407", pathId = 2, deadGold = 29}
    },
    ["round:10"] = {
        delayTime = 62000, award = 50, total = 4,
        ["sub_round:1"] = {num = 6, delayTime = 0, intervalTime = 6000, resourceId = "100105", pathId = 1, deadGold = 25},
        ["sub_round:2"] = {num = 6, delayTime = 3000, intervalTime = 6000, resourceId = "100105", pathId = 52, deadGold = 25},
        ["sub_round:3"] = {num = 3, delayTime = 10000, intervalTime = 8000, resourceId = "100413", pathId = 1, deadGold = 6},
        ["sub_round:4"] = {num = 3, delayTime = 14000, intervalTime = 8000, resourceId = "100413", pathId = 2, deadGold = 6}
    },
    -- Glass in front, drums behind: they keep each other going
    ["round:11"] = {
        delayTime = 84000, award = 55, total = 5,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 5000, resourceId = "100412", pathId = 51, deadGold = 15},
        ["sub_round:2"] = {num = 2, delayTime = 2500, intervalTime = 5000, resourceId = "100412", pathId = 52, deadGold = 15},
        ["sub_round:3"] = {num = 1, delayTime = 4000, intervalTime = 7000, resourceId = "100415", pathId = 1, deadGold = 26},
        ["sub_round:4"] = {num = 7, delayTime = 30000, intervalTime = 6400, resourceId = "100411", pathId = 51, deadGold = 21},
        ["sub_round:5"] = {num = 7, delayTime = 33200, intervalTime = 6400, resourceId = "100411", pathId = 52, deadGold = 21}
    },
    -- The heavy ones know the way now, and the runners go round
    ["round:12"] = {
        delayTime = 60000, award = 60, total = 5,
        ["sub_round:1"] = {num = 5, delayTime = 0, intervalTime = 2800, resourceId = "100106", pathId = 51, deadGold = 2},
        ["sub_round:2"] = {num = 4, delayTime = 1400, intervalTime = 2800, resourceId = "100106", pathId = 52, deadGold = 2},
        ["sub_round:3"] = {num = 1, delayTime = 24000, intervalTime = 9000, resourceId = "100204", pathId = 3, deadGold = 45},
        ["sub_round:4"] = {num = 6, delayTime = 36000, intervalTime = 4600, resourceId = "100206", pathId = 51, deadGold = 9},
        ["sub_round:5"] = {num = 10, delayTime = 8000, intervalTime = 6400, resourceId = "100407", pathId = 52, deadGold = 29}
    }
}

return monster


------------ WAVES A0001 ------------

local monster = {}

monster.objects = {
    total = 7,
    heroUpLevelLimit = {410, 610}, heroAddExp = 2, addMonsterHp = {100, 100},
    -- One after the other
    ["round:1"] = {
        delayTime = 36000, award = 0, total = 1,
        ["sub_round:1"] = {num = 18, delayTime = 0, intervalTime = 850, resourceId = "100106", pathId = 1, deadGold = 8}
    },
    -- Two by two
    ["round:2"] = {
        delayTime = 38000, award = 40, total = 2,
        ["sub_round:1"] = {num = 17, delayTime = 0, intervalTime = 950, resourceId = "100106", pathId = 51, deadGold = 8},
        ["sub_round:2"] = {num = 17, delayTime = 0, intervalTime = 950, resourceId = "100106", pathId = 61, deadGold = 8}
    },
    -- They practise counting: one, two, three, six, nine
    ["round:3"] = {
        delayTime = 42000, award = 25, total = 12,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 1000, resourceId = "100106", pathId = 1, deadGold = 8},
        ["sub_round:2"] = {num = 1, delayTime = 5000, intervalTime = 1000, resourceId = "100106", pathId = 51, deadGold = 8},
        ["sub_round:3"] = {num = 1, delayTime = 5000, intervalTime = 1000, resourceId = "100106", pathId = 61, deadGold = 8},
        ["sub_round:4"] = {num = 1, delayTime = 10000, intervalTime = 800, resourceId = "100106", pathId = 51, deadGold = 8},
        ["sub_round:5"] = {num = 1, delayTime = 10000, intervalTime = 800, resourceId = "100106", pathId = 1, deadGold = 8},
        ["sub_round:6"] = {num = 1, delayTime = 10000, intervalTime = 800, resourceId = "100106", pathId = 61, deadGold = 8},
        ["sub_round:7"] = {num = 2, delayTime = 15000, intervalTime = 800, resourceId = "100106", pathId = 51, deadGold = 8},
        ["sub_round:8"] = {num = 2, delayTime = 15000, intervalTime = 800, resourceId = "100106", pathId = 1, deadGold = 8},
        ["sub_round:9"] = {num = 2, delayTime = 15000, intervalTime = 800, resourceId = "100106", pathId = 61, deadGold = 8},
        ["sub_round:10"] = {num = 3, delayTime = 20000, intervalTime = 800, resourceId = "100106", pathId = 51, deadGold = 8},
        ["sub_round:11"] = {num = 3, delayTime = 20000, intervalTime = 800, resourceId = "100106", pathId = 1, deadGold = 8},
        ["sub_round:12"] = {num = 3, delayTime = 20000, intervalTime = 800, resourceId = "100106", pathId = 61, deadGold = 8}
    },
    -- A long line on the left, and some who overtake on the right
    ["round:4"] = {
        delayTime = 40000, award = 50, total = 2,
        ["sub_round:1"] = {num = 27, delayTime = 0, intervalTime = 700, resourceId = "100106", pathId = 51, deadGold = 8},
        ["sub_round:2"] = {num = 15, delayTime = 8000, intervalTime = 750, resourceId = "100106", pathId = 61, deadGold = 8}
    },
    -- Nearly nobody. Then those who had been hiding
    ["round:5"] = {
        delayTime = 44000, award = 85, total = 4,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 3000, resourceId = "100106", pathId = 1, deadGold = 8},
        ["sub_round:2"] = {num = 22, delayTime = 10000, intervalTime = 600, resourceId = "100106", pathId = 51, deadGold = 8},
        ["sub_round:3"] = {num = 22, delayTime = 10200, intervalTime = 600, resourceId = "100106", pathId = 1, deadGold = 8},
        ["sub_round:4"] = {num = 22, delayTime = 10400, intervalTime = 600, resourceId = "100106", pathId = 61, deadGold = 8}
    },
    -- Three waves in one
    ["round:6"] = {
        delayTime = 46000, award = 110, total = 6,
        ["sub_round:1"] = {num = 15, delayTime = 0, intervalTime = 550, resourceId = "100106", pathId = 51, deadGold = 8},
        ["sub_round:2"] = {num = 15, delayTime = 0, intervalTime = 550, resourceId = "100106", pathId = 61, deadGold = 8},
        ["sub_round:3"] = {num = 15, delayTime = 8500, intervalTime = 550, resourceId = "100106", pathId = 1, deadGold = 8},
        ["sub_round:4"] = {num = 15, delayTime = 8500, intervalTime = 550, resourceId = "100106", pathId = 51, deadGold = 8},
        ["sub_round:5"] = {num = 15, delayTime = 17000, intervalTime = 550, resourceId = "100106", pathId = 1, deadGold = 8},
        ["sub_round:6"] = {num = 15, delayTime = 17000, intervalTime = 550, resourceId = "100106", pathId = 61, deadGold = 8}
    },
    -- All of them. And one that had to tie its shoe
    ["round:7"] = {
        delayTime = 60000, award = 215, total = 4,
        ["sub_round:1"] = {num = 60, delayTime = 0, intervalTime = 550, resourceId = "100106", pathId = 51, deadGold = 8},
        ["sub_round:2"] = {num = 60, delayTime = 180, intervalTime = 550, resourceId = "100106", pathId = 1, deadGold = 8},
        ["sub_round:3"] = {num = 60, delayTime = 360, intervalTime = 550, resourceId = "100106", pathId = 61, deadGold = 8},
        ["sub_round:4"] = {num = 1, delayTime = 38000, intervalTime = 1000, resourceId = "100106", pathId = 1, deadGold = 8}
    }
}

return monster

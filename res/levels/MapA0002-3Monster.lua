
------------ WAVES A0002 ------------

local monster = {}

monster.objects = {
    total = 8,
    heroUpLevelLimit = {180, 270, 400}, heroAddExp = 2, addMonsterHp = {100, 100},
    -- They follow the road, out of habit
    ["round:1"] = {
        delayTime = 40000, award = 0, total = 1,
        ["sub_round:1"] = {num = 12, delayTime = 0, intervalTime = 1400, resourceId = "100301", pathId = 1, deadGold = 10}
    },
    ["round:2"] = {
        delayTime = 42000, award = 25, total = 2,
        ["sub_round:1"] = {num = 9, delayTime = 0, intervalTime = 2000, resourceId = "100301", pathId = 51, deadGold = 10},
        ["sub_round:2"] = {num = 9, delayTime = 1000, intervalTime = 2000, resourceId = "100301", pathId = 52, deadGold = 10}
    },
    -- One of them notices that it can fly
    ["round:3"] = {
        delayTime = 44000, award = 20, total = 2,
        ["sub_round:1"] = {num = 14, delayTime = 0, intervalTime = 1400, resourceId = "100301", pathId = 2, deadGold = 10},
        ["sub_round:2"] = {num = 1, delayTime = 10000, intervalTime = 1000, resourceId = "100301", pathId = 50, deadGold = 10}
    },
    -- It has told its friends
    ["round:4"] = {
        delayTime = 44000, award = 40, total = 2,
        ["sub_round:1"] = {num = 15, delayTime = 0, intervalTime = 1200, resourceId = "100301", pathId = 50, deadGold = 10},
        ["sub_round:2"] = {num = 12, delayTime = 5000, intervalTime = 1400, resourceId = "100301", pathId = 1, deadGold = 10}
    },
    -- Dunerays on holiday keep to the road: they want to see something
    ["round:5"] = {
        delayTime = 46000, award = 45, total = 2,
        ["sub_round:1"] = {num = 10, delayTime = 0, intervalTime = 1800, resourceId = "100409", pathId = 1, deadGold = 22},
        ["sub_round:2"] = {num = 8, delayTime = 10000, intervalTime = 1600, resourceId = "100301", pathId = 51, deadGold = 10}
    },
    -- Straight on, in two rows
    ["round:6"] = {
        delayTime = 46000, award = 55, total = 2,
        ["sub_round:1"] = {num = 19, delayTime = 0, intervalTime = 1200, resourceId = "100301", pathId = 50, deadGold = 10},
        ["sub_round:2"] = {num = 19, delayTime = 600, intervalTime = 1200, resourceId = "100301", pathId = 60, deadGold = 10}
    },
    -- The long way and the short way: all arrive at once
    ["round:7"] = {
        delayTime = 50000, award = 105, total = 3,
        ["sub_round:1"] = {num = 16, delayTime = 0, intervalTime = 1300, resourceId = "100409", pathId = 1, deadGold = 22},
        ["sub_round:2"] = {num = 16, delayTime = 0, intervalTime = 1400, resourceId = "100301", pathId = 2, deadGold = 10},
        ["sub_round:3"] = {num = 18, delayTime = 8000, intervalTime = 1100, resourceId = "100301", pathId = 60, deadGold = 10}
    },
    -- Everybody
    ["round:8"] = {
        delayTime = 54000, award = 170, total = 4,
        ["sub_round:1"] = {num = 20, delayTime = 0, intervalTime = 1400, resourceId = "100301", pathId = 51, deadGold = 10},
        ["sub_round:2"] = {num = 18, delayTime = 4000, intervalTime = 1400, resourceId = "100409", pathId = 2, deadGold = 22},
        ["sub_round:3"] = {num = 21, delayTime = 12000, intervalTime = 1100, resourceId = "100301", pathId = 50, deadGold = 10},
        ["sub_round:4"] = {num = 15, delayTime = 16000, intervalTime = 1300, resourceId = "100409", pathId = 60, deadGold = 22}
    }
}

return monster

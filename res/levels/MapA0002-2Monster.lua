
------------ WAVES A0002 ------------

local monster = {}

monster.objects = {
    total = 8,
    heroUpLevelLimit = {190, 290, 430}, heroAddExp = 2, addMonsterHp = {100, 100},
    -- A little of both: sky and ground
    ["round:1"] = {
        delayTime = 42000, award = 0, total = 2,
        ["sub_round:1"] = {num = 10, delayTime = 0, intervalTime = 1500, resourceId = "100401", pathId = 1, deadGold = 10},
        ["sub_round:2"] = {num = 5, delayTime = 8000, intervalTime = 2000, resourceId = "100301", pathId = 52, deadGold = 10}
    },
    -- Nobody on the ground
    ["round:2"] = {
        delayTime = 42000, award = 20, total = 2,
        ["sub_round:1"] = {num = 7, delayTime = 0, intervalTime = 2200, resourceId = "100301", pathId = 51, deadGold = 10},
        ["sub_round:2"] = {num = 7, delayTime = 1100, intervalTime = 2200, resourceId = "100301", pathId = 52, deadGold = 10}
    },
    -- Nobody in the sky
    ["round:3"] = {
        delayTime = 46000, award = 45, total = 3,
        ["sub_round:1"] = {num = 6, delayTime = 0, intervalTime = 3800, resourceId = "100402", pathId = 1, deadGold = 17},
        ["sub_round:2"] = {num = 6, delayTime = 1900, intervalTime = 3800, resourceId = "100402", pathId = 2, deadGold = 17},
        ["sub_round:3"] = {num = 10, delayTime = 14000, intervalTime = 1000, resourceId = "100106", pathId = 52, deadGold = 8}
    },
    -- Footriders below, socks above
    ["round:4"] = {
        delayTime = 48000, award = 55, total = 2,
        ["sub_round:1"] = {num = 8, delayTime = 0, intervalTime = 2500, resourceId = "100206", pathId = 1, deadGold = 31},
        ["sub_round:2"] = {num = 12, delayTime = 5000, intervalTime = 1400, resourceId = "100301", pathId = 52, deadGold = 10}
    },
    ["round:5"] = {
        delayTime = 48000, award = 55, total = 4,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 5000, resourceId = "100201", pathId = 51, deadGold = 14},
        ["sub_round:2"] = {num = 8, delayTime = 2000, intervalTime = 3200, resourceId = "100402", pathId = 2, deadGold = 17},
        ["sub_round:3"] = {num = 3, delayTime = 6000, intervalTime = 6000, resourceId = "100206", pathId = 1, deadGold = 31},
        ["sub_round:4"] = {num = 12, delayTime = 16000, intervalTime = 1200, resourceId = "100106", pathId = 52, deadGold = 8}
    },
    -- Washing day: the sky is full of socks
    ["round:6"] = {
        delayTime = 48000, award = 45, total = 3,
        ["sub_round:1"] = {num = 10, delayTime = 0, intervalTime = 2000, resourceId = "100301", pathId = 51, deadGold = 10},
        ["sub_round:2"] = {num = 10, delayTime = 700, intervalTime = 2000, resourceId = "100301", pathId = 1, deadGold = 10},
        ["sub_round:3"] = {num = 10, delayTime = 1400, intervalTime = 2000, resourceId = "100301", pathId = 52, deadGold = 10}
    },
    -- And nobody flies at all
    ["round:7"] = {
        delayTime = 54000, award = 85, total = 3,
        ["sub_round:1"] = {num = 7, delayTime = 0, intervalTime = 4200, resourceId = "100206", pathId = 1, deadGold = 31},
        ["sub_round:2"] = {num = 7, delayTime = 2100, intervalTime = 4200, resourceId = "100206", pathId = 2, deadGold = 31},
        ["sub_round:3"] = {num = 7, delayTime = 8000, intervalTime = 4000, resourceId = "100402", pathId = 51, deadGold = 17}
    },
    -- Everybody, the flock last, when all gold lies on the ground
    ["round:8"] = {
        delayTime = 54000, award = 110, total = 5,
        ["sub_round:1"] = {num = 12, delayTime = 0, intervalTime = 3000, resourceId = "100206", pathId = 1, deadGold = 31},
        ["sub_round:2"] = {num = 4, delayTime = 4000, intervalTime = 5000, resourceId = "100201", pathId = 51, deadGold = 14},
        ["sub_round:3"] = {num = 8, delayTime = 6000, intervalTime = 3200, resourceId = "100401", pathId = 2, deadGold = 10},
        ["sub_round:4"] = {num = 12, delayTime = 24000, intervalTime = 1300, resourceId = "100301", pathId = 52, deadGold = 10},
        ["sub_round:5"] = {num = 12, delayTime = 24600, intervalTime = 1300, resourceId = "100301", pathId = 1, deadGold = 10}
    }
}

return monster


------------ WAVES A0003 ------------

local monster = {}

monster.objects = {
    total = 9,
    heroUpLevelLimit = {320, 480, 720}, heroAddExp = 2, addMonsterHp = {100, 100},
    -- The lower road
    ["round:1"] = {
        delayTime = 42000, award = 0, total = 1,
        ["sub_round:1"] = {num = 14, delayTime = 0, intervalTime = 1400, resourceId = "100401", pathId = 1, deadGold = 9}
    },
    -- The upper road
    ["round:2"] = {
        delayTime = 44000, award = 30, total = 2,
        ["sub_round:1"] = {num = 12, delayTime = 0, intervalTime = 1000, resourceId = "100106", pathId = 52, deadGold = 7},
        ["sub_round:2"] = {num = 8, delayTime = 4000, intervalTime = 2200, resourceId = "100402", pathId = 2, deadGold = 15}
    },
    ["round:3"] = {
        delayTime = 48000, award = 35, total = 2,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 7000, resourceId = "100101", pathId = 1, deadGold = 47},
        ["sub_round:2"] = {num = 6, delayTime = 6000, intervalTime = 2500, resourceId = "100201", pathId = 61, deadGold = 13}
    },
    -- Both, for the first time
    ["round:4"] = {
        delayTime = 48000, award = 60, total = 2,
        ["sub_round:1"] = {num = 7, delayTime = 0, intervalTime = 2600, resourceId = "100206", pathId = 1, deadGold = 28},
        ["sub_round:2"] = {num = 7, delayTime = 0, intervalTime = 2600, resourceId = "100206", pathId = 2, deadGold = 28}
    },
    -- Two arrow towers, fourteen socks
    ["round:5"] = {
        delayTime = 48000, award = 30, total = 2,
        ["sub_round:1"] = {num = 14, delayTime = 0, intervalTime = 1500, resourceId = "100301", pathId = 62, deadGold = 9},
        ["sub_round:2"] = {num = 12, delayTime = 10000, intervalTime = 1000, resourceId = "100106", pathId = 51, deadGold = 7}
    },
    ["round:6"] = {
        delayTime = 54000, award = 65, total = 2,
        ["sub_round:1"] = {num = 9, delayTime = 0, intervalTime = 2600, resourceId = "100403", pathId = 2, deadGold = 30},
        ["sub_round:2"] = {num = 10, delayTime = 6000, intervalTime = 2300, resourceId = "100402", pathId = 1, deadGold = 15}
    },
    -- While all look at the sacks, runners take the other road
    ["round:7"] = {
        delayTime = 54000, award = 55, total = 2,
        ["sub_round:1"] = {num = 5, delayTime = 0, intervalTime = 5500, resourceId = "100101", pathId = 2, deadGold = 47},
        ["sub_round:2"] = {num = 18, delayTime = 14000, intervalTime = 900, resourceId = "100106", pathId = 1, deadGold = 7}
    },
    ["round:8"] = {
        delayTime = 56000, award = 95, total = 3,
        ["sub_round:1"] = {num = 10, delayTime = 0, intervalTime = 2500, resourceId = "100206", pathId = 1, deadGold = 28},
        ["sub_round:2"] = {num = 8, delayTime = 3000, intervalTime = 2800, resourceId = "100403", pathId = 2, deadGold = 30},
        ["sub_round:3"] = {num = 14, delayTime = 14000, intervalTime = 1400, resourceId = "100301", pathId = 62, deadGold = 9}
    },
    -- The Dark Warlord has heard how it went last time. He takes the other road
    ["round:9"] = {
        delayTime = 60000, award = 160, total = 5,
        ["sub_round:1"] = {num = 1, delayTime = 8000, intervalTime = 1000, resourceId = "100502", pathId = 2, deadGold = 447},
        ["sub_round:2"] = {num = 14, delayTime = 0, intervalTime = 1600, resourceId = "100401", pathId = 1, deadGold = 9},
        ["sub_round:3"] = {num = 9, delayTime = 12000, intervalTime = 2600, resourceId = "100206", pathId = 51, deadGold = 28},
        ["sub_round:4"] = {num = 10, delayTime = 16000, intervalTime = 2200, resourceId = "100402", pathId = 62, deadGold = 15},
        ["sub_round:5"] = {num = 12, delayTime = 34000, intervalTime = 1400, resourceId = "100301", pathId = 61, deadGold = 9}
    }
}

return monster

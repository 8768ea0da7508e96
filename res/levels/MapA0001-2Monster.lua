
------------ WAVES A0001 ------------

local monster = {}

monster.objects = {
    total = 7,
    heroUpLevelLimit = {260, 400}, heroAddExp = 2, addMonsterHp = {100, 100},
    ["round:1"] = {
        delayTime = 40000, award = 0, total = 1,
        ["sub_round:1"] = {num = 8, delayTime = 0, intervalTime = 1900, resourceId = "100401", pathId = 1, deadGold = 12}
    },
    -- Arrows ring on lids like rain on a roof. Who else could knock?
    ["round:2"] = {
        delayTime = 42000, award = 20, total = 1,
        ["sub_round:1"] = {num = 7, delayTime = 0, intervalTime = 2400, resourceId = "100402", pathId = 1, deadGold = 19}
    },
    -- Turnipults keep the heroes busy behind the lids
    ["round:3"] = {
        delayTime = 44000, award = 35, total = 2,
        ["sub_round:1"] = {num = 7, delayTime = 0, intervalTime = 2600, resourceId = "100402", pathId = 51, deadGold = 19},
        ["sub_round:2"] = {num = 6, delayTime = 3000, intervalTime = 2900, resourceId = "100201", pathId = 61, deadGold = 16}
    },
    -- One Heelnip has lost its way. Then come all who look for it
    ["round:4"] = {
        delayTime = 46000, award = 35, total = 3,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 1000, resourceId = "100106", pathId = 1, deadGold = 8},
        ["sub_round:2"] = {num = 14, delayTime = 9000, intervalTime = 1100, resourceId = "100106", pathId = 51, deadGold = 8},
        ["sub_round:3"] = {num = 14, delayTime = 9400, intervalTime = 1100, resourceId = "100106", pathId = 61, deadGold = 8}
    },
    ["round:5"] = {
        delayTime = 46000, award = 55, total = 2,
        ["sub_round:1"] = {num = 7, delayTime = 0, intervalTime = 3100, resourceId = "100206", pathId = 1, deadGold = 34},
        ["sub_round:2"] = {num = 11, delayTime = 5000, intervalTime = 1800, resourceId = "100301", pathId = 61, deadGold = 11}
    },
    -- A choir of lids, in two rows
    ["round:6"] = {
        delayTime = 50000, award = 70, total = 4,
        ["sub_round:1"] = {num = 7, delayTime = 0, intervalTime = 4000, resourceId = "100402", pathId = 51, deadGold = 19},
        ["sub_round:2"] = {num = 7, delayTime = 2000, intervalTime = 4000, resourceId = "100402", pathId = 61, deadGold = 19},
        ["sub_round:3"] = {num = 3, delayTime = 2000, intervalTime = 8000, resourceId = "100206", pathId = 51, deadGold = 34},
        ["sub_round:4"] = {num = 10, delayTime = 10000, intervalTime = 1800, resourceId = "100301", pathId = 1, deadGold = 11}
    },
    -- Everybody
    ["round:7"] = {
        delayTime = 52000, award = 110, total = 4,
        ["sub_round:1"] = {num = 12, delayTime = 0, intervalTime = 2900, resourceId = "100206", pathId = 51, deadGold = 34},
        ["sub_round:2"] = {num = 7, delayTime = 3000, intervalTime = 4000, resourceId = "100402", pathId = 61, deadGold = 19},
        ["sub_round:3"] = {num = 8, delayTime = 6000, intervalTime = 3400, resourceId = "100401", pathId = 1, deadGold = 12},
        ["sub_round:4"] = {num = 14, delayTime = 27000, intervalTime = 1400, resourceId = "100106", pathId = 61, deadGold = 8}
    }
}

return monster


------------ WAVES A0002 ------------

local monster = {}

monster.objects = {
    total = 8,
    heroUpLevelLimit = {130, 200, 300}, heroAddExp = 2, addMonsterHp = {100, 100},
    -- Why follow a road?
    ["round:1"] = {
        delayTime = 38000, award = 0, total = 1,
        ["sub_round:1"] = {num = 7, delayTime = 0, intervalTime = 2000, resourceId = "100301", pathId = 50, deadGold = 10}
    },
    -- Two by two
    ["round:2"] = {
        delayTime = 42000, award = 20, total = 2,
        ["sub_round:1"] = {num = 6, delayTime = 0, intervalTime = 2400, resourceId = "100301", pathId = 50, deadGold = 10},
        ["sub_round:2"] = {num = 6, delayTime = 1200, intervalTime = 2400, resourceId = "100301", pathId = 60, deadGold = 10}
    },
    -- In a row, wing to wing
    ["round:3"] = {
        delayTime = 42000, award = 20, total = 1,
        ["sub_round:1"] = {num = 15, delayTime = 0, intervalTime = 1200, resourceId = "100301", pathId = 50, deadGold = 10}
    },
    -- Dunerays on holiday: they are in a hurry, too
    ["round:4"] = {
        delayTime = 44000, award = 40, total = 2,
        ["sub_round:1"] = {num = 8, delayTime = 0, intervalTime = 2400, resourceId = "100409", pathId = 60, deadGold = 22},
        ["sub_round:2"] = {num = 8, delayTime = 9000, intervalTime = 1500, resourceId = "100301", pathId = 50, deadGold = 10}
    },
    -- Twice as many socks
    ["round:5"] = {
        delayTime = 46000, award = 40, total = 2,
        ["sub_round:1"] = {num = 14, delayTime = 0, intervalTime = 1500, resourceId = "100301", pathId = 50, deadGold = 10},
        ["sub_round:2"] = {num = 14, delayTime = 750, intervalTime = 1500, resourceId = "100301", pathId = 60, deadGold = 10}
    },
    -- First the rays, then the rest
    ["round:6"] = {
        delayTime = 48000, award = 55, total = 2,
        ["sub_round:1"] = {num = 10, delayTime = 0, intervalTime = 1800, resourceId = "100409", pathId = 50, deadGold = 22},
        ["sub_round:2"] = {num = 14, delayTime = 8000, intervalTime = 1300, resourceId = "100301", pathId = 60, deadGold = 10}
    },
    -- In formation
    ["round:7"] = {
        delayTime = 52000, award = 75, total = 4,
        ["sub_round:1"] = {num = 7, delayTime = 0, intervalTime = 2000, resourceId = "100409", pathId = 50, deadGold = 22},
        ["sub_round:2"] = {num = 7, delayTime = 1000, intervalTime = 2000, resourceId = "100409", pathId = 60, deadGold = 22},
        ["sub_round:3"] = {num = 10, delayTime = 15000, intervalTime = 1200, resourceId = "100301", pathId = 50, deadGold = 10},
        ["sub_round:4"] = {num = 10, delayTime = 15600, intervalTime = 1200, resourceId = "100301", pathId = 60, deadGold = 10}
    },
    -- Everybody
    ["round:8"] = {
        delayTime = 54000, award = 110, total = 4,
        ["sub_round:1"] = {num = 14, delayTime = 0, intervalTime = 1500, resourceId = "100301", pathId = 50, deadGold = 10},
        ["sub_round:2"] = {num = 14, delayTime = 750, intervalTime = 1500, resourceId = "100301", pathId = 60, deadGold = 10},
        ["sub_round:3"] = {num = 10, delayTime = 12000, intervalTime = 2100, resourceId = "100409", pathId = 50, deadGold = 22},
        ["sub_round:4"] = {num = 10, delayTime = 13050, intervalTime = 2100, resourceId = "100409", pathId = 60, deadGold = 22}
    }
}

return monster


------------ WAVES A0002 ------------

local monster = {}

monster.objects = {
    total = 8,
    heroUpLevelLimit = {160, 240, 370}, heroAddExp = 2, addMonsterHp = {100, 100},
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
        delayTime = 46000, award = 50, total = 2,
        ["sub_round:1"] = {num = 16, delayTime = 0, intervalTime = 1300, resourceId = "100301", pathId = 50, deadGold = 10},
        ["sub_round:2"] = {num = 16, delayTime = 650, intervalTime = 1300, resourceId = "100301", pathId = 60, deadGold = 10}
    },
    -- First the rays, then the rest
    ["round:6"] = {
        delayTime = 48000, award = 65, total = 2,
        ["sub_round:1"] = {num = 12, delayTime = 0, intervalTime = 1500, resourceId = "100409", pathId = 50, deadGold = 22},
        ["sub_round:2"] = {num = 17, delayTime = 8000, intervalTime = 1100, resourceId = "100301", pathId = 60, deadGold = 10}
    },
    -- In formation
    ["round:7"] = {
        delayTime = 52000, award = 95, total = 4,
        ["sub_round:1"] = {num = 9, delayTime = 0, intervalTime = 1500, resourceId = "100409", pathId = 50, deadGold = 22},
        ["sub_round:2"] = {num = 9, delayTime = 700, intervalTime = 1500, resourceId = "100409", pathId = 60, deadGold = 22},
        ["sub_round:3"] = {num = 12, delayTime = 15000, intervalTime = 1000, resourceId = "100301", pathId = 50, deadGold = 10},
        ["sub_round:4"] = {num = 12, delayTime = 15500, intervalTime = 1000, resourceId = "100301", pathId = 60, deadGold = 10}
    },
    -- Everybody
    ["round:8"] = {
        delayTime = 54000, award = 155, total = 4,
        ["sub_round:1"] = {num = 18, delayTime = 0, intervalTime = 1200, resourceId = "100301", pathId = 50, deadGold = 10},
        ["sub_round:2"] = {num = 18, delayTime = 600, intervalTime = 1200, resourceId = "100301", pathId = 60, deadGold = 10},
        ["sub_round:3"] = {num = 15, delayTime = 12000, intervalTime = 1300, resourceId = "100409", pathId = 50, deadGold = 22},
        ["sub_round:4"] = {num = 15, delayTime = 12650, intervalTime = 1300, resourceId = "100409", pathId = 60, deadGold = 22}
    }
}

return monster

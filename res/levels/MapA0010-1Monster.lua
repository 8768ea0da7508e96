
------------ WAVES A0010 ------------

local monster = {}

monster.objects = {
    total = 12,
    heroUpLevelLimit = {120, 180, 280, 410, 620, 930}, heroAddExp = 2, addMonsterHp = {122, 128},
    ["round:1"] = {
        delayTime = 38000, award = 0, total = 6,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 5250, resourceId = "100401", pathId = 1, deadGold = 6},
        ["sub_round:2"] = {num = 2, delayTime = 1750, intervalTime = 5250, resourceId = "100401", pathId = 2, deadGold = 6},
        ["sub_round:3"] = {num = 2, delayTime = 3500, intervalTime = 5250, resourceId = "100401", pathId = 31, deadGold = 6},
        ["sub_round:4"] = {num = 1, delayTime = 9000, intervalTime = 5400, resourceId = "100106", pathId = 1, deadGold = 4},
        ["sub_round:5"] = {num = 1, delayTime = 10800, intervalTime = 5400, resourceId = "100106", pathId = 2, deadGold = 4},
        ["sub_round:6"] = {num = 1, delayTime = 12600, intervalTime = 5400, resourceId = "100106", pathId = 31, deadGold = 4}
    },
    -- A Dripwax comes alone, with time to read his card
    ["round:2"] = {
        delayTime = 40000, award = 10, total = 2,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 1000, resourceId = "100303", pathId = 1, deadGold = 30},
        ["sub_round:2"] = {num = 1, delayTime = 11000, intervalTime = 2850, resourceId = "100303", pathId = 1, deadGold = 30}
    },
    -- Whoever reaches the eye from above has only steps to go
    ["round:3"] = {
        delayTime = 42000, award = 20, total = 4,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 6200, resourceId = "100409", pathId = 1, deadGold = 12},
        ["sub_round:2"] = {num = 3, delayTime = 3100, intervalTime = 6200, resourceId = "100409", pathId = 2, deadGold = 12},
        ["sub_round:3"] = {num = 2, delayTime = 6000, intervalTime = 7800, resourceId = "100206", pathId = 1, deadGold = 17},
        ["sub_round:4"] = {num = 1, delayTime = 9900, intervalTime = 7800, resourceId = "100206", pathId = 2, deadGold = 17}
    },
    ["round:4"] = {
        delayTime = 42000, award = 15, total = 5,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 8250, resourceId = "100206", pathId = 1, deadGold = 17},
        ["sub_round:2"] = {num = 2, delayTime = 2750, intervalTime = 8250, resourceId = "100206", pathId = 2, deadGold = 17},
        ["sub_round:3"] = {num = 1, delayTime = 5500, intervalTime = 8250, resourceId = "100206", pathId = 31, deadGold = 17},
        ["sub_round:4"] = {num = 1, delayTime = 6000, intervalTime = 11600, resourceId = "100201", pathId = 1, deadGold = 8},
        ["sub_round:5"] = {num = 1, delayTime = 11800, intervalTime = 11600, resourceId = "100201", pathId = 2, deadGold = 8}
    },
    -- In pairs, so that one sees the glass crack
    ["round:5"] = {
        delayTime = 46000, award = 25, total = 6,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 450, resourceId = "100412", pathId = 1, deadGold = 30},
        ["sub_round:2"] = {num = 1, delayTime = 7000, intervalTime = 900, resourceId = "100412", pathId = 1, deadGold = 30},
        ["sub_round:3"] = {num = 1, delayTime = 7450, intervalTime = 900, resourceId = "100412", pathId = 2, deadGold = 30},
        ["sub_round:4"] = {num = 1, delayTime = 14000, intervalTime = 450, resourceId = "100412", pathId = 1, deadGold = 30},
        ["sub_round:5"] = {num = 1, delayTime = 21000, intervalTime = 900, resourceId = "100412", pathId = 1, deadGold = 30},
        ["sub_round:6"] = {num = 1, delayTime = 21450, intervalTime = 900, resourceId = "100412", pathId = 2, deadGold = 30}
    },
    -- Nothing but runners
    ["round:6"] = {
        delayTime = 40000, award = 15, total = 5,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 8400, resourceId = "100413", pathId = 1, deadGold = 12},
        ["sub_round:2"] = {num = 1, delayTime = 2800, intervalTime = 8400, resourceId = "100413", pathId = 2, deadGold = 12},
        ["sub_round:3"] = {num = 1, delayTime = 5600, intervalTime = 8400, resourceId = "100413", pathId = 31, deadGold = 12},
        ["sub_round:4"] = {num = 5, delayTime = 9000, intervalTime = 2300, resourceId = "100106", pathId = 1, deadGold = 4},
        ["sub_round:5"] = {num = 4, delayTime = 10150, intervalTime = 2300, resourceId = "100106", pathId = 31, deadGold = 4}
    },
    -- All under the road
    ["round:7"] = {
        delayTime = 42000, award = 25, total = 2,
        ["sub_round:1"] = {num = 6, delayTime = 0, intervalTime = 3400, resourceId = "100102", pathId = 1, deadGold = 14},
        ["sub_round:2"] = {num = 6, delayTime = 1700, intervalTime = 3400, resourceId = "100102", pathId = 2, deadGold = 14}
    },
    -- Shot down in the eye, their riders land at the foot of the portal
    ["round:8"] = {
        delayTime = 55300, award = 85, total = 7,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 11900, resourceId = "100203", pathId = 1, deadGold = 42},
        ["sub_round:2"] = {num = 2, delayTime = 5950, intervalTime = 11900, resourceId = "100203", pathId = 2, deadGold = 42},
        ["sub_round:3"] = {num = 4, delayTime = 4000, intervalTime = 3150, resourceId = "100401", pathId = 1, deadGold = 6},
        ["sub_round:4"] = {num = 3, delayTime = 5050, intervalTime = 3150, resourceId = "100401", pathId = 2, deadGold = 6},
        ["sub_round:5"] = {num = 3, delayTime = 6100, intervalTime = 3150, resourceId = "100401", pathId = 31, deadGold = 6},
        ["sub_round:6"] = {num = 6, delayTime = 14000, intervalTime = 2700, resourceId = "100412", pathId = 1, deadGold = 30},
        ["sub_round:7"] = {num = 5, delayTime = 15350, intervalTime = 2700, resourceId = "100412", pathId = 31, deadGold = 30}
    },
    -- The shell in front, the fire behind it
    ["round:9"] = {
        delayTime = 50000, award = 70, total = 6,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 9500, resourceId = "100407", pathId = 31, deadGold = 58},
        ["sub_round:2"] = {num = 1, delayTime = 4750, intervalTime = 9500, resourceId = "100407", pathId = 2, deadGold = 58},
        ["sub_round:3"] = {num = 2, delayTime = 6000, intervalTime = 6000, resourceId = "100303", pathId = 1, deadGold = 30},
        ["sub_round:4"] = {num = 2, delayTime = 9000, intervalTime = 6000, resourceId = "100303", pathId = 2, deadGold = 30},
        ["sub_round:5"] = {num = 2, delayTime = 6000, intervalTime = 5000, resourceId = "100407", pathId = 31, deadGold = 58},
        ["sub_round:6"] = {num = 2, delayTime = 8500, intervalTime = 5000, resourceId = "100407", pathId = 2, deadGold = 58}
    },
    ["round:10"] = {
        delayTime = 48000, award = 40, total = 4,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 5900, resourceId = "100412", pathId = 1, deadGold = 30},
        ["sub_round:2"] = {num = 3, delayTime = 2950, intervalTime = 5900, resourceId = "100412", pathId = 2, deadGold = 30},
        ["sub_round:3"] = {num = 4, delayTime = 10000, intervalTime = 3700, resourceId = "100409", pathId = 31, deadGold = 12},
        ["sub_round:4"] = {num = 3, delayTime = 11850, intervalTime = 3700, resourceId = "100409", pathId = 2, deadGold = 12}
    },
    ["round:11"] = {
        delayTime = 64000, award = 135, total = 5,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 10600, resourceId = "100411", pathId = 1, deadGold = 41},
        ["sub_round:2"] = {num = 3, delayTime = 5300, intervalTime = 10600, resourceId = "100411", pathId = 2, deadGold = 41},
        ["sub_round:3"] = {num = 6, delayTime = 6000, intervalTime = 7400, resourceId = "100411", pathId = 1, deadGold = 41},
        ["sub_round:4"] = {num = 6, delayTime = 9700, intervalTime = 7400, resourceId = "100411", pathId = 31, deadGold = 41},
        ["sub_round:5"] = {num = 3, delayTime = 5000, intervalTime = 14000, resourceId = "100407", pathId = 2, deadGold = 58}
    },
    -- Everybody. Then the road falls quiet, and they come who have overslept
    ["round:12"] = {
        delayTime = 63000, award = 115, total = 13,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 5150, resourceId = "100407", pathId = 31, deadGold = 58},
        ["sub_round:2"] = {num = 2, delayTime = 3000, intervalTime = 6900, resourceId = "100412", pathId = 2, deadGold = 30},
        ["sub_round:3"] = {num = 2, delayTime = 6450, intervalTime = 6900, resourceId = "100412", pathId = 31, deadGold = 30},
        ["sub_round:4"] = {num = 2, delayTime = 6000, intervalTime = 6900, resourceId = "100303", pathId = 1, deadGold = 30},
        ["sub_round:5"] = {num = 2, delayTime = 9450, intervalTime = 6900, resourceId = "100303", pathId = 31, deadGold = 30},
        ["sub_round:6"] = {num = 1, delayTime = 15900, intervalTime = 7700, resourceId = "100203", pathId = 2, deadGold = 42},
        ["sub_round:7"] = {num = 1, delayTime = 38000, intervalTime = 4500, resourceId = "100104", pathId = 1, deadGold = 24},
        ["sub_round:8"] = {num = 1, delayTime = 39500, intervalTime = 4500, resourceId = "100104", pathId = 2, deadGold = 24},
        ["sub_round:9"] = {num = 1, delayTime = 41000, intervalTime = 4500, resourceId = "100104", pathId = 31, deadGold = 24},
        ["sub_round:10"] = {num = 3, delayTime = 38200, intervalTime = 3300, resourceId = "100413", pathId = 31, deadGold = 12},
        ["sub_round:11"] = {num = 2, delayTime = 39850, intervalTime = 3300, resourceId = "100413", pathId = 2, deadGold = 12},
        ["sub_round:12"] = {num = 3, delayTime = 6000, intervalTime = 5200, resourceId = "100407", pathId = 31, deadGold = 58},
        ["sub_round:13"] = {num = 2, delayTime = 8600, intervalTime = 5200, resourceId = "100407", pathId = 2, deadGold = 58}
    }
}

return monster


------------ WAVES A0010 ------------

local monster = {}

monster.objects = {
    total = 12,
    heroUpLevelLimit = {190, 280, 420, 630, 950, 1420}, heroAddExp = 2, addMonsterHp = {87, 90},
    ["round:1"] = {
        delayTime = 38000, award = 0, total = 6,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 3900, resourceId = "100401", pathId = 1, deadGold = 4},
        ["sub_round:2"] = {num = 3, delayTime = 1300, intervalTime = 3900, resourceId = "100401", pathId = 2, deadGold = 4},
        ["sub_round:3"] = {num = 3, delayTime = 2600, intervalTime = 3900, resourceId = "100401", pathId = 31, deadGold = 4},
        ["sub_round:4"] = {num = 2, delayTime = 9000, intervalTime = 2700, resourceId = "100106", pathId = 1, deadGold = 3},
        ["sub_round:5"] = {num = 2, delayTime = 10350, intervalTime = 2700, resourceId = "100106", pathId = 2, deadGold = 3},
        ["sub_round:6"] = {num = 1, delayTime = 10800, intervalTime = 2700, resourceId = "100106", pathId = 31, deadGold = 3}
    },
    -- A Dripwax comes alone, with time to read his card
    ["round:2"] = {
        delayTime = 40000, award = 10, total = 3,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 1000, resourceId = "100303", pathId = 1, deadGold = 23},
        ["sub_round:2"] = {num = 1, delayTime = 11000, intervalTime = 5700, resourceId = "100303", pathId = 1, deadGold = 23},
        ["sub_round:3"] = {num = 1, delayTime = 13800, intervalTime = 5700, resourceId = "100303", pathId = 2, deadGold = 23}
    },
    -- Whoever reaches the eye from above has only steps to go
    ["round:3"] = {
        delayTime = 42000, award = 15, total = 4,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 6200, resourceId = "100409", pathId = 1, deadGold = 9},
        ["sub_round:2"] = {num = 3, delayTime = 3100, intervalTime = 6200, resourceId = "100409", pathId = 2, deadGold = 9},
        ["sub_round:3"] = {num = 2, delayTime = 6000, intervalTime = 5200, resourceId = "100206", pathId = 1, deadGold = 13},
        ["sub_round:4"] = {num = 2, delayTime = 8600, intervalTime = 5200, resourceId = "100206", pathId = 2, deadGold = 13}
    },
    ["round:4"] = {
        delayTime = 42000, award = 15, total = 5,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 5500, resourceId = "100206", pathId = 1, deadGold = 13},
        ["sub_round:2"] = {num = 2, delayTime = 1800, intervalTime = 5500, resourceId = "100206", pathId = 2, deadGold = 13},
        ["sub_round:3"] = {num = 2, delayTime = 3700, intervalTime = 5500, resourceId = "100206", pathId = 31, deadGold = 13},
        ["sub_round:4"] = {num = 2, delayTime = 6000, intervalTime = 5800, resourceId = "100201", pathId = 1, deadGold = 6},
        ["sub_round:5"] = {num = 1, delayTime = 8900, intervalTime = 5800, resourceId = "100201", pathId = 2, deadGold = 6}
    },
    -- In pairs, so that one sees the glass crack
    ["round:5"] = {
        delayTime = 46000, award = 30, total = 8,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 900, resourceId = "100412", pathId = 1, deadGold = 23},
        ["sub_round:2"] = {num = 1, delayTime = 500, intervalTime = 900, resourceId = "100412", pathId = 2, deadGold = 23},
        ["sub_round:3"] = {num = 1, delayTime = 7000, intervalTime = 900, resourceId = "100412", pathId = 1, deadGold = 23},
        ["sub_round:4"] = {num = 1, delayTime = 7500, intervalTime = 900, resourceId = "100412", pathId = 2, deadGold = 23},
        ["sub_round:5"] = {num = 1, delayTime = 14000, intervalTime = 900, resourceId = "100412", pathId = 1, deadGold = 23},
        ["sub_round:6"] = {num = 1, delayTime = 14500, intervalTime = 900, resourceId = "100412", pathId = 2, deadGold = 23},
        ["sub_round:7"] = {num = 1, delayTime = 21000, intervalTime = 900, resourceId = "100412", pathId = 1, deadGold = 23},
        ["sub_round:8"] = {num = 1, delayTime = 21500, intervalTime = 900, resourceId = "100412", pathId = 2, deadGold = 23}
    },
    -- Nothing but runners
    ["round:6"] = {
        delayTime = 40000, award = 20, total = 5,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 2800, resourceId = "100413", pathId = 1, deadGold = 9},
        ["sub_round:2"] = {num = 3, delayTime = 1400, intervalTime = 2800, resourceId = "100413", pathId = 2, deadGold = 9},
        ["sub_round:3"] = {num = 3, delayTime = 1800, intervalTime = 2800, resourceId = "100413", pathId = 31, deadGold = 9},
        ["sub_round:4"] = {num = 9, delayTime = 9000, intervalTime = 1100, resourceId = "100106", pathId = 1, deadGold = 3},
        ["sub_round:5"] = {num = 9, delayTime = 9550, intervalTime = 1100, resourceId = "100106", pathId = 31, deadGold = 3}
    },
    -- All under the road
    ["round:7"] = {
        delayTime = 42000, award = 20, total = 2,
        ["sub_round:1"] = {num = 6, delayTime = 0, intervalTime = 3400, resourceId = "100102", pathId = 1, deadGold = 11},
        ["sub_round:2"] = {num = 6, delayTime = 1700, intervalTime = 3400, resourceId = "100102", pathId = 2, deadGold = 11}
    },
    -- Shot down in the eye, their riders land at the foot of the portal
    ["round:8"] = {
        delayTime = 55300, award = 75, total = 7,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 11900, resourceId = "100203", pathId = 1, deadGold = 33},
        ["sub_round:2"] = {num = 1, delayTime = 5900, intervalTime = 11900, resourceId = "100203", pathId = 2, deadGold = 33},
        ["sub_round:3"] = {num = 4, delayTime = 4000, intervalTime = 3200, resourceId = "100401", pathId = 1, deadGold = 4},
        ["sub_round:4"] = {num = 3, delayTime = 5100, intervalTime = 3200, resourceId = "100401", pathId = 2, deadGold = 4},
        ["sub_round:5"] = {num = 3, delayTime = 6200, intervalTime = 3200, resourceId = "100401", pathId = 31, deadGold = 4},
        ["sub_round:6"] = {num = 7, delayTime = 14000, intervalTime = 2100, resourceId = "100412", pathId = 1, deadGold = 23},
        ["sub_round:7"] = {num = 7, delayTime = 15050, intervalTime = 2100, resourceId = "100412", pathId = 31, deadGold = 23}
    },
    -- The shell in front, the fire behind it
    ["round:9"] = {
        delayTime = 50000, award = 70, total = 6,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 9500, resourceId = "100407", pathId = 31, deadGold = 45},
        ["sub_round:2"] = {num = 1, delayTime = 4800, intervalTime = 9500, resourceId = "100407", pathId = 2, deadGold = 45},
        ["sub_round:3"] = {num = 2, delayTime = 6000, intervalTime = 6000, resourceId = "100303", pathId = 1, deadGold = 23},
        ["sub_round:4"] = {num = 2, delayTime = 9000, intervalTime = 6000, resourceId = "100303", pathId = 2, deadGold = 23},
        ["sub_round:5"] = {num = 3, delayTime = 6000, intervalTime = 3000, resourceId = "100407", pathId = 31, deadGold = 45},
        ["sub_round:6"] = {num = 3, delayTime = 7500, intervalTime = 3000, resourceId = "100407", pathId = 2, deadGold = 45}
    },
    ["round:10"] = {
        delayTime = 48000, award = 40, total = 4,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 4200, resourceId = "100412", pathId = 1, deadGold = 23},
        ["sub_round:2"] = {num = 4, delayTime = 2100, intervalTime = 4200, resourceId = "100412", pathId = 2, deadGold = 23},
        ["sub_round:3"] = {num = 5, delayTime = 10000, intervalTime = 2800, resourceId = "100409", pathId = 31, deadGold = 9},
        ["sub_round:4"] = {num = 4, delayTime = 11400, intervalTime = 2800, resourceId = "100409", pathId = 2, deadGold = 9}
    },
    ["round:11"] = {
        delayTime = 64000, award = 230, total = 5,
        ["sub_round:1"] = {num = 6, delayTime = 0, intervalTime = 4800, resourceId = "100411", pathId = 1, deadGold = 31},
        ["sub_round:2"] = {num = 6, delayTime = 3600, intervalTime = 4800, resourceId = "100411", pathId = 2, deadGold = 31},
        ["sub_round:3"] = {num = 20, delayTime = 6000, intervalTime = 2100, resourceId = "100412", pathId = 1, deadGold = 23},
        ["sub_round:4"] = {num = 20, delayTime = 7050, intervalTime = 2100, resourceId = "100412", pathId = 31, deadGold = 23},
        ["sub_round:5"] = {num = 5, delayTime = 5000, intervalTime = 7000, resourceId = "100407", pathId = 2, deadGold = 45}
    },
    -- Everybody. Then the road falls quiet, and they come who have overslept
    ["round:12"] = {
        delayTime = 63000, award = 120, total = 14,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 10300, resourceId = "100407", pathId = 31, deadGold = 45},
        ["sub_round:2"] = {num = 1, delayTime = 5200, intervalTime = 10300, resourceId = "100407", pathId = 2, deadGold = 45},
        ["sub_round:3"] = {num = 3, delayTime = 3000, intervalTime = 5200, resourceId = "100412", pathId = 2, deadGold = 23},
        ["sub_round:4"] = {num = 2, delayTime = 5600, intervalTime = 5200, resourceId = "100412", pathId = 31, deadGold = 23},
        ["sub_round:5"] = {num = 3, delayTime = 6000, intervalTime = 5200, resourceId = "100303", pathId = 1, deadGold = 23},
        ["sub_round:6"] = {num = 2, delayTime = 8600, intervalTime = 5200, resourceId = "100303", pathId = 31, deadGold = 23},
        ["sub_round:7"] = {num = 1, delayTime = 15900, intervalTime = 7700, resourceId = "100203", pathId = 2, deadGold = 33},
        ["sub_round:8"] = {num = 3, delayTime = 38000, intervalTime = 1500, resourceId = "100413", pathId = 1, deadGold = 9},
        ["sub_round:9"] = {num = 2, delayTime = 38750, intervalTime = 1500, resourceId = "100413", pathId = 2, deadGold = 9},
        ["sub_round:10"] = {num = 2, delayTime = 39000, intervalTime = 1500, resourceId = "100413", pathId = 31, deadGold = 9},
        ["sub_round:11"] = {num = 7, delayTime = 38200, intervalTime = 1100, resourceId = "100106", pathId = 31, deadGold = 3},
        ["sub_round:12"] = {num = 6, delayTime = 38750, intervalTime = 1100, resourceId = "100106", pathId = 2, deadGold = 3},
        ["sub_round:13"] = {num = 4, delayTime = 6000, intervalTime = 3000, resourceId = "100407", pathId = 31, deadGold = 45},
        ["sub_round:14"] = {num = 4, delayTime = 7500, intervalTime = 3000, resourceId = "100407", pathId = 2, deadGold = 45}
    }
}

return monster

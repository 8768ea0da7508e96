
------------ WAVES A0006 ------------

-- deadGold, award and heroUpLevelLimit are written by scripts/balance.
local monster = {}

monster.objects = {
    total = 10,
    heroUpLevelLimit = {380, 570, 850, 1280}, heroAddExp = 2, addMonsterHp = {130, 138},
    -- One way in
    ["round:1"] = {
        delayTime = 46000, award = 0, total = 5,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 4500, resourceId = "100401", pathId = 1, deadGold = 7},
        ["sub_round:2"] = {num = 4, delayTime = 300, intervalTime = 4500, resourceId = "100401", pathId = 3, deadGold = 7},
        ["sub_round:3"] = {num = 4, delayTime = 600, intervalTime = 4500, resourceId = "100401", pathId = 5, deadGold = 7},
        ["sub_round:4"] = {num = 3, delayTime = 20000, intervalTime = 2000, resourceId = "100106", pathId = 3, deadGold = 5},
        ["sub_round:5"] = {num = 3, delayTime = 21000, intervalTime = 2000, resourceId = "100106", pathId = 5, deadGold = 5}
    },
    -- The other one
    ["round:2"] = {
        delayTime = 48000, award = 30, total = 4,
        ["sub_round:1"] = {num = 5, delayTime = 0, intervalTime = 4500, resourceId = "100302", pathId = 2, deadGold = 24},
        ["sub_round:2"] = {num = 5, delayTime = 16000, intervalTime = 2600, resourceId = "100106", pathId = 2, deadGold = 5},
        ["sub_round:3"] = {num = 5, delayTime = 16300, intervalTime = 2600, resourceId = "100106", pathId = 4, deadGold = 5},
        ["sub_round:4"] = {num = 5, delayTime = 16600, intervalTime = 2600, resourceId = "100106", pathId = 6, deadGold = 5}
    },
    -- Both: ranks meet pots at the crossing
    ["round:3"] = {
        delayTime = 50000, award = 45, total = 5,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 7000, resourceId = "100206", pathId = 1, deadGold = 20},
        ["sub_round:2"] = {num = 3, delayTime = 300, intervalTime = 7000, resourceId = "100206", pathId = 3, deadGold = 20},
        ["sub_round:3"] = {num = 3, delayTime = 600, intervalTime = 7000, resourceId = "100206", pathId = 5, deadGold = 20},
        ["sub_round:4"] = {num = 5, delayTime = 4000, intervalTime = 4500, resourceId = "100402", pathId = 2, deadGold = 11},
        ["sub_round:5"] = {num = 5, delayTime = 4300, intervalTime = 4500, resourceId = "100402", pathId = 4, deadGold = 11}
    },
    -- Snapscales shut when they are shot at
    ["round:4"] = {
        delayTime = 54000, award = 35, total = 4,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 9000, resourceId = "100407", pathId = 1, deadGold = 68},
        ["sub_round:2"] = {num = 5, delayTime = 14000, intervalTime = 5100, resourceId = "100401", pathId = 2, deadGold = 7},
        ["sub_round:3"] = {num = 4, delayTime = 15700, intervalTime = 5100, resourceId = "100401", pathId = 4, deadGold = 7},
        ["sub_round:4"] = {num = 4, delayTime = 17400, intervalTime = 5100, resourceId = "100401", pathId = 6, deadGold = 7}
    },
    -- Light from one side, shadows from the other
    ["round:5"] = {
        delayTime = 50000, award = 20, total = 5,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 6000, resourceId = "100409", pathId = 2, deadGold = 14},
        ["sub_round:2"] = {num = 1, delayTime = 300, intervalTime = 6000, resourceId = "100409", pathId = 4, deadGold = 14},
        ["sub_round:3"] = {num = 1, delayTime = 6600, intervalTime = 6000, resourceId = "100409", pathId = 6, deadGold = 14},
        ["sub_round:4"] = {num = 3, delayTime = 4000, intervalTime = 6000, resourceId = "100202", pathId = 1, deadGold = 15},
        ["sub_round:5"] = {num = 3, delayTime = 4300, intervalTime = 6000, resourceId = "100202", pathId = 5, deadGold = 15}
    },
    -- Mounts above, moles below
    ["round:6"] = {
        delayTime = 56750, award = 55, total = 8,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 8000, resourceId = "100411", pathId = 2, deadGold = 48},
        ["sub_round:2"] = {num = 2, delayTime = 4000, intervalTime = 6000, resourceId = "100102", pathId = 1, deadGold = 16},
        ["sub_round:3"] = {num = 2, delayTime = 7000, intervalTime = 6000, resourceId = "100102", pathId = 3, deadGold = 16},
        ["sub_round:4"] = {num = 3, delayTime = 27000, intervalTime = 5100, resourceId = "100106", pathId = 2, deadGold = 5},
        ["sub_round:5"] = {num = 2, delayTime = 28700, intervalTime = 5100, resourceId = "100106", pathId = 4, deadGold = 5},
        ["sub_round:6"] = {num = 2, delayTime = 30400, intervalTime = 5100, resourceId = "100106", pathId = 6, deadGold = 5},
        ["sub_round:7"] = {num = 3, delayTime = 14000, intervalTime = 8000, resourceId = "100302", pathId = 2, deadGold = 24},
        ["sub_round:8"] = {num = 2, delayTime = 18000, intervalTime = 8000, resourceId = "100302", pathId = 6, deadGold = 24}
    },
    -- Three that shut
    ["round:7"] = {
        delayTime = 54000, award = 90, total = 8,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 9000, resourceId = "100407", pathId = 2, deadGold = 68},
        ["sub_round:2"] = {num = 4, delayTime = 4000, intervalTime = 6400, resourceId = "100302", pathId = 1, deadGold = 24},
        ["sub_round:3"] = {num = 4, delayTime = 7200, intervalTime = 6400, resourceId = "100302", pathId = 5, deadGold = 24},
        ["sub_round:4"] = {num = 4, delayTime = 20000, intervalTime = 4800, resourceId = "100401", pathId = 2, deadGold = 7},
        ["sub_round:5"] = {num = 4, delayTime = 21600, intervalTime = 4800, resourceId = "100401", pathId = 4, deadGold = 7},
        ["sub_round:6"] = {num = 4, delayTime = 23200, intervalTime = 4800, resourceId = "100401", pathId = 6, deadGold = 7},
        ["sub_round:7"] = {num = 2, delayTime = 6000, intervalTime = 8000, resourceId = "100407", pathId = 1, deadGold = 68},
        ["sub_round:8"] = {num = 1, delayTime = 10000, intervalTime = 8000, resourceId = "100407", pathId = 3, deadGold = 68}
    },
    -- A late breakfast
    ["round:8"] = {
        delayTime = 58900, award = 80, total = 7,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 5400, resourceId = "100301", pathId = 1, deadGold = 7},
        ["sub_round:2"] = {num = 3, delayTime = 1800, intervalTime = 5400, resourceId = "100301", pathId = 3, deadGold = 7},
        ["sub_round:3"] = {num = 3, delayTime = 3600, intervalTime = 5400, resourceId = "100301", pathId = 5, deadGold = 7},
        ["sub_round:4"] = {num = 5, delayTime = 6000, intervalTime = 6000, resourceId = "100411", pathId = 2, deadGold = 48},
        ["sub_round:5"] = {num = 4, delayTime = 9000, intervalTime = 6000, resourceId = "100411", pathId = 6, deadGold = 48},
        ["sub_round:6"] = {num = 5, delayTime = 24000, intervalTime = 2600, resourceId = "100106", pathId = 1, deadGold = 5},
        ["sub_round:7"] = {num = 4, delayTime = 25300, intervalTime = 2600, resourceId = "100106", pathId = 5, deadGold = 5}
    },
    -- Three that shut, a squadron on the other road, and its mounts
    ["round:9"] = {
        delayTime = 64000, award = 145, total = 8,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 3000, resourceId = "100409", pathId = 4, deadGold = 14},
        ["sub_round:2"] = {num = 4, delayTime = 2000, intervalTime = 7000, resourceId = "100407", pathId = 1, deadGold = 68},
        ["sub_round:3"] = {num = 2, delayTime = 6000, intervalTime = 10000, resourceId = "100202", pathId = 3, deadGold = 15},
        ["sub_round:4"] = {num = 2, delayTime = 11000, intervalTime = 10000, resourceId = "100202", pathId = 5, deadGold = 15},
        ["sub_round:5"] = {num = 4, delayTime = 10000, intervalTime = 4800, resourceId = "100302", pathId = 2, deadGold = 24},
        ["sub_round:6"] = {num = 4, delayTime = 12400, intervalTime = 4800, resourceId = "100302", pathId = 6, deadGold = 24},
        ["sub_round:7"] = {num = 4, delayTime = 22000, intervalTime = 6000, resourceId = "100411", pathId = 2, deadGold = 48},
        ["sub_round:8"] = {num = 4, delayTime = 25000, intervalTime = 6000, resourceId = "100411", pathId = 6, deadGold = 48}
    },
    -- All mounts, until the Ancient Behemoth comes to see who makes such a noise
    ["round:10"] = {
        delayTime = 72000, award = 245, total = 7,
        ["sub_round:1"] = {num = 6, delayTime = 0, intervalTime = 3000, resourceId = "100409", pathId = 4, deadGold = 14},
        ["sub_round:2"] = {num = 1, delayTime = 4000, intervalTime = 1000, resourceId = "100501", pathId = 1, deadGold = 496},
        ["sub_round:3"] = {num = 7, delayTime = 8000, intervalTime = 6000, resourceId = "100411", pathId = 2, deadGold = 48},
        ["sub_round:4"] = {num = 7, delayTime = 11000, intervalTime = 6000, resourceId = "100411", pathId = 6, deadGold = 48},
        ["sub_round:5"] = {num = 3, delayTime = 34000, intervalTime = 6000, resourceId = "100407", pathId = 1, deadGold = 68},
        ["sub_round:6"] = {num = 4, delayTime = 50000, intervalTime = 5200, resourceId = "100302", pathId = 2, deadGold = 24},
        ["sub_round:7"] = {num = 3, delayTime = 52600, intervalTime = 5200, resourceId = "100302", pathId = 6, deadGold = 24}
    }
}

return monster

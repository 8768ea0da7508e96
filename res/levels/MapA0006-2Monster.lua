
------------ WAVES A0006 ------------

-- deadGold, award and heroUpLevelLimit are written by scripts/balance.
local monster = {}

monster.objects = {
    total = 8,
    heroUpLevelLimit = {230, 350, 520, 780}, heroAddExp = 2, addMonsterHp = {100, 130},
    -- Well spaced: nobody holds them up
    ["round:1"] = {
        delayTime = 46000, award = 0, total = 5,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 5000, resourceId = "100401", pathId = 1, deadGold = 7},
        ["sub_round:2"] = {num = 3, delayTime = 300, intervalTime = 5000, resourceId = "100401", pathId = 3, deadGold = 7},
        ["sub_round:3"] = {num = 3, delayTime = 600, intervalTime = 5000, resourceId = "100401", pathId = 5, deadGold = 7},
        ["sub_round:4"] = {num = 2, delayTime = 16000, intervalTime = 4000, resourceId = "100106", pathId = 4, deadGold = 5},
        ["sub_round:5"] = {num = 2, delayTime = 16300, intervalTime = 4000, resourceId = "100106", pathId = 6, deadGold = 5}
    },
    -- Now from the other side
    ["round:2"] = {
        delayTime = 46000, award = 20, total = 6,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 7000, resourceId = "100402", pathId = 2, deadGold = 11},
        ["sub_round:2"] = {num = 3, delayTime = 300, intervalTime = 7000, resourceId = "100402", pathId = 4, deadGold = 11},
        ["sub_round:3"] = {num = 3, delayTime = 600, intervalTime = 7000, resourceId = "100402", pathId = 6, deadGold = 11},
        ["sub_round:4"] = {num = 3, delayTime = 12000, intervalTime = 5000, resourceId = "100106", pathId = 1, deadGold = 5},
        ["sub_round:5"] = {num = 3, delayTime = 12300, intervalTime = 5000, resourceId = "100106", pathId = 3, deadGold = 5},
        ["sub_round:6"] = {num = 3, delayTime = 12600, intervalTime = 5000, resourceId = "100106", pathId = 5, deadGold = 5}
    },
    -- Ranks
    ["round:3"] = {
        delayTime = 48000, award = 50, total = 6,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 6000, resourceId = "100206", pathId = 1, deadGold = 20},
        ["sub_round:2"] = {num = 4, delayTime = 300, intervalTime = 6000, resourceId = "100206", pathId = 3, deadGold = 20},
        ["sub_round:3"] = {num = 4, delayTime = 600, intervalTime = 6000, resourceId = "100206", pathId = 5, deadGold = 20},
        ["sub_round:4"] = {num = 4, delayTime = 8000, intervalTime = 5000, resourceId = "100401", pathId = 2, deadGold = 7},
        ["sub_round:5"] = {num = 4, delayTime = 8300, intervalTime = 5000, resourceId = "100401", pathId = 4, deadGold = 7},
        ["sub_round:6"] = {num = 4, delayTime = 8600, intervalTime = 5000, resourceId = "100401", pathId = 6, deadGold = 7}
    },
    -- Lances past the bed
    ["round:4"] = {
        delayTime = 52000, award = 45, total = 4,
        ["sub_round:1"] = {num = 6, delayTime = 0, intervalTime = 4500, resourceId = "100302", pathId = 2, deadGold = 24},
        ["sub_round:2"] = {num = 7, delayTime = 6000, intervalTime = 4000, resourceId = "100401", pathId = 1, deadGold = 7},
        ["sub_round:3"] = {num = 7, delayTime = 6300, intervalTime = 4000, resourceId = "100401", pathId = 3, deadGold = 7},
        ["sub_round:4"] = {num = 7, delayTime = 6600, intervalTime = 4000, resourceId = "100401", pathId = 5, deadGold = 7}
    },
    -- Nobody there whom they could burn
    ["round:5"] = {
        delayTime = 52000, award = 65, total = 5,
        ["sub_round:1"] = {num = 7, delayTime = 0, intervalTime = 4500, resourceId = "100202", pathId = 1, deadGold = 15},
        ["sub_round:2"] = {num = 7, delayTime = 300, intervalTime = 4500, resourceId = "100202", pathId = 5, deadGold = 15},
        ["sub_round:3"] = {num = 7, delayTime = 6000, intervalTime = 4000, resourceId = "100402", pathId = 2, deadGold = 11},
        ["sub_round:4"] = {num = 7, delayTime = 6300, intervalTime = 4000, resourceId = "100402", pathId = 4, deadGold = 11},
        ["sub_round:5"] = {num = 7, delayTime = 6600, intervalTime = 4000, resourceId = "100402", pathId = 6, deadGold = 11}
    },
    -- Mounts, and ears behind them
    ["round:6"] = {
        delayTime = 54000, award = 45, total = 4,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 8000, resourceId = "100411", pathId = 2, deadGold = 48},
        ["sub_round:2"] = {num = 8, delayTime = 8000, intervalTime = 3000, resourceId = "100106", pathId = 1, deadGold = 5},
        ["sub_round:3"] = {num = 8, delayTime = 8300, intervalTime = 3000, resourceId = "100106", pathId = 3, deadGold = 5},
        ["sub_round:4"] = {num = 8, delayTime = 8600, intervalTime = 3000, resourceId = "100106", pathId = 5, deadGold = 5}
    },
    -- Breakfast with an escort
    ["round:7"] = {
        delayTime = 56000, award = 120, total = 5,
        ["sub_round:1"] = {num = 9, delayTime = 0, intervalTime = 3600, resourceId = "100403", pathId = 2, deadGold = 22},
        ["sub_round:2"] = {num = 9, delayTime = 300, intervalTime = 3600, resourceId = "100403", pathId = 6, deadGold = 22},
        ["sub_round:3"] = {num = 7, delayTime = 6000, intervalTime = 4000, resourceId = "100206", pathId = 1, deadGold = 20},
        ["sub_round:4"] = {num = 7, delayTime = 6300, intervalTime = 4000, resourceId = "100206", pathId = 3, deadGold = 20},
        ["sub_round:5"] = {num = 7, delayTime = 6600, intervalTime = 4000, resourceId = "100206", pathId = 5, deadGold = 20}
    },
    -- Five that shut
    ["round:8"] = {
        delayTime = 64000, award = 145, total = 10,
        ["sub_round:1"] = {num = 5, delayTime = 0, intervalTime = 8000, resourceId = "100407", pathId = 1, deadGold = 68},
        ["sub_round:2"] = {num = 6, delayTime = 4000, intervalTime = 5000, resourceId = "100206", pathId = 2, deadGold = 20},
        ["sub_round:3"] = {num = 6, delayTime = 5667, intervalTime = 5000, resourceId = "100206", pathId = 4, deadGold = 20},
        ["sub_round:4"] = {num = 6, delayTime = 7333, intervalTime = 5000, resourceId = "100206", pathId = 6, deadGold = 20},
        ["sub_round:5"] = {num = 5, delayTime = 14000, intervalTime = 6000, resourceId = "100401", pathId = 1, deadGold = 7},
        ["sub_round:6"] = {num = 5, delayTime = 16000, intervalTime = 6000, resourceId = "100401", pathId = 3, deadGold = 7},
        ["sub_round:7"] = {num = 4, delayTime = 18000, intervalTime = 6000, resourceId = "100401", pathId = 5, deadGold = 7},
        ["sub_round:8"] = {num = 3, delayTime = 16000, intervalTime = 10000, resourceId = "100403", pathId = 1, deadGold = 22},
        ["sub_round:9"] = {num = 3, delayTime = 19333, intervalTime = 10000, resourceId = "100403", pathId = 3, deadGold = 22},
        ["sub_round:10"] = {num = 2, delayTime = 22667, intervalTime = 10000, resourceId = "100403", pathId = 5, deadGold = 22}
    }
}

return monster


------------ WAVES A0013 ------------

local monster = {}

monster.objects = {
    total = 12,
    heroUpLevelLimit = {80, 120, 190, 280, 420, 630, 950}, heroAddExp = 2, addMonsterHp = {198, 211},
    -- Slow ones first, so that everybody sees the trick with the doors
    ["round:1"] = {
        delayTime = 46000, award = 0, total = 5,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 10000, resourceId = "100402", pathId = 1, deadGold = 7},
        ["sub_round:2"] = {num = 2, delayTime = 5000, intervalTime = 10000, resourceId = "100402", pathId = 2, deadGold = 7},
        ["sub_round:3"] = {num = 1, delayTime = 19000, intervalTime = 1200, resourceId = "100401", pathId = 51, deadGold = 5},
        ["sub_round:4"] = {num = 1, delayTime = 19400, intervalTime = 1200, resourceId = "100401", pathId = 1, deadGold = 5},
        ["sub_round:5"] = {num = 1, delayTime = 19800, intervalTime = 1200, resourceId = "100401", pathId = 2, deadGold = 5}
    },
    ["round:2"] = {
        delayTime = 46000, award = 10, total = 8,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 1600, resourceId = "100106", pathId = 51, deadGold = 3},
        ["sub_round:2"] = {num = 2, delayTime = 400, intervalTime = 1600, resourceId = "100106", pathId = 1, deadGold = 3},
        ["sub_round:3"] = {num = 1, delayTime = 800, intervalTime = 1600, resourceId = "100106", pathId = 2, deadGold = 3},
        ["sub_round:4"] = {num = 1, delayTime = 1200, intervalTime = 1600, resourceId = "100106", pathId = 52, deadGold = 3},
        ["sub_round:5"] = {num = 2, delayTime = 12000, intervalTime = 4500, resourceId = "100206", pathId = 1, deadGold = 13},
        ["sub_round:6"] = {num = 1, delayTime = 14250, intervalTime = 4500, resourceId = "100206", pathId = 2, deadGold = 13},
        ["sub_round:7"] = {num = 2, delayTime = 21000, intervalTime = 1800, resourceId = "100106", pathId = 51, deadGold = 3},
        ["sub_round:8"] = {num = 1, delayTime = 21900, intervalTime = 1800, resourceId = "100106", pathId = 52, deadGold = 3}
    },
    -- Wings do not help: they use the doors, too
    ["round:3"] = {
        delayTime = 48000, award = 15, total = 6,
        ["sub_round:1"] = {num = 8, delayTime = 0, intervalTime = 1200, resourceId = "100301", pathId = 51, deadGold = 4},
        ["sub_round:2"] = {num = 8, delayTime = 600, intervalTime = 1200, resourceId = "100301", pathId = 52, deadGold = 4},
        ["sub_round:3"] = {num = 2, delayTime = 10000, intervalTime = 6700, resourceId = "100201", pathId = 1, deadGold = 6},
        ["sub_round:4"] = {num = 2, delayTime = 13350, intervalTime = 6700, resourceId = "100201", pathId = 2, deadGold = 6},
        ["sub_round:5"] = {num = 3, delayTime = 21000, intervalTime = 1500, resourceId = "100301", pathId = 1, deadGold = 4},
        ["sub_round:6"] = {num = 3, delayTime = 21750, intervalTime = 1500, resourceId = "100301", pathId = 2, deadGold = 4}
    },
    -- Its horns do not fit through a door, so it walks round
    ["round:4"] = {
        delayTime = 50000, award = 25, total = 5,
        ["sub_round:1"] = {num = 1, delayTime = 4000, intervalTime = 1000, resourceId = "100414", pathId = 4, deadGold = 109},
        ["sub_round:2"] = {num = 2, delayTime = 0, intervalTime = 7500, resourceId = "100401", pathId = 1, deadGold = 5},
        ["sub_round:3"] = {num = 1, delayTime = 3750, intervalTime = 7500, resourceId = "100401", pathId = 2, deadGold = 5},
        ["sub_round:4"] = {num = 2, delayTime = 14000, intervalTime = 7500, resourceId = "100206", pathId = 1, deadGold = 13},
        ["sub_round:5"] = {num = 1, delayTime = 17750, intervalTime = 7500, resourceId = "100206", pathId = 2, deadGold = 13}
    },
    ["round:5"] = {
        delayTime = 46000, award = 20, total = 4,
        ["sub_round:1"] = {num = 5, delayTime = 0, intervalTime = 1600, resourceId = "100409", pathId = 51, deadGold = 10},
        ["sub_round:2"] = {num = 5, delayTime = 800, intervalTime = 1600, resourceId = "100409", pathId = 52, deadGold = 10},
        ["sub_round:3"] = {num = 3, delayTime = 8000, intervalTime = 5600, resourceId = "100402", pathId = 1, deadGold = 7},
        ["sub_round:4"] = {num = 3, delayTime = 10800, intervalTime = 5600, resourceId = "100402", pathId = 2, deadGold = 7}
    },
    -- Out of the left door, without having gone in anywhere
    ["round:6"] = {
        delayTime = 50000, award = 20, total = 4,
        ["sub_round:1"] = {num = 4, delayTime = 6000, intervalTime = 2000, resourceId = "100413", pathId = 3, deadGold = 9},
        ["sub_round:2"] = {num = 2, delayTime = 0, intervalTime = 6700, resourceId = "100403", pathId = 1, deadGold = 15},
        ["sub_round:3"] = {num = 2, delayTime = 3350, intervalTime = 6700, resourceId = "100403", pathId = 2, deadGold = 15},
        ["sub_round:4"] = {num = 5, delayTime = 20000, intervalTime = 1500, resourceId = "100413", pathId = 3, deadGold = 9}
    },
    -- Fungus Cooks feed those in front of them
    ["round:7"] = {
        delayTime = 62000, award = 65, total = 6,
        ["sub_round:1"] = {num = 5, delayTime = 0, intervalTime = 2500, resourceId = "100402", pathId = 51, deadGold = 7},
        ["sub_round:2"] = {num = 4, delayTime = 1250, intervalTime = 2500, resourceId = "100402", pathId = 52, deadGold = 7},
        ["sub_round:3"] = {num = 1, delayTime = 7000, intervalTime = 500, resourceId = "100408", pathId = 1, deadGold = 35},
        ["sub_round:4"] = {num = 1, delayTime = 22000, intervalTime = 1000, resourceId = "100408", pathId = 1, deadGold = 35},
        ["sub_round:5"] = {num = 5, delayTime = 16000, intervalTime = 6500, resourceId = "100411", pathId = 51, deadGold = 32},
        ["sub_round:6"] = {num = 4, delayTime = 19250, intervalTime = 6500, resourceId = "100411", pathId = 52, deadGold = 32}
    },
    ["round:8"] = {
        delayTime = 54000, award = 40, total = 5,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 8600, resourceId = "100413", pathId = 51, deadGold = 9},
        ["sub_round:2"] = {num = 3, delayTime = 4300, intervalTime = 8600, resourceId = "100413", pathId = 52, deadGold = 9},
        ["sub_round:3"] = {num = 3, delayTime = 14000, intervalTime = 6800, resourceId = "100206", pathId = 51, deadGold = 13},
        ["sub_round:4"] = {num = 3, delayTime = 17400, intervalTime = 6800, resourceId = "100206", pathId = 52, deadGold = 13},
        ["sub_round:5"] = {num = 3, delayTime = 12000, intervalTime = 6750, resourceId = "100407", pathId = 1, deadGold = 46}
    },
    ["round:9"] = {
        delayTime = 48000, award = 20, total = 6,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 7000, resourceId = "100202", pathId = 1, deadGold = 10},
        ["sub_round:2"] = {num = 2, delayTime = 3500, intervalTime = 7000, resourceId = "100202", pathId = 2, deadGold = 10},
        ["sub_round:3"] = {num = 4, delayTime = 12000, intervalTime = 1500, resourceId = "100301", pathId = 51, deadGold = 4},
        ["sub_round:4"] = {num = 4, delayTime = 12750, intervalTime = 1500, resourceId = "100301", pathId = 52, deadGold = 4},
        ["sub_round:5"] = {num = 3, delayTime = 16000, intervalTime = 4000, resourceId = "100206", pathId = 51, deadGold = 13},
        ["sub_round:6"] = {num = 3, delayTime = 18000, intervalTime = 4000, resourceId = "100206", pathId = 52, deadGold = 13}
    },
    -- Two sets of horns
    ["round:10"] = {
        delayTime = 56000, award = 35, total = 4,
        ["sub_round:1"] = {num = 1, delayTime = 6000, intervalTime = 8000, resourceId = "100414", pathId = 4, deadGold = 109},
        ["sub_round:2"] = {num = 2, delayTime = 0, intervalTime = 8000, resourceId = "100408", pathId = 1, deadGold = 35},
        ["sub_round:3"] = {num = 11, delayTime = 14000, intervalTime = 1600, resourceId = "100106", pathId = 51, deadGold = 3},
        ["sub_round:4"] = {num = 11, delayTime = 14800, intervalTime = 1600, resourceId = "100106", pathId = 52, deadGold = 3}
    },
    ["round:11"] = {
        delayTime = 70000, award = 110, total = 6,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 7000, resourceId = "100203", pathId = 1, deadGold = 33},
        ["sub_round:2"] = {num = 1, delayTime = 3500, intervalTime = 7000, resourceId = "100203", pathId = 2, deadGold = 33},
        ["sub_round:3"] = {num = 1, delayTime = 12000, intervalTime = 9000, resourceId = "100103", pathId = 1, deadGold = 50},
        ["sub_round:4"] = {num = 1, delayTime = 18000, intervalTime = 500, resourceId = "100407", pathId = 51, deadGold = 46},
        ["sub_round:5"] = {num = 9, delayTime = 2000, intervalTime = 5600, resourceId = "100411", pathId = 51, deadGold = 32},
        ["sub_round:6"] = {num = 9, delayTime = 4800, intervalTime = 5600, resourceId = "100411", pathId = 52, deadGold = 32}
    },
    -- Ears first, saddles and scales behind them, and lances out of the left door
    ["round:12"] = {
        delayTime = 60000, award = 95, total = 5,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 5500, resourceId = "100413", pathId = 51, deadGold = 9},
        ["sub_round:2"] = {num = 4, delayTime = 12000, intervalTime = 3500, resourceId = "100302", pathId = 3, deadGold = 16},
        ["sub_round:3"] = {num = 4, delayTime = 20000, intervalTime = 13800, resourceId = "100407", pathId = 51, deadGold = 46},
        ["sub_round:4"] = {num = 7, delayTime = 18000, intervalTime = 7200, resourceId = "100407", pathId = 52, deadGold = 46},
        ["sub_round:5"] = {num = 4, delayTime = 600, intervalTime = 5500, resourceId = "100413", pathId = 52, deadGold = 9}
    }
}

return monster


------------ WAVES A0013 ------------

local monster = {}

monster.objects = {
    total = 12,
    heroUpLevelLimit = {140, 210, 320, 470, 710, 1070, 1600}, heroAddExp = 2, addMonsterHp = {136, 140},
    -- Slow ones first, so that everybody sees the trick with the doors
    ["round:1"] = {
        delayTime = 46000, award = 0, total = 6,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 6000, resourceId = "100402", pathId = 1, deadGold = 5},
        ["sub_round:2"] = {num = 3, delayTime = 250, intervalTime = 6000, resourceId = "100402", pathId = 2, deadGold = 5},
        ["sub_round:3"] = {num = 1, delayTime = 19000, intervalTime = 1000, resourceId = "100401", pathId = 51, deadGold = 3},
        ["sub_round:4"] = {num = 1, delayTime = 19250, intervalTime = 1000, resourceId = "100401", pathId = 1, deadGold = 3},
        ["sub_round:5"] = {num = 1, delayTime = 19000, intervalTime = 1000, resourceId = "100401", pathId = 2, deadGold = 3},
        ["sub_round:6"] = {num = 1, delayTime = 19250, intervalTime = 1000, resourceId = "100401", pathId = 52, deadGold = 3}
    },
    ["round:2"] = {
        delayTime = 46000, award = 10, total = 8,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 1200, resourceId = "100106", pathId = 51, deadGold = 2},
        ["sub_round:2"] = {num = 2, delayTime = 250, intervalTime = 1200, resourceId = "100106", pathId = 1, deadGold = 2},
        ["sub_round:3"] = {num = 2, delayTime = 0, intervalTime = 1200, resourceId = "100106", pathId = 2, deadGold = 2},
        ["sub_round:4"] = {num = 2, delayTime = 250, intervalTime = 1200, resourceId = "100106", pathId = 52, deadGold = 2},
        ["sub_round:5"] = {num = 2, delayTime = 12000, intervalTime = 3000, resourceId = "100206", pathId = 1, deadGold = 10},
        ["sub_round:6"] = {num = 2, delayTime = 13500, intervalTime = 3000, resourceId = "100206", pathId = 2, deadGold = 10},
        ["sub_round:7"] = {num = 2, delayTime = 21000, intervalTime = 1200, resourceId = "100106", pathId = 51, deadGold = 2},
        ["sub_round:8"] = {num = 2, delayTime = 21600, intervalTime = 1200, resourceId = "100106", pathId = 52, deadGold = 2}
    },
    -- Wings do not help: they use the doors, too
    ["round:3"] = {
        delayTime = 48000, award = 15, total = 6,
        ["sub_round:1"] = {num = 8, delayTime = 0, intervalTime = 1200, resourceId = "100301", pathId = 51, deadGold = 3},
        ["sub_round:2"] = {num = 8, delayTime = 600, intervalTime = 1200, resourceId = "100301", pathId = 52, deadGold = 3},
        ["sub_round:3"] = {num = 3, delayTime = 10000, intervalTime = 4000, resourceId = "100201", pathId = 1, deadGold = 4},
        ["sub_round:4"] = {num = 3, delayTime = 10250, intervalTime = 4000, resourceId = "100201", pathId = 2, deadGold = 4},
        ["sub_round:5"] = {num = 3, delayTime = 21000, intervalTime = 1500, resourceId = "100301", pathId = 1, deadGold = 3},
        ["sub_round:6"] = {num = 3, delayTime = 21750, intervalTime = 1500, resourceId = "100301", pathId = 2, deadGold = 3}
    },
    -- Its horns do not fit through a door, so it walks round
    ["round:4"] = {
        delayTime = 50000, award = 20, total = 5,
        ["sub_round:1"] = {num = 1, delayTime = 4000, intervalTime = 1000, resourceId = "100414", pathId = 4, deadGold = 78},
        ["sub_round:2"] = {num = 2, delayTime = 0, intervalTime = 5000, resourceId = "100401", pathId = 1, deadGold = 3},
        ["sub_round:3"] = {num = 2, delayTime = 250, intervalTime = 5000, resourceId = "100401", pathId = 2, deadGold = 3},
        ["sub_round:4"] = {num = 2, delayTime = 14000, intervalTime = 5000, resourceId = "100206", pathId = 1, deadGold = 10},
        ["sub_round:5"] = {num = 2, delayTime = 14250, intervalTime = 5000, resourceId = "100206", pathId = 2, deadGold = 10}
    },
    ["round:5"] = {
        delayTime = 46000, award = 15, total = 4,
        ["sub_round:1"] = {num = 5, delayTime = 0, intervalTime = 1600, resourceId = "100409", pathId = 51, deadGold = 7},
        ["sub_round:2"] = {num = 5, delayTime = 800, intervalTime = 1600, resourceId = "100409", pathId = 52, deadGold = 7},
        ["sub_round:3"] = {num = 4, delayTime = 8000, intervalTime = 4000, resourceId = "100402", pathId = 1, deadGold = 5},
        ["sub_round:4"] = {num = 4, delayTime = 8250, intervalTime = 4000, resourceId = "100402", pathId = 2, deadGold = 5}
    },
    -- Out of the left door, without having gone in anywhere
    ["round:6"] = {
        delayTime = 50000, award = 20, total = 4,
        ["sub_round:1"] = {num = 5, delayTime = 6000, intervalTime = 1500, resourceId = "100413", pathId = 3, deadGold = 7},
        ["sub_round:2"] = {num = 3, delayTime = 0, intervalTime = 4000, resourceId = "100403", pathId = 1, deadGold = 11},
        ["sub_round:3"] = {num = 3, delayTime = 250, intervalTime = 4000, resourceId = "100403", pathId = 2, deadGold = 11},
        ["sub_round:4"] = {num = 6, delayTime = 20000, intervalTime = 1200, resourceId = "100413", pathId = 3, deadGold = 7}
    },
    -- Fungus Cooks feed those in front of them
    ["round:7"] = {
        delayTime = 62000, award = 75, total = 7,
        ["sub_round:1"] = {num = 6, delayTime = 0, intervalTime = 1800, resourceId = "100402", pathId = 51, deadGold = 5},
        ["sub_round:2"] = {num = 6, delayTime = 900, intervalTime = 1800, resourceId = "100402", pathId = 52, deadGold = 5},
        ["sub_round:3"] = {num = 1, delayTime = 7000, intervalTime = 1000, resourceId = "100408", pathId = 1, deadGold = 25},
        ["sub_round:4"] = {num = 1, delayTime = 7250, intervalTime = 1000, resourceId = "100408", pathId = 2, deadGold = 25},
        ["sub_round:5"] = {num = 1, delayTime = 22000, intervalTime = 1000, resourceId = "100408", pathId = 1, deadGold = 25},
        ["sub_round:6"] = {num = 15, delayTime = 16000, intervalTime = 1800, resourceId = "100302", pathId = 51, deadGold = 12},
        ["sub_round:7"] = {num = 15, delayTime = 16900, intervalTime = 1800, resourceId = "100302", pathId = 52, deadGold = 12}
    },
    ["round:8"] = {
        delayTime = 54000, award = 65, total = 5,
        ["sub_round:1"] = {num = 22, delayTime = 0, intervalTime = 1000, resourceId = "100106", pathId = 51, deadGold = 2},
        ["sub_round:2"] = {num = 22, delayTime = 500, intervalTime = 1000, resourceId = "100106", pathId = 52, deadGold = 2},
        ["sub_round:3"] = {num = 10, delayTime = 14000, intervalTime = 1800, resourceId = "100206", pathId = 51, deadGold = 10},
        ["sub_round:4"] = {num = 10, delayTime = 14900, intervalTime = 1800, resourceId = "100206", pathId = 52, deadGold = 10},
        ["sub_round:5"] = {num = 4, delayTime = 12000, intervalTime = 4500, resourceId = "100407", pathId = 1, deadGold = 33}
    },
    ["round:9"] = {
        delayTime = 48000, award = 30, total = 6,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 3000, resourceId = "100202", pathId = 1, deadGold = 7},
        ["sub_round:2"] = {num = 4, delayTime = 1500, intervalTime = 3000, resourceId = "100202", pathId = 2, deadGold = 7},
        ["sub_round:3"] = {num = 5, delayTime = 12000, intervalTime = 1200, resourceId = "100301", pathId = 51, deadGold = 3},
        ["sub_round:4"] = {num = 5, delayTime = 12600, intervalTime = 1200, resourceId = "100301", pathId = 52, deadGold = 3},
        ["sub_round:5"] = {num = 6, delayTime = 16000, intervalTime = 1800, resourceId = "100206", pathId = 51, deadGold = 10},
        ["sub_round:6"] = {num = 6, delayTime = 16900, intervalTime = 1800, resourceId = "100206", pathId = 52, deadGold = 10}
    },
    -- Two sets of horns
    ["round:10"] = {
        delayTime = 56000, award = 40, total = 4,
        ["sub_round:1"] = {num = 2, delayTime = 6000, intervalTime = 8000, resourceId = "100414", pathId = 4, deadGold = 78},
        ["sub_round:2"] = {num = 2, delayTime = 0, intervalTime = 8000, resourceId = "100408", pathId = 1, deadGold = 25},
        ["sub_round:3"] = {num = 16, delayTime = 14000, intervalTime = 1050, resourceId = "100106", pathId = 51, deadGold = 2},
        ["sub_round:4"] = {num = 16, delayTime = 14525, intervalTime = 1050, resourceId = "100106", pathId = 52, deadGold = 2}
    },
    ["round:11"] = {
        delayTime = 70000, award = 160, total = 9,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 7000, resourceId = "100203", pathId = 1, deadGold = 24},
        ["sub_round:2"] = {num = 1, delayTime = 250, intervalTime = 7000, resourceId = "100203", pathId = 2, deadGold = 24},
        ["sub_round:3"] = {num = 1, delayTime = 12000, intervalTime = 9000, resourceId = "100103", pathId = 1, deadGold = 36},
        ["sub_round:4"] = {num = 3, delayTime = 18000, intervalTime = 2000, resourceId = "100402", pathId = 51, deadGold = 5},
        ["sub_round:5"] = {num = 3, delayTime = 18250, intervalTime = 2000, resourceId = "100402", pathId = 1, deadGold = 5},
        ["sub_round:6"] = {num = 3, delayTime = 18000, intervalTime = 2000, resourceId = "100402", pathId = 2, deadGold = 5},
        ["sub_round:7"] = {num = 3, delayTime = 18250, intervalTime = 2000, resourceId = "100402", pathId = 52, deadGold = 5},
        ["sub_round:8"] = {num = 20, delayTime = 2000, intervalTime = 2400, resourceId = "100411", pathId = 51, deadGold = 23},
        ["sub_round:9"] = {num = 20, delayTime = 3200, intervalTime = 2400, resourceId = "100411", pathId = 52, deadGold = 23}
    },
    -- Ears first, saddles and scales behind them, and lances out of the left door
    ["round:12"] = {
        delayTime = 60000, award = 120, total = 5,
        ["sub_round:1"] = {num = 16, delayTime = 0, intervalTime = 1100, resourceId = "100106", pathId = 51, deadGold = 2},
        ["sub_round:2"] = {num = 6, delayTime = 12000, intervalTime = 2100, resourceId = "100302", pathId = 3, deadGold = 12},
        ["sub_round:3"] = {num = 24, delayTime = 20000, intervalTime = 1800, resourceId = "100206", pathId = 51, deadGold = 10},
        ["sub_round:4"] = {num = 13, delayTime = 18000, intervalTime = 3600, resourceId = "100407", pathId = 52, deadGold = 33},
        ["sub_round:5"] = {num = 16, delayTime = 550, intervalTime = 1100, resourceId = "100106", pathId = 52, deadGold = 2}
    }
}

return monster


------------ WAVES A0005 ------------

-- deadGold, award and heroUpLevelLimit are written by scripts/balance.
local monster = {}

monster.objects = {
    total = 10,
    heroUpLevelLimit = {260, 390, 590, 890}, heroAddExp = 2, addMonsterHp = {177, 192},
    -- One road or the other: it parts round the dial
    ["round:1"] = {
        delayTime = 46000, award = 0, total = 5,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 4500, resourceId = "100401", pathId = 1, deadGold = 8},
        ["sub_round:2"] = {num = 3, delayTime = 300, intervalTime = 4500, resourceId = "100401", pathId = 3, deadGold = 8},
        ["sub_round:3"] = {num = 3, delayTime = 600, intervalTime = 4500, resourceId = "100401", pathId = 5, deadGold = 8},
        ["sub_round:4"] = {num = 4, delayTime = 14000, intervalTime = 2500, resourceId = "100106", pathId = 4, deadGold = 6},
        ["sub_round:5"] = {num = 4, delayTime = 15250, intervalTime = 2500, resourceId = "100106", pathId = 6, deadGold = 6}
    },
    -- Sunlenses take the sunny side
    ["round:2"] = {
        delayTime = 48000, award = 20, total = 3,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 5000, resourceId = "100202", pathId = 1, deadGold = 17},
        ["sub_round:2"] = {num = 3, delayTime = 12000, intervalTime = 5000, resourceId = "100402", pathId = 2, deadGold = 12},
        ["sub_round:3"] = {num = 3, delayTime = 12300, intervalTime = 5000, resourceId = "100402", pathId = 4, deadGold = 12}
    },
    -- The quick take the short side
    ["round:3"] = {
        delayTime = 50000, award = 20, total = 5,
        ["sub_round:1"] = {num = 5, delayTime = 0, intervalTime = 3000, resourceId = "100106", pathId = 2, deadGold = 6},
        ["sub_round:2"] = {num = 5, delayTime = 300, intervalTime = 3000, resourceId = "100106", pathId = 4, deadGold = 6},
        ["sub_round:3"] = {num = 5, delayTime = 600, intervalTime = 3000, resourceId = "100106", pathId = 6, deadGold = 6},
        ["sub_round:4"] = {num = 2, delayTime = 16000, intervalTime = 4000, resourceId = "100409", pathId = 1, deadGold = 16},
        ["sub_round:5"] = {num = 1, delayTime = 16300, intervalTime = 4000, resourceId = "100409", pathId = 3, deadGold = 16}
    },
    -- Gogglelances: quick, and long in the arm
    ["round:4"] = {
        delayTime = 54000, award = 30, total = 3,
        ["sub_round:1"] = {num = 5, delayTime = 0, intervalTime = 4500, resourceId = "100302", pathId = 2, deadGold = 27},
        ["sub_round:2"] = {num = 3, delayTime = 16000, intervalTime = 5000, resourceId = "100201", pathId = 3, deadGold = 10},
        ["sub_round:3"] = {num = 3, delayTime = 16300, intervalTime = 5000, resourceId = "100201", pathId = 5, deadGold = 10}
    },
    -- Below on one side, above on the other
    ["round:5"] = {
        delayTime = 52000, award = 20, total = 4,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 5000, resourceId = "100102", pathId = 41, deadGold = 18},
        ["sub_round:2"] = {num = 3, delayTime = 12000, intervalTime = 3600, resourceId = "100401", pathId = 2, deadGold = 8},
        ["sub_round:3"] = {num = 3, delayTime = 12300, intervalTime = 3600, resourceId = "100401", pathId = 4, deadGold = 8},
        ["sub_round:4"] = {num = 3, delayTime = 12600, intervalTime = 3600, resourceId = "100401", pathId = 6, deadGold = 8}
    },
    -- Ranks
    ["round:6"] = {
        delayTime = 54000, award = 50, total = 7,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 8000, resourceId = "100202", pathId = 1, deadGold = 17},
        ["sub_round:2"] = {num = 1, delayTime = 4000, intervalTime = 8000, resourceId = "100202", pathId = 5, deadGold = 17},
        ["sub_round:3"] = {num = 2, delayTime = 10000, intervalTime = 10200, resourceId = "100206", pathId = 2, deadGold = 22},
        ["sub_round:4"] = {num = 2, delayTime = 13400, intervalTime = 10200, resourceId = "100206", pathId = 4, deadGold = 22},
        ["sub_round:5"] = {num = 1, delayTime = 16800, intervalTime = 10200, resourceId = "100206", pathId = 6, deadGold = 22},
        ["sub_round:6"] = {num = 3, delayTime = 25000, intervalTime = 4800, resourceId = "100302", pathId = 1, deadGold = 27},
        ["sub_round:7"] = {num = 3, delayTime = 27400, intervalTime = 4800, resourceId = "100302", pathId = 5, deadGold = 27}
    },
    -- Mounts for the short way, bats for the long one
    ["round:7"] = {
        delayTime = 54000, award = 60, total = 6,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 8000, resourceId = "100411", pathId = 2, deadGold = 53},
        ["sub_round:2"] = {num = 3, delayTime = 8000, intervalTime = 5400, resourceId = "100301", pathId = 1, deadGold = 7},
        ["sub_round:3"] = {num = 3, delayTime = 9800, intervalTime = 5400, resourceId = "100301", pathId = 3, deadGold = 7},
        ["sub_round:4"] = {num = 3, delayTime = 11600, intervalTime = 5400, resourceId = "100301", pathId = 5, deadGold = 7},
        ["sub_round:5"] = {num = 4, delayTime = 14000, intervalTime = 4800, resourceId = "100206", pathId = 2, deadGold = 22},
        ["sub_round:6"] = {num = 4, delayTime = 16400, intervalTime = 4800, resourceId = "100206", pathId = 4, deadGold = 22}
    },
    -- They change sides
    ["round:8"] = {
        delayTime = 60000, award = 100, total = 7,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 8000, resourceId = "100202", pathId = 1, deadGold = 17},
        ["sub_round:2"] = {num = 1, delayTime = 4000, intervalTime = 8000, resourceId = "100202", pathId = 5, deadGold = 17},
        ["sub_round:3"] = {num = 5, delayTime = 3000, intervalTime = 4800, resourceId = "100302", pathId = 2, deadGold = 27},
        ["sub_round:4"] = {num = 5, delayTime = 5400, intervalTime = 4800, resourceId = "100302", pathId = 6, deadGold = 27},
        ["sub_round:5"] = {num = 5, delayTime = 12000, intervalTime = 5200, resourceId = "100206", pathId = 3, deadGold = 22},
        ["sub_round:6"] = {num = 4, delayTime = 14600, intervalTime = 5200, resourceId = "100206", pathId = 4, deadGold = 22},
        ["sub_round:7"] = {num = 3, delayTime = 10000, intervalTime = 8000, resourceId = "100411", pathId = 2, deadGold = 53}
    },
    -- Rays first. Then Footriders on both sides of the dial, with luggage
    ["round:9"] = {
        delayTime = 62000, award = 125, total = 9,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 4500, resourceId = "100409", pathId = 1, deadGold = 16},
        ["sub_round:2"] = {num = 2, delayTime = 1500, intervalTime = 4500, resourceId = "100409", pathId = 3, deadGold = 16},
        ["sub_round:3"] = {num = 2, delayTime = 3000, intervalTime = 4500, resourceId = "100409", pathId = 5, deadGold = 16},
        ["sub_round:4"] = {num = 8, delayTime = 5000, intervalTime = 4500, resourceId = "100206", pathId = 2, deadGold = 22},
        ["sub_round:5"] = {num = 8, delayTime = 5300, intervalTime = 4500, resourceId = "100206", pathId = 3, deadGold = 22},
        ["sub_round:6"] = {num = 8, delayTime = 7200, intervalTime = 4500, resourceId = "100206", pathId = 6, deadGold = 22},
        ["sub_round:7"] = {num = 3, delayTime = 14000, intervalTime = 6500, resourceId = "100102", pathId = 41, deadGold = 18},
        ["sub_round:8"] = {num = 2, delayTime = 8000, intervalTime = 11000, resourceId = "100101", pathId = 1, deadGold = 38},
        ["sub_round:9"] = {num = 2, delayTime = 13500, intervalTime = 11000, resourceId = "100101", pathId = 3, deadGold = 38}
    },
    -- All mounts, and then the whole squadron takes a run-up: the nineteenth attempt
    ["round:10"] = {
        delayTime = 62000, award = 170, total = 7,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 4200, resourceId = "100301", pathId = 2, deadGold = 7},
        ["sub_round:2"] = {num = 3, delayTime = 1400, intervalTime = 4200, resourceId = "100301", pathId = 4, deadGold = 7},
        ["sub_round:3"] = {num = 2, delayTime = 2800, intervalTime = 4200, resourceId = "100301", pathId = 6, deadGold = 7},
        ["sub_round:4"] = {num = 9, delayTime = 6000, intervalTime = 5400, resourceId = "100411", pathId = 2, deadGold = 53},
        ["sub_round:5"] = {num = 8, delayTime = 8700, intervalTime = 5400, resourceId = "100411", pathId = 6, deadGold = 53},
        ["sub_round:6"] = {num = 3, delayTime = 32000, intervalTime = 6400, resourceId = "100302", pathId = 3, deadGold = 27},
        ["sub_round:7"] = {num = 3, delayTime = 35200, intervalTime = 6400, resourceId = "100302", pathId = 5, deadGold = 27}
    }
}

return monster

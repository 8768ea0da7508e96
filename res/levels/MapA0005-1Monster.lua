
------------ WAVES A0005 ------------

-- deadGold, award and heroUpLevelLimit are written by scripts/balance.
local monster = {}

monster.objects = {
    total = 10,
    heroUpLevelLimit = {320, 490, 730, 1100}, heroAddExp = 2, addMonsterHp = {118, 125},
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
        delayTime = 52000, award = 20, total = 5,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 5000, resourceId = "100102", pathId = 41, deadGold = 18},
        ["sub_round:2"] = {num = 1, delayTime = 10000, intervalTime = 5000, resourceId = "100102", pathId = 41, deadGold = 18},
        ["sub_round:3"] = {num = 3, delayTime = 12000, intervalTime = 3600, resourceId = "100401", pathId = 2, deadGold = 8},
        ["sub_round:4"] = {num = 3, delayTime = 12300, intervalTime = 3600, resourceId = "100401", pathId = 4, deadGold = 8},
        ["sub_round:5"] = {num = 3, delayTime = 12600, intervalTime = 3600, resourceId = "100401", pathId = 6, deadGold = 8}
    },
    -- Ranks
    ["round:6"] = {
        delayTime = 54000, award = 60, total = 7,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 6000, resourceId = "100202", pathId = 1, deadGold = 17},
        ["sub_round:2"] = {num = 2, delayTime = 300, intervalTime = 6000, resourceId = "100202", pathId = 5, deadGold = 17},
        ["sub_round:3"] = {num = 2, delayTime = 10000, intervalTime = 7000, resourceId = "100206", pathId = 2, deadGold = 22},
        ["sub_round:4"] = {num = 2, delayTime = 10300, intervalTime = 7000, resourceId = "100206", pathId = 4, deadGold = 22},
        ["sub_round:5"] = {num = 2, delayTime = 10600, intervalTime = 7000, resourceId = "100206", pathId = 6, deadGold = 22},
        ["sub_round:6"] = {num = 4, delayTime = 22000, intervalTime = 1800, resourceId = "100302", pathId = 1, deadGold = 27},
        ["sub_round:7"] = {num = 4, delayTime = 22900, intervalTime = 1800, resourceId = "100302", pathId = 5, deadGold = 27}
    },
    -- Mounts for the short way, bats for the long one
    ["round:7"] = {
        delayTime = 54000, award = 70, total = 6,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 9000, resourceId = "100411", pathId = 2, deadGold = 53},
        ["sub_round:2"] = {num = 3, delayTime = 8000, intervalTime = 5000, resourceId = "100301", pathId = 1, deadGold = 7},
        ["sub_round:3"] = {num = 3, delayTime = 8300, intervalTime = 5000, resourceId = "100301", pathId = 3, deadGold = 7},
        ["sub_round:4"] = {num = 3, delayTime = 8600, intervalTime = 5000, resourceId = "100301", pathId = 5, deadGold = 7},
        ["sub_round:5"] = {num = 7, delayTime = 14000, intervalTime = 2000, resourceId = "100206", pathId = 2, deadGold = 22},
        ["sub_round:6"] = {num = 7, delayTime = 15000, intervalTime = 2000, resourceId = "100206", pathId = 4, deadGold = 22}
    },
    -- They change sides
    ["round:8"] = {
        delayTime = 59600, award = 130, total = 8,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 5000, resourceId = "100202", pathId = 1, deadGold = 17},
        ["sub_round:2"] = {num = 2, delayTime = 2500, intervalTime = 5000, resourceId = "100202", pathId = 5, deadGold = 17},
        ["sub_round:3"] = {num = 6, delayTime = 3000, intervalTime = 2200, resourceId = "100302", pathId = 2, deadGold = 27},
        ["sub_round:4"] = {num = 6, delayTime = 4100, intervalTime = 2200, resourceId = "100302", pathId = 6, deadGold = 27},
        ["sub_round:5"] = {num = 9, delayTime = 12000, intervalTime = 2000, resourceId = "100206", pathId = 3, deadGold = 22},
        ["sub_round:6"] = {num = 7, delayTime = 24000, intervalTime = 1200, resourceId = "100106", pathId = 2, deadGold = 6},
        ["sub_round:7"] = {num = 7, delayTime = 24600, intervalTime = 1200, resourceId = "100106", pathId = 6, deadGold = 6},
        ["sub_round:8"] = {num = 9, delayTime = 13000, intervalTime = 2000, resourceId = "100206", pathId = 4, deadGold = 22}
    },
    -- Rays first. Then Footriders on both sides of the dial, with luggage
    ["round:9"] = {
        delayTime = 62000, award = 170, total = 10,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 4000, resourceId = "100409", pathId = 1, deadGold = 16},
        ["sub_round:2"] = {num = 2, delayTime = 300, intervalTime = 4000, resourceId = "100409", pathId = 3, deadGold = 16},
        ["sub_round:3"] = {num = 2, delayTime = 600, intervalTime = 4000, resourceId = "100409", pathId = 5, deadGold = 16},
        ["sub_round:4"] = {num = 13, delayTime = 5000, intervalTime = 2000, resourceId = "100206", pathId = 2, deadGold = 22},
        ["sub_round:5"] = {num = 13, delayTime = 6000, intervalTime = 2000, resourceId = "100206", pathId = 6, deadGold = 22},
        ["sub_round:6"] = {num = 12, delayTime = 11000, intervalTime = 2100, resourceId = "100402", pathId = 1, deadGold = 12},
        ["sub_round:7"] = {num = 12, delayTime = 12100, intervalTime = 2100, resourceId = "100402", pathId = 5, deadGold = 12},
        ["sub_round:8"] = {num = 2, delayTime = 14000, intervalTime = 5000, resourceId = "100102", pathId = 41, deadGold = 18},
        ["sub_round:9"] = {num = 2, delayTime = 16500, intervalTime = 5000, resourceId = "100102", pathId = 41, deadGold = 18},
        ["sub_round:10"] = {num = 3, delayTime = 26000, intervalTime = 8000, resourceId = "100101", pathId = 1, deadGold = 38}
    },
    -- All mounts, and then the whole squadron takes a run-up: the nineteenth attempt
    ["round:10"] = {
        delayTime = 60000, award = 235, total = 9,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 3000, resourceId = "100301", pathId = 2, deadGold = 7},
        ["sub_round:2"] = {num = 4, delayTime = 300, intervalTime = 3000, resourceId = "100301", pathId = 4, deadGold = 7},
        ["sub_round:3"] = {num = 4, delayTime = 600, intervalTime = 3000, resourceId = "100301", pathId = 6, deadGold = 7},
        ["sub_round:4"] = {num = 9, delayTime = 6000, intervalTime = 3600, resourceId = "100411", pathId = 2, deadGold = 53},
        ["sub_round:5"] = {num = 9, delayTime = 7800, intervalTime = 3600, resourceId = "100411", pathId = 6, deadGold = 53},
        ["sub_round:6"] = {num = 4, delayTime = 6000, intervalTime = 2100, resourceId = "100402", pathId = 3, deadGold = 12},
        ["sub_round:7"] = {num = 4, delayTime = 7000, intervalTime = 2100, resourceId = "100402", pathId = 5, deadGold = 12},
        ["sub_round:8"] = {num = 8, delayTime = 27000, intervalTime = 1800, resourceId = "100302", pathId = 2, deadGold = 27},
        ["sub_round:9"] = {num = 8, delayTime = 27900, intervalTime = 1800, resourceId = "100302", pathId = 4, deadGold = 27}
    }
}

return monster


------------ WAVES A0004 ------------

-- deadGold, award and heroUpLevelLimit are written by scripts/balance.
local monster = {}

monster.objects = {
    total = 10,
    heroUpLevelLimit = {300, 450, 670, 1010}, heroAddExp = 2, addMonsterHp = {150, 172},
    -- Thumplings in threes, on their way to the beach: time to look round the lake
    ["round:1"] = {
        delayTime = 44000, award = 0, total = 5,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 5000, resourceId = "100401", pathId = 1, deadGold = 8},
        ["sub_round:2"] = {num = 3, delayTime = 300, intervalTime = 5000, resourceId = "100401", pathId = 2, deadGold = 8},
        ["sub_round:3"] = {num = 3, delayTime = 600, intervalTime = 5000, resourceId = "100401", pathId = 3, deadGold = 8},
        ["sub_round:4"] = {num = 3, delayTime = 16000, intervalTime = 2000, resourceId = "100106", pathId = 2, deadGold = 6},
        ["sub_round:5"] = {num = 3, delayTime = 17000, intervalTime = 2000, resourceId = "100106", pathId = 3, deadGold = 6}
    },
    -- Rays go straight over the water, while Potlids walk all round it
    ["round:2"] = {
        delayTime = 46000, award = 25, total = 3,
        ["sub_round:1"] = {num = 4, delayTime = 2000, intervalTime = 4500, resourceId = "100409", pathId = 50, deadGold = 18},
        ["sub_round:2"] = {num = 3, delayTime = 0, intervalTime = 4000, resourceId = "100402", pathId = 1, deadGold = 14},
        ["sub_round:3"] = {num = 3, delayTime = 300, intervalTime = 4000, resourceId = "100402", pathId = 3, deadGold = 14}
    },
    -- Ranks of three
    ["round:3"] = {
        delayTime = 50000, award = 40, total = 6,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 7800, resourceId = "100206", pathId = 1, deadGold = 25},
        ["sub_round:2"] = {num = 3, delayTime = 300, intervalTime = 7800, resourceId = "100206", pathId = 2, deadGold = 25},
        ["sub_round:3"] = {num = 3, delayTime = 600, intervalTime = 7800, resourceId = "100206", pathId = 3, deadGold = 25},
        ["sub_round:4"] = {num = 2, delayTime = 24000, intervalTime = 6000, resourceId = "100401", pathId = 1, deadGold = 8},
        ["sub_round:5"] = {num = 2, delayTime = 24300, intervalTime = 6000, resourceId = "100401", pathId = 2, deadGold = 8},
        ["sub_round:6"] = {num = 2, delayTime = 24600, intervalTime = 6000, resourceId = "100401", pathId = 3, deadGold = 8}
    },
    -- Delvers alone: arrows and shells miss them. Then a rush for those who look at the ground
    ["round:4"] = {
        delayTime = 54000, award = 15, total = 3,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 6000, resourceId = "100102", pathId = 1, deadGold = 20},
        ["sub_round:2"] = {num = 5, delayTime = 22000, intervalTime = 2400, resourceId = "100106", pathId = 2, deadGold = 6},
        ["sub_round:3"] = {num = 4, delayTime = 23200, intervalTime = 2400, resourceId = "100106", pathId = 3, deadGold = 6}
    },
    -- A shoal over the water, slow artists round it
    ["round:5"] = {
        delayTime = 43000, award = 15, total = 4,
        ["sub_round:1"] = {num = 1, delayTime = 3000, intervalTime = 12000, resourceId = "100409", pathId = 50, deadGold = 18},
        ["sub_round:2"] = {num = 1, delayTime = 9000, intervalTime = 12000, resourceId = "100409", pathId = 51, deadGold = 18},
        ["sub_round:3"] = {num = 3, delayTime = 0, intervalTime = 5000, resourceId = "100201", pathId = 2, deadGold = 11},
        ["sub_round:4"] = {num = 3, delayTime = 300, intervalTime = 5000, resourceId = "100201", pathId = 3, deadGold = 11}
    },
    -- Gulpmounts: whoever falls off walks on
    ["round:6"] = {
        delayTime = 56000, award = 75, total = 6,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 7000, resourceId = "100411", pathId = 1, deadGold = 59},
        ["sub_round:2"] = {num = 4, delayTime = 3000, intervalTime = 6000, resourceId = "100206", pathId = 2, deadGold = 25},
        ["sub_round:3"] = {num = 4, delayTime = 6000, intervalTime = 6000, resourceId = "100206", pathId = 3, deadGold = 25},
        ["sub_round:4"] = {num = 3, delayTime = 28000, intervalTime = 5100, resourceId = "100401", pathId = 1, deadGold = 8},
        ["sub_round:5"] = {num = 3, delayTime = 29700, intervalTime = 5100, resourceId = "100401", pathId = 2, deadGold = 8},
        ["sub_round:6"] = {num = 3, delayTime = 31400, intervalTime = 5100, resourceId = "100401", pathId = 3, deadGold = 8}
    },
    -- Rays look for breakfast. Piebiters have it by the lake, and a herd as wide as the road cannot wait
    ["round:7"] = {
        delayTime = 62000, award = 80, total = 6,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 4400, resourceId = "100409", pathId = 50, deadGold = 18},
        ["sub_round:2"] = {num = 3, delayTime = 2200, intervalTime = 4400, resourceId = "100409", pathId = 52, deadGold = 18},
        ["sub_round:3"] = {num = 7, delayTime = 10000, intervalTime = 4800, resourceId = "100403", pathId = 1, deadGold = 27},
        ["sub_round:4"] = {num = 6, delayTime = 12400, intervalTime = 4800, resourceId = "100403", pathId = 3, deadGold = 27},
        ["sub_round:5"] = {num = 5, delayTime = 26000, intervalTime = 2800, resourceId = "100106", pathId = 2, deadGold = 6},
        ["sub_round:6"] = {num = 5, delayTime = 27400, intervalTime = 2800, resourceId = "100106", pathId = 1, deadGold = 6}
    },
    -- Mounts above, moles below
    ["round:8"] = {
        delayTime = 59000, award = 150, total = 6,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 7800, resourceId = "100102", pathId = 1, deadGold = 20},
        ["sub_round:2"] = {num = 3, delayTime = 2600, intervalTime = 7800, resourceId = "100102", pathId = 2, deadGold = 20},
        ["sub_round:3"] = {num = 2, delayTime = 5200, intervalTime = 7800, resourceId = "100102", pathId = 3, deadGold = 20},
        ["sub_round:4"] = {num = 9, delayTime = 4000, intervalTime = 4200, resourceId = "100411", pathId = 3, deadGold = 59},
        ["sub_round:5"] = {num = 7, delayTime = 6000, intervalTime = 4800, resourceId = "100206", pathId = 1, deadGold = 25},
        ["sub_round:6"] = {num = 6, delayTime = 8400, intervalTime = 4800, resourceId = "100206", pathId = 2, deadGold = 25}
    },
    -- A parade with luggage
    ["round:9"] = {
        delayTime = 68000, award = 115, total = 9,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 9000, resourceId = "100206", pathId = 1, deadGold = 25},
        ["sub_round:2"] = {num = 2, delayTime = 300, intervalTime = 9000, resourceId = "100206", pathId = 2, deadGold = 25},
        ["sub_round:3"] = {num = 2, delayTime = 600, intervalTime = 9000, resourceId = "100206", pathId = 3, deadGold = 25},
        ["sub_round:4"] = {num = 8, delayTime = 4000, intervalTime = 5500, resourceId = "100101", pathId = 2, deadGold = 42},
        ["sub_round:5"] = {num = 4, delayTime = 12000, intervalTime = 7000, resourceId = "100102", pathId = 1, deadGold = 20},
        ["sub_round:6"] = {num = 4, delayTime = 15500, intervalTime = 7000, resourceId = "100102", pathId = 3, deadGold = 20},
        ["sub_round:7"] = {num = 2, delayTime = 24000, intervalTime = 6000, resourceId = "100409", pathId = 50, deadGold = 18},
        ["sub_round:8"] = {num = 2, delayTime = 26000, intervalTime = 6000, resourceId = "100409", pathId = 51, deadGold = 18},
        ["sub_round:9"] = {num = 2, delayTime = 28000, intervalTime = 6000, resourceId = "100409", pathId = 52, deadGold = 18}
    },
    -- Everybody. The rays start last, overtake them all and are there first
    ["round:10"] = {
        delayTime = 60000, award = 210, total = 7,
        ["sub_round:1"] = {num = 9, delayTime = 0, intervalTime = 6600, resourceId = "100411", pathId = 2, deadGold = 59},
        ["sub_round:2"] = {num = 8, delayTime = 3300, intervalTime = 6600, resourceId = "100411", pathId = 1, deadGold = 59},
        ["sub_round:3"] = {num = 3, delayTime = 6000, intervalTime = 8000, resourceId = "100102", pathId = 1, deadGold = 20},
        ["sub_round:4"] = {num = 3, delayTime = 10000, intervalTime = 8000, resourceId = "100102", pathId = 3, deadGold = 20},
        ["sub_round:5"] = {num = 5, delayTime = 8000, intervalTime = 8000, resourceId = "100101", pathId = 3, deadGold = 42},
        ["sub_round:6"] = {num = 2, delayTime = 33000, intervalTime = 3000, resourceId = "100409", pathId = 50, deadGold = 18},
        ["sub_round:7"] = {num = 2, delayTime = 34500, intervalTime = 3000, resourceId = "100409", pathId = 52, deadGold = 18}
    }
}

return monster

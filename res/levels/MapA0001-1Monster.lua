
------------ WAVES A0001 ------------

-- deadGold, award and heroUpLevelLimit are written by scripts/balance.
local monster = {}

monster.objects = {
    total = 6,
    heroUpLevelLimit = {140, 210}, heroAddExp = 2, addMonsterHp = {100, 158},
    -- Thumplings, one by one: time to look around
    ["round:1"] = {
        delayTime = 38000, award = 0, total = 1,
        ["sub_round:1"] = {num = 8, delayTime = 0, intervalTime = 2100, resourceId = "100401", pathId = 1, deadGold = 12}
    },
    -- Heelnips run past a single tower
    ["round:2"] = {
        delayTime = 42000, award = 15, total = 2,
        ["sub_round:1"] = {num = 6, delayTime = 0, intervalTime = 1800, resourceId = "100401", pathId = 1, deadGold = 12},
        ["sub_round:2"] = {num = 4, delayTime = 12000, intervalTime = 1200, resourceId = "100106", pathId = 1, deadGold = 8}
    },
    -- A knot of Thumplings at once: the first hero skill is cast into it. Then Potlids: magic helps
    ["round:3"] = {
        delayTime = 46000, award = 25, total = 2,
        ["sub_round:1"] = {num = 8, delayTime = 0, intervalTime = 700, resourceId = "100401", pathId = 1, deadGold = 12},
        ["sub_round:2"] = {num = 4, delayTime = 13000, intervalTime = 2500, resourceId = "100402", pathId = 1, deadGold = 18}
    },
    ["round:4"] = {
        delayTime = 44000, award = 25, total = 2,
        ["sub_round:1"] = {num = 10, delayTime = 0, intervalTime = 1000, resourceId = "100106", pathId = 1, deadGold = 8},
        ["sub_round:2"] = {num = 5, delayTime = 10000, intervalTime = 2500, resourceId = "100402", pathId = 1, deadGold = 18}
    },
    ["round:5"] = {
        delayTime = 48000, award = 45, total = 3,
        ["sub_round:1"] = {num = 12, delayTime = 0, intervalTime = 1000, resourceId = "100401", pathId = 1, deadGold = 12},
        ["sub_round:2"] = {num = 6, delayTime = 12000, intervalTime = 2200, resourceId = "100402", pathId = 1, deadGold = 18},
        ["sub_round:3"] = {num = 5, delayTime = 20000, intervalTime = 800, resourceId = "100106", pathId = 1, deadGold = 8}
    },
    -- Everybody
    ["round:6"] = {
        delayTime = 50000, award = 45, total = 3,
        ["sub_round:1"] = {num = 6, delayTime = 0, intervalTime = 2400, resourceId = "100402", pathId = 1, deadGold = 18},
        ["sub_round:2"] = {num = 12, delayTime = 4000, intervalTime = 1300, resourceId = "100401", pathId = 1, deadGold = 12},
        ["sub_round:3"] = {num = 6, delayTime = 18000, intervalTime = 900, resourceId = "100106", pathId = 1, deadGold = 8}
    }
}

return monster

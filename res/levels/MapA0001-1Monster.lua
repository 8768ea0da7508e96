
------------ WAVES A0001 ------------

-- deadGold, award and heroUpLevelLimit are written by scripts/balance.
local monster = {}

monster.objects = {
    total = 6,
    heroUpLevelLimit = {150, 220}, heroAddExp = 2, addMonsterHp = {95, 164},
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
        delayTime = 46000, award = 25, total = 4,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 2100, resourceId = "100401", pathId = 51, deadGold = 12},
        ["sub_round:2"] = {num = 3, delayTime = 700, intervalTime = 2100, resourceId = "100401", pathId = 61, deadGold = 12},
        ["sub_round:3"] = {num = 2, delayTime = 1400, intervalTime = 2100, resourceId = "100401", pathId = 1, deadGold = 12},
        ["sub_round:4"] = {num = 4, delayTime = 13000, intervalTime = 2500, resourceId = "100402", pathId = 1, deadGold = 19}
    },
    ["round:4"] = {
        delayTime = 44000, award = 25, total = 3,
        ["sub_round:1"] = {num = 5, delayTime = 0, intervalTime = 2000, resourceId = "100106", pathId = 51, deadGold = 8},
        ["sub_round:2"] = {num = 5, delayTime = 1000, intervalTime = 2000, resourceId = "100106", pathId = 61, deadGold = 8},
        ["sub_round:3"] = {num = 5, delayTime = 10000, intervalTime = 2500, resourceId = "100402", pathId = 1, deadGold = 19}
    },
    -- Sockbats: shells miss them, arrows and magic don't
    ["round:5"] = {
        delayTime = 48000, award = 45, total = 4,
        ["sub_round:1"] = {num = 6, delayTime = 0, intervalTime = 2000, resourceId = "100401", pathId = 51, deadGold = 12},
        ["sub_round:2"] = {num = 6, delayTime = 1000, intervalTime = 2000, resourceId = "100401", pathId = 61, deadGold = 12},
        ["sub_round:3"] = {num = 6, delayTime = 12000, intervalTime = 2200, resourceId = "100402", pathId = 1, deadGold = 19},
        ["sub_round:4"] = {num = 4, delayTime = 18000, intervalTime = 2500, resourceId = "100301", pathId = 61, deadGold = 11}
    },
    -- Everybody
    ["round:6"] = {
        delayTime = 50000, award = 55, total = 5,
        ["sub_round:1"] = {num = 6, delayTime = 14000, intervalTime = 3200, resourceId = "100402", pathId = 1, deadGold = 19},
        ["sub_round:2"] = {num = 5, delayTime = 3000, intervalTime = 3400, resourceId = "100401", pathId = 51, deadGold = 12},
        ["sub_round:3"] = {num = 5, delayTime = 4700, intervalTime = 3400, resourceId = "100401", pathId = 61, deadGold = 12},
        ["sub_round:4"] = {num = 5, delayTime = 0, intervalTime = 1000, resourceId = "100106", pathId = 1, deadGold = 8},
        ["sub_round:5"] = {num = 7, delayTime = 1000, intervalTime = 2800, resourceId = "100301", pathId = 61, deadGold = 11}
    }
}

return monster


------------ WAVES A0012 ------------

local monster = {}

monster.objects = {
    total = 10,
    heroUpLevelLimit = {50, 70, 110, 160, 240, 370}, heroAddExp = 2, addMonsterHp = {100, 100},
    -- One life: small waves, and one kind at a time before the fifth
    ["round:1"] = {
        delayTime = 48000, award = 0, total = 3,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 5700, resourceId = "100401", pathId = 1, deadGold = 4},
        ["sub_round:2"] = {num = 3, delayTime = 1900, intervalTime = 5700, resourceId = "100401", pathId = 31, deadGold = 4},
        ["sub_round:3"] = {num = 2, delayTime = 3800, intervalTime = 5700, resourceId = "100401", pathId = 41, deadGold = 4}
    },
    ["round:2"] = {
        delayTime = 48000, award = 5, total = 3,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 7000, resourceId = "100106", pathId = 2, deadGold = 3},
        ["sub_round:2"] = {num = 3, delayTime = 1200, intervalTime = 5200, resourceId = "100106", pathId = 32, deadGold = 3},
        ["sub_round:3"] = {num = 3, delayTime = 2300, intervalTime = 5200, resourceId = "100106", pathId = 42, deadGold = 3}
    },
    ["round:3"] = {
        delayTime = 50000, award = 10, total = 3,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 7600, resourceId = "100206", pathId = 1, deadGold = 11},
        ["sub_round:2"] = {num = 2, delayTime = 2500, intervalTime = 7600, resourceId = "100206", pathId = 31, deadGold = 11},
        ["sub_round:3"] = {num = 2, delayTime = 5100, intervalTime = 7600, resourceId = "100206", pathId = 41, deadGold = 11}
    },
    ["round:4"] = {
        delayTime = 50000, award = 10, total = 3,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 10100, resourceId = "100303", pathId = 2, deadGold = 18},
        ["sub_round:2"] = {num = 1, delayTime = 3400, intervalTime = 10100, resourceId = "100303", pathId = 32, deadGold = 18},
        ["sub_round:3"] = {num = 1, delayTime = 6700, intervalTime = 10100, resourceId = "100303", pathId = 42, deadGold = 18}
    },
    -- Smoke comes over the bridge
    ["round:5"] = {
        delayTime = 56000, award = 25, total = 4,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 1000, resourceId = "100608", pathId = 2, deadGold = 157},
        ["sub_round:2"] = {num = 3, delayTime = 10000, intervalTime = 3500, resourceId = "100106", pathId = 1, deadGold = 3},
        ["sub_round:3"] = {num = 3, delayTime = 11200, intervalTime = 3500, resourceId = "100106", pathId = 31, deadGold = 3},
        ["sub_round:4"] = {num = 2, delayTime = 12300, intervalTime = 3500, resourceId = "100106", pathId = 41, deadGold = 3}
    },
    ["round:6"] = {
        delayTime = 54000, award = 15, total = 6,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 12100, resourceId = "100412", pathId = 2, deadGold = 19},
        ["sub_round:2"] = {num = 1, delayTime = 4000, intervalTime = 12100, resourceId = "100412", pathId = 32, deadGold = 19},
        ["sub_round:3"] = {num = 1, delayTime = 8100, intervalTime = 12100, resourceId = "100412", pathId = 42, deadGold = 19},
        ["sub_round:4"] = {num = 2, delayTime = 3000, intervalTime = 6500, resourceId = "100413", pathId = 1, deadGold = 7},
        ["sub_round:5"] = {num = 1, delayTime = 5200, intervalTime = 6500, resourceId = "100413", pathId = 31, deadGold = 7},
        ["sub_round:6"] = {num = 1, delayTime = 7300, intervalTime = 6500, resourceId = "100413", pathId = 41, deadGold = 7}
    },
    ["round:7"] = {
        delayTime = 56000, award = 10, total = 4,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 1000, resourceId = "100103", pathId = 3, deadGold = 39},
        ["sub_round:2"] = {num = 1, delayTime = 2000, intervalTime = 7300, resourceId = "100206", pathId = 2, deadGold = 11},
        ["sub_round:3"] = {num = 2, delayTime = 4400, intervalTime = 7300, resourceId = "100206", pathId = 32, deadGold = 11},
        ["sub_round:4"] = {num = 1, delayTime = 6900, intervalTime = 7300, resourceId = "100206", pathId = 42, deadGold = 11}
    },
    ["round:8"] = {
        delayTime = 56000, award = 5, total = 4,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 4000, resourceId = "100401", pathId = 2, deadGold = 4},
        ["sub_round:2"] = {num = 2, delayTime = 3000, intervalTime = 4200, resourceId = "100106", pathId = 1, deadGold = 3},
        ["sub_round:3"] = {num = 2, delayTime = 4400, intervalTime = 4200, resourceId = "100106", pathId = 31, deadGold = 3},
        ["sub_round:4"] = {num = 2, delayTime = 5800, intervalTime = 4200, resourceId = "100106", pathId = 41, deadGold = 3}
    },
    ["round:9"] = {
        delayTime = 58000, award = 10, total = 3,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 11900, resourceId = "100407", pathId = 2, deadGold = 36},
        ["sub_round:2"] = {num = 1, delayTime = 2000, intervalTime = 12100, resourceId = "100412", pathId = 1, deadGold = 19},
        ["sub_round:3"] = {num = 1, delayTime = 6000, intervalTime = 12100, resourceId = "100412", pathId = 31, deadGold = 19}
    },
    -- This time he takes the other way
    ["round:10"] = {
        delayTime = 70000, award = 30, total = 4,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 1000, resourceId = "100608", pathId = 1, deadGold = 157},
        ["sub_round:2"] = {num = 1, delayTime = 5000, intervalTime = 11900, resourceId = "100101", pathId = 2, deadGold = 18},
        ["sub_round:3"] = {num = 1, delayTime = 10000, intervalTime = 10700, resourceId = "100303", pathId = 1, deadGold = 18},
        ["sub_round:4"] = {num = 1, delayTime = 13600, intervalTime = 10700, resourceId = "100303", pathId = 31, deadGold = 18}
    }
}

return monster

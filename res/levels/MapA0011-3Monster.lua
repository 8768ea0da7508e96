
------------ WAVES A0011 ------------

local monster = {}

monster.objects = {
    total = 12,
    heroUpLevelLimit = {70, 110, 160, 240, 360, 530}, heroAddExp = 2, addMonsterHp = {100, 100},
    -- A hundred of the weakest: one road at a time
    ["round:1"] = {
        delayTime = 40000, award = 0, total = 3,
        ["sub_round:1"] = {num = 5, delayTime = 0, intervalTime = 3800, resourceId = "100401", pathId = 1, deadGold = 4},
        ["sub_round:2"] = {num = 5, delayTime = 1300, intervalTime = 3800, resourceId = "100401", pathId = 31, deadGold = 4},
        ["sub_round:3"] = {num = 4, delayTime = 2500, intervalTime = 3800, resourceId = "100401", pathId = 41, deadGold = 4}
    },
    ["round:2"] = {
        delayTime = 40000, award = 10, total = 3,
        ["sub_round:1"] = {num = 8, delayTime = 0, intervalTime = 2200, resourceId = "100106", pathId = 2, deadGold = 3},
        ["sub_round:2"] = {num = 7, delayTime = 700, intervalTime = 2200, resourceId = "100106", pathId = 32, deadGold = 3},
        ["sub_round:3"] = {num = 7, delayTime = 1500, intervalTime = 2200, resourceId = "100106", pathId = 42, deadGold = 3}
    },
    ["round:3"] = {
        delayTime = 42000, award = 15, total = 6,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 5400, resourceId = "100413", pathId = 1, deadGold = 8},
        ["sub_round:2"] = {num = 3, delayTime = 1800, intervalTime = 5400, resourceId = "100413", pathId = 31, deadGold = 8},
        ["sub_round:3"] = {num = 2, delayTime = 3600, intervalTime = 5400, resourceId = "100413", pathId = 41, deadGold = 8},
        ["sub_round:4"] = {num = 3, delayTime = 6000, intervalTime = 3400, resourceId = "100401", pathId = 1, deadGold = 4},
        ["sub_round:5"] = {num = 3, delayTime = 7100, intervalTime = 3400, resourceId = "100401", pathId = 31, deadGold = 4},
        ["sub_round:6"] = {num = 2, delayTime = 8200, intervalTime = 3400, resourceId = "100401", pathId = 41, deadGold = 4}
    },
    -- Both roads
    ["round:4"] = {
        delayTime = 42000, award = 15, total = 6,
        ["sub_round:1"] = {num = 4, delayTime = 0, intervalTime = 4000, resourceId = "100401", pathId = 1, deadGold = 4},
        ["sub_round:2"] = {num = 4, delayTime = 1300, intervalTime = 4000, resourceId = "100401", pathId = 31, deadGold = 4},
        ["sub_round:3"] = {num = 3, delayTime = 2700, intervalTime = 4000, resourceId = "100401", pathId = 41, deadGold = 4},
        ["sub_round:4"] = {num = 4, delayTime = 4000, intervalTime = 4000, resourceId = "100401", pathId = 2, deadGold = 4},
        ["sub_round:5"] = {num = 4, delayTime = 5300, intervalTime = 4000, resourceId = "100401", pathId = 32, deadGold = 4},
        ["sub_round:6"] = {num = 3, delayTime = 6700, intervalTime = 4000, resourceId = "100401", pathId = 42, deadGold = 4}
    },
    ["round:5"] = {
        delayTime = 42000, award = 20, total = 6,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 4200, resourceId = "100413", pathId = 1, deadGold = 8},
        ["sub_round:2"] = {num = 3, delayTime = 1400, intervalTime = 4200, resourceId = "100413", pathId = 31, deadGold = 8},
        ["sub_round:3"] = {num = 3, delayTime = 2800, intervalTime = 4200, resourceId = "100413", pathId = 41, deadGold = 8},
        ["sub_round:4"] = {num = 5, delayTime = 4000, intervalTime = 2400, resourceId = "100106", pathId = 2, deadGold = 3},
        ["sub_round:5"] = {num = 5, delayTime = 4800, intervalTime = 2400, resourceId = "100106", pathId = 32, deadGold = 3},
        ["sub_round:6"] = {num = 5, delayTime = 5600, intervalTime = 2400, resourceId = "100106", pathId = 42, deadGold = 3}
    },
    -- Heroes have grown. So do the guests
    ["round:6"] = {
        delayTime = 44000, award = 20, total = 6,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 5200, resourceId = "100206", pathId = 1, deadGold = 12},
        ["sub_round:2"] = {num = 2, delayTime = 1700, intervalTime = 5200, resourceId = "100206", pathId = 31, deadGold = 12},
        ["sub_round:3"] = {num = 2, delayTime = 3500, intervalTime = 5200, resourceId = "100206", pathId = 41, deadGold = 12},
        ["sub_round:4"] = {num = 2, delayTime = 8000, intervalTime = 6000, resourceId = "100206", pathId = 2, deadGold = 12},
        ["sub_round:5"] = {num = 2, delayTime = 10000, intervalTime = 6000, resourceId = "100206", pathId = 32, deadGold = 12},
        ["sub_round:6"] = {num = 1, delayTime = 12000, intervalTime = 6000, resourceId = "100206", pathId = 42, deadGold = 12}
    },
    ["round:7"] = {
        delayTime = 44000, award = 25, total = 6,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 7000, resourceId = "100403", pathId = 2, deadGold = 13},
        ["sub_round:2"] = {num = 2, delayTime = 2300, intervalTime = 7000, resourceId = "100403", pathId = 32, deadGold = 13},
        ["sub_round:3"] = {num = 2, delayTime = 4600, intervalTime = 7000, resourceId = "100403", pathId = 42, deadGold = 13},
        ["sub_round:4"] = {num = 3, delayTime = 2000, intervalTime = 4600, resourceId = "100413", pathId = 1, deadGold = 8},
        ["sub_round:5"] = {num = 3, delayTime = 3500, intervalTime = 4600, resourceId = "100413", pathId = 31, deadGold = 8},
        ["sub_round:6"] = {num = 2, delayTime = 5100, intervalTime = 4600, resourceId = "100413", pathId = 41, deadGold = 8}
    },
    ["round:8"] = {
        delayTime = 46000, award = 30, total = 6,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 6500, resourceId = "100302", pathId = 1, deadGold = 14},
        ["sub_round:2"] = {num = 3, delayTime = 2200, intervalTime = 6500, resourceId = "100302", pathId = 31, deadGold = 14},
        ["sub_round:3"] = {num = 2, delayTime = 4300, intervalTime = 6500, resourceId = "100302", pathId = 41, deadGold = 14},
        ["sub_round:4"] = {num = 2, delayTime = 3000, intervalTime = 5300, resourceId = "100206", pathId = 2, deadGold = 12},
        ["sub_round:5"] = {num = 2, delayTime = 4800, intervalTime = 5300, resourceId = "100206", pathId = 32, deadGold = 12},
        ["sub_round:6"] = {num = 2, delayTime = 6500, intervalTime = 5300, resourceId = "100206", pathId = 42, deadGold = 12}
    },
    ["round:9"] = {
        delayTime = 46000, award = 30, total = 6,
        ["sub_round:1"] = {num = 3, delayTime = 0, intervalTime = 5900, resourceId = "100403", pathId = 1, deadGold = 13},
        ["sub_round:2"] = {num = 3, delayTime = 2000, intervalTime = 5900, resourceId = "100403", pathId = 31, deadGold = 13},
        ["sub_round:3"] = {num = 2, delayTime = 4000, intervalTime = 5900, resourceId = "100403", pathId = 41, deadGold = 13},
        ["sub_round:4"] = {num = 3, delayTime = 3000, intervalTime = 5900, resourceId = "100302", pathId = 2, deadGold = 14},
        ["sub_round:5"] = {num = 3, delayTime = 5000, intervalTime = 5900, resourceId = "100302", pathId = 32, deadGold = 14},
        ["sub_round:6"] = {num = 2, delayTime = 7000, intervalTime = 5900, resourceId = "100302", pathId = 42, deadGold = 14}
    },
    ["round:10"] = {
        delayTime = 48000, award = 15, total = 6,
        ["sub_round:1"] = {num = 2, delayTime = 0, intervalTime = 12700, resourceId = "100403", pathId = 1, deadGold = 13},
        ["sub_round:2"] = {num = 1, delayTime = 4200, intervalTime = 12700, resourceId = "100403", pathId = 31, deadGold = 13},
        ["sub_round:3"] = {num = 1, delayTime = 8500, intervalTime = 12700, resourceId = "100403", pathId = 41, deadGold = 13},
        ["sub_round:4"] = {num = 2, delayTime = 3000, intervalTime = 14400, resourceId = "100302", pathId = 2, deadGold = 14},
        ["sub_round:5"] = {num = 1, delayTime = 7800, intervalTime = 14400, resourceId = "100302", pathId = 32, deadGold = 14},
        ["sub_round:6"] = {num = 1, delayTime = 12600, intervalTime = 14400, resourceId = "100302", pathId = 42, deadGold = 14}
    },
    ["round:11"] = {
        delayTime = 50000, award = 25, total = 4,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 14200, resourceId = "100204", pathId = 2, deadGold = 62},
        ["sub_round:2"] = {num = 1, delayTime = 4700, intervalTime = 14200, resourceId = "100204", pathId = 32, deadGold = 62},
        ["sub_round:3"] = {num = 2, delayTime = 3000, intervalTime = 13300, resourceId = "100302", pathId = 1, deadGold = 14},
        ["sub_round:4"] = {num = 1, delayTime = 7400, intervalTime = 13300, resourceId = "100302", pathId = 31, deadGold = 14}
    },
    -- Once the terror of the meadow. How they fly apart!
    ["round:12"] = {
        delayTime = 60000, award = 20, total = 6,
        ["sub_round:1"] = {num = 1, delayTime = 0, intervalTime = 7400, resourceId = "100101", pathId = 1, deadGold = 20},
        ["sub_round:2"] = {num = 1, delayTime = 4900, intervalTime = 7400, resourceId = "100101", pathId = 41, deadGold = 20},
        ["sub_round:3"] = {num = 1, delayTime = 12000, intervalTime = 14100, resourceId = "100204", pathId = 2, deadGold = 62},
        ["sub_round:4"] = {num = 1, delayTime = 19100, intervalTime = 14100, resourceId = "100206", pathId = 32, deadGold = 12},
        ["sub_round:5"] = {num = 1, delayTime = 14000, intervalTime = 10600, resourceId = "100403", pathId = 1, deadGold = 13},
        ["sub_round:6"] = {num = 1, delayTime = 21100, intervalTime = 10600, resourceId = "100206", pathId = 41, deadGold = 12}
    }
}

return monster

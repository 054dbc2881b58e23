"""What a card is worth on the market, by its kind and its overall.

The stand-in's `MarketPrice` reckons the same for each player.
"""

# The lowest price for each kind of card; user-created players are not sold.
LEAST = {1: 2000, 2: 2000, 3: 12000, 4: 2000, 5: 20000, 6: 35000, 7: 70000, 19: None, 28: 90000}
OVERALLS = range(30, 161)
USUAL, STAR = 66, 80
# The price in per cent at enchant levels 1 to 10, then at ranks 1 to 3.
STAGES = [100, 130, 170, 220, 290, 380, 500, 660, 880, 1200, 1800, 2400, 3000]


def price(kind, overall):
    if LEAST[kind] is None:
        return 0
    worth = 2300 * 1.2 ** (min(overall, STAR) - USUAL) * 1.1 ** max(overall - STAR, 0)
    return max(round(worth / 100) * 100, LEAST[kind])


def tables():
    return {"MarketStandardPriceTBL": [[kind, overall, *(price(kind, overall) * percent // 100 for percent in STAGES)]
                                       for kind in LEAST for overall in OVERALLS]}

"""What a card is worth on the market, by its kind and its overall."""

# How much dearer than a plain card each kind is.
KINDS = {1: 1, 2: 2, 3: 4, 4: 6, 5: 8, 6: 10, 7: 12, 19: 0, 28: 0}
OVERALLS = range(30, 161)
# From enchant level 1 to rank 3.
STAGES = 13


def price(kind, overall, stage):
    return int(round(2000 * KINDS[kind] * 1.05 ** (overall - 60) * 1.4 ** stage, -1))


def tables():
    return {"MarketStandardPriceTBL": [[kind, overall, *(price(kind, overall, stage) for stage in range(STAGES))]
                                       for kind in KINDS for overall in OVERALLS]}

"""The pieces that a fully grown card gives when it is taken apart: worth three fifths of its price. The overall is that
of the player before he has grown, by which his price goes too."""
from league.prices import LEAST, STAGES, price

# For each grade of pieces, the item and its value in gold.
ITEMS, WORTH = (281, 282, 283, 284), (1000, 5000, 25000, 125000)
FULLY_GROWN = 10
# The rank of the card, and whether it is awakened; that takes the highest rank.
GROWN = ((0, 0), (1, 0), (2, 0), (3, 0), (3, 1))
OVERALLS = range(100)
SHARE = 0.6


def pieces(worth):
    """The number of pieces of each grade: mostly of the highest of which there are several, the rest of the one below."""
    counts = [0] * len(WORTH)
    best = max((grade for grade, one in enumerate(WORTH) if worth >= 4 * one), default=0)
    if best == 0:
        counts[0] = round(worth / WORTH[0])
        return counts
    counts[best] = round(worth / 2 / WORTH[best])
    counts[best - 1] = round((worth - counts[best] * WORTH[best]) / WORTH[best - 1])
    return counts


def group(item, overalls, count):
    """The item, the card's overall, and the fewest and the most pieces; the other cells stay 0."""
    return [item, *overalls, count * 4 // 5, -(-count * 6 // 5), *[0] * 7]


def bands(kind):
    """Yields ranges of overalls at which cards of that kind cost the same, with their price."""
    first = 0
    for overall in OVERALLS:
        if price(kind, overall + 1) > price(kind, overall):
            yield (first, overall), price(kind, overall)
            first = overall + 1


def tables():
    rows = []
    for kind, overalls, worth in ((kind, *band) for kind in LEAST for band in bands(kind)):
        for rank, awakened in GROWN:
            counts = pieces(worth * STAGES[FULLY_GROWN - 1 + rank] / 100 * SHARE)
            rows.append([kind, FULLY_GROWN, rank, awakened, *(cell for item, count in zip(ITEMS, counts) for cell in group(item, overalls, count))])
    return {"ManageDismantleTBL": rows}

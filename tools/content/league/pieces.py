"""The pieces that a fully grown card gives when it is taken apart: worth three fifths of the least that it costs."""
from league.prices import LEAST, STAGES

# The items and their worth in gold, by grade.
ITEMS, WORTH = (281, 282, 283, 284), (1000, 5000, 25000, 125000)
FULLY_GROWN, RANKS = 10, 4
SHARE = 0.6


def pieces(worth):
    """Mostly of the best grade of which there are several, the rest of the one below."""
    counts = [0] * len(WORTH)
    best = max((grade for grade, one in enumerate(WORTH) if worth >= 4 * one), default=0)
    if best == 0:
        counts[0] = round(worth / WORTH[0])
        return counts
    counts[best] = round(worth / 2 / WORTH[best])
    counts[best - 1] = round((worth - counts[best] * WORTH[best]) / WORTH[best - 1])
    return counts


def group(item, count):
    """The item, the card's overall, and the fewest and the most pieces; the other cells tell nothing."""
    return [item, 0, 999, count * 4 // 5, -(-count * 6 // 5), *[0] * 7]


def tables():
    rows = []
    for kind, least in LEAST.items():
        for rank in range(RANKS if least else 0):
            price = least * STAGES[FULLY_GROWN - 1 + rank] / 100
            yields = [cell for item, count in zip(ITEMS, pieces(price * SHARE)) for cell in group(item, count)]
            rows += [[kind, FULLY_GROWN, rank, awakened, *yields] for awakened in (0, 1)]
    return {"ManageDismantleTBL": rows}

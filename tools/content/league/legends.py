"""The craftable cards: each club's two legends and its top card, with their recipes and releases."""
from clubs import CLUBS

LEGEND, TOP = 0, 1
# The card type, the place among the club's special cards, whether it pitches, and the players that it asks for.
CARDS = [(LEGEND, 106, False, (2, 7)), (LEGEND, 107, True, (16, 28)), (TOP, 105, False, (5,))]
RELEASE_NAMES = (807001, 807002)
CONTRACT_ITEM = 210
NONE, ANY_BATTER, ANY_PITCHER = -1, 100, 200
DAY = 24 * 3600


def slot(player=NONE, team=NONE, position=NONE):
    return [player, 3 if player != NONE else NONE, NONE, NONE, NONE, team, NONE, NONE, NONE, NONE, position]


def tables():
    cards, recipes = [], []
    for club in CLUBS:
        n, release = club.number, 1 if club.number <= 5 else 2
        for kind, place, pitches, materials in CARDS:
            uid = len(cards) + 1
            honours = [n % 3, n % 4 if pitches else NONE, NONE if pitches else n % 5, 3 + n % 6, 6 + n % 7]
            cards.append([kind, uid, n * 1000 + place, int(pitches), 2005 + n, 78.5 + 2 * n, *honours, NONE, NONE, release, NONE])
            slots = [slot(player=n * 1000 + material) for material in materials]
            slots += [slot(team=n, position=ANY_PITCHER if pitches else ANY_BATTER)] * 3
            slots += [slot()] * (15 - len(slots))
            recipes.append([kind, uid, DAY, CONTRACT_ITEM, *[NONE, 0] * 4, *sum(slots, [])])
    releases = [[kind, index, index, name] for kind in (LEGEND, TOP) for index, name in enumerate(RELEASE_NAMES, 1)]
    return {"LegendPlayerListTBL": cards, "LegendMaterialTBL": recipes, "LegendLaunchTBL": releases}

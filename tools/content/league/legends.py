"""The craftable cards: each club's two legends and its top card, with their recipes and releases."""
from clubs import CLUBS

LEGEND, TOP = 0, 1
MINUTE = 60
RELEASE_NAMES = (807001, 807002)
NONE, ANY_BATTER, ANY_PITCHER = -1, 100, 200
# Texts for two special abilities: a card that counts for any club, and one that strengthens badges.
ANY_CLUB, STRONGER_BADGES = 823714, 823715

# Anybody can win the first of these trophies; the others take a season of level 4.
TURN_MASTER, BEST_PITCHER, BEST_CLOSER = 27, 3, 5

# For each card: its kind, its place among the club's special cards, whether it is a pitcher, the players whom the
# recipe names, the trophy, the seconds that it takes, the contract, and the lowest overall of three more players of the
# club. Together these cost more than the card is worth, so that nobody can gain by making and selling cards; a test in
# tests/standin/crafting checks that.
CARDS = [(LEGEND, 106, False, (2, 7), TURN_MASTER, 60 * MINUTE, 210, 70, STRONGER_BADGES),
         (LEGEND, 107, True, (16, 28), BEST_PITCHER, 480 * MINUTE, 210, 70, STRONGER_BADGES),
         (TOP, 105, False, (5,), BEST_CLOSER, 10 * MINUTE, 214, NONE, ANY_CLUB)]


def slot(player=NONE, player_enchant=3, kind=NONE, team=NONE, overall=NONE, enchant=NONE, position=NONE):
    return [player, player_enchant if player != NONE else NONE, NONE, NONE, kind, team, overall, enchant, NONE, NONE, position]


def fifteen(slots):
    return sum(slots + [slot()] * (15 - len(slots)), [])


def tables():
    cards, recipes = [], []
    for club in CLUBS:
        n, release = club.number, 1 if club.number <= 5 else 2
        for kind, place, pitches, players, trophy, seconds, contract, overall, skill in CARDS:
            uid = len(cards) + 1
            honours = [uid % 3, uid % 4 if pitches else NONE, NONE if pitches else uid % 5, 3 + uid % 6, 6 + uid % 7]
            cards.append([kind, uid, n * 1000 + place, int(pitches), NONE, NONE, *honours, NONE, NONE, release, skill])
            slots = [slot(player=n * 1000 + player) for player in players]
            slots += [slot(team=n, overall=overall, position=ANY_PITCHER if pitches else ANY_BATTER)] * 3
            recipes.append([kind, uid, seconds, contract, trophy, 1, *[NONE, 0] * 3, *fifteen(slots)])
    releases = [[kind, index, index, name] for kind in (LEGEND, TOP) for index, name in enumerate(RELEASE_NAMES, 1)]
    return {"LegendPlayerListTBL": cards, "LegendMaterialTBL": recipes, "LegendLaunchTBL": releases}

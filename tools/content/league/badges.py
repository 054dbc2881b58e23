"""The badges: a tree for the batters and one for the pitchers, four levels for each club, and the enchant badges."""
from collections import namedtuple

from clubs import CLUBS

NONE, ANY_BATTER, ANY_PITCHER = -1, 100, 200
CIRCLE, SQUARE, HEXAGON, TEAM, ENCHANT = 1, 2, 3, 4, 5
PRODUCED, BOUGHT = 1, 2
DOWN, LEFT, RIGHT = 2, 3, 4
TOP, MIDDLE, BOTTOM, SP, RP, CP, BATTERS, PITCHERS, EVERYBODY = 11, 12, 13, 21, 22, 23, 100, 200, 300
CONTACT, POWER, EYE, SPEED, DEFENSE, THROW = range(11, 17)
CONTROL, MOVEMENT, STUFF, VELOCITY, STAMINA, MENTAL, RECOVERY = range(21, 28)
ALL_BATTING, ALL_PITCHING = 101, 201
SEASON_CARD, ALLSTAR_CARD = 3, 5
WHO_TEXTS = dict(zip((TOP, MIDDLE, BOTTOM, BATTERS, SP, RP, CP, PITCHERS), range(823020, 823028)))

# The batters' and the pitchers' badges form the same tree, in which a badge needs its `parents` first. Its shape says
# in which slot of a roster it is worn. The key is the last part of a badge's id; a badge with 0 minutes is bought
# instead of made.
Cell = namedtuple("Cell", "column row shape grade parents minutes")
TREE = {
    1: Cell(1, 1, CIRCLE, 1, (), 5), 4: Cell(3, 1, SQUARE, 1, (), 5), 3: Cell(4, 1, HEXAGON, 3, (), 0),
    5: Cell(1, 2, HEXAGON, 1, (1,), 30), 2: Cell(2, 2, SQUARE, 2, (1,), 30), 6: Cell(3, 2, CIRCLE, 2, (4,), 30),
    7: Cell(1, 3, HEXAGON, 3, (5,), 120), 8: Cell(3, 3, SQUARE, 4, (2, 6), 120), 9: Cell(4, 3, CIRCLE, 3, (6,), 120),
    10: Cell(2, 4, SQUARE, 5, (7, 8), 480), 11: Cell(4, 4, CIRCLE, 5, (9,), 480),
    12: Cell(3, 5, HEXAGON, 6, (10, 11), 1500),
}

# `stats` gives the bonus of each stat, `trophies` their number by id, and `player` a player whom the recipe names.
Badge = namedtuple("Badge", "name icon who stats trophies player", defaults=[NONE])
BATTER_BADGES = {
    1: Badge(805131, 5, TOP, {CONTACT: 2, SPEED: 1}, {1: 1}),
    2: Badge(805132, 7, MIDDLE, {POWER: 3}, {2: 1}),
    3: Badge(805133, 4, BATTERS, {CONTACT: 1, EYE: 2}, {}),
    4: Badge(823030, 3, BOTTOM, {CONTACT: 2}, {4: 1}),
    5: Badge(823031, 6, BATTERS, {DEFENSE: 1, THROW: 1}, {4: 1}),
    6: Badge(823032, 10, TOP, {SPEED: 3, EYE: 1}, {1: 1}),
    7: Badge(823033, 8, BATTERS, {DEFENSE: 3, THROW: 2}, {7: 1}),
    8: Badge(823034, 1, MIDDLE, {POWER: 4, CONTACT: 2}, {4: 1, 7: 1}),
    9: Badge(823035, 2, BOTTOM, {CONTACT: 3, POWER: 2}, {21: 1}, 4004),
    10: Badge(823036, 9, BATTERS, {POWER: 4, CONTACT: 2}, {12: 1, 4: 1}),
    11: Badge(823037, 11, BATTERS, {CONTACT: 4, EYE: 2}, {12: 2}),
    12: Badge(823038, 12, BATTERS, {ALL_BATTING: 3}, {12: 1, 16: 1, 21: 1}),
}
PITCHER_BADGES = {
    1: Badge(805134, 8, SP, {STAMINA: 2, CONTROL: 1}, {1: 1}),
    2: Badge(805135, 6, RP, {MOVEMENT: 3}, {2: 1}),
    3: Badge(805136, 2, CP, {VELOCITY: 2, MENTAL: 2}, {}),
    4: Badge(823040, 3, SP, {CONTROL: 2}, {5: 1}),
    5: Badge(823041, 5, PITCHERS, {RECOVERY: 2}, {3: 1}),
    6: Badge(823042, 10, SP, {VELOCITY: 3}, {1: 1}),
    7: Badge(823043, 4, PITCHERS, {MENTAL: 3, CONTROL: 1}, {10: 1}),
    8: Badge(823044, 1, RP, {STUFF: 4, VELOCITY: 2}, {10: 1, 7: 1}),
    9: Badge(823045, 7, SP, {STAMINA: 4, STUFF: 2}, {23: 2}, 6017),
    10: Badge(823046, 9, PITCHERS, {VELOCITY: 4, STUFF: 2}, {13: 1, 15: 1}),
    11: Badge(823047, 11, PITCHERS, {MOVEMENT: 4, CONTROL: 2}, {15: 2}),
    12: Badge(823048, 12, PITCHERS, {ALL_PITCHING: 3}, {18: 2, 26: 2, 23: 1}),
}
# The cards that the recipes in each row of a tree ask for.
CARDS_BY_ROW = [
    [{}, {}],
    [{"enchant": 2}, {}, {}],
    [{"enchant": 4}, {"enchant": 2}, {"overall": 60}],
    [{"kind": SEASON_CARD}, {"enchant": 6}, {"enchant": 4}, {"overall": 70}],
    [{"kind": ALLSTAR_CARD}, {"rank": 1}, {"enchant": 7}, {"enchant": 7}, {"overall": 75}, {"overall": 75}],
]

PLAYERS_BY_LEVEL, LEVEL_NAMES, LEVEL_TEXTS = (10, 15, 20, 25), 823050, 823054
# A team earns an enchant badge by having grown enough of its players. For each badge: the enchant level and the rank
# that they need, and whether they must be awakened.
ENCHANT_STEPS = [(2, 0, 0), (4, 0, 0), (7, 0, 0), (10, 0, 0), (10, 3, 0), (10, 3, 1)]
ENCHANT_PLAYERS, ENCHANT_NAMES, ENCHANT_TEXTS = 12, 823060, 823066


def cells(groups, count, empty):
    return [cell for group in [*groups, *[empty] * count][:count] for cell in group]


def effect(uid, name, desc, shape, who, grade, stats, icon="-", club=0, growth=(0, 0, 0), players=0):
    return [uid, name, shape, who, grade, icon, club, *growth, players, *cells(stats.items(), 5, (0, 0)), desc]


def slot(player=NONE, kind=NONE, overall=NONE, enchant=NONE, rank=NONE, position=NONE):
    return [player, NONE if player == NONE else 1, NONE, 0, kind, NONE, overall, enchant, rank, 0, position]


def recipe(family, number, badge, position):
    cell = TREE[number]
    cards = [slot(player=badge.player)] * (badge.player != NONE)
    cards += [slot(position=position, **asked) for asked in CARDS_BY_ROW[cell.row - 1] if cell.minutes]
    return [family + number, PRODUCED if cell.minutes else BOUGHT, cell.column, cell.row,
            *cells([[family + parent] for parent in cell.parents], 4, [NONE]), cell.minutes,
            *cells(badge.trophies.items(), 4, (NONE, NONE)), *cells(cards, 8, slot())]


def pieces(parent, child):
    """The pieces of the line from a badge to the one below: first down, unless there is another badge in that corner."""
    column, row = parent.column, parent.row
    is_taken = any((cell.column, cell.row) == (column, child.row) for cell in TREE.values())
    across = [RIGHT if child.column > column else LEFT] * abs(child.column - column)
    down = [DOWN] * (child.row - row)
    for way in across + down if is_taken else down + across:
        yield column, row, way
        column, row = column + (way == RIGHT) - (way == LEFT), row + (way == DOWN)


def tables():
    effects, recipes, lines = [], [], []
    for family, badges, position in ((1000, BATTER_BADGES, ANY_BATTER), (5000, PITCHER_BADGES, ANY_PITCHER)):
        for number, badge in badges.items():
            cell = TREE[number]
            effects.append(effect(family + number, badge.name, WHO_TEXTS[badge.who], cell.shape, badge.who, cell.grade,
                                  badge.stats, icon=f"ability_{badge.icon:02}"))
            recipes.append(recipe(family, number, badge, position))
            lines += [[family + parent, family + number, index, *piece]
                      for parent in cell.parents for index, piece in enumerate(pieces(TREE[parent], cell))]
    for level, players in enumerate(PLAYERS_BY_LEVEL):
        effects += [effect(7001 + 100 * level + club, LEVEL_NAMES + level, LEVEL_TEXTS + level, TEAM, EVERYBODY, level + 1,
                           {ALL_BATTING: level + 1, ALL_PITCHING: level + 1}, club=club, players=players)
                    for club in [0, *(club.number for club in CLUBS)]]
    for step, growth in enumerate(ENCHANT_STEPS):
        effects.append(effect(8001 + step, ENCHANT_NAMES + step, ENCHANT_TEXTS + step, ENCHANT, EVERYBODY, step + 1,
                              {ALL_BATTING: step + 1, ALL_PITCHING: step + 1}, growth=growth, players=ENCHANT_PLAYERS))
    return {"TeamAbilityEffectTBL": effects, "TeamAbilityCreateTBL": recipes, "TeamAbilityLineTBL": lines}

"""The cards that may come out of each pack, which the pack's list shows too. How likely each kind is stands in
standin/packs/Draws.cpp, what a pack says about itself in StringTBL.csv."""
from clubs import CLUBS
from league.players import ALLSTAR, C, CF, CP, DH, FB, GOLDEN, LEGEND, LF, LIVE, NORMAL, RF, ROOKIE, RP, SB, SEASON, SP, SS, TB

SQUAD = (NORMAL, LIVE, ROOKIE)
# For the value of each pack's item: the lowest overall of its players, and the kinds of their cards.
PACKS = {101: (55, {*SQUAD, SEASON}), 102: (65, {*SQUAD, SEASON, ALLSTAR}), 103: (72, {*SQUAD, SEASON, ALLSTAR, GOLDEN}),
         104: (84, {LEGEND}), 117: (0, {SEASON}), 142: (0, {GOLDEN, LEGEND})}
# There is a pack for each club; the first has this value.
FIRST_CLUB_PACK, CLUB_PACK = 121, (72, {*SQUAD, SEASON, ALLSTAR, GOLDEN})
# A piece box holds pieces of a player, and enough of them make his card. This pack lists the players who can be in one.
PIECE_BOX = 131

# The players whom a card agent offers are so similar that no five of them are worth more than the agent asks. In a
# custom pack the buyer chooses by options, among ordinary cards with these overalls.
AGENT_HAND, AGENT_KINDS, AGENT_OVERALLS = 141, (*SQUAD, SEASON, ALLSTAR), range(78, 81)
CUSTOM_PACK, CUSTOM_OVERALLS = 143, range(65, 80)

# From a roster pack the user picks a player in each of several steps. A step is for one place in the team: the index in
# the lineup or among the pitchers, and the position.
DOUBLE_PLAY, DREAM_TEAM = 115, 116
PICK_TEXTS = 805150
DREAM_STEPS = [*enumerate((CF, SB, RF, FB, TB, LF, SS, C, DH)), (0, SP), (5, RP), (10, CP)]
CANDIDATES = 10
# The highest overall in a pack with twelve steps; otherwise it would bring twelve of the league's best players.
DREAM_LIMIT = 75

# The cells of a row of PlayerTBL that hold these values.
KIND, CLUB, POSITION, BATTING, PITCHES, PITCHING = 2, 5, 12, slice(18, 25), 25, slice(65, 68)


def overall(row):
    """The overall that the card shows before it has grown."""
    if row[POSITION] < SP:
        return sum(row[BATTING]) // 7
    slots = [row[cell + 1:cell + 5] for cell in range(PITCHES, PITCHES + 40, 5) if row[cell]]
    return (sum(row[PITCHING]) + sum(sum(column) // len(slots) for column in zip(*slots))) // 7


def best_first(cards):
    return sorted(cards, key=lambda row: (-overall(row), row[0]))


def holds(pack, row):
    least, kinds = pack
    return row[KIND] in kinds and overall(row) >= least


def roster_step(rule, step, index, position, text, cards):
    ids = [row[0] for row in cards][:CANDIDATES]
    return [rule, step, index, position, text, *ids, *[0] * (CANDIDATES - len(ids))]


def tables(cards):
    contents = {uid: best_first(row for row in cards if holds(pack, row)) for uid, pack in PACKS.items()}
    for club in CLUBS:
        contents[FIRST_CLUB_PACK + club.number - 1] = best_first(row for row in cards if row[CLUB] == club.number and holds(CLUB_PACK, row))
    contents[PIECE_BOX] = best_first(row for row in cards if row[KIND] == ALLSTAR)[::2]
    regulars = [row for row in cards if row[KIND] in SQUAD]
    contents[AGENT_HAND] = best_first(row for row in cards if row[KIND] in AGENT_KINDS and overall(row) in AGENT_OVERALLS)
    contents[CUSTOM_PACK] = best_first(row for row in regulars if overall(row) in CUSTOM_OVERALLS)

    def at(position, limit):
        return best_first(row for row in regulars if row[POSITION] == position and overall(row) <= limit)

    steps = [roster_step(DOUBLE_PLAY, step, index, position, PICK_TEXTS + position, at(position, 84)) for step, (index, position) in enumerate(((1, SB), (6, SS)))]
    steps += [roster_step(DREAM_TEAM, step, index, position, PICK_TEXTS + position, at(position, DREAM_LIMIT)) for step, (index, position) in enumerate(DREAM_STEPS)]
    return {"RulePlayerMarketTopTBL": [[uid, 0, 1, uid, 1] for uid in contents],
            "RulePlayerMarketListTBL": [[1, uid, row[0], rank] for uid, rows in contents.items() for rank, row in enumerate(rows, 1)],
            "RuleRosterTBL": steps}

"""What a player of the user's own may be, how he begins, and what his growth costs.

Pitchers are position 1, fielders 2. A money kind is 0 for gold and 1 for diamonds.
"""
from league.players import CP, DH, LEANINGS, LEFT_ARM, RF, RP, SLOTS, SP, C

PITCHER, FIELDER = 1, 2
GOLD, CASH = 0, 1
# The first ids of these texts in StringTBL.csv.
POSITION_NAMES, HANDS, DELIVERIES, STANCES, IDLE, TENDENCIES, SOLD_FORMS = 803200, 841001, 841011, 841014, 841018, 841021, 841041

# The pitches that can be learnt; every pitcher can throw the first one.
PITCHES = (1, 2, 4, 6, 8, 10, 11)
FIRST_PITCHES = {SP: (1, 4, 10), RP: (1, 4), CP: (1, 11)}
# Control, movement, power and speed of a new pitch, and what a sidearm or underhand delivery adds to them.
FASTBALL, BREAKING = (55, 48, 55, 58), (50, 56, 50, 48)
ARM_SLOTS = ((0, 0, 0, 0), (0, 3, -1, -2), (1, 5, -2, -4))
# Stamina, mental strength and recovery of a new pitcher.
STAYING_POWER = {SP: (60, 54, 50), RP: (52, 54, 58), CP: (50, 60, 58)}
FIELDER_LEVEL, PITCHERS_BAT = 57, (50, 50, 50, 50, 50, 52, 56)
# A new player's fitness for his own position. A pitcher's cannot be raised, and his stats count in proportion to it.
OWN_FITNESS = {PITCHER: 100, FIELDER: 80}
NEW_FITNESS, LESSON = 45, 5
TAUGHT = range(C, RF + 1)

# The stats are numbered as on the card: stamina, recovery, mental strength, control, speed, movement, power; then
# contact against left and right, power, throwing, speed, defence and eye.
TENDENCY_BONUS = {
    PITCHER: [dict(enumerate((2, 2, 2))), {4: 4, 6: 3}, {3: 4, 5: 4}, {0: 3, 2: 3, 3: 3, 4: 3, 5: 3, 6: 3}],
    FIELDER: [dict(enumerate((1,) * 7, 7)), {9: 7, 10: 3}, {7: 4, 8: 4, 13: 4}, dict(enumerate((3,) * 7, 7))]}
TENDENCY_PRICES = [(GOLD, 0), (GOLD, 50_000), (GOLD, 100_000), (CASH, 50)]

DELIVERY_MOTIONS = [("Common/P11000000", "Common/P_L"), ("Common/P11000001", "Common/P11000004"),
                    ("Common/P11000002", "Common/P11000005")]
STANCE_MOTIONS = [(f"B_1/B0000000{stance}",) * 2 for stance in range(4)]
# The motions in the 3D view: standing, a gesture, and the pose of a pitcher or a batter.
VIEW_MOTIONS = {PITCHER: ["Common/Idle", "Common/Greet", "MyPlayer/P_wait"], FIELDER: ["Common/Idle", "Common/Greet", "MyPlayer/B_wait"]}
# The pitching and batting motions on sale: position, style, row of ChargeTBL, the motions of a right- and a
# left-hander, whether it is marked as new, and the icon.
SOLD = [(PITCHER, 1, 701, "P_1/P00000101", "P_1/P00000151", 1, "ball"), (PITCHER, 2, 702, "P_1/P00000102", "P_1/P00000152", 0, "ball"),
        (FIELDER, 1, 703, "B_1/B00000101", "B_1/B00000101", 1, "bat"), (FIELDER, 2, 704, "B_1/B00000102", "B_1/B00000102", 0, "bat")]

# The first item that teaches a pitch, and the first that teaches a position.
PITCH_ITEMS, POSITION_ITEMS = 550, 560
SLOT_PRICES = [(GOLD, 0), (GOLD, 200_000), (CASH, 300)]
RESET_PRICE, HIGHEST_STEP = (GOLD, 30_000), 100


def pitch_id(pitch, form):
    return pitch + LEFT_ARM * (form > 3)


def pitch_values(pitch, form):
    return [usual + change for usual, change in zip(FASTBALL if pitch <= 2 else BREAKING, ARM_SLOTS[(form - 1) % 3])]


def slot_of(pitch):
    return next(slot for slot, pitches in enumerate(SLOTS, 1) if pitch in pitches)


def fitness(kind, main):
    return [OWN_FITNESS[kind] * (position == main) for position in range(C, CP + 1)]


def pitcher_rows():
    for position, first in FIRST_PITCHES.items():
        for form in range(1, 7):
            cells = [[pitch, pitch_id(pitch, form), *pitch_values(pitch, form)] for pitch in first]
            cells += [[0] * 6] * (8 - len(first))
            yield [PITCHER, position, form + 10 if form <= 3 else form + 17, *PITCHERS_BAT, *sum(cells, []),
                   *STAYING_POWER[position], *fitness(PITCHER, position)]


def fielder_rows():
    for position in (DH, *TAUGHT):
        contact, power, eye, speed, defence, throwing = (FIELDER_LEVEL + leaning // 3 for leaning in LEANINGS[position])
        for form in (11, 21):
            yield [FIELDER, position, form, contact, contact, power, eye, speed, defence, throwing, *[0] * 48, 50, 50, 50,
                   *fitness(FIELDER, position)]


def form_rows():
    """Each row for a right-hander is followed by the same for a left-hander; the last two digits of the code tell the hand."""
    for position, motions, names, hands in ((PITCHER, DELIVERY_MOTIONS, DELIVERIES, (1, 51)), (FIELDER, STANCE_MOTIONS, STANCES, (1, 2))):
        for form, motion in enumerate(VIEW_MOTIONS[position], 1):
            yield from ([position, form, (9 + form) * 100 + hand, motion, IDLE] for hand in hands)
        for style, pair in enumerate(motions, 1):
            yield from ([position, style + 3, style * 100 + hand, motion, names + style - 1] for hand, motion in zip(hands, pair))


def special_forms():
    for position, motions, names, icon in ((PITCHER, DELIVERY_MOTIONS, DELIVERIES, "ball"), (FIELDER, STANCE_MOTIONS, STANCES, "bat")):
        for style, pair in enumerate(motions, 1):
            yield [position * 100 + style, names + style - 1, position, style, 0, *pair, 0, icon]
    for place, (position, style, product, *rest) in enumerate(SOLD):
        yield [301 + place, SOLD_FORMS + place, position, style, product, *rest]


def tendency_rows():
    for position, bonuses in TENDENCY_BONUS.items():
        for tendency, (price, bonus) in enumerate(zip(TENDENCY_PRICES, bonuses), 1):
            name = TENDENCIES + (position - 1) * 10 + (tendency - 1) * 2
            yield [position, tendency, *price, name, name + 1], [position, tendency, *(bonus.get(stat, -1) for stat in range(14))]


def tables():
    forms = range(1, 7)
    tendencies, bonuses = zip(*tendency_rows())
    places = [[1, PITCHER, option, POSITION_NAMES + position] for option, position in enumerate((SP, RP, CP), 1)]
    places += [[1, FIELDER, option, POSITION_NAMES + position] for option, position in enumerate((DH, *TAUGHT), 1)]
    return {
        "MyPlayerBasisStatTBL": [*pitcher_rows(), *fielder_rows()],
        "MyPlayerAddPitchTBL": [[form, pitch, pitch_id(pitch, form), int(pitch > 1), *pitch_values(pitch, form)]
                                for form in forms for pitch in PITCHES],
        "MyPlayerAddPitchTypeTBL": [[slot_of(pitch), pitch, 0, 0] for pitch in PITCHES],
        "MyPlayerAddPositionTBL": [[position, NEW_FITNESS, LESSON, 100] for position in TAUGHT],
        "MyPlayerPositionDataTBL": places + [[2, 1, hand, HANDS + hand - 1] for hand in forms],
        "MyPlayerPositionFormDataTBL": [*form_rows()],
        "MyPlayerPositionTendencyDataTBL": tendencies,
        "MyPlayerTendencyUpStatTBL": bonuses,
        "ChargeFormTBL": [*special_forms()],
        "MyPlayerPlayUPAbilityTBL": [[position, step, 10 + 5 * step] for position in (PITCHER, FIELDER)
                                     for step in range(1, HIGHEST_STEP + 1)],
        "MyPlayerPlayAbilityResetTBL": [RESET_PRICE],
        "MyplayerAddItemTBL": [[PITCH_ITEMS + place, PITCHER, style, pitch, pitch, pitch + LEFT_ARM]
                               for place, pitch in enumerate(PITCHES[1:], 1) for style in range(1, 4)]
        + [[POSITION_ITEMS + position, FIELDER, 0, position, 0, 0] for position in TAUGHT],
        "MyPlayerCreativeTBL": [[slot, *price] for slot, price in enumerate(SLOT_PRICES, 1)]}

"""How a user-created player can look, and how the camera shows him meanwhile."""
from athletes.catalogue import BATS, GLOVES, GRIPS, HAIR_COLORS, HANDS, OWN_FACES, OWN_HAIR

# The first ids of these texts in StringTBL.csv.
COLORS, FACES, BEARDS, HAIRCUTS, DYES = 841101, 841111, 841121, 841131, 841141
HELMETS, CAPS, SLEEVES, TROUSERS, HEIGHTS, BUILDS = 841151, 841155, 841161, 841165, 841171, 841181

# The numbers of the kinds of parts. In `PAIRS` this is the part for the left hand; the one for the right hand has the
# next number.
PAIRS = {"hand": 1, "bat": 5, "grip": 7, "glove": 9}
FACE, BEARD, HAIR, HAIR_COLOR = range(1, 5)
HELMET, CAP, SLEEVE, TROUSER = range(11, 15)

# What the player does in front of the camera: he stands, greets, shows the pose of a pitcher or batter, or plays.
STANDS, GREETS, POSES, PLAYS = range(1, 5)
# For each kind of choice: the player's motion, then the middle and the height of what the camera shows, in metres for a
# man of 1.80 m.
WHOLE, WAVING, HEAD, WITH_BAT, PLAY = (.97, 2.16), (1.02, 2.28), (1.70, .56), (1.16, 2.56), (1.10, 2.75)
VIEWS = {1: (STANDS, *WHOLE), 4: (GREETS, *WAVING), 5: (POSES, *WITH_BAT), 6: (POSES, *WITH_BAT), 7: (PLAYS, *PLAY), 8: (PLAYS, *PLAY), 9: (GREETS, *WAVING),
         **{kind: (STANDS, *HEAD) for kind in range(10, 16)}, 16: (STANDS, 1.28, 1.15), 17: (STANDS, .58, 1.30), 18: (STANDS, *WHOLE), 19: (STANDS, *WHOLE)}
FIELD_OF_VIEW, METRES_PER_TANGENT = 20, .35265


def camera_rows():
    for step, height in enumerate(range(170, 191, 5)):
        size = .96 + .02 * step
        for kind, (motion, middle, shown) in VIEWS.items():
            yield [height, kind, motion, 0, round(middle * size, 3), round(-shown / METRES_PER_TANGENT, 3), FIELD_OF_VIEW]


def parts_rows():
    for tone, hands in enumerate(HANDS):
        yield from ([PAIRS["hand"] + side, 0, tone + 1, hands["LR"[side]]] for side in range(2))
    for name, parts in (("bat", BATS[0]), ("grip", GRIPS[0]), ("glove", GLOVES[0])):
        yield from ([PAIRS[name] + side, 0, -1, parts["LR"[side]]] for side in range(2))


def costume_rows():
    """A face without a beard is the clean-shaven head; a beard is a whole head of its own."""
    yield from ([FACE, tone + 1, 0, heads[0], FACES + tone] for tone, heads in enumerate(OWN_FACES))
    yield from ([BEARD, 0, tone + 1, head, BEARDS + cut] for tone, heads in enumerate(OWN_FACES) for cut, head in enumerate(heads))
    yield from ([HAIR, 0, 0, part, HAIRCUTS + style] for style, part in enumerate(OWN_HAIR))
    yield from ([HAIR_COLOR, 0, 0, HAIR_COLORS + dye, DYES + dye] for dye in range(6))


def tables():
    worn = (HELMET, 3, HELMETS), (CAP, 2, CAPS), (SLEEVE, 3, SLEEVES), (TROUSER, 2, TROUSERS)
    return {
        "MyPlayerBasicPartsDataTBL": [*parts_rows()],
        "MyPlayerBasicDataColorTBL": [[style, COLORS + style - 1] for style in range(1, 5)],
        "MyPlayerBasicDataTeamTBL": [[league, division] for league in (1, 2) for division in (1, 2)],
        "MyPlayerCostumePartsDataTBL": [*costume_rows()],
        "MyPlayerCostumeTeamPartsDataTBL": [[kind, choice, name + choice] for kind, count, name in worn for choice in range(count)],
        "MyPlayerCostumeFormDataTBL": [[height, HEIGHTS + tall, *sum(([1_000_000 + 100_000 * tall + build, BUILDS + build] for build in range(5)), [])]
                                       for tall, height in enumerate(range(170, 191, 5))],
        "MyPlayerCameraDataTBL": [*camera_rows()]}

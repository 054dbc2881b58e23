"""Where the fielders stand, and when the computer shifts them."""
import math

from clubs import CLUBS

STANDARD_NAME = 808101
# With every new batter, a team returns to the second formation.
HOMERUN, STANDARD, DOUBLE_PLAY, INFIELD_IN, BUNT, DEEP, SHALLOW, SHIFT_LEFT, SHIFT_RIGHT = range(1, 10)

# For each position: metres from home plate, and degrees from centre field towards first base.
USUAL = dict(P=(18.44, 0), C=(-1.3, 0), FB=(33, 37), SB=(44, 18), TB=(34, -36), SS=(44, -18), LF=(86, -26), CF=(96, 0),
             RF=(86, 26))
HOLDING_FIRST, HOLDING_THIRD = (18.2, 19.9), (-17.6, 21.5)
FORMATIONS = {
    STANDARD: ("standard", {}),
    DOUBLE_PLAY: ("double_play", dict(SB=(39, 12), SS=(39, -12), TB=(32, -35))),
    INFIELD_IN: ("infield_in", dict(FB=(27, 34), SB=(33, 14), TB=(27, -34), SS=(33, -14))),
    BUNT: ("bunt", dict(FB=(21, 33), SB=(37, 22), TB=(21, -33), SS=(40, -9))),
    DEEP: ("deep", dict(FB=(35, 38), TB=(36, -38), LF=(91, -30), CF=(105, 0), RF=(91, 30))),
    SHALLOW: ("shallow", dict(FB=(27, 34), SB=(33, 14), TB=(27, -34), SS=(33, -14), LF=(70, -26), CF=(76, 0), RF=(70, 26))),
    SHIFT_LEFT: ("shift_left", dict(FB=(33, 33), SB=(44, 13), TB=(35, -38), SS=(45, -22), LF=(88, -29), CF=(99, -4), RF=(87, 24))),
    SHIFT_RIGHT: ("shift_right", dict(FB=(35, 38), SB=(45, 22), TB=(33, -33), SS=(44, -13), LF=(87, -24), CF=(99, 4), RF=(88, 29))),
    # The infielders stand out of the way of the batter, who jogs round the bases.
    HOMERUN: ("standard", dict(C=(-3.4, 17), FB=(34, 33), SB=(46, 13), TB=(34, -33), SS=(46, -13))),
}

BASES = ("", "1", "2", "3", "12", "13", "23", "123")
LEFTY, RIGHTY = 1, 2


def formation(stadium, group):
    icon, moves = FORMATIONS[group]
    spots = [round(distance * part(math.radians(angle)), 1)
             for distance, angle in (USUAL | moves).values() for part in (math.sin, math.cos)]
    holds_first, holds_third = group not in (BUNT, HOMERUN), group in (INFIELD_IN, SHALLOW)
    return [stadium * 100 + group, stadium, group, STANDARD_NAME + max(group - STANDARD, 0), f"formation_{icon}",
            *spots, -1 if group == HOMERUN else group, int(holds_first), *HOLDING_FIRST, int(holds_third), *HOLDING_THIRD]


def rule(group, bases, score=(-99, 99), inning=(1, 99), outs=(0, 2), side=0, power=(0, 999)):
    any_speed = (0, 999)
    return [group, *score, *inning, *outs, 0, 2, 0, 3, *(int(each in bases) for each in BASES), *any_speed * 3, side,
            *any_speed, *power, 1]


# The first rule that applies decides.
RULES = [
    rule(SHALLOW, ("3", "13", "23", "123"), score=(0, 0), inning=(9, 99), outs=(0, 1)),
    rule(INFIELD_IN, ("3", "23"), score=(-1, 1), inning=(7, 99), outs=(0, 1)),
    rule(BUNT, ("1", "12"), score=(-1, 1), inning=(7, 99), outs=(0, 0), power=(0, 58)),
    rule(DOUBLE_PLAY, ("1", "12", "13", "123"), outs=(0, 1)),
    rule(DEEP, ("", "1"), score=(-1, 1), inning=(9, 99), outs=(2, 2)),
    rule(SHIFT_RIGHT, ("",), side=LEFTY, power=(88, 999)),
    rule(SHIFT_LEFT, ("",), side=RIGHTY, power=(88, 999)),
]


def tables():
    return {"DefenseFormation": [formation(club.number, group) for club in CLUBS for group in sorted(FORMATIONS)],
            "AutoDefenseFormation": [[number, *each] for number, each in enumerate(RULES, 1)]}

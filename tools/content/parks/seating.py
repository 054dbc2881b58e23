"""The rows of the stands, the stairs between their blocks, and the fans in them."""
import numpy as np
from models.shapes import Mesh, join, sheet
from models.space import Y, Z, length, ramp, unit
from pictures.palette import channels, dark, light

from .plans import BATTERS_EYE, DUGOUT, bearing_of

# For each edge: its distance behind the wall and its height.
LOWER_FRONT, LOWER_TOP, UPPER_FRONT, UPPER_TOP = (1.4, 0), (21, 11), (18.5, 15.6), (34, 26.5)
LOWER_ROWS, UPPER_ROWS, DUGOUT_ROWS, ROW_DEPTH = 19, 14, 4, 1.05
# The bearings between which there are seats.
SEATED, GRANDSTAND, DOMED = (BATTERS_EYE, 360 - BATTERS_EYE), (24, 336), (9, 351)
# Sizes in metres. The picture of a row shows `SEATS_DRAWN` seats; its upper part is the step behind them.
SEAT, AISLE, AISLE_GAP, SEATS_DRAWN, STEP_SHARE = .56, 1.1, 11.6, 4, .36
# The share of seats that are taken, and how many degrees of a stand are drawn at once.
ATTENDANCE, BLOCK = .93, 18
# The colours of fans who don't wear those of the club.
SHIRTS = ["F2F2F2"] * 4 + ["B8404E", "39435C", "2B3A66", "8B94A8", "5E86B8", "4E7A62"]


def grandstand_stretch(o):
    return GRANDSTAND if o.park.skyline else DOMED


def tiers(o):
    """Yields (deck, stretch, function for the place of a row's front edge, rows). The first rows leave room for the dugouts."""
    def slope(front, top, rows):
        def edge(row, behind=0):
            share = row / rows
            return front[0] + (top[0] - front[0]) * share + behind, lambda wall: (1 - share) * (front[1] or wall - .3) + share * top[1]

        return edge

    lower = slope(LOWER_FRONT, LOWER_TOP, LOWER_ROWS)
    for stretch in (BATTERS_EYE, DUGOUT[0]), (DUGOUT[1], 360 - DUGOUT[1]), (360 - DUGOUT[0], 360 - BATTERS_EYE):
        yield "LOWER_DECK", stretch, lower, range(DUGOUT_ROWS)
    yield "LOWER_DECK", SEATED, lower, range(DUGOUT_ROWS, LOWER_ROWS)
    yield "UPPER_DECK", grandstand_stretch(o), slope((UPPER_FRONT[0] + 1, UPPER_FRONT[1]), UPPER_TOP, UPPER_ROWS), range(UPPER_ROWS)


def along(o, bearings, back):
    """The distance of each bearing from the first one, along a line so many metres behind the wall."""
    return np.append(0, np.cumsum(length(np.diff(o.at(bearings, back), axis=0))))


def aisles(o, stretch):
    """The bearings of the aisles, which run straight up through both decks."""
    bearings = o.between(*SEATED)
    run = along(o, bearings, LOWER_TOP[0] / 2)
    found = np.interp(np.linspace(0, run[-1], round(run[-1] / AISLE_GAP) + 1), run, bearings)
    return found[(found > stretch[0] + 1) & (found < stretch[1] - 1)]


def facing(o, bearing):
    """The direction in which a fan in this seat looks."""
    return unit((o.at(bearing) - o.at(bearing, 1)) * (1, 0, 1))


def terraces(o, stretch, edge, shown):
    """The rows, each a floor and the step behind it, and the stairs."""
    def profile(row):
        return edge(row + 1), (edge(row + 1)[0], edge(row)[1]), edge(row)

    rows, stairs = [], []
    for top, foot, front in map(profile, shown):
        rows += [o.band("seats", stretch, top, foot, SEAT * SEATS_DRAWN, (0, STEP_SHARE)),
                 o.band("seats", stretch, foot, front, SEAT * SEATS_DRAWN, (STEP_SHARE, 1))]
    for bearing in aisles(o, stretch):
        line = np.array([o.at(bearing, *place) for row in reversed(shown) for place in profile(row)])
        ahead = facing(o, bearing)
        side, v = np.cross(Y, ahead) * AISLE / 2, np.add.outer(np.arange(len(shown)), (0, STEP_SHARE, 1)).ravel()
        stairs.append(sheet("stairs", np.stack([line + side, line - side], 1) + .04 * (Y + ahead), v=v))
    return rows, stairs


def decks(o):
    found = {}
    for deck, *tier in tiers(o):
        for kind, meshes in zip(found.setdefault(deck, ([], [])), terraces(o, *tier)):
            kind.extend(meshes)
    return {deck: [join(*meshes) for meshes in kinds] for deck, kinds in found.items()}


def seats(o, stretch, edge, row):
    """The places of the feet of everybody in a row, and where they look."""
    back, height = edge(row, .58)
    bearings = o.between(*stretch)
    run = along(o, bearings, back)
    ends = np.interp([stretch[0], *aisles(o, stretch), stretch[1]], bearings, run)
    places = []
    for start, end in zip(ends, ends[1:]):
        count = int((end - start - AISLE - .2) / SEAT)
        places.append((start + end) / 2 + (np.arange(count) - (count - 1) / 2) * SEAT)
    at = np.interp(np.concatenate(places), run, bearings)
    return o.at(at, back, height), facing(o, at)


def crowd(o):
    """The fans by block, one point for each. The normal is where the fan looks, the colour that of the shirt, and its
    alpha the light that reaches the seat."""
    club, dice, fans = o.park.club, np.random.default_rng(o.park.club.number), []
    for _, stretch, edge, shown in tiers(o):
        for row in shown:
            places, ahead = seats(o, stretch, edge, row)
            fans.append((places, ahead, np.full(len(places), 1 - .38 * ramp(row / (shown.stop + 1), .55, 1.05))))
    places, ahead, shade = map(np.concatenate, zip(*fans))
    shirts = np.array([channels(color)[:3] for color in [club.color] * 5 + [club.accent, dark(club.color, .45), light(club.color)] + SHIRTS])
    colors = np.c_[shirts[dice.integers(len(shirts), size=len(places))], shade]
    places = places + dice.normal(0, .035, places.shape) * (1, 0, 1)
    come, blocks = dice.random(len(places)) < ATTENDANCE, bearing_of(places - 25 * Z) // BLOCK
    meshes = {}
    for number, block in enumerate(np.unique(blocks), 1):
        chosen = np.flatnonzero(come & (blocks == block))
        # A model can only contain triangles, so every three fans are stored as one, and one or two may be left over.
        chosen = chosen[:len(chosen) // 3 * 3]
        meshes[f"FANS_{number:02}"] = [Mesh("crowd", places[chosen], ahead[chosen], np.zeros((len(chosen), 2)),
                                            np.arange(len(chosen)).reshape(-1, 3), colors=colors[chosen])]
    return meshes

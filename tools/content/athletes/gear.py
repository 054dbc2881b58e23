"""Hats, gloves, bats and guards, each a list of skinned meshes. What exists for each side is made for the right one."""
import numpy as np
from models.shapes import blob, loft, sheet
from models.space import X, Y, about, frame, ramp

from .skeleton import BAT_AXIS, FIST, SHOULDER, SPREAD
from .skin import bone, chain, on_arm, on_hand, on_head, on_leg, on_trunk, pair


def brim(height, reach, droop, width=1, slope=.021):
    turn = np.radians(np.linspace(-80, 80, 13))
    share, thickness = np.array([[0, .6, 1, 1, 0], [.004, .004, .002, -.003, -.004]])[..., None]
    x, z = -np.sin(turn) * (.092 + .004 * share), np.cos(turn) * (.102 + reach * share * np.cos(turn) ** .3)
    y = height + thickness - droop * (x / .096) ** 2 * (.8 + .6 * share) - slope * share
    return sheet("brim", np.stack([x * width, y, z], -1))


def cap(reach=.088, droop=.024):
    crown = loft("cap", [(0, 1.862, 0, 0), (0, 1.858, 0, .036, .048, .038), (0, 1.846, 0, .064, .083, .068), (0, 1.826, 0, .084, .101, .092),
                         (0, 1.798, 0, .094, .108, .106), (0, 1.762, 0, .097, .110, .111)], 22, square=2.15)
    crown.points[:, 1] += ramp(crown.points[:, 1], 1.85, 1.762) * (crown.points[:, 2] * .16 - .010)
    return on_head(crown.smoothed(), brim(1.778, reach, droop), blob("brim", (0, 1.863, 0), (.009, .005, .009), 6, 2))


def shell(right, left):
    """The shell of a helmet; `right` and `left` say how far it comes down over each ear."""
    dome = loft("helmet", [(0, 1.878, 0, 0), (0, 1.873, 0, .037, .043), (0, 1.858, 0, .069, .079), (0, 1.835, 0, .092, .104),
                           (0, 1.805, 0, .105, .115, .121), (0, 1.770, 0, .108, .117, .126), (0, 1.769, 0, .109, .116, .125),
                           (0, 1.768, 0, .101, .112, .112), (0, 1.767, 0, .088, .10, .10)], 24)
    skirt = np.interp(dome.uv[:, 0] * 360 - 180, (-180, -128, -100, -72, -52, 52, 72, 100, 128, 180),
                      (.085, .05 + .4 * right, right, right, 0, 0, left, left, .05 + .4 * left, .085))
    dome.points[:, 1] -= skirt * np.interp(dome.points[:, 1], (1.768, 1.769, 1.770), (1, .55, 0))
    dome.uv[:, 1] = (1.878 - dome.points[:, 1]) / .24
    return dome.smoothed()


def helmet(flaps, jaw_guard=False):
    """`flaps` names the covered ears."""
    pieces = [shell(*(.122 if side in flaps else .035 for side in "RL")), brim(1.778, .072, .012, 1.1)]
    if jaw_guard:
        guard = loft("brim", [(.104, 1.675, .005, .004, .02), (.106, 1.662, .04, .008, .032), (.096, 1.645, .085, .007, .026),
                              (.070, 1.634, .122, .006, .02), (.052, 1.632, .134, 0)], 8, front=Y, up=None)
        pieces.append(guard if flaps == "R" else guard.mirrored())
    return on_head(*pieces)


def mask():
    """Pads on brow and chin, a cage that stands off them, straps behind and a plate for the throat."""
    turn = np.radians(np.linspace(-88, 88, 9))
    bars = [[(wide * np.sin(t), y - .012 * np.cos(t), .035 + deep * np.cos(t), .0048) for t in turn]
            for y, wide, deep in ((1.800, .098, .100), (1.762, .112, .122), (1.698, .116, .134), (1.662, .110, .132), (1.626, .097, .120),
                                  (1.590, .070, .098))]
    cage = [loft("steel", bar, 4, front=Y, up=None) for bar in bars]
    cage += [loft("steel", [bar[column] for bar in bars[start:end]], 4, front=X, up=None)
             for column, start, end in ((0, 0, 6), (8, 0, 6), (2, 2, 6), (6, 2, 6), (3, 0, 2), (5, 0, 2))]

    def pad(y, rise, wide, deep):
        sizes = .004, .016, .019, .020, .020, .020, .019, .016, .004
        return loft("padding", [(wide * np.sin(t), y + rise * (1 - np.cos(t)), .035 + deep * np.cos(t), size) for t, size in zip(turn, sizes)],
                    6, front=Y, up=None)

    straps = [loft("strap", [(0, y + .009, 0, wide, .1, deep), (0, y - .009, 0, wide + .001, .1, deep + .001)], 10, arc=(70, 290))
              for y, wide, deep in ((1.765, .112, .129), (1.70, .108, .128))]
    throat = loft("strap", [(0, 1.585, .07, .05, .06), (0, 1.545, .075, .048, .062), (0, 1.525, .08, .028, .055)], 4, arc=(-65, 65))
    return on_head(*cage, pad(1.778, -.03, .096, .082), pad(1.606, .075, .090, .072), *straps, throat)


def catchers_helmet():
    return on_head(shell(.04, .04), brim(1.705, .05, -.03, 1.1, .006).moved((0, 0, -.012), about(Y, 180))) + mask()


def chest_protector():
    chest = loft("pads", [(0, 1.535, -.015, .150, .108), (0, 1.485, -.01, .205, .146), (0, 1.41, -.005, .208, .166), (0, 1.30, 0, .197, .164),
                          (0, 1.19, 0, .19, .156), (0, 1.10, 0, .175, .152), (0, 1.075, 0, .13, .13)], 10, arc=(-68, 68), square=2.4)
    chest.points[:, 1] -= .03 * ramp(chest.points[:, 1], 1.47, 1.535) * ramp(abs(chest.points[:, 0]), .09, .02)
    waist = loft("strap", [(0, 1.215, 0, .178, .13, .116), (0, 1.18, 0, .175, .13, .114)], 10, arc=(60, 300), square=2.4)
    collar = loft("strap", [(0, 1.565, -.02, .115, .09, .091), (0, 1.54, -.018, .156, .1, .104)], 10, arc=(55, 305), square=2.4)
    return [on_trunk(piece) for piece in (chest.smoothed(), waist, collar)]


def shin_guards():
    shin = loft("guard", [(.10, .61, 0, .082, .09), (.10, .585, 0, .092, .106), (.10, .552, 0, .091, .110), (.10, .52, 0, .089, .108),
                          (.10, .49, 0, .087, .101), (.10, .46, 0, .085, .092), (.10, .40, 0, .084, .090), (.10, .26, 0, .074, .078),
                          (.10, .14, 0, .066, .074), (.10, .095, .02, .058, .085)], 8, arc=(-80, 80))
    straps = [loft("strap", [(.10, y + .012, -.004, wide, .07, deep), (.10, y - .012, -.004, wide - .001, .07, deep - .001)], 8, arc=(75, 285))
              for y, wide, deep in ((.39, .078, .085), (.22, .066, .073))]
    return [pair(on_leg(piece)) for piece in (shin, *straps)]


def on_glove(*meshes):
    closing = .45 * bone("R Hand") + .55 * bone("R Finger1")
    return [on_hand(mesh, chain(-mesh.points[:, 1], (.08, "R Hand"), (.27, closing))) for mesh in meshes]


def heel():
    return loft("leather", [(0, .018, 0, .030, .038), (-.002, -.012, 0, .040, .056), (0, -.055, .002, .040, .074), (.012, -.095, .004, .02, .08),
                            (.014, -.11, .004, 0, .06)], 10, square=2.4)


def glove():
    """A bowl: the fingers and the thumb are its ribs, and the pocket is a skin stretched between them."""
    share = np.array([0, .3, .6, .85, .96, 1])
    ribs = np.array([np.stack([.014 - cup * share ** 1.8, -.05 - (tip - .05) * share, root + (spread - root) * np.sin(share * 1.9) / np.sin(1.9)], -1)
                     for root, spread, tip, cup in ((-.045, -.080, .225, .085), (-.022, -.048, .268, .066), (0, -.008, .290, .058),
                                                    (.02, .036, .295, .058), (.035, .088, .275, .072), (.045, .122, .225, .108))])
    fingers = [loft("leather", np.c_[rib, (.026, .027, .026, .024, .018, 0)], 6, up=None) for rib in ribs[[0, 1, 2, 3, 5]]]
    inside, outside = ribs[:, :5] - .022 * X * (np.arange(6) % 5 > 0)[:, None, None], ribs[::-1, :5]
    return on_glove(heel(), *fingers, sheet("pocket", inside), sheet("pocket", outside))


def mitt():
    """A round cushion with a deep pocket."""
    profile = [(.046, 0), (.042, .055), (.022, .10), (-.012, .124), (-.046, .124), (-.060, .106), (-.046, .082), (-.014, .056), (-.004, 0)]
    cushion = loft("cushion", [(x, -.145, .018, radius, radius * 1.1) for x, radius in profile], 16, front=Y, up=X)
    cushion.uv[:, 1] = np.repeat(np.linspace(0, 1, len(profile)), 17)
    return on_glove(heel(), cushion)


def bat():
    profile = [(.80, 0), (.795, .024), (.775, .034), (.58, .034), (.42, .026), (.26, .016), (.05, .0135),
               (-.046, .014), (-.054, .025), (-.066, .024), (-.07, 0)]
    wood = loft("bat", [(0, y, 0, radius) for y, radius in profile], 10)
    return [wood.moved(FIST, frame(X, BAT_AXIS)).bound(bone("R Hand")).moved(SHOULDER, SPREAD)]


def elbow_guard():
    return [on_arm(loft("plate", [(0, -.235, 0, .056, .06), (0, -.245, 0, .064, .066, .072), (0, -.30, 0, .061, .052, .068),
                                  (0, -.36, 0, .062, .06, .066), (0, -.385, 0, .052, .056)], 10))]


def ankle_guard():
    return [on_leg(loft("plate", [(.10, .34, 0, .07, .07), (.10, .32, 0, .077, .081), (.10, .16, 0, .066, .073), (.10, .10, .01, .062, .085),
                                  (.10, .07, .05, .052, .085)], 8, arc=(-70, 110)))]


def goggles():
    lens = loft("lens", [(0, 1.748, 0, .093, .112), (0, 1.727, 0, .094, .116), (0, 1.704, 0, .092, .112)], 16, arc=(-100, 100), square=2.3)
    turn = abs(lens.uv[:, 0] - .5) * 200
    lens.points[:, 1] += (1.745 - lens.points[:, 1]) * np.interp(turn, (0, 12, 45, 65), (.55, 0, 0, .8))
    return on_head(lens.smoothed())


def necklace():
    turn = np.linspace(0, 2 * np.pi, 15)
    return [on_trunk(loft("chain", [(.082 * np.sin(t), 1.555 - .05 * np.cos(t), .008 + .105 * np.cos(t), .007) for t in turn], 4, front=Y, up=None))]


def ball_bag():
    bag = blob("strap", (.195, .95, -.03), (.035, .10, .075), 8, 4)
    return [bag.bound(bone("Pelvis"))]

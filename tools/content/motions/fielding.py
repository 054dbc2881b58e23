"""Catches. X_AC ends as the ball enters the glove, and X_DE goes on from there until he holds it."""
from .gaits import strides
from .keys import STAY, Take, arrive, at, key, passing, placed, pocket, shifted, step, sway, until, without
from .poses import HANDS_ON_KNEES, HOLD, READY, STAND, STRIDE, TOGETHER

# The angles of the wrist for each way to hold the glove.
FINGERS_UP, FINGERS_DOWN, BACKHAND = (85, 42), (-100, 8), (150, 10)
TARGET = dict(HOLD, hips=(0, .89, 0), turn=(0, 16), chest=(4, 14), lf=(-.28, 0, .18, -12), rf=(.28, 0, .12, 16),
              lh=(-.04, -.02, .40), le=(1, -.9, 0), lw=(80, 50, 0), rh=(-.02, -.12, .30), rw=(60, 30, .3))
# The fielder holds the ball down in front of the base, on the side from which the runner comes.
TAG_WAIT = dict(READY, hips=(0, .54, -.10), turn=(0, 48), chest=(-8, 74), look=(-20, 34), lf=(-.42, 0, .18, -20), rf=(.42, 0, .14, 20),
                lh=pocket(-.26, .14, .54), le=(1, -.2, -.2), lw=(60, 20, 1), rh=(.10, -.26, .22))


def catch(name, reach, gather, keys, travels=True):
    return Take("fielder", keys, {f"{name}_AC": (0, reach), f"{name}_DE": (reach, reach + gather)}, travels)


def closing(time, place, wrist, **more):
    """The glove meets the ball, gives a little and shuts."""
    x, y, z = place
    return [key(time, more, lh=pocket(x, y, z), lw=(*wrist, 0)), key(time + .08, lw=(*wrist, 1))]


GROUND = catch("ground", .5, .6, [
    key(0.00, READY),
    *step(0, .2, rf=(.38, 0, .42, 20)), *step(.2, .42, lf=(-.42, 0, .62, -16)),
    key(0.20, hips=(.06, .74, .12)),
    *closing(.5, (-.04, .10, .88), FINGERS_DOWN, hips=(0, .50, .22), turn=(4, 60), chest=(4, 74), look=(0, 46), le=(.4, -1, -.2),
             rh=at(.08, .34, .82), rw=(60, 40, .2)),
    key(0.60, hips=(0, .51, .23), chest=(6, 70), lh=at(-.06, .26, .76), rh=at(.05, .32, .78)),
    key(0.82, TOGETHER, hips=(0, .74, .32), turn=(8, 34), chest=(10, 36), look=(0, 6)),
    *arrive(.72, 1.1, placed(HOLD, z=.40), "rf")])

CHEST = catch("chest", .35, .5, [
    key(0, TARGET), *closing(.35, (-.08, 1.33, .60), FINGERS_UP, hips=(0, .89, .04), rh=(-.04, -.08, .38)),
    key(.47, lh=(-.05, -.06, .32)), *arrive(.45, .85, HOLD, "rf")])

# The fielder reaches for a high throw without leaving his base.
TIPTOE = catch("tiptoe", .35, .5, [
    key(0, TARGET, look=(0, -16)),
    *closing(.35, (-.12, 2.24, .16), (85, 24), hips=(0, 1.03, .05), turn=(8, -2), chest=(14, -6, 10), look=(0, -44), le=(1, 0, .2),
             lf=(-.28, 0, .18, -12, 46), rf=(.28, 0, .12, 16, 46), rh=(.26, -.38, .04)),
    key(.47, hips=(0, 1.0, .04), lh=(.0, .40, .20)),
    key(.60, hips=(0, .91, .02), chest=(8, 4), look=(0, -6), lf=TARGET["lf"], rf=TARGET["rf"], lh=(-.02, .06, .34)),
    *arrive(.62, .85, HOLD, "rf")])

# The relay man hops round as he catches the ball, because the game turns him at once.
RELAY = catch("relay", .35, .5, [
    key(0, TARGET), *closing(.35, (-.08, 1.33, .60), FINGERS_UP, hips=(0, .89, .04), rh=(-.04, -.08, .38)), key(.35, lf=STAY, rf=STAY),
    key(.47, lh=(-.05, -.06, .32), hips=(0, .98, .02), lf=passing(.09, 24), rf=passing(.09, 24)), key(.60, hips=(0, .88, 0), lf=HOLD["lf"], rf=HOLD["rf"]),
    key(.85, HOLD)])

# A fielder who has time waits with his glove up, and shifts from foot to foot under the ball.
SETTLED = dict(HOLD, hips=(0, .915, 0), turn=(6, 4), chest=(8, -4), look=(0, -34), lh=(.03, -.10, .36), le=(.8, -1, 0), lw=(60, 34, .1),
               rh=(.06, -.15, .30), re=(.9, -.9, 0), rw=(50, 20, .3))

UNDER_FLY = dict(hips=(0, .945, 0), turn=(8, -2), chest=(8, -10), look=(0, -44), le=(1, -.5, .3), rh=(-.06, .30, .28), re=(1, -.7, .3), rw=(70, 30, .3))
FLY = catch("fly", .6, .6, [
    key(0, HOLD, look=(0, -40), chest=(6, -2)), key(.36, UNDER_FLY, lh=pocket(-.10, 1.96, .28), lw=(85, 38, 0)),
    *closing(.6, (-.08, 2.02, .26), (85, 38), **UNDER_FLY),
    key(.74, hips=(0, .91, 0), lh=(-.06, .24, .30), rh=(-.08, .18, .27), look=(0, -24)), key(1.2, HOLD)])

JUMP = catch("jump", .35, .7, [
    key(0.00, HOLD, hips=(0, .82, 0), turn=(4, 26), chest=(4, 22), look=(0, -30)),
    key(0.08, hips=(0, .75, 0), lh=(.08, -.26, .30), rh=(.12, -.46, -.06), lf=STAY, rf=STAY),
    key(0.17, hips=(0, 1.06, .02), turn=(6, 4), lf=(-.21, 0, .21, -6, 50), rf=(.21, 0, .07, 22, 50)),
    *closing(.35, (-.12, 2.70, .14), (85, 22), hips=(0, 1.53, .04), turn=(12, -4), chest=(16, -8, 14), look=(0, -46), le=(1, 0, .2),
             lf=(-.14, .52, .06, -6, 56), rf=(.18, .72, -.08, 10, 70), rh=(.28, -.38, .06)),
    key(0.43, hips=(0, 1.51, .05), lh=(.02, .54, .12)),
    key(0.64, hips=(0, 1.02, .06), chest=(10, 6, 4), look=(0, -10), lf=(-.21, 0, .27, -6, 36), rf=(.21, 0, .13, 22, 36), lh=(.02, .16, .34)),
    key(0.78, TOGETHER, hips=(0, .72, .02), turn=(8, 30), chest=(10, 32), look=(0, 6), lf=(-.21, 0, .27, -6), rf=(.21, 0, .13, 22)),
    key(1.05, placed(HOLD, z=.06))])


# The fielder takes two steps to the wall, and then leaps as in JUMP.
AT_THE_WALL = catch("wall", .8, .7, [
    key(0, placed(HOLD, z=-.6), look=(0, -34), chest=(10, 2)), *step(0, .24, rf=(.21, 0, .07, 22)), *step(.2, .45, lf=HOLD["lf"]),
    *shifted(JUMP.keys, .45)])

SLIDING = catch("slide_catch", .35, 1.1, [
    key(-.1, hips=(0, .94, -.5)), key(0.00, STRIDE, hips=(0, .86, 0)),
    key(0.10, hips=(0, .70, .52), turn=(0, -10), chest=(0, 4), rf=(.10, .16, 1.08, 0, -10), lf=(-.07, .18, .26, 0, 70)),
    key(0.20, hips=(0, .42, 1.02), turn=(-6, -34), lf=(.02, .16, 1.0, 0, 55, -40), rf=(.12, .26, 1.86, 0, -50)),
    *closing(.35, (-.24, .42, 2.24), (-90, 0), hips=(0, .19, 1.7), turn=(-10, -46, -8), chest=(4, -4), look=(-8, 26), le=(.4, -1, -.2),
             lf=(.26, .04, 2.16, 50, 0, -80), rf=(.14, .24, 2.68, 5, -60), rh=(.34, -.14, .20), re=(.6, -1, 0)),
    key(0.75, hips=(0, .18, 2.6), turn=(-10, -48, -8), chest=(-4, -22), look=(0, 0), lf=(.26, .04, 3.06, 50, 0, -80), rf=(.14, .22, 3.58, 5, -60),
        lh=(.16, .26, .32), lw=(20, 0, 1), le=(1, -1, 0)),
    key(1.00, TOGETHER, hips=(0, .48, 2.94), turn=(-6, 4), chest=(-4, 26), lf=(-.04, .02, 2.84, 10, 70, -20), rf=(.21, 0, 3.5, 14, -8)),
    key(1.20, hips=(.02, .80, 3.24), turn=(0, 18), chest=(0, 22), lf=(-.10, .03, 2.92, 0, 55), rf=placed(HOLD, z=3.43)["rf"]),
    key(1.32, lf=(-.16, .08, 3.3, -6, 26)), key(1.45, placed(HOLD, z=3.43))])


def glove_turn(x, y):
    return dict(wrist=FINGERS_UP if y > 1 and x < .3 else (115, 30) if y > 1 else BACKHAND if x > .1 else FINGERS_DOWN,
                le=(1, -.7, -.1) if y > 1 else (1, .5, .2) if x > .1 else (.4, -1, -.2))


def lunge(name, x, y):
    """The glove goes to (x, y), and step, lean and gaze follow from that."""
    up, down, side = max(y - 1.2, 0) / .63, max(1.2 - y, 0) / .9, 1 if x > 0 else -1
    (foot, other), hips = ("rf", "lf") if x > 0 else ("lf", "rf"), x * (.42 if x > 0 else .36)
    return catch(name, .25, .5, [
        key(0, READY), key(.25, {other: (*READY[other], 45 * up)}), *step(0, .22, **{foot: (side * .36 + x * (.4 - .3 * up), 0, .24, side * 38)}),
        *closing(.25, (x, y, .52 - .4 * up), **glove_turn(x, y), hips=(hips, .84 + .1 * up - .27 * down, .04),
                 turn=(x * 35, 16 - 14 * up + 34 * down), chest=(x * (78 if x > 0 else 45), 14 - 20 * up + 50 * down, x * 16 * (1 - down)),
                 look=(x * 25, 4 - 34 * up + 34 * down), rh=(.20, -.34 + .2 * up, .12)),
        key(.36, hips=(hips * 1.1, .83 + .08 * up - .24 * down, .04)),
        *arrive(.38, .75, placed(HOLD, hips * 1.2), other)])


def on_the_run(name, x, y, ahead):
    up, down = max(y - 1.2, 0) / .8, max(1.2 - y, 0) / 1.05
    end, stoop = placed(HOLD, z=3.55), .33 * down
    path = [(-1, -5, 0), (0, 0, 0), (.15, .75, stoop * .3), (.45, 2.25, stoop), (.62, 2.98, stoop * .6 + .06), (.9, 3.55, 0)]
    run = until(.78, strides(path, [-.40, -.13, .14, .40, .66, .86], end), "hips")
    return catch(name, .45, .45, until(.1, run, "turn", "chest", "look", "lh", "le", "lw", "rh", "re", "rw") + [
        *closing(.45, (x, y, 2.25 + ahead), **glove_turn(x, y), turn=(x * 20, 14 - 8 * up + 40 * down),
                 chest=(16 + x * 50, 14 - 16 * up + 60 * down, 10 * up), look=(x * 20, 4 - 38 * up + 40 * down), rh=(.20, -.36, -.04), re=(.4, 0, -1)),
        key(.72, TOGETHER, turn=(4, 6 + 16 * down), chest=(8, 6 + 22 * down), look=(0, 4)), key(.9, end)])


DIVE = catch("dive", .65, 1.3, until(.2, strides([(-1, -5, 0), (0, 0, .03), (.3, 1.5, .14), (1, 5, .14)], [-.62, -.35, -.08, .19, .46, .73])) + [
    key(0.22, rf=(.08, .30, .50, 0, 100), lh=(.02, -.20, .30), rh=(.08, -.30, .20)),
    key(0.33, hips=(0, .74, 1.65), turn=(0, 52), chest=(0, 58), look=(0, 10), lf=(-.08, 0, 1.30, -4, 55), rf=(.10, .30, 1.22, 0, 90)),
    key(0.48, hips=(0, .62, 2.40), turn=(0, 80), chest=(6, 80), lf=(-.10, .28, 1.56, -4, 120), rf=(.12, .46, 1.62, 0, 130),
        lh=(.02, .44, .30), le=(1, 0, -.2), lw=(85, 20, 0), rh=(.16, .20, .34), re=(1, -.3, -.3), rw=(85, 30, .1)),
    *closing(.65, (-.12, .32, 4.38), (85, 20), hips=(0, .36, 3.25), turn=(0, 92), chest=(6, 86, 6), look=(0, 26),
             lf=(-.13, .44, 2.33, -4, 150), rf=(.15, .58, 2.42, 4, 160)),
    key(0.76, hips=(0, .17, 3.72), turn=(0, 88), chest=(4, 78), lh=at(-.16, .20, 4.72), rh=at(.36, .11, 4.42), rw=(85, 10, .1),
        lf=(-.15, .30, 2.82, -4, 150), rf=(.17, .44, 2.90, 4, 165)),
    key(1.02, hips=(0, .16, 4.20), turn=(0, 86), chest=(0, 72), look=(0, 14), lh=at(-.18, .26, 5.16), rh=at(.34, .09, 4.78),
        lf=(-.15, .02, 3.31, -4, 100), rf=(.17, .02, 3.31, 4, 100)),
    key(1.30, hips=(0, .56, 4.12), turn=(0, 80), chest=(0, 88), lh=at(-.24, .26, 4.78), le=(1, -.4, -.4), lw=(40, 10, 1), rh=at(.32, .08, 4.74),
        rw=(85, 70, .1), rf=(.17, .02, 3.31, 4, 80), lf=(-.16, .02, 3.34, -4, 85)),
    key(1.41, hips=(0, .66, 4.14), lf=(-.19, .10, 3.95, -4, 60)),
    key(1.52, TOGETHER, hips=(0, .68, 4.20), turn=(4, 40), chest=(6, 42), look=(0, 4), lf=(-.21, 0, 4.56, -6), rf=(.17, .02, 3.50, 4, 72)),
    *step(1.58, 1.9, rf=placed(HOLD, z=4.35)["rf"]), key(1.95, placed(HOLD, z=4.35))])


def stretch(name, y):
    """The first baseman keeps his right foot on the bag."""
    down, on_bag = (1.1 - y) / .85, (.04, 0, .02)
    start = dict(placed(TARGET, -.16, .14), rf=(*on_bag, 30, 10))
    return catch(name, .5, .45, [
        key(0, start), *step(.08, .38, .1, 0, lf=(-.18, 0, 1.12 + .12 * down, 0)),
        *closing(.5, (-.10, y, 1.48), **glove_turn(-.1, y), hips=(-.08, .68 - .16 * down, .56), turn=(24, 20 + 26 * down),
                 chest=(34, 26 + 38 * down), look=(0, 24 * down), rf=(*on_bag, 44, 58), rh=(.26, -.40, -.08)),
        key(.62, hips=(-.08, .68 - .15 * down, .56)),
        *step(.68, .95, lf=(-.30, 0, .48, -6)), key(.95, without(placed(HOLD, -.12, .18), "lf"), rf=(*on_bag, 30, 10))], travels=False)


TAG = Take("fielder", [
    key(0.00, TAG_WAIT),
    key(0.14, chest=(-18, 72), look=(-24, 46), lh=pocket(-.42, .18, .46)), key(0.24, lh=pocket(-.40, .22, .44)), *arrive(.28, .6, HOLD),
], {"tag": (0, .6)})

BOBBLE = Take("fielder", [
    key(0.00, READY, hips=(0, .68, -.04), turn=(0, 46), chest=(0, 54), look=(0, 44)),
    key(0.16, hips=(0, .84, -.06), turn=(0, 20), chest=(-8, 14), look=(-6, 10), lh=(.22, .02, .36), lw=(-60, 20, 0), rh=(.26, -.04, .32), rw=(-40, 20, 0)),
    key(0.36, chest=(24, 34), look=(46, 50), turn=(12, 28), lh=(.0, -.20, .42), rh=(.10, -.22, .42)),
    key(0.62, hips=(-.04, .80, -.02), chest=(-30, 36), look=(-62, 46), turn=(-14, 30), lh=(.26, -.36, .18), rh=(.24, -.36, .20)),
    key(0.90, READY, look=(0, 20)),
], {"bobble": (0, .9)})

REST_KNEES = Take("fielder", [
    key(0, STAND), *step(0, .3, lf=HANDS_ON_KNEES["lf"]), *step(.25, .55, rf=HANDS_ON_KNEES["rf"]), key(.75, HANDS_ON_KNEES, lw=(70, 10, .5)),
    key(1.3, look=(16, 4)), key(1.8, HANDS_ON_KNEES, lw=(70, 10, .5)), *arrive(1.95, 2.5, STAND),
], {"rest_knees": (0, 2.5)})

FIST_IN_GLOVE = dict(lh=(-.06, -.26, .30), le=(.7, -1, -.1), lw=(-50, 0, 0), rh=(-.10, -.22, .30), re=(.8, -.8, -.1), rw=(50, -10, 1), look=(-4, 22))
REST_GLOVE = Take("fielder", [
    key(0, STAND), *(key(time, FIST_IN_GLOVE, rh=(.03, -.08, .28)) for time in (.38, .72)), *(key(time, FIST_IN_GLOVE) for time in (.52, .86, 1)),
    key(1.5, STAND),
], {"rest_glove": (0, 1.5)})

# When the play is over, the fielder turns to the mound and pats the ball in his glove.
PAT_GLOVE = Take("fielder", [
    key(0, HOLD), *step(0, .25, .05, lf=HOLD["lf"]), *step(.25, .5, .05, rf=HOLD["rf"]),
    key(.26, FIST_IN_GLOVE, rh=(.05, -.04, .28), look=(0, 4)), key(.42, FIST_IN_GLOVE, look=(0, 12)), key(.75, HOLD),
], {"pat_glove": (0, .75)})

# The fielder shows his team-mates that there is one more out.
POINTING_UP = dict(rh=(.15, .52, .05), re=(1, 0, 0), rw=(30, 0, .75), chest=(10, 0, -4), look=(24, -6))
SIGNAL_OUTS = Take("fielder", [
    key(0, STAND), key(.22, rh=(.16, -.02, .42)), key(.44, POINTING_UP), key(.62, rh=(.24, .50, .03)), key(.8, rh=(.10, .52, .07)),
    key(1.0, POINTING_UP), key(1.25, rh=(.16, -.02, .42)), key(1.5, STAND),
], {"signal_outs": (0, 1.5)})

# The fielder takes two small steps while the pitcher winds up.
GET_READY = Take("fielder", [key(0, STAND), key(.3, hips=(-.03, .90, 0), turn=(0, 16), chest=(0, 18)), *arrive(0, .7, READY, "rf")], {"get_ready": (0, .7)})

TAKES = [
    sway("fielder", "hold", 2, HOLD, dict(hips=(0, .91, 0), chest=(12, 14))),
    sway("fielder", "ready", 1.6, READY, dict(hips=(.025, .785, .01)), dict(hips=(0, .80, .02)), dict(hips=(-.025, .785, .01))),
    sway("fielder", "target", 1.6, TARGET, dict(hips=(0, .875, .01), lh=(-.04, -.04, .41))),
    sway("fielder", "under_fly", 1.8, SETTLED, dict(hips=(.04, .90, .01), lh=(.03, .0, .35)), {}, dict(hips=(-.03, .90, 0))),
    sway("fielder", "tag_wait", 1.2, TAG_WAIT, dict(hips=(0, .525, -.11))),
    GET_READY, GROUND, CHEST, TIPTOE, RELAY, FLY, JUMP, AT_THE_WALL, SLIDING, DIVE, TAG, BOBBLE, REST_KNEES, REST_GLOVE, PAT_GLOVE, SIGNAL_OUTS, stretch("stretch", 1.1), stretch("stretch_low", .25),
    *(lunge(f"{hand}_{level}", x, y) for hand, x in (("fore", -.8), ("back", .7)) for level, y in (("high", 1.83), ("mid", 1.2), ("low", .3))),
    on_the_run("run_low", -.30, .15, .55), on_the_run("run_low_back", .22, .17, .55), on_the_run("run_mid", -.15, 1.15, .70),
    on_the_run("run_high", -.15, 2.0, .45)]

"""Leads, slides and the ways to stop. During a slide the game carries the origin to the bag."""
from models.space import ramp

from .gaits import SIDE_STEP, strides
from .keys import STAY, Take, at, both, key, placed, shifted, step, sway, until, without
from .poses import STAND, STRIDE

UPPER_BODY = "turn", "chest", "look", "lh", "le", "lw", "rh", "re", "rw"
LEAD = dict(STAND, **both(rf=(.44, 0, .18, 16), rh=(.10, -.36, .33), re=(1, -.3, -.6), rw=(50, 0, .3)), hips=(0, .75, -.04), turn=(0, 34), chest=(0, 38))
BRAKING = dict(both(rh=(.22, -.28, .24), re=(.8, -.6, -.5), rw=(30, 0, .5)), turn=(0, -4), chest=(0, -2), look=(0, 0))

PRONE = dict(both(rh=at(.20, .10, .0), re=(1, 0, -.4), rw=(85, 14, .1)), hips=(0, .16, -1.0), turn=(0, 87), chest=(0, 76), look=(0, 16),
             lf=(-.16, .16, -1.90, -4, 130), rf=(.17, .34, -1.84, 4, 160))
HEAD_FIRST = Take("runner", [
    key(0.00, STRIDE, turn=(0, 28), chest=(0, 36), hips=(0, .86, 0)),
    key(0.13, both(rh=(.08, -.06, .38), re=(.6, -1, 0)), hips=(0, .72, -.14), turn=(0, 56), chest=(0, 62), rf=(.08, .02, -.66, 3, 70),
        lf=(-.10, .34, -.46, 0, 90)),
    key(0.28, both(rh=(.06, .42, .32), re=(1, 0, -.4), rw=(85, 14, .1)), hips=(0, .50, -.36), turn=(0, 86), chest=(0, 84), look=(0, 22),
        rf=(.13, .36, -1.26, 3, 135), lf=(-.13, .46, -1.20, 0, 145)),
    key(0.42, placed(PRONE, z=.40), hips=(0, .18, -.60), lf=(-.16, .42, -1.44, -4, 160), rf=(.17, .50, -1.38, 4, 170)),
    key(0.70, PRONE), key(0.82, both(rh=at(.27, .14, -.14), rw=(85, 50, .1))),
    key(0.95, both(rh=at(.28, .07, -.26), rw=(85, 70, .1), re=(1, -.5, -.5)), hips=(0, .55, -.90), turn=(0, 80), chest=(0, 88),
        lf=(-.16, .02, -1.68, -4, 85), rf=(.17, .02, -1.72, 4, 82)),
    key(1.08, hips=(0, .67, -.76), lf=(-.17, .10, -.95, -6, 60)),
    key(1.22, both(rh=(.10, -.36, .30), re=(.8, -.4, -.6), rw=(30, 0, .4)), hips=(0, .70, -.54), turn=(0, 44), chest=(0, 48), look=(0, 8),
        lf=(-.17, 0, -.12, -10), rf=(.17, .03, -1.26, 4, 74)),
    key(1.48, hips=(0, .88, -.16), rf=STAND["rf"]), key(1.35, rf=(.17, .12, -.48, 6, 45)),
    *step(1.48, 1.7, .04, lf=STAND["lf"]), key(1.7, STAND),
], {"slide_head": (0, .7), "slide_head_up": (.7, 1.7)})

FEET_FIRST = Take("runner", [
    key(0.00, STRIDE),
    key(0.09, hips=(0, .78, -.10), turn=(0, -8), chest=(0, 0), rf=(.10, .16, .44, 0, -10), lf=(-.07, .20, -.36, 0, 70)),
    key(0.19, hips=(0, .46, -.28), turn=(-6, -34), chest=(-4, -22), lf=(.02, .16, -.30, 0, 55, -40), rf=(.12, .26, .56, 0, -50),
        lh=(.30, .02, .28), rh=(.28, .05, .30), le=(.6, -1, 0), re=(.6, -1, 0)),
    key(0.30, hips=(0, .19, -.48), turn=(-10, -54, -8), chest=(-6, -40), look=(0, 4), lf=(.26, .04, -.02, 50, 0, -80), rf=(.14, .26, .50, 5, -62),
        lh=(.40, .06, .20), rh=(.20, .26, .32), lw=(60, 10, .4), rw=(60, 10, .4)),
    key(0.50, hips=(0, .18, -.80), turn=(-10, -52, -8), chest=(-6, -36), lf=(.26, .04, -.34, 50, 0, -80), rf=(.14, .22, .18, 5, -60),
        lh=(.46, .04, .10), rh=(.22, .36, .26)),
    key(0.72, hips=(0, .48, -.46), turn=(-6, 4), chest=(-4, 26), lf=(-.04, .02, -.56, 10, 70, -20), rf=(.17, 0, .14, 8, -8),
        lh=(.26, -.26, .26), rh=(.18, -.16, .38)),
    key(0.92, hips=(.02, .82, -.16), turn=(0, 18), chest=(0, 22), lf=(-.10, .03, -.48, 0, 55), rf=STAND["rf"]),
    key(1.05, lf=(-.15, .08, -.14, -6, 26)), key(1.2, STAND),
], {"slide_feet": (0, .5), "slide_feet_up": (.5, 1.2)})

# The game puts a runner at the end of his lead at once, so the motion begins this far to his left, on the base.
USUAL_LEAD = 3.2
TAKE_LEAD = Take("runner", [
    key(0, placed(STAND, x=-USUAL_LEAD)), key(.1, lf=STAY),
    *(entry for n in range(3) for entry in shifted(SIDE_STEP, .24 + .42 * n, x=.924 * (n - 3))),
    key(1.5, LEAD, hips=(0, .8, -.02)), key(1.62, LEAD),
], {"take_lead": (0, 1.62)}, rate=60)

# The batter leaves the box, pushing off with his left foot. When the motion ends, the game is already moving him.
BURST = Take("runner", [
    key(0.00, STRIDE, hips=(0, .82, -.04), turn=(-16, 26), chest=(-24, 30), lf=(-.10, 0, .16, -6), rf=(.13, 0, -.32, 14, 44),
        rh=(0, -.16, .30), lh=(.08, -.38, -.08), le=(.2, .2, -1), re=(.2, -1, 0)),
    key(0.10, hips=(0, .80, .05), turn=(-8, 34), chest=(-6, 40), rf=(.12, .14, -.14, 8, 74)),
    key(0.20, hips=(0, .83, .22), rf=(.09, .22, .34, 4, 40), lf=(-.10, 0, .16, -6, 22)),
    key(0.30, hips=(0, .88, .42), turn=(-6, 28), chest=(12, 34), rf=(.07, 0, .66, 3, 8), lf=(-.09, 0, .16, -5, 54),
        lh=(-.04, .04, .31), le=(.2, -1, .3), rh=(.08, -.38, -.16), re=(.2, .3, -1)),
    key(0.35, hips=(0, .89, .53), lf=(-.09, .10, .24, -4, 76)),
], {"burst": (0, .35)})

PULL_UP = Take("runner", [
    key(0.00, STRIDE), key(0.10, lf=(-.12, .24, .30, 0, 30)),
    key(0.22, BRAKING, hips=(0, .82, .46), lf=(-.17, 0, .92, -10), rf=(.06, 0, .37, 10, 24)),
    key(0.32, hips=(0, .85, .50)),
    *step(.30, .48, rf=STAND["rf"]), *step(.44, .7, lf=STAND["lf"]), key(.7, STAND),
], {"pull_up": (0, .7)})

REVERSE = Take("runner", [
    key(0.00, STRIDE),
    key(0.14, BRAKING, hips=(0, .76, .08), turn=(-74, 24, -16), chest=(-84, 28, -18), look=(-130, 0), rf=(.06, 0, .52, -70), lf=(-.18, 0, -.16, -110, 10)),
    key(0.26, hips=(0, .81, .02), turn=(-140, 26), chest=(-150, 32), rf=(.04, .20, .30, -130, 70), lf=(-.12, 0, .10, -160, 40)),
    key(0.40, placed(STRIDE, yaw=-180)),
], {"reverse": (0, .4)})


def slowing(path, landings, end=None):
    """The runner slows down from a sprint."""
    return strides([(-1, -7, 0), (-.3, -2.1, 0), (0, 0, 0), *path], [-.6, -.3, 0, *landings], end)


def stop():
    end = placed(STAND, z=1.6)
    run = until(.46, slowing([(.2, 1.02, .09), (.4, 1.48, .09), (.6, 1.6, 0)], [.19, .37, .54], end), "hips")
    return Take("runner", until(0, run, *UPPER_BODY) + [key(.24, BRAKING), key(.6, end)], {"run_stop": (0, .6)}, True, rate=60)


def run_through():
    """The batter runs past first base, stops, and turns towards foul ground."""
    halt, end = placed(STAND, z=5.4, yaw=30), placed(STAND, .25, 5.5, 170)
    run = until(1.1, slowing([(.5, 3.05, .03), (.9, 4.7, .07), (1.25, 5.4, 0)], [.28, .54, .78, 1.0, 1.2], halt), "hips", *UPPER_BODY)
    return Take("runner", run + [
        key(1.28, without(halt, "lf", "rf"), look=(70, 0)), *step(1.22, 1.42, rf=(.30, 0, 5.26, 130)), *step(1.38, 1.62, lf=end["lf"]),
        *step(1.62, 1.8, .04, rf=end["rf"]), key(1.8, end),
    ], {"run_through": (0, 1.8)}, True, rate=60, yaw=lambda times: 170 * ramp(times, 1.1, 1.8))


EASE_UP = Take("runner", slowing([(.4, 2.1, .02), (.8, 3.3, .01), (1.2, 4, 0), (3, 6.5, 0), (4, 7.9, 0)], [.27, .55, .86, 1.2, 1.68, 2.18, 2.68]),
               {"ease_up": (0, 1.2)}, True, rate=60)
SPRINT = Take("runner", strides([(time, 7 * time, 0) for time in (-2, 0, 3, 5)], [.3 * n for n in range(-2, 14)]), {"sprint": (0, 3)}, True, rate=60)

TAKES = [TAKE_LEAD, sway("runner", "lead", 1.4, LEAD, dict(hips=(.03, .735, -.04)), {}, dict(hips=(-.02, .735, -.04))),
         HEAD_FIRST, FEET_FIRST, BURST, PULL_UP, REVERSE, stop(), run_through(), EASE_UP, SPRINT]

"""The umpires' stances and calls."""
from .keys import Take, at, both, key, step, sway
from .poses import HANDS_ON_KNEES, STAND

FEET = both(rf=(.30, 0, .14, 14))
UPRIGHT = dict(STAND, **FEET, hips=(0, .95, 0))
BEHIND_BACK = dict(UPRIGHT, **both(rh=(-.08, -.44, -.17), re=(1, 0, -.5), rw=(70, 0, .6)), chest=(0, 0))
CROUCH = dict(UPRIGHT, **both(rh=at(.24, .64, .10), re=(1, 0, -.4), rw=(60, 20, .5)), hips=(0, .70, -.22), turn=(0, 36), chest=(0, 40), look=(0, 2))
# The pose between crouching and standing in which a call begins.
RISING = dict(UPRIGHT, **both(rh=(.08, -.42, .22)), hips=(0, .86, -.10), turn=(0, 22), chest=(0, 24))
FIST_UP = dict(rh=(.27, .27, .10), re=(1, -.8, .1), rw=(20, 0, 1))


def call(name, length, *keys):
    return Take("umpire", [key(0, RISING), *keys, key(length, BEHIND_BACK)], {name: (0, length)})


STRIKE = call("J_strike", 1.2,
              key(.22, UPRIGHT, FIST_UP, chest=(14, 0), lh=(.02, -.34, .22), lw=(0, 0, .9)),
              *(key(time, turn=(20, 4), chest=(34, 6, 4), look=(52, 0), rh=(.54, .06, .14), re=(.3, -1, -.4), rw=(70, 0, .8), lh=(.02, -.34, .22))
                for time in (.38, .82)))

PUNCH = dict(hips=(.04, .84, .02), turn=(-22, 12), chest=(-44, 16), look=(0, 6), rh=(.20, -.04, .52), re=(1, -.6, 0), lh=(.16, -.14, -.02), le=(.5, 0, -1))
STRIKEOUT = call("J_strikeout", 1.6,
                 key(.32, both(rw=(60, 0, 1)), hips=(0, .92, -.04), turn=(26, 4), chest=(48, 2), look=(6, 0), lh=(.22, .02, .50), le=(1, -.6, 0),
                     rh=(.14, .04, .10), re=(1, -.2, -.8)),
                 key(.48, chest=(56, 0), lh=(.24, .04, .50), rh=(.16, .06, .04)),
                 key(.62, PUNCH), key(1.12, PUNCH, both(rw=(60, 0, 1))), *step(.42, .62, rf=(.36, 0, .40, 0)), *step(1.15, 1.45, rf=FEET["rf"]))

FOUL = call("J_foul", 1.2, *(key(time, UPRIGHT, both(rh=(.26, .48, .08), re=(1, -.3, 0), rw=(70, 10, 0)), chest=(0, -4)) for time in (.32, .8)),
            key(.15, both(rh=(.12, .0, .34))), key(1.0, both(rh=(.26, -.16, .24))))

OUT = call("J_out", 1.2,
           key(.28, UPRIGHT, FIST_UP, rh=(.20, .42, -.02), chest=(18, -4)),
           *(key(time, FIST_UP, hips=(0, .90, .02), turn=(-6, 12), chest=(-14, 16), rh=(.14, .14, .34), re=(.6, -1, .4), lh=(.10, -.42, .10))
             for time in (.42, .85)))

SAFE = call("J_safe", 1.2,
            key(.2, both(rh=(-.20, -.04, .36), re=(1, -.2, .2), rw=(85, 0, 0)), lh=(-.20, -.12, .38), chest=(0, 20)),
            key(.3, both(rh=(.26, .04, .46))),
            *(key(time, both(rh=(.565, .05, .03), re=(0, -.2, -1), rw=(5, 0, 0)), hips=(0, .83, -.08), turn=(0, 24), chest=(0, 22)) for time in (.4, .85)))

TAKES = [sway("umpire", "J_stand", 3, BEHIND_BACK, dict(hips=(.015, .945, 0), chest=(3, 2), look=(5, 0))),
         sway("umpire", "J_crouch", 2, CROUCH, dict(hips=(0, .69, -.21), chest=(0, 42))),
         sway("umpire", "J_set", 2, HANDS_ON_KNEES, dict(hips=(0, .82, -.17), chest=(0, 55))), STRIKE, STRIKEOUT, FOUL, OUT, SAFE]

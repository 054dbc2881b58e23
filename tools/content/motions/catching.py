"""The catcher behind the plate."""
from .keys import STAY, Take, at, key, pocket, shifted, step, sway
from .poses import HOLD
from .throwing import LOB_KEYS

CROUCH = dict(hips=(0, .39, -.14), turn=(0, 24), chest=(4, 34), look=(0, -2), lf=(-.29, 0, .14, -28, 24), rf=(.29, 0, .08, 32, 30), lk=6, rk=6,
              lh=at(-.10, .58, .54), le=(1, -.9, 0), lw=(75, 62, 0), rh=at(.24, .42, -.22), re=(1, .3, -.5), rw=(60, -10, .9))
# Where the pitch arrives, for each area of the catch: first the nine of the strike zone, then those outside it.
AREAS = [(x, y) for y in (1.0, .72, .44) for x in (.26, 0, -.26)] + [
    (.5, 1.3), (0, 1.4), (-.5, 1.3), (.6, .72), (-.6, .72), (.5, .2), (0, .15), (-.5, .2)]


def receive(area, x, y):
    """The mitt is in place early, closes at 0.6 s, and holds the pitch for the umpire to see."""
    rise, in_dirt = max(y - .8, 0), y < .3
    wrist = (-95, 5) if in_dirt else (92 + 50 * max(x, 0) + 60 * max(.7 - y, 0), 58 - 40 * rise)
    body = dict(hips=(x * .36, .40 + .52 * rise - .06 * in_dirt, -.10), turn=(x * 24, 24 - 14 * rise + 10 * in_dirt, x * 8),
                chest=(8 + x * 44, 32 - 36 * rise + 18 * max(.6 - y, 0) / .4, x * 16), look=(x * 22, (.85 - y) * 36),
                rh=at(.24 + x * .36, .44 + .52 * rise, -.18), le=(.4, -1, -.2) if in_dirt else (1, -.7 + 2 * max(.7 - y, 0), 0))
    depth = .66 - .22 * rise - .1 * in_dirt
    return Take("catcher", [
        key(0.00, CROUCH),
        key(0.38, body, lh=pocket(x, y, depth), lw=(*wrist, 0)),
        key(0.60, body, lh=pocket(x, y, depth), lw=(*wrist, 0)),
        key(0.68, lh=pocket(x * .94, y + (.72 - y) * .06, depth - .07), lw=(*wrist, 1)),
        key(0.82, body, lh=pocket(x * .88, y + (.72 - y) * .12, depth - .05), lw=(*wrist, 1)),
        key(1.10, CROUCH, lw=(-20, 20, 1) if in_dirt else (75, 50, 1)),
    ], {f"HD_catch{area}": (0, 1.1)})


RISE = Take("catcher", [key(0, CROUCH, lw=(75, 50, 1)), key(.2, hips=(0, .66, -.10), turn=(4, 32), chest=(6, 34), rh=(.08, -.32, .20), rf=STAY),
                        *step(.22, .45, .04, lf=HOLD["lf"]), key(.45, HOLD)], {"HD_rise": (0, .45)})

# From the moment in which the catcher throws the ball back to the pitcher until he crouches again.
RETURN = Take("catcher", [
    *shifted(LOB_KEYS, z=-.2), *step(.66, .86, .04, rf=(.29, 0, .08, 32)), *step(.84, 1.04, .04, lf=(-.29, 0, .14, -28)),
    key(1.04, hips=(0, .84, -.06), turn=(0, 22), chest=(0, 26), lh=(.10, -.32, .30), rh=(.14, -.44, .12), rf=STAY), key(1.45, CROUCH),
], {"HD_return": (.45, 1.45)})

TAKES = [sway("catcher", "HD_wait", 1.6, CROUCH, dict(hips=(.01, .39, -.12), chest=(4, 36), lh=at(-.09, .56, .54))), RISE, RETURN,
         *(receive(area, x, y) for area, (x, y) in enumerate(AREAS, 1))]

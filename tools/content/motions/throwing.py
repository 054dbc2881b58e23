"""A fielder's throws. X_AC ends as the ball leaves the hand."""
from .keys import STAY, Take, key, placed, shifted, step
from .poses import COCKED, HOLD, LAID_BACK, RELEASE, SPREAD, STAND, THROUGH, TOGETHER, WRAPPED

PIVOT = (.14, 0, 0, 84)
# Counted from the release, with the right foot planted on PIVOT.
OVERHAND = [
    key(-.20, SPREAD, hips=(0, .85, .24), turn=(80, 10), chest=(100, 10, 6), look=(16, 0), lf=(-.06, .09, .68, 40, -5), rf=PIVOT),
    key(-.12, COCKED, hips=(0, .81, .43), turn=(52, 8), chest=(90, 6), lf=(-.04, 0, 1.02, 12), rf=(.14, 0, 0, 62, 30)),
    key(-.05, LAID_BACK, turn=(10, 10), chest=(14, 10, -12), look=(0, 0, -6), rf=(.14, 0, 0, 30, 58)),
    key(0.00, RELEASE, hips=(0, .81, .64), turn=(-6, 18), chest=(-14, 26, -16), rf=(.15, .02, .08, 15, 80))]


def follow_through(length, bow):
    return [key(.09, THROUGH, turn=(-18, 28 + bow / 2), chest=(-38, 44 + bow, -8)),
            key(.25, WRAPPED, hips=(.02, .89, .90), turn=(-24, 34 + bow), chest=(-46, 48 + bow), look=(0, 6), rf=(.28, .30 + bow / 50, .44, 0, 95 + bow)),
            key(length * .68, hips=(.10, .91, .98), rf=(.32, 0, 1.16, 8), lf=STAY),
            key(length, placed(STAND, .14, .96), lf=(-.04, 0, 1.02, -4), rf=(.32, 0, 1.16, 8))]


def throw(name, release, length, keys):
    return Take("fielder", keys, {f"{name}_AC": (0, release), f"{name}_END": (release, release + length)}, True, rate=60)


QUICK = throw("throw", .36, .7, [
    key(0, HOLD), key(.04, rf=(.19, .03, .02, 50, 10), lf=STAY), key(.08, TOGETHER, turn=(48, 12), chest=(56, 12), rf=placed({"rf": PIVOT}, z=-.04)["rf"]),
    *shifted(OVERHAND + follow_through(.7, 0), .36, z=-.04)])

CROW_HOP = throw("throw_long", .8, .8, [
    key(0.00, HOLD), key(0.05, rf=STAY),
    key(0.14, hips=(-.04, .87, .22), turn=(20, 18), chest=(22, 18), lf=(-.21, 0, .21, -6, 30), rf=(.16, .20, .26, 40, 30)),
    key(0.30, TOGETHER, hips=(-.02, 1.08, .62), turn=(60, 4), chest=(64, 4), lf=(-.20, .20, .40, 20, 55), rf=(.16, .38, .92, 76, 15)),
    key(0.47, hips=(0, .90, 1.04), turn=(84, 8), chest=(96, 8, 10), lf=(-.14, .18, 1.14, 50, 25), rf=(.14, 0, 1.1, 84),
        lh=(.14, .06, .36), rh=(.20, -.44, .08), re=(.6, .2, -1)),
    *shifted(OVERHAND + follow_through(.8, 22), .8, z=1.1)])

TOSS = throw("toss", .3, .5, [
    key(0.00, HOLD), *step(.02, .24, lf=(-.16, 0, .72, 0)),
    key(0.14, hips=(0, .84, .12), turn=(18, 24), chest=(24, 30), rh=(.10, -.52, .02), re=(.3, 0, -1), rw=(-80, 15, .55), lh=(.14, -.32, .22)),
    key(0.30, hips=(0, .80, .34), turn=(-4, 24), chest=(-12, 26), rh=(.02, -.24, .50), re=(.3, -1, -.3), rw=(-85, 5, .3), rf=(.21, 0, .07, 16, 42)),
    key(0.44, rh=(0, -.02, .55), rw=(-85, 0, .05), chest=(-14, 18)),
    *step(.38, .7, rf=(.18, 0, .72, 10)), key(.8, placed(STAND, 0, .58), lf=(-.16, 0, .72, 0))])

# He hops round over his glove side, and ends over the spot where he began.
SPIN = Take("fielder", [
    key(0.00, HOLD), key(0.03, lf=STAY, rf=STAY),
    key(0.12, TOGETHER, hips=(0, .95, .14), turn=(-46, 12), chest=(-40, 12), look=(-100, 0), lf=(-.22, .07, .10, -70, 20), rf=(.08, .10, .42, -40, 25)),
    key(0.22, rf=placed({"rf": PIVOT}, z=.64, yaw=-180)["rf"], hips=(0, .88, .40)),
    *shifted(OVERHAND, .5, z=.64, yaw=-180),
], {"throw_spin_AC": (0, .5)}, rate=60)

TAKES = [QUICK, CROW_HOP, TOSS, SPIN]

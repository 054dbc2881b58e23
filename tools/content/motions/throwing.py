"""A fielder's throws. X_AC ends as the ball leaves the hand."""
from .keys import STAY, Take, key, placed, shifted, step
from .poses import COCKED, HOLD, LAID_BACK, RELEASE, SPREAD, STAND, THROUGH, TOGETHER, WRAPPED

PIVOT = (.14, 0, 0, 84)
# The times are counted from the release of the ball; the right foot stands on PIVOT.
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


def step_and_throw(name, *changes):
    return throw(name, .36, .7, [
        key(0, HOLD), key(.04, rf=(.19, .03, .02, 50, 10), lf=STAY), key(.08, TOGETHER, turn=(48, 12), chest=(56, 12), rf=PIVOT),
        *shifted([*OVERHAND, *follow_through(.7, 0), *changes], .36)])


# The ball sticks in the glove: the fielder's hand comes out empty twice.
JUGGLE = throw("throw_juggle", .9, .7, [
    key(0, HOLD), key(.06, look=(0, 20)),
    key(.16, chest=(2, 26), turn=(8, 20), look=(-6, 44), lh=(.02, -.26, .40), lw=(-30, 10, .2), rh=(.16, -.10, .38), rw=(20, 10, .2)),
    key(.27, TOGETHER, chest=(16, 28), hips=(0, .88, 0)),
    key(.39, chest=(22, 30), turn=(12, 22), look=(-8, 48), lh=(.00, -.30, .38), lw=(-30, 10, .2), rh=(.22, -.06, .34), rw=(30, 10, .2)),
    key(.52, TOGETHER, chest=(18, 20), turn=(14, 14), hips=(0, .90, 0), look=(0, 20), lf=STAY, rf=STAY),
    key(.58, rf=(.19, .03, .02, 50, 10), lf=STAY), key(.62, TOGETHER, turn=(48, 12), chest=(56, 12), look=(0, 0), rf=PIVOT),
    *shifted([*OVERHAND, *follow_through(.7, 0)], .9)])

SIDEARM = step_and_throw(
    "throw_side",
    key(-.20, hips=(0, .78, .24), turn=(80, 26), chest=(96, 34, 4)), key(-.12, hips=(0, .74, .43), turn=(52, 26), chest=(88, 34, 4), rh=(.40, .14, -.06)),
    key(-.05, chest=(20, 24, 18), look=(0, 0, 6), rh=(.40, .06, -.20)),
    key(0, hips=(0, .75, .64), turn=(-6, 22, 6), chest=(-14, 24, 20), rh=(.53, .06, .12), re=(.6, -1, -.3), rw=(10, 5, .45)),
    key(.09, chest=(-44, 28, 14), rh=(-.04, 0, .56), rw=(40, -35, .25)), key(.25, chest=(-56, 28, 6), turn=(-28, 24), rh=(-.36, -.16, .28)))

# The fielder leaps over a sliding runner, and throws in the air.
LEAP = step_and_throw(
    "throw_leap",
    key(-.12, hips=(0, .90, .50), lf=(-.04, 0, .70, 12, 30), rf=(.16, .16, .10, 60, 50)), key(-.20, lf=(-.04, 0, .70, 20)), key(-.05, rf=(.26, .52, .24, 30, 70)),
    key(0, hips=(0, 1.30, .68), lf=(-.12, .58, .80, 4, 50), rf=(.30, .66, .34, 20, 85)), key(.10, hips=(.01, 1.34, .78), lf=(-.10, .56, .90, 0, 45)),
    key(.25, hips=(.02, 1.04, .90), rf=(.30, .40, .70, 0, 70)), key(.30, lf=(-.04, 0, 1.02, -4, 20)), key(.38, hips=(.06, .82, .95)))

KNEELING = dict(hips=(0, .56, 0), lf=(-.24, 0, .48, 4), rf=(.16, 0, -.60, 20, 78))
FROM_A_KNEE = throw("throw_knee", .36, .7, [
    key(0.00, HOLD, KNEELING, turn=(20, 14)), key(0.16, SPREAD, turn=(40, 6), chest=(84, 6), look=(10, 0)), key(0.24, COCKED, chest=(78, 2)),
    key(0.31, LAID_BACK, turn=(12, 8), chest=(14, 8, -12)), key(0.36, RELEASE, hips=(0, .56, .06), turn=(0, 14), chest=(-14, 24, -16)),
    key(0.45, THROUGH, chest=(-36, 42, -8)), key(0.60, WRAPPED, hips=(0, .60, .14), turn=(-10, 28), chest=(-40, 44)),
    *step(.66, 1, rf=(.12, 0, .48, 10)), key(1.06, placed(STAND, -.06, .34), lf=KNEELING["lf"], rf=(.12, 0, .48, 10))])

# A throw almost without a stride, for the catcher's throw back to the pitcher and others that are in no hurry.
LOB_KEYS = [
    key(0.00, HOLD), *step(.1, .36, .05, lf=(-.18, 0, .50, 0)),
    key(0.26, COCKED, hips=(.02, .93, .04), turn=(30, 4), chest=(52, 0), lh=(.14, -.18, .34), rh=(.24, .22, -.04)),
    key(0.38, LAID_BACK, chest=(16, 2, -6), rh=(.26, .24, -.08)),
    key(0.45, RELEASE, hips=(0, .92, .20), turn=(2, 8), chest=(-6, 10, -8), rh=(.26, .36, .24), rf=(.21, 0, .07, 16, 26)),
    key(0.58, THROUGH, chest=(-18, 18, -3), rh=(.02, -.08, .52)), key(0.80, rh=(-.04, -.44, .24), re=(.7, -.5, -.3), rf=HOLD["rf"])]
LOB = throw("lob", .45, .7, [*LOB_KEYS, *step(.8, 1.12, .04, lf=STAND["lf"]), key(1.15, STAND, rf=HOLD["rf"])])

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

# The fielder hops round towards his glove side, and lands on the spot where he began.
SPIN = Take("fielder", [
    key(0.00, HOLD), key(0.03, lf=STAY, rf=STAY),
    key(0.12, TOGETHER, hips=(0, .95, .14), turn=(-46, 12), chest=(-40, 12), look=(-100, 0), lf=(-.22, .07, .10, -70, 20), rf=(.08, .10, .42, -40, 25)),
    key(0.22, rf=placed({"rf": PIVOT}, z=.64, yaw=-180)["rf"], hips=(0, .88, .40)),
    *shifted(OVERHAND, .5, z=.64, yaw=-180),
], {"throw_spin_AC": (0, .5)}, rate=60)

TAKES = [step_and_throw("throw"), JUGGLE, SIDEARM, LEAP, FROM_A_KNEE, LOB, CROW_HOP, TOSS, SPIN]

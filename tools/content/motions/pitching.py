"""The pitcher: from the stretch or with a full wind-up, overhand, sidearm or submarine."""
from .keys import STAY, Take, key, shifted, step, sway
from .poses import ALERT, APART, COCKED, LAID_BACK, RELEASE, SPREAD, STAND, THROUGH, TOGETHER, WRAPPED

ON_RUBBER = dict(TOGETHER, hips=(0, .975, 0), turn=12, chest=(8, 2), look=(0, 4), lf=(-.14, 0, .14, -3), rf=(.17, 0, .12, 28),
                 lh=(-.08, -.04, .27), rh=(-.09, -.06, .21))
SET = dict(TOGETHER, hips=(0, .95, 0), turn=(90, 6), chest=(86, 8), look=(6, 3), lf=(.15, 0, .25, 78), rf=(.16, 0, -.19, 88))
# How much farther from the plate the pivot foot is when the pitcher throws from the stretch.
STRETCH_SETBACK = -.25

WIND_UP = [
    key(0.00, ON_RUBBER),
    key(0.12, lf=STAY),
    key(0.28, lf=(-.20, .06, -.02, 5, 20)),
    key(0.42, hips=(-.09, .96, -.12), turn=25, chest=(18, -3), lf=(-.24, 0, -.18, 15), rf=STAY,
        lh=(-.06, .40, .18), rh=(-.09, .40, .13), le=(.7, -.3, .7), re=(.7, -.3, .7)),
    key(0.52, rf=(.17, .03, .09, 60, 10)),
    key(0.62, hips=(-.05, .95, -.06), turn=(50, 4), chest=(42, 3), lf=(-.24, 0, -.18, 25, 25), rf=(.16, 0, .06, 88),
        lh=(-.07, .20, .31), rh=(-.08, .21, .26), le=(.6, -1, .4), re=(.6, -1, .4)),
    key(0.80, lf=(.14, .22, .22, 70, 40)),
    key(1.02, TOGETHER, hips=(.03, .975, .09), turn=(114, -8), chest=(102, 8), look=(14, 4), lf=(.40, .60, .06, 112, 30),
        lh=(-.07, -.04, .26), rh=(-.08, -.05, .20)),
    key(1.14, TOGETHER, hips=(.01, .93, .19), lf=(.40, .44, .20, 108, 22))]
# Two special deliveries: the pitcher lifts his knee to his chin, or first turns his back on the batter.
HIGH_KICK = [key(0.80, lf=(.16, .34, .20, 74, 36)), key(1.02, hips=(.04, .985, .04), turn=(112, -14), chest=(104, -4), lf=(.38, .98, .16, 108, 6)),
             key(1.14, hips=(.02, .95, .14), lf=(.44, .74, .40, 100, 4))]
TORNADO = [key(0.80, turn=(98, 0), chest=(104, 6), lf=(.22, .28, .16, 96, 36)),
           key(1.02, hips=(.05, .965, .05), turn=(158, 2), chest=(168, 12), look=(62, 2), lf=(.44, .58, -.14, 150, 28)),
           key(1.14, hips=(.03, .93, .15), turn=(146, 4), chest=(156, 12), look=(44, 2), lf=(.44, .46, .02, 138, 22))]
STRETCH = [
    key(0.00, SET),
    key(0.16, hips=(.01, .945, -.06), lf=(.15, 0, .25, 80, 18)),
    key(0.48, TOGETHER, hips=(.03, .955, -.13), turn=(106, 0), chest=(100, 10), look=(14, 4), lf=(.33, .38, -.08, 104, 32),
        lh=(-.07, -.08, .27), rh=(-.08, -.09, .21)),
    key(0.62, TOGETHER, hips=(.01, .915, -.05), lf=(.35, .31, .02, 102, 22))]

# The times are counted from the release of the ball.
DRIVE = [
    key(-.33, APART, hips=(-.03, .83, .38), turn=(108, 22, 6), chest=(112, 20, 10), look=(22, 2), lf=(.28, .13, .80, 85, 0), rf=STAY),
    key(-.21, SPREAD, hips=(-.02, .75, .64), turn=(88, 14, 4), chest=(112, 12, 12), lf=(.08, .07, 1.42, 42, -12), rf=(.16, 0, .06, 84, 8, -8)),
    key(-.13, COCKED, hips=(0, .68, .83), turn=(52, 8), chest=(96, 4, 4), look=(10, 0), lf=(0, 0, 1.66, 10), rf=(.16, 0, .06, 62, 36, -14)),
    key(-.05, LAID_BACK, hips=(0, .66, 1.0), turn=(8, 14), chest=(14, 10, -18), look=(0, 0, -10), rf=(.15, .01, .20, 28, 72)),
    key(0.00, RELEASE, hips=(0, .68, 1.09), turn=(-8, 26, -4), chest=(-16, 36, -24), rf=(.15, .03, .31, 12, 98)),
    key(0.09, THROUGH, hips=(-.01, .75, 1.21), turn=(-22, 44), chest=(-42, 62, -14), rf=(.18, .16, .44, 0, 118)),
    key(0.26, WRAPPED, hips=(-.03, .87, 1.36), turn=(-32, 62), chest=(-58, 78, -4), look=(-8, 20), rf=(.30, .84, .62, -20, 150)),
    key(0.48, hips=(.03, .88, 1.48), turn=(-28, 42), chest=(-38, 52), rf=(.58, .34, 1.22, -15, 65), rh=(-.16, -.42, .26)),
    key(0.68, hips=(.17, .85, 1.52), rf=(.56, 0, 1.72, 8, 8), lf=STAY)]
FINISH = dict(ALERT, hips=(.26, .84, 1.48), turn=(0, 28), chest=(0, 28), look=(0, 0), rf=(.56, 0, 1.72, 8), lf=(0, 0, 1.66, -10))

# These keys replace those of the usual delivery for a sidearm or an underhand one.
SIDEARM = [
    key(-.13, chest=(98, 26, 4), turn=(52, 20), rh=(.42, .12, -.08)),
    key(-.05, chest=(20, 22, 14), look=(0, 0, 4), rh=(.40, .06, -.24)),
    key(0.00, turn=(-8, 24, 6), chest=(-14, 26, 16), rh=(.55, .04, .10), re=(.6, -1, -.3), rw=(10, 5, .45)),
    key(0.09, chest=(-48, 36, 14), turn=(-24, 32), rh=(-.04, .02, .57), rw=(40, -35, .25)),
    key(0.26, turn=(-40, 36), chest=(-72, 42, 6), rh=(-.40, -.10, .27), rf=(.62, .36, .78, -30, 120))]
SUBMARINE = [
    key(-.33, turn=(108, 40, 6), chest=(112, 48, 8)),
    key(-.21, turn=(88, 46, 4), chest=(108, 66, 6), rh=(.42, .0, -.28)),
    key(-.13, hips=(-.06, .62, .83), turn=(56, 42), chest=(88, 70, 4), rh=(.42, .12, -.22)),
    key(-.05, hips=(-.06, .60, 1.0), turn=(14, 34, 16), chest=(22, 48, 40), look=(0, 0, 22), rh=(.44, .02, -.22), re=(.8, -.3, .3)),
    key(0.00, hips=(-.05, .62, 1.09), turn=(-6, 32, 18), chest=(-14, 38, 48), rh=(.55, -.04, .12), re=(.6, -1, -.3), rw=(0, 5, .45)),
    key(0.09, chest=(-46, 30, 40), turn=(-22, 30, 12), rh=(-.02, .04, .57), rw=(30, -35, .25)),
    key(0.26, turn=(-38, 28), chest=(-68, 26, 16), rh=(-.36, .10, .30), rf=(.58, .28, .80, -30, 115))]


def deliveries(prefix, slot, lift=()):
    drive = DRIVE + slot + [key(1, FINISH)]
    return [Take("fielder", WIND_UP + [*lift] + shifted(drive, 1.6), {f"{prefix}_throw_2": (0, 1.6), f"{prefix}_throw_end": (1.6, 2.6)}, True, rate=60),
            Take("fielder", STRETCH + shifted(drive, 1.1, z=STRETCH_SETBACK), {f"{prefix}_throw_1": (0, 1.1)}, True, rate=60)]


GLOVE_UP = dict(lh=(.12, .10, .38), le=(.6, -1, 0), lw=(70, 40, 0))
RETURN = Take("fielder", [
    key(0.0, FINISH), key(.15, hips=(.22, .87, 1.46)),
    key(0.5, STAND | dict(hips=(.15, .935, 1.18), turn=(4, 8), chest=(0, 6), lf=STAY, rf=(.30, 0, 1.0, 10))),
    key(0.9, hips=(.07, .945, .66), turn=(-4, 5)), key(1.25, hips=(.02, .95, .19), turn=(4, 4)), key(1.6, STAND),
    # The pitcher shows his glove to the catcher, who throws the ball back.
    key(.7, lh=STAND["lh"], le=STAND["le"], lw=STAND["lw"]), key(1.05, GLOVE_UP), key(1.6, GLOVE_UP, lh=(.08, .04, .30)),
    *step(.12, .5, rf=(.30, 0, 1.0, 10)), *step(.5, .9, lf=(-.08, 0, .50, -8)), *step(.9, 1.28, rf=STAND["rf"]), *step(1.28, 1.6, .04, lf=STAND["lf"]),
], {"P_return": (0, 1.6)}, True)

TAKES = [sway("fielder", "P_wait_1", 3, SET, dict(hips=(0, .943, -.01), chest=(86, 10), lh=(-.07, -.15, .28), rh=(-.08, -.15, .22))),
         sway("fielder", "P_wait_2", 3, ON_RUBBER, dict(hips=(.012, .97, 0), chest=(8, 5), look=(0, 7), lh=(-.08, -.06, .27), rh=(-.09, -.08, .21))),
         *deliveries("P", []), *deliveries("P_side", SIDEARM), *deliveries("P_under", SUBMARINE), *deliveries("P_kick", [], HIGH_KICK),
         *deliveries("P_tornado", [], TORNADO), RETURN]

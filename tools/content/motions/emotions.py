"""How players show joy and disappointment."""
from .keys import STAY, Take, at, both, key, step, sway
from .poses import HANDS_ON_HIPS, STAND

COILED = dict(STAND, **both(rh=(.16, .16, .22), re=(1, -1, .3), rw=(20, 0, 1)), hips=(0, .80, -.04), turn=(0, 18), chest=(0, 12), look=(0, -8))
ON_TOES = dict(both(rf=(.17, 0, .14, 10, 48)), hips=(0, 1.05, 0))
CHEER = Take("runner", [
    key(0.00, COILED), key(0.16, ON_TOES),
    key(0.38, both(rh=(.20, .53, .06), re=(1, 0, 0), rf=(.19, .44, -.10, 10, 70)), hips=(0, 1.33, 0), turn=(0, -4), chest=(0, -12), look=(0, -24)),
    key(0.60, ON_TOES, both(rh=(.22, .48, .10))), key(0.76, COILED, hips=(0, .82, -.04)), key(0.88, hips=(0, .85, -.03)), key(1.00, COILED),
], {"cheer": (0, 1)})

PUMPED = dict(hips=(0, .82, .04), turn=(14, 16), chest=(26, 22, 6), look=(0, -10), rh=(.04, -.16, .22), re=(.3, -1, -.5), rw=(-70, -10, 1),
              lh=(.20, -.40, .06))
FIST_PUMP = Take("fielder", [
    key(0.00, STAND), *step(.1, .42, .16, lf=(-.24, 0, .36, -10)),
    key(0.28, chest=(-10, -6), look=(0, -12), rh=(.10, .30, .34), re=(.5, -1, .4), rw=(-40, 0, 1)),
    key(0.46, PUMPED), key(0.62, hips=(0, .86, .04), rh=(.06, .06, .30), chest=(14, 12, 4)), key(0.76, PUMPED), key(0.92, PUMPED),
    *step(.98, 1.3, lf=STAND["lf"]), key(1.3, STAND),
], {"fist_pump": (0, 1.3)})

# The hand is at the corner of the cap's peak, where it does not hide the eyes.
AT_THE_PEAK = dict(rh=(.002, .262, .208), re=(1, -.4, .4), rw=(10, 20, .8))

# The pitcher breathes out and straightens his cap before the next batter.
SET_CAP = Take("fielder", [
    key(0.00, STAND), key(0.35, hips=(.01, .945, 0), chest=(0, 10), look=(0, 26)),
    key(0.75, AT_THE_PEAK, look=(4, 6)), key(0.95, rh=(.006, .272, .203), look=(4, 2)), key(1.15, AT_THE_PEAK, look=(2, 6)),
    key(1.45, rh=(.10, -.20, .30), rw=(20, 0, .5)),
    *step(1.2, 1.5, .05, lf=(-.22, 0, .20, -16)), *step(1.55, 1.85, .05, rf=(.22, 0, .08, 20)), key(1.9, look=(-20, 2), chest=(-6, 2)),
    *step(2.1, 2.35, .04, lf=STAND["lf"]), *step(2.35, 2.6, .04, rf=STAND["rf"]), key(2.6, STAND),
], {"set_cap": (0, 2.6)})

HIGH_FIVE = Take("runner", [
    key(0.00, STAND), *step(.1, .42, lf=(-.15, 0, .42, -6)),
    key(0.32, chest=(18, -6), look=(0, -12), rh=(.18, .38, -.02), re=(1, -.5, .4), rw=(75, 25, 0), rf=STAY),
    key(0.50, hips=(0, .98, .14), chest=(-12, 2), rh=at(.04, 1.86, .48), rf=(.17, 0, .14, 10, 30)),
    key(0.62, rh=at(.06, 1.84, .44)), key(0.88, rh=(.10, -.10, .36), rw=(20, 0, .9), look=(0, 0)),
    *step(.8, 1.15, lf=STAND["lf"]), key(1.2, STAND),
], {"high_five": (0, 1.2)})

POINTING = dict(both(rh=(.13, .52, .16), re=(1, 0, 0), rw=(30, 0, .75)), hips=(0, .975, .02), turn=(0, -4), chest=(0, -12), look=(0, -46))
SKYWARDS = Take("runner", [key(0, STAND), key(.25, both(rh=(-.08, -.06, .26), re=(.8, -1, 0)), look=(0, 10)), key(.55, POINTING), key(1, POINTING),
                           key(1.25, both(rh=(.14, -.10, .34))), key(1.5, STAND)], {"point_up": (0, 1.5)})

APPLAUSE = dict(both(rh=(-.155, -.10, .33), re=(.8, -1, 0), rw=(0, 10, .05)), hips=(0, .94, 0), chest=(0, 8))
CLAP = Take("runner", [key(0, STAND), *(key(.34 + .24 * n, APPLAUSE) for n in range(3)),
                       *(key(.22 + .24 * n, APPLAUSE, both(rh=(.02, -.08, .33)), hips=(0, .955, 0)) for n in range(3)), key(1.3, STAND)], {"clap": (0, 1.3)})

# Motions of a batter who has reached a base: he opens the strap of a batting glove, or greets the dugout.
AT_HIS_WRIST = dict(lh=(-.03, -.20, .30), le=(.7, -1, -.1), lw=(10, 0, .7), rh=(-.13, -.13, .31), re=(.8, -.9, -.1), rw=(50, 0, .8), look=(6, 28), chest=(4, 10))
UNDO_GLOVE = Take("runner", [
    key(0.00, STAND), key(0.35, AT_HIS_WRIST), key(0.60, rh=(.03, -.08, .36), look=(2, 22)), key(0.80, AT_HIS_WRIST), key(1.05, rh=(.05, -.06, .37)),
    key(1.25, look=(-8, -2), chest=(0, 3)), key(1.70, STAND),
], {"undo_glove": (0, 1.7)})

TO_THE_DUGOUT = dict(rh=(.10, .08, .53), re=(.7, -1, 0), rw=(90, 0, .75), chest=(-14, 2), look=(4, -4))
SALUTE = Take("runner", [
    key(0.00, STAND), *(key(time, rh=(-.13, -.16, .21), re=(1, -.6, .1), rw=(0, 0, 1), chest=(0, 5), look=(0, 4)) for time in (.34, .62)),
    key(0.48, rh=(-.08, -.15, .29)), key(0.90, TO_THE_DUGOUT), key(1.35, TO_THE_DUGOUT), key(1.80, STAND),
], {"salute": (0, 1.8)})

DEJECTED = dict(STAND, **HANDS_ON_HIPS, hips=(.03, .96, 0), turn=(0, 2, -3), chest=(0, 14, 2), look=(0, 44))

# How a player stands when a user looks at him: he shifts his weight, and now and then lifts a hand to his cap.
AT_EASE = dict(STAND, hips=(.02, .96, 0), turn=(0, 2, -1), lf=(-.20, 0, .18, -14), rf=(.16, 0, .08, 16))
POSING = sway("runner", "pose", 4, AT_EASE, dict(hips=(.025, .957, 0), chest=(4, 4, 1), look=(6, 2)),
              dict(hips=(.015, .962, 0), chest=(-4, 2, 0), look=(-8, -2)))
GREETING = Take("runner", [
    key(0.00, AT_EASE), key(0.45, AT_THE_PEAK, look=(0, 2), chest=(4, 3)), key(0.85, AT_THE_PEAK, look=(0, 6)),
    key(1.25, rh=(.20, .40, .16), re=(1, -.3, .2), rw=(80, 10, 0), look=(-6, -6), chest=(0, 0)),
    key(1.50, rh=(.28, .38, .14), rw=(80, 10, 0)), key(1.75, rh=(.18, .41, .16)), key(2.00, rh=(.28, .38, .14)), key(2.25, rh=(.20, .40, .16), look=(6, -4)),
    key(2.90, AT_EASE), key(4.50, AT_EASE),
], {"greet": (0, 4.5)})

TAKES = [POSING, GREETING, CHEER, FIST_PUMP, SET_CAP, HIGH_FIVE, SKYWARDS, CLAP, UNDO_GLOVE, SALUTE, sway("fielder", "dejected", 2.5, DEJECTED, dict(look=(16, 46)), dict(chest=(0, 17, 2), look=(-14, 48)))]

"""The batter. The plate is at +x; the bat points to the pitcher at yaw 0, over the plate at 90, to the catcher at 180."""
from .keys import STAY, Take, at, key, shifted, step

STANCE = dict(hips=(-.06, .865, -.02), turn=(88, 26), chest=(96, 24, 2), look=(12, 4), lf=(.17, 0, .40, 76), rf=(.17, 0, -.35, 96), lk=-6, rk=-10,
              bat=at(.37, 1.33, -.24), aim=(222, 54), le=(.2, -1, .4), re=(1, -.6, -.4), gap=.095, free=0)
STANCES = {
    "": STANCE,
    "_open": dict(STANCE, hips=(-.13, .89, -.06), turn=(64, 18), chest=(78, 16), lf=(-.22, 0, .42, 44, 22), bat=at(.30, 1.36, -.16), aim=(200, 72)),
    "_crouch": dict(STANCE, hips=(-.10, .75, .04), turn=(88, 36), chest=(96, 34), lf=(.17, 0, .56, 72), bat=at(.40, 1.17, -.20), aim=(236, 26)),
    "_high": dict(STANCE, hips=(-.02, .945, -.08), turn=(90, 12), chest=(98, 8), lf=(.17, 0, .20, 80), bat=at(.30, 1.58, -.28), aim=(262, 58),
                  le=(.2, -.8, .8), re=(1, -.2, -.3))}
# The front foot is down and the hands are back; the batter stays like this until he swings or lets the pitch go.
LAUNCH = dict(STANCE, hips=(-.03, .80, .08), turn=(78, 22), chest=(108, 25, -2), look=(20, 5), lf=(.14, 0, .68, 54), rf=(.17, 0, -.35, 90, 8),
              bat=at(.27, 1.27, -.30), aim=(250, 46), le=(.4, -.7, .6), re=(.9, -.4, -.5))
FOLLOW_THROUGH = [
    key(.185, chest=(-42, -8, 24), bat=at(-.22, 1.38, .52), aim=(-76, 24), le=(.4, -1, 0), re=(.7, -.7, .3)),
    key(.355, hips=(0, .845, .14), turn=(-16, -10, 4), chest=(-68, -6, 16), look=(2, -6), lf=(.14, 0, .68, 36), rf=(.17, 0, -.35, 10, 74),
        bat=at(-.36, 1.52, .04), aim=(-186, 4)),
    key(.555, chest=(-74, -3, 12), bat=at(-.34, 1.49, -.04), aim=(-210, -28))]


def waiting(name, stance, circle=1, lift=.16):
    """The batter rocks on his feet and lets the barrel of the bat circle, once wide and once close, until the pitcher
    turns to him.

    `lift` is how high he then lifts his foot for the stride.
    """
    x, y, z = stance["bat"]
    yaw, slope = stance["aim"]

    def rocking(time, back, hands, turn, rise, heel=0):
        hips, foot = stance["hips"], (*stance["lf"], 0)[:5]
        return key(time, hips=(hips[0], hips[1] - abs(back) / 3, hips[2] - back), bat=at(x, y + hands, z - back), aim=(yaw + circle * turn, slope + circle * rise),
                   lf=(*foot[:4], foot[4] + heel))

    return Take("batter", [
        key(0.00, stance), rocking(.35, -.03, .03, -20, 38), rocking(.80, .05, -.02, 20, -14, 20), rocking(1.15, .03, .01, 4, 10), rocking(1.50, 0, 0, -6, 2),
        rocking(1.85, -.02, .02, -14, 26), rocking(2.30, .035, 0, 14, -8, 12), key(2.80, stance),
        key(3.01, hips=(-.04, .87, -.13), turn=(102, 20), chest=(114, 23, -3), look=(24, 5), lf=(.19, lift, .20, 88, 28), rf=STAY,
            bat=at(.27, 1.36, -.44), aim=(252, 62)),
        key(3.20, LAUNCH),
    ], {f"B_wait{name}": (0, 2.8), f"B_ready{name}": (2.8, 3.2)})


# There is a swing for each place where the bat can meet the ball: from -1 at the shins to 1 at the letters, and from -1
# at the batter's hands to 1 far outside.
PLACES = {(high / 2, out): f"_{high + 3}{out + 2}" * ((high, out) != (0, 0)) for high in range(-2, 3) for out in (-1, 0, 1)}


def swing(high=0, out=0):
    """The bat meets the ball at 0.055 s."""
    dip, hands, slope, lean, jammed = .07 * min(high, 0), .05 + .19 * high, 17 * high, 8 * out, -min(out, 0)
    return [
        key(0.000, LAUNCH),
        key(0.022, turn=(48, 16, 4), chest=(78, 26, 14), rf=(.17, 0, -.35, 66, 26), bat=at(.33 + .04 * out, 1.12 + hands / 2, -.08), aim=(204, 22 + slope / 2),
            le=(.8, -.2, .6), re=(.3, -1, -.2)),
        key(0.040, turn=(26, 4, 8), chest=(48, 18, 26 - 5 * high + lean / 2), bat=at(.38 + .10 * out, 1.0 + hands, .16), aim=(146 - 16 * jammed, -10 + slope)),
        key(0.055, hips=(-.02 + .06 * out, .82 + dip, .13), turn=(10, -6, 8), chest=(22, 2, 30 - 7 * high + lean), look=(42, 26 - 8 * high, 10), rf=(.17, 0, -.35, 26, 62),
            bat=at(.33 + .22 * out, .98 + hands, .36), aim=(92 - 36 * jammed, -24 + slope), le=(1, 0, .1)),
        key(0.105, turn=(-2, -12, 6), chest=(-10, -8, 28), look=(38, 22, 10), bat=at(.20 + .08 * out, 1.12 + hands / 2, .70), aim=(14 + 10 * jammed, -6 + slope / 2),
            le=(1, -.6, 0), re=(.6, -1, 0)),
        *FOLLOW_THROUGH]


def hit(name, *place):
    return Take("batter", swing(*place) + [key(.9, hips=(.01, .85, .22), turn=(-10, -2), chest=(-52, 0, 5), look=(-6, -12), bat=at(-.34, 1.32, .22),
                                             aim=(-190, 22))], {name: (0, .9)}, rate=120)


ADMIRE = Take("batter", swing() + [
    key(0.36, free=0, rh=(-.20, -.10, .26)),
    key(0.62, free=1, look=(-8, -26)),
    key(1.05, hips=(0, .89, .20), turn=(-10, -8), chest=(-44, -8, 6), bat=at(-.42, 1.42, .04), aim=(-200, -10), rh=(.02, -.34, .22), re=(.6, -.8, -.5)),
    key(1.60, chest=(-22, -4), bat=at(-.42, 1.10, .42), aim=(-110, 10), le=(.5, -.8, -.4)),
    key(2.27, hips=(0, .945, .42), turn=(6, 0), chest=(0, -3), look=(-12, -20), lf=(.14, 0, .68, 22), bat=at(-.28, .90, .56), aim=(-30, -42),
        rh=(.10, -.50, .06)),
    *step(1.3, 1.9, rf=(.30, 0, .28, 24)),
], {"B_admire": (.07, 2.27)}, rate=60)

def back_in_the_box(start, end):
    """The bat comes round in front of the batter while he goes back to his stance."""
    def when(share):
        return start + (end - start) * share

    return [key(when(.4), hips=(-.02, .90, .08), turn=(36, 8), chest=(14, 8, 4), bat=at(.02, 1.20, .48), aim=(-20, 66), le=(.4, -1, 0), rh=(-.16, -.18, .32)),
            key(when(.7), chest=(72, 18), bat=at(.36, 1.20, .06), aim=(130, 68), free=0, re=(.7, -1, -.2), rf=STANCE["rf"]),
            *step(when(.5), when(.9), .05, lf=STANCE["lf"]), key(end, STANCE)]


FOUL = Take("batter", swing() + [key(.6, look=(20, -34)), *back_in_the_box(.65, 1.67)], {"B_foul": (.07, 1.67)}, rate=60)

# After a miss nothing stops the swing, so it pulls the batter round and off his back leg.
WHIFF = Take("batter", swing() + [
    key(.185, free=0, rh=(-.20, -.06, .34)),
    key(.355, hips=(-.03, .72, .20), turn=(-30, 4, 8), chest=(-88, 4, 18), look=(-20, 12), free=1, bat=at(-.62, 1.30, .0), aim=(-176, 14)),
    key(.555, hips=(-.04, .68, .22), chest=(-92, 14, 14), look=(-30, 30), bat=at(-.52, 1.10, -.18), aim=(-206, -14), rh=(-.12, -.26, .32)),
    key(.85, chest=(-44, 16, 8), bat=at(-.42, 1.02, .34), aim=(-110, 24), free=1, rf=STAY),
    *back_in_the_box(.75, 1.67)], {"B_whiff": (.07, 1.67)}, rate=60)

BEATEN = dict(STANCE, hips=(-.04, .95, .02), turn=(70, 2), chest=(64, 10), look=(60, 42), lf=(.12, 0, .26, 56), rf=(.17, 0, -.18, 84), lk=0, rk=0,
              bat=at(.10, .86, .32), aim=(56, -56), le=(.5, -.5, -.7), free=1, rh=(.045, -.37, .015), re=(1, 0, -.45))
STRUCK_OUT = Take("batter", [key(0, BEATEN, look=(20, 0)), key(.7, BEATEN, chest=(66, -6), look=(62, -34)), key(1.3, BEATEN, chest=(66, -5), look=(66, -30)),
                             key(2, BEATEN), key(2.4, look=(44, 44)), key(2.8, look=(80, 44)), key(3.2, look=(50, 46)), key(3.5, BEATEN)],
                  {"B_struck_out": (0, 3.5)})

RELAX = Take("batter", [key(0, LAUNCH), key(.25, hips=(-.04, .83, .03), turn=(82, 24), chest=(98, 25), look=(62, 16)),
                        *step(.3, .7, .05, lf=STANCE["lf"]), key(.9, STANCE)], {"B_relax": (0, .9)})

AFTER_HIT = Take("batter", [key(0, hit("").keys[-1][1], free=1, rh=(-.20, -.10, .26), rf=(.17, 0, -.35, 10, 74), lf=(.14, 0, .68, 36)),
                            *back_in_the_box(.1, 1.2)], {"B_back": (0, 1.2)})

UPRIGHT = dict(STANCE, hips=(-.02, .935, 0), turn=(86, 10), chest=(84, 8), look=(60, 6), bat=at(.36, 1.14, .02), aim=(120, 66), re=(.6, -1, -.3))
# The batter lowers the bat over the plate, away from the catcher.
LOWER_BAT = Take("batter", [key(0, STANCE), key(.25, UPRIGHT), key(.55, BEATEN, look=(20, 0))], {"B_lower_bat": (0, .55)})
PRACTICE_SWING = Take("batter", [
    key(0.0, UPRIGHT),
    key(0.5, chest=(106, 16), turn=(94, 16), look=(20, 4), bat=at(.30, 1.34, -.30), aim=(236, 52), re=(1, -.6, -.4)),
    # Here the bat passes over the catcher's head.
    key(0.66, bat=at(.40, 1.22, -.12), aim=(184, 50)),
    key(0.82, chest=(72, 22, 10), turn=(70, 16), bat=at(.44, 1.04, .06), aim=(124, 0), le=(.8, -.4, .4), re=(.3, -1, -.2), rf=STAY),
    key(1.2, hips=(-.02, .91, .08), chest=(22, 8, 12), turn=(50, 6), bat=at(.22, 1.22, .58), aim=(-4, 22), le=(1, -.6, 0), rf=(.17, 0, -.35, 66, 26)),
    key(1.6, chest=(70, 20, 6), turn=(74, 16), bat=at(.46, 1.03, .10), aim=(84, -14), rf=STANCE["rf"]),
    key(1.85, bat=at(.44, 1.12, .02), aim=(112, 40)),
    key(2.1, chest=(88, 22), bat=at(.42, 1.20, -.08), aim=(170, 52), le=(.2, -1, .4), re=(.8, -.8, -.4)),
    key(2.8, STANCE),
], {"B_warmup_1": (0, 2.8)})

REACHING = dict(hips=(-.06, .86, 0), turn=(88, 32), chest=(84, 42), look=(84, 48), bat=at(.46, .74, .06), aim=(92, -58))
TAP_PLATE = Take("batter", [
    key(0.00, UPRIGHT), key(0.40, bat=at(.44, .98, .05), aim=(96, 0)), key(0.75, REACHING), key(0.92, bat=at(.47, .78, .06), aim=(92, -44)),
    key(1.08, REACHING),
    key(1.70, hips=(-.04, .90, .04), turn=(74, 14), chest=(50, 12), look=(6, 2), bat=at(.30, 1.28, .46), aim=(10, 42)),
    key(2.20, chest=(84, 20), bat=at(.42, 1.20, -.02), aim=(150, 60)),
    key(2.80, STANCE),
], {"B_warmup_2": (0, 2.8)})

FLINCH = Take("batter", [
    key(0.00, LAUNCH, rh=(-.22, -.14, .24)),
    key(0.14, hips=(-.12, .83, .04), turn=(116, 20), chest=(152, 26, -10), look=(150, 34), bat=at(.10, 1.16, -.36), aim=(236, 50), free=0),
    key(0.45, hips=(-.16, .80, .02), chest=(140, 44, -8), look=(140, 52), free=1, rh=(-.30, -.16, .20), re=(.3, -1, .6),
        bat=at(.36, .86, -.12), aim=(170, -6)),
    key(0.90, chest=(112, 36, -10), turn=(100, 28), look=(70, 40), rh=(-.31, -.20, .19), bat=at(.33, .76, .16), aim=(120, -44), le=(.6, -.4, -.6)),
    key(1.50, hips=(-.14, .93, 0), turn=(76, 8), chest=(70, 12, -5), look=(8, 4), rh=(-.30, -.14, .19), bat=at(0, .88, .33), aim=(70, -52)),
    *step(.2, .55, lf=(-.06, 0, .30, 64)),
], {"B_flinch": (0, 1.5)})

SQUARED = dict(STANCE, hips=(-.04, .74, .04), turn=(38, 30), chest=(34, 36, 6), look=(6, 4), lf=(.17, 0, .40, 30), rf=(.17, 0, -.35, 34, 44), lk=0, rk=0,
               bat=at(.22, .86, .62), aim=(94, 2), gap=.32, le=(.6, -1, -.2), re=(.5, -1, -.3))
BUNT = Take("batter", [
    key(0.00, STANCE), key(0.13, bat=at(.36, 1.08, .26), aim=(140, 34)), key(0.25, SQUARED),
    key(0.85, hips=(-.04, .73, .05), bat=at(.22, .87, .63), aim=(93, 4)), key(1.45, SQUARED),
    key(1.62, hips=(-.03, .72, .09), bat=at(.24, .84, .70), aim=(90, -1), look=(14, 14)),
    key(1.75, bat=at(.22, .86, .64), aim=(96, 2)),
    key(2.05, hips=(.10, .83, .30), turn=(38, 26), chest=(34, 30), look=(20, 8), bat=at(.28, .92, .80), aim=(80, -12), rf=(.22, .10, -.10, 36, 70)),
    key(1.80, rf=STAY),
], {"bunt_start": (0, .25), "bunt_wait": (.25, 1.45), "bunt": (1.45, 2.05)}, rate=60)


def bunt(name, high, out):
    """The batter follows the ball with the bat held out."""
    return Take("batter", [
        key(0, SQUARED), key(.17, hips=(-.03 + .07 * out, .72 + .13 * min(high, 0) + .10 * max(high, 0), .09), chest=(34, 36 - 10 * high, 6 + 4 * out),
                             bat=at(.24 + (.16 if out < 0 else .27) * out, .80 + .36 * high, .70), aim=(90, -1 + 4 * high), look=(14, 14))], {name: (0, .17)}, rate=60)


# All motions are moved, because the batter's box is this much closer to the plate than in their keys.
TAKES = [take._replace(keys=shifted(take.keys, x=-.08, z=-.04)) for take in (
    *(waiting(*stance) for stance in STANCES.items()), waiting("_kick", STANCE, lift=.52), waiting("_waggle", STANCES["_open"], circle=1.9),
    *(hit(f"B_hit{name}", *place) for place, name in PLACES.items()),
    ADMIRE, FOUL, AFTER_HIT, WHIFF, STRUCK_OUT, LOWER_BAT, RELAX, PRACTICE_SWING, TAP_PLATE, FLINCH, BUNT, *(bunt(f"bunt{name}", *place) for place, name in PLACES.items() if name))]

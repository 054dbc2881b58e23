"""Walking and running at any speed, and the loops that the game chooses by how a player moves."""
import numpy as np
from models.space import curve

from .keys import Take, both, key, other_side, shifted, step, sway, without
from .poses import ALERT, STAND

# The speeds of walking, jogging and sprinting in metres a second. Each table below has a row for each of them; speeds
# between them are interpolated.
SPEEDS = 1.4, 3.6, 7
# The path of a foot in the air: at each of these shares of the time it has covered this share of the way.
SWING_TIME, SWING_WAY = (.146, .27, .375, .48, .625, .77, .9), (.048, .16, .29, .45, .67, .857, .96)
SWING_LIFT = (.035, .055, .055, .045, .035, .04, .04), (.12, .25, .30, .26, .17, .10, .05), (.27, .47, .56, .46, .38, .28, .11)
SWING_HEEL = (58, 56, 44, 28, 8, -8, -16), (80, 96, 96, 74, 32, 0, -10), (102, 124, 128, 95, 42, 2, -6)
# How far the body moves while a foot stands on the ground, and the angle of the heel when the foot lands, is under the
# body, and leaves the ground.
FOOTHOLD = (.80, -13, 0, 42), (.74, -3, 4, 50), (.84, 8, 12, 58)
BOB_TIME, BOB = (0, .17, .4, .63, .83), ((.950, .958, .980, .977, .960), (.945, .912, .925, .972, .972), (.925, .895, .94, .975, .96))
# When during a step the arms are farthest apart; how far hips and chest lean forward, and how far they turn.
TRUNK = (.95, 2, 3, 6, -6), (.70, 8, 11, 7, -11), (.63, 17, 23, 10, -15)
# The wrist, the elbow and the fist when an arm is in front, passes the body, and is behind it.
FORWARD = (.06, -.49, .22, .3, -.4, -1, .4), (-.02, -.17, .29, .3, -1, -.3, .7), (-.04, .04, .31, .2, -1, .3, .8)
PASSING = (.09, -.54, .05, .3, -.1, -1, .4), (.06, -.36, .17, .3, -.4, -1, .7), (.05, -.35, .17, .25, -.5, -1, .8)
BACKWARD = (.10, -.53, -.13, .3, .1, -1, .4), (.10, -.39, -.02, .3, .1, -1, .7), (.08, -.38, -.16, .2, .3, -1, .8)


def at_speed(speed, table):
    return np.array([np.interp(speed, SPEEDS, column) for column in zip(*table)])


def right_arm(speed, table):
    values = at_speed(speed, table)
    return dict(rh=values[:3], re=values[3:6], rw=(0, 0, values[6]))


def strides(path, landings, end=None):
    """The keys of a run along +z. `path` is rows of (time, z, how far he stoops); the feet land at `landings`, the right
    one first. The last two steps put them where the pose `end` has them, and its body is left to the caller."""
    def where(time):
        return curve([row[0] for row in path], [row[1:] for row in path], np.array([time]))[0]

    def pace(index):
        start, stop = landings[min(index, len(landings) - 2):][:2]
        return max((where(stop)[0] - where(start)[0]) / (stop - start), .3)

    def foothold(index):
        speed, side = pace(index), -1 if index % 2 else 1
        reach, *heels = at_speed(speed, FOOTHOLD)
        lasts = min(reach / speed, .62 * (landings[index + 2] - landings[index]) if index + 2 < len(landings) else .2)
        if end and index + 2 >= len(landings):
            return np.array([*end["lf" if index % 2 else "rf"], 0, 0][:4]), lasts, (0, 0, 0)
        z = .56 * where(landings[index])[0] + .44 * where(landings[index] + lasts)[0] + np.interp(speed, SPEEDS, (.12, .05, 0))
        return np.array([side * np.interp(speed, SPEEDS, (.10, .08, .065)), 0, z, side * 5]), lasts, heels

    keys = []
    for index, time in enumerate(landings):
        foot, sided = ("lf", other_side) if index % 2 else ("rf", dict)
        (place, lasts, heels), speed = foothold(index), pace(index)
        keys.append(key(time, {foot: (*place, heels[0])}))
        if index + 2 < len(landings):
            keys += [key(time + share * lasts, {foot: (*place, heel)}) for share, heel in ((.25, heels[1]), (.5, heels[1]), (1, heels[2]))]
            way, flight, speed_aloft = foothold(index + 2)[0] - place, landings[index + 2] - time - lasts, pace(index + 1)
            for share, covered, lift, heel in zip(SWING_TIME, SWING_WAY, at_speed(speed_aloft, SWING_LIFT), at_speed(speed_aloft, SWING_HEEL)):
                now = time + lasts + share * flight
                keys.append(key(now, {foot: (*(place + way * covered + (0, lift * (1 - 1.4 * where(now)[1]), 0, 0)), heel)}))
        if index + 1 == len(landings):
            break
        span = landings[index + 1] - time
        for share, height in zip(BOB_TIME, at_speed(speed, BOB)):
            z, stoop = where(time + share * span)
            keys.append(key(time + share * span, sided(dict(hips=(.012 * np.sin(share * np.pi), height - stoop, z)))))
        apart, hips, chest, hip_twist, chest_twist = at_speed(speed, TRUNK)
        keys.append(key(time + (apart - .5) * span, both(**right_arm(speed, PASSING))))
        keys.append(key(time + apart * span, sided(dict(turn=(hip_twist, hips), chest=(chest_twist, chest), look=(0, chest / 6),
                                                        **right_arm(speed, FORWARD), **other_side(right_arm(speed, BACKWARD))))))
    return keys


def steady(name, speed, period, **held):
    """`held` are channels that stay as they are given."""
    path = [(time, speed * time, 0) for time in (-9, -6, 6, 9)]
    keys = [key(time, without(pose, *held), held) for time, pose in strides(path, [half * period / 2 for half in range(-4, 8)])]
    return Take("runner", keys, {name: (0, period)}, velocity=(0, 0, speed), rate=60)


def repeated(name, period, x, z, cycle):
    """A loop from the keys of one cycle over the ground, at the speed (x, z)."""
    keys = [entry for turn in range(-2, 3) for entry in shifted(cycle, turn * period, x=x * turn * period, z=z * turn * period)]
    return Take("fielder", keys, {name: (0, period)}, velocity=(x, 0, z), rate=60)


BACK_STEP = [
    key(0.00, ALERT, hips=(0, .885, 0), turn=(5, 16), chest=(-4, 12), look=(0, -16), rf=(.15, 0, -.20, 6, 30), lh=(.06, -.26, .30), rh=(.08, -.36, .14)),
    key(0.10, hips=(0, .875, -.25), rf=(.15, 0, -.20, 6, 8)),
    key(0.22, hips=(0, .905, -.55), rf=(.15, 0, -.20, 6, 0)),
    key(0.38, rf=(.15, .13, -.86, 6, 30))]
BACKPEDAL = repeated("backpedal", .56, 0, -2.5, BACK_STEP + shifted([(time, other_side(pose)) for time, pose in BACK_STEP], .28, z=-.7))

SIDE_STEP = [
    key(0.00, ALERT, hips=(0, .83, 0), turn=(0, 24), chest=(0, 26), look=(0, 0), rf=(.44, 0, .16, 14, 6), lf=(-.40, .03, .14, -8, 24)),
    key(0.11, hips=(.242, .85, 0), lf=(-.06, .08, .14, -8, 20)),
    key(0.19, rf=(.44, 0, .16, 14, 14)),
    key(0.21, hips=(.462, .88, 0)),
    key(0.24, lf=(.42, 0, .14, -8, 12)),
    key(0.31, hips=(.682, .85, 0), rf=(.98, .08, .16, 14, 14)),
    key(0.38, lf=(.42, 0, .14, -8, 18))]
SHUFFLE = repeated("shuffle", .42, 2.2, 0, SIDE_STEP)

TURN_STEPS = Take("fielder", [key(0, STAND), key(.13, hips=(.03, .95, 0)), key(.38, hips=(-.03, .95, 0)), key(.5, STAND),
                              *step(0, .25, lf=STAND["lf"]), *step(.25, .5, rf=STAND["rf"])], {"turn_steps": (0, .5)})

TAKES = [sway("fielder", "stand", 2, STAND, dict(hips=(.012, .958, 0), chest=(2, 5, -1), lh=(.10, -.51, .11), rh=(.09, -.51, .10))),
         steady("walk", 1.4, 1), steady("jog", 3.6, .72), steady("run", 7, .6), BACKPEDAL, SHUFFLE, TURN_STEPS,
         steady("jog_fist", 3.6, .72, rh=(.20, .40, .12), re=(1, -.4, .2), rw=(20, 0, 1)),
         steady("jog_point", 3.6, .72, rh=(.16, .50, .18), re=(1, 0, 0), rw=(30, 0, .75), look=(0, -18))]

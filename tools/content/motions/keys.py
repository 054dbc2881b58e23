"""The language that motions are written in. All are right-handed and aimed along +z; the game mirrors them.

A key names only the channels that change; each channel flows through its own keys. Missing numbers are 0.

    hips         x, y, z of the pelvis
    turn, chest, look
                 yaw, pitch, roll of pelvis, chest and head, each against the ground
    lf, rf       x, y, z of the ball of the foot; yaw, heel lift, roll. STAY repeats the last key: the foot is planted
    lk, rk       degrees that the knee turns outwards
    lh, rh       the wrist: (out, up, forward) from its shoulder, turning with the chest; or at(x, y, z) over the ground.
                 lh=pocket(x, y, z) brings the pocket of the glove there
    le, re       (out, up, forward): where the elbow points
    lw, rw       palm turned down, wrist bent back, fist closed from 0 to 1
    bat, aim     the lower fist, given like lh; yaw and rise of the bat. Only for a batter
    gap, free    how far up the bat his right hand is; 1 when it has let go and follows rh
"""
from collections import namedtuple

import numpy as np
from models.space import Y, about, apply

STAY = object()
at = namedtuple("at", "x y z")
pocket = namedtuple("pocket", "x y z")
# A foot that is raised, halfway between its positions in the keys before and after.
passing = namedtuple("passing", "lift heel")

DEFAULTS = dict(hips=(0, .965, 0), turn=(0, 3, 0), chest=(0, 3, 0), look=(0, 0, 0), lf=(-.17, 0, .14, -10, 0, 0), rf=(.17, 0, .14, 10, 0, 0),
                lk=(0,), rk=(0,), lh=(.10, -.52, .09), rh=(.09, -.52, .09), le=(.5, -.6, -.6), re=(.5, -.6, -.6), lw=(10, 0, .3), rw=(10, 0, .4),
                gap=(.095,), free=(0,))
SIZES = {name: len(value) for name, value in DEFAULTS.items()} | dict(bat=3, aim=2)


class Take(namedtuple("Take", "role keys cuts travels velocity rate yaw", defaults=(False, (0, 0, 0), 30, None))):
    """`cuts` names the clips in it, each with its start and end; `role` is the outfit that it is meant for.

    If a take `travels`, the game gets its way over the ground, and also its `yaw` (degrees by time).
    A loop with a `velocity` is solved moving over the ground and then played on the spot.
    """

    @property
    def length(self):
        return max(end for _, end in self.cuts.values())


def key(time, *poses, **channels):
    return time, {name: value for pose in (*poses, channels) for name, value in pose.items()}


def step(start, end, lift=.07, heel=14, **feet):
    """The keys of a foot that leaves where it stands and lands at a new place."""
    return [key(start, dict.fromkeys(feet, STAY)), key((start + end) / 2, dict.fromkeys(feet, passing(lift, heel))), key(end, feet)]


def arrive(start, end, pose, first="lf"):
    """Two steps that end in a pose."""
    middle, second = (start + end) / 2, "rf" if first == "lf" else "lf"
    return step(start, middle, .05, **{first: pose[first]}) + step(middle, end, .05, **{second: pose[second]}) + [key(end, without(pose, second))]


def sway(role, name, period, pose, *changes):
    """A loop that leaves a pose for each of some changes in turn, and comes back."""
    poses = [pose, *({**pose, **change} for change in changes), pose]
    return Take(role, [key(time, pose) for time, pose in zip(np.linspace(0, period, len(poses)), poses)], {name: (0, period)})


def padded(name, value):
    return np.append(value, np.zeros(SIZES[name] - np.size(value)))


def without(pose, *names):
    return {name: value for name, value in pose.items() if name not in names}


def until(end, keys, *names):
    """Drops the named channels, or all, from the keys after a time."""
    return [(time, pose if time <= end else without(pose, *(names or pose))) for time, pose in keys]


def placed(pose, x=0, z=0, yaw=0):
    """The pose turned about the origin, then moved."""
    def move(name, value):
        if value is STAY or isinstance(value, passing):
            return value
        if isinstance(value, (at, pocket)):
            return type(value)(*(apply(about(Y, yaw), value) + (x, 0, z)))
        value = padded(name, value)
        if name in ("hips", "lf", "rf"):
            value[:3] = apply(about(Y, yaw), value[:3]) + (x, 0, z)
        if name in ("turn", "chest", "look", "aim", "lf", "rf"):
            value[3 if name in ("lf", "rf") else 0] += yaw
        return value

    return {name: move(name, value) for name, value in pose.items()}


def shifted(keys, delay=0, **place):
    return [(time + delay, placed(pose, **place)) for time, pose in keys]


def other_side(pose):
    signs = dict(hips=(-1, 1, 1), turn=(-1, 1, -1), chest=(-1, 1, -1), look=(-1, 1, -1), lf=(-1, 1, 1, -1, 1, -1), rf=(-1, 1, 1, -1, 1, -1))
    return {{"l": "r", "r": "l"}[name[0]] + name[1] if len(name) == 2 else name:
            at(-value.x, value.y, value.z) if isinstance(value, at) else padded(name, value) * signs.get(name, 1) for name, value in pose.items()}


def both(**right):
    """Both limbs, from the right one's channels."""
    return right | other_side(right)


def track(keys, name):
    """The times and values of one channel. If two keys have the same time, the one written later counts, unless it is STAY."""
    named = sorted(((round(time, 5), pose[name]) for time, pose in keys if name in pose), key=lambda entry: entry[1] is not STAY)
    by_time = dict(named) or {0: DEFAULTS[name]}
    times = sorted(by_time)
    values = [by_time[time] for time in times]
    for index, value in enumerate(values):
        if value is STAY:
            values[index] = values[index - 1]
        elif isinstance(value, passing):
            values[index] = (padded(name, values[index - 1]) + padded(name, values[index + 1])) / 2 + (0, value.lift, 0, 0, value.heel, 0)
    return np.array(times), values

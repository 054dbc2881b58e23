"""Turns the keys of a take into the rotations of the bones."""
from collections import namedtuple

import numpy as np
from athletes.skeleton import (BAT_AXIS, BIND, BONES, CALF, FIST, FOREARM, HELPERS, INDEX, OFFSETS, PARENTS, SIDES, SPREAD, THIGH, UPPER_ARM,
                               WRIST, along_arm, arm_axes)
from models.space import X, Y, Z, about, across, angles, apply, curve, dot, frame, inverse, length, matrix, quaternion, ramp, unbroken, unit

from .keys import at, padded, pocket, track

KNEE_RADIUS = .075
Clip = namedtuple("Clip", "times rotations pelvis")


class Solver:
    """Holds each bone's rotation and position over the ground, for all the times at once."""

    def __init__(self, keys, times):
        self.keys, self.times, self.channels = keys, times, {}
        self.turns, self.places = {"Root_Dummy": angles(np.zeros((len(times), 3)))}, {"Pelvis": self.channel("hips")}
        hips, chest, look = self.channel("turn"), self.channel("chest"), self.channel("look")
        look = chest + np.clip(look - chest, (-88, -62, -45), (88, 45, 45))
        self.turns["Pelvis"] = angles(hips)
        for name, share in ("Spine", .3), ("Spine1", .65), ("Spine2", 1):
            self.put(name, angles(hips + (chest - hips) * share))
        self.put("Neck", matrix(unit(unbroken(quaternion(np.stack([angles(chest), angles(look)]))).sum(0))))
        self.put("Head", angles(look))

    def channel(self, name):
        if name not in self.channels:
            times, values = track(self.keys, name)
            self.channels[name] = curve(times, [padded(name, value) for value in values], self.times)
        return self.channels[name]

    def place(self, bone):
        parent = BONES[PARENTS[INDEX[bone]]]
        return self.places[parent] + apply(self.turns[parent], OFFSETS[INDEX[bone]])

    def put(self, bone, turn):
        self.turns[bone], self.places[bone] = turn, self.place(bone)

    def shoulder(self, side):
        return self.places["Spine2"] + apply(self.turns["Spine2"], BIND[INDEX[f"{side} UpperArm"]] - BIND[INDEX["Spine2"]])

    def target(self, name, side):
        """Hands travel round the shoulder, with the chest: that gives arcs where straight lines would look mechanical."""
        flip = (SIDES[side], 1, 1)
        times, values = track(self.keys, name)
        trunk = Solver(self.keys, times)
        trunk.settle()
        offsets = np.array([apply(inverse(chest), value - shoulder) * flip if isinstance(value, at) else value
                            for value, chest, shoulder in zip(values, trunk.turns["Spine2"], trunk.shoulder(side))])
        offset = unit(curve(times, offsets, self.times)) * curve(times, length(offsets), self.times)
        return self.shoulder(side) + apply(self.turns["Spine2"], offset * flip)

    def limb(self, upper, lower, lengths, target, pole, bind_axis, bind_pole):
        """Two bones that reach for a target, their joint pointing to the pole. They share one hinge, so it cannot bend sideways."""
        root, (a, b) = self.place(upper), lengths
        axis, span = unit(target - root), np.clip(length(target - root), .12, a + b - .001)
        pole = across(pole, axis)
        along = (a * a - b * b + span * span) / (2 * span)
        joint = axis * along + pole * np.sqrt(a * a - along * along)
        hinge, bind = np.cross(axis, pole), inverse(frame(bind_axis, np.cross(bind_axis, bind_pole)))
        self.put(upper, frame(joint, hinge) @ bind)
        self.put(lower, frame(axis * span - joint, hinge) @ bind)

    def ankle(self, side):
        """Where the ankle must be, and how foot and toes are turned, for the shoe to rest on the ground and not in it."""
        values = self.channel(f"{side.lower()}f")
        ball, foot = values[:, :3] + .02 * Y, angles(values[:, 3:])
        toes = foot @ about(X, -np.clip(values[:, 4], 0, 60) * ramp(values[:, 1], .12, .02))
        sole = (foot, .035, -.205), (foot, .045, -.02), (toes, .02, .08)
        lowest = np.min([apply(turn, (x, -.02, z))[:, 1] for turn, wide, z in sole for x in (-wide, wide)], 0)
        ball[:, 1] = np.maximum(ball[:, 1], -lowest)
        return ball - apply(foot, OFFSETS[INDEX[f"{side} Toe0"]]), foot, toes

    def settle(self):
        """Lowers the body where a leg would be too short to reach its foot."""
        for side in SIDES:
            gap = self.place(f"{side} Thigh") - self.ankle(side)[0]
            room = np.sqrt(np.maximum((THIGH + CALF - .004) ** 2 - gap[:, 0] ** 2 - gap[:, 2] ** 2, 0))
            drop = np.clip(gap[:, 1] - room, 0, .1) * ramp(self.channel(f"{side.lower()}f")[:, 1], .15, 0)
            self.places = {bone: place - drop[:, None] * Y for bone, place in self.places.items()}

    def kneeling(self, side, ankle):
        """Where the foot is pushed when the knee rests on the ground instead of passing through it."""
        hip, knee = self.places[f"{side} Thigh"], self.places[f"{side} Calf"]
        drop = np.minimum(hip[:, 1:2] - KNEE_RADIUS, THIGH)
        resting = hip - drop * Y + unit((knee - hip) * (1, 0, 1)) * np.sqrt(THIGH ** 2 - drop ** 2)
        return np.where(knee[:, 1:2] < KNEE_RADIUS, resting + unit(ankle - resting) * CALF, ankle)

    def leg(self, side):
        ankle, foot, toes = self.ankle(side)
        axis = unit(ankle - self.place(f"{side} Thigh"))
        pole = np.cross(axis, .7 * foot[..., 0] + .3 * self.turns["Pelvis"][..., 0])
        pole = apply(about(axis, -SIDES[side] * self.channel(f"{side.lower()}k")[:, 0]), pole)
        self.limb(f"{side} Thigh", f"{side} Calf", (THIGH, CALF), ankle, pole, -Y, Z)
        if self.places[f"{side} Calf"][:, 1].min() < KNEE_RADIUS:
            self.limb(f"{side} Thigh", f"{side} Calf", (THIGH, CALF), self.kneeling(side, ankle), pole, -Y, Z)
        self.put(f"{side} Foot", foot)
        self.put(f"{side} Toe0", toes)

    def arm(self, side, wrist):
        sign, chest = SIDES[side], self.turns["Spine2"]
        out, up, forward = (apply(inverse(chest), wrist - self.shoulder(side)) * (sign, 1, 1)).T
        reach, shrug = 26 * forward - 30 * np.minimum(out, 0), 20 * ramp(up, -.35, .55) - 3
        self.put(f"{side} Clavicle", chest @ about(Y, -sign * reach) @ about(Z, sign * shrug))
        pole = apply(chest, self.channel(f"{side.lower()}e") * (sign, 1, 1))
        self.limb(f"{side} UpperArm", f"{side} Forearm", (UPPER_ARM, FOREARM), wrist, pole, arm_axes(side)[0], -Z)

    def hand(self, side, turn, fist):
        along, palm, thumb = arm_axes(side)
        self.put(f"{side} Hand", turn)
        self.put(f"{side} Finger0", turn @ about(np.cross(thumb, palm), 50 * fist))
        self.put(f"{side} Finger1", turn @ about(np.cross(along, palm), 72 * fist))
        self.put(f"{side} Finger11", turn @ about(np.cross(along, palm), 165 * fist))

    def free_arm(self, side):
        self.arm(side, self.target(f"{side.lower()}h", side))
        along, palm, thumb = arm_axes(side)
        roll, bend, fist = self.channel(f"{side.lower()}w").T
        self.hand(side, self.turns[f"{side} Forearm"] @ about(np.cross(thumb, palm), roll) @ about(np.cross(palm, along), bend), fist)

    def batting_arms(self):
        """The bat leads. Each fist turns round it to face its elbow, and the bat comes closer if an arm is too short."""
        yaw, rise = self.channel("aim").T
        direction, grip = apply(about(Y, yaw) @ about(X, -rise), Z), self.target("bat", "L")
        elbows = {side: self.shoulder(side) for side in SIDES}
        free = self.channel("free")
        for _ in range(8):
            for side, gap in ("R", self.channel("gap")), ("L", 0):
                flip, fist = (SIDES[side], 1, 1), grip + gap * direction
                forearm = unit(fist - elbows[side])
                # With bat and forearm in line any roll of the fist would fit, so there the knuckles point down.
                knuckles = forearm - .8 * Y * ramp(dot(forearm, direction), .3, 1)
                turn = frame(direction, knuckles) @ inverse(frame(apply(SPREAD, BAT_AXIS) * flip, arm_axes(side)[0]))
                wrist = fist - apply(turn, (along_arm(FIST) - along_arm(-WRIST * Y)) * flip)
                self.arm(side, wrist)
                self.hand(side, turn, np.ones(len(self.times)))
                grip = grip + (self.places[f"{side} Hand"] - wrist) * (1 - free if side == "R" else 1)
                elbows[side] = self.places[f"{side} Forearm"]
        if free.any():
            self.let_go(free)

    def let_go(self, free):
        held = unbroken(quaternion(inverse(self.turns["R Forearm"]) @ self.turns["R Hand"]))
        self.arm("R", self.places["R Hand"] + free * (self.target("rh", "R") - self.places["R Hand"]))
        self.hand("R", self.turns["R Forearm"] @ matrix(unit(held * (1 - free) + free * np.array([0, 0, 0, 1]))), 1 - .6 * free[:, 0])

    def local_rotations(self):
        rotations = np.tile([0., 0, 0, 1], (len(self.times), len(BONES), 1))
        for bone in self.places:
            rotations[:, INDEX[bone]] = quaternion(inverse(self.turns[BONES[PARENTS[INDEX[bone]]]]) @ self.turns[bone])
        rotations = unbroken(rotations)
        for side in SIDES:
            for helper, joint in HELPERS.items():
                whole = rotations[:, INDEX[f"{side} {joint}"]].copy()
                if helper == "Wrist":
                    whole[:, :3] = arm_axes(side)[0] * dot(whole[:, :3], arm_axes(side)[0])
                rotations[:, INDEX[f"{side} {helper}"]] = unit(unit(whole) + (0, 0, 0, 1))
        return rotations


def aimed(keys):
    """The keys with each place of the glove's pocket replaced by that of the wrist which brings it there."""
    wanted = {index: np.array(pose["lh"]) for index, (_, pose) in enumerate(keys) if isinstance(pose.get("lh"), pocket)}
    if not wanted:
        return keys
    keys, goals = list(keys), np.array(list(wanted.values()))
    wrists = goals
    for attempt in range(4):
        if attempt:
            solver = Solver(keys, np.array([keys[index][0] for index in wanted]))
            solver.settle()
            solver.free_arm("L")
            wrists = solver.places["L Hand"] + goals - solver.place("L Hand_catch")
        for index, wrist in zip(wanted, wrists):
            keys[index] = keys[index][0], keys[index][1] | {"lh": at(*wrist)}
    return keys


def solve(take, times):
    solver = Solver(aimed(take.keys), times)
    solver.settle()
    for side in SIDES:
        solver.leg(side)
    if take.role == "batter":
        solver.batting_arms()
    else:
        for side in SIDES:
            solver.free_arm(side)
    return Clip(times, solver.local_rotations(), solver.places["Pelvis"] - times[:, None] * take.velocity)


def clips(take):
    """The take cut into its clips. Cuts that meet share a pose, so their states need no blend."""
    cuts = [np.linspace(start, end, round((end - start) * take.rate) + 1) for start, end in take.cuts.values()]
    whole, ends = solve(take, np.concatenate(cuts)), np.cumsum([len(times) for times in cuts])
    return {name: Clip(*(values[end - len(times):end] for values in whole)) for name, times, end in zip(take.cuts, cuts, ends)}

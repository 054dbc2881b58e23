"""Looks in every motion for the faults that a still picture hides."""
import sys
import unittest
from pathlib import Path

sys.path.insert(0, str(Path(__file__).resolve().parents[1] / "tools" / "content"))

import numpy as np
from athletes import catalogue, figures
from athletes.skeleton import BAT_AXIS, BIND, BONES, FIST, INDEX, SIDES, along_arm, world
from models.shapes import join
from models.space import apply, dot, length
from motions import TAKES
from motions.batting import PLACES
from motions.keys import pocket
from motions.solver import Solver, clips, solve

STEP = 1 / 200


class Played:
    """One motion of `TAKES`, with the pose at every `STEP`."""

    def __init__(self, take):
        self.take, self.clip = take, solve(take, np.arange(0, take.length + 1e-6, STEP))
        self.turns, self.places = world(self.clip.rotations, self.clip.pelvis + self.clip.times[:, None] * take.velocity)
        self.channel = Solver(take.keys, self.clip.times).channel

    def place(self, bone):
        return self.places[:, INDEX[bone]]

    def carried(self, bone, point):
        """Where a point of the bind pose is when it moves along with this bone."""
        return self.place(bone) + apply(self.turns[:, INDEX[bone]], point - BIND[INDEX[bone]])

    def on_bat(self, along):
        return self.carried("L Hand", along_arm(FIST + along * BAT_AXIS) * (-1, 1, 1))


PLAYED = {name: Played(take) for name, take in TAKES.items()}
CLIPS = {name: clip for take in TAKES.values() for name, clip in clips(take).items()}


class Motions(unittest.TestCase):
    def below(self, values, limit, *case):
        with self.subTest(case):
            self.assertLess(np.max(values), limit, f"at {np.argmax(values) * STEP:.2f} s")

    def test_planted_feet_stay_put(self):
        for name, played in PLAYED.items():
            for side in SIDES:
                asked = played.channel(f"{side.lower()}f")[:, :3]
                planted = (length(np.diff(asked, axis=0))[:, 0] < 1e-6) & (asked[1:, 1] < .01)
                self.below(length(np.diff(played.place(f"{side} Toe0")[:, ::2], axis=0))[:, 0] * planted / STEP, .3, name, side)

    def test_nothing_sinks_into_the_ground(self):
        worn = {role: join(*(figures.meshes(part.mesh, part.paint)[0] for part in catalogue.sample_outfit(role)))
                for role in ("fielder", "catcher", "batter", "runner")} | {"umpire": figures.umpire(True)[0]}
        # A point's height is a sum over its bones, so one product gives all points in all frames.
        spread = {role: (mesh.weights[:, :, None] * np.c_[mesh.points, np.ones(len(mesh.points))][:, None]).reshape(len(mesh.points), -1)
                  for role, mesh in worn.items()}
        for name, played in PLAYED.items():
            turns, places = played.turns[::4], played.places[::4]
            rows = np.concatenate([turns[:, :, 1], (places - apply(turns, BIND))[:, :, 1:2]], -1).reshape(len(turns), -1)
            heights = rows @ spread[played.take.role].T
            lowest = BONES[worn[played.take.role].weights[heights.min(0).argmin()].argmax()]
            self.below(np.repeat(-heights.min(1), 4), .025, name, lowest)

    def test_no_bone_jumps(self):
        for name, played in PLAYED.items():
            turns = played.clip.rotations
            steps = 2 * np.degrees(np.arccos(dot(turns[1:], turns[:-1])[..., 0].clip(-1, 1)))
            is_swing = played.take.role == "batter" and played.take.rate > 30
            self.below(steps.max(1), 36 if is_swing else 22, name, BONES[steps.max(0).argmax()])

    def test_the_glove_reaches_the_ball(self):
        for name, played in PLAYED.items():
            for time, pose in played.take.keys:
                if isinstance(pose.get("lh"), pocket):
                    self.below(length(played.place("L Hand_catch")[round(time / STEP)] - pose["lh"]), .06, name, time)

    def test_the_bat_stays_in_both_hands_and_clear_of_the_head(self):
        for name, played in PLAYED.items():
            if played.take.role == "batter":
                slip = length(played.on_bat(played.channel("gap")) - played.carried("R Hand", along_arm(FIST)))
                self.below(slip * (played.channel("free") == 0), .01, name, "grip")
                bat = np.array([played.on_bat(along) for along in np.linspace(.1, .8, 20)])
                self.below(-length(bat - played.carried("Head", np.array([0, 1.76, 0]))).min(0), -.15, name, "head")

    def test_a_hand_at_the_cap_leaves_the_face_free(self):
        for name in "set_cap greet salute".split():
            # Only the distance that somebody in front of the player sees counts, not the one towards them.
            apart = PLAYED[name].carried("R Hand", along_arm(FIST)) - PLAYED[name].carried("Head", np.array([0, 1.70, .1]))
            self.below(-length(apart[:, :2])[:, 0], -.1, name)

    def test_the_barrel_is_over_the_plate_at_contact(self):
        for (high, out), place in PLACES.items():
            ball = .77 + .25 * out, .79 + .36 * high
            for name, moment in (f"B_hit{place}", .055), (f"bunt{place}" if place else "bunt_start", .17 if place else 1.62):
                barrel = np.array([PLAYED[name].on_bat(along)[round(moment / STEP)] for along in np.linspace(.45, .79, 9)])
                self.below(length(barrel[:, :2] - ball).min(), .08, name)

    def test_loops_close_and_states_meet(self):
        loops = "stand walk jog run backpedal shuffle hold ready target lead cheer bunt_wait B_wait B_wait_open HD_wait P_wait_1 J_stand".split()
        pairs = [(name, name) for name in loops] + [
            ("P_wait_1", "P_throw_1"), ("P_wait_2", "P_throw_2"), ("P_throw_1", "P_throw_end"), ("P_throw_end", "P_return"),
            ("B_ready", "B_hit"), ("B_ready_high", "B_hit_12"), ("B_relax", "B_wait"), ("B_whiff", "B_wait"),
            ("lob_AC", "HD_return"), ("HD_return", "HD_wait"), ("get_ready", "ready"), ("hold", "throw_AC"), ("dive_DE", "hold"), ("run_low_DE", "hold")]
        for before, after in pairs:
            with self.subTest((before, after)):
                np.testing.assert_allclose(abs(dot(CLIPS[before].rotations[-1], CLIPS[after].rotations[0])), 1, atol=2e-3)


if __name__ == "__main__":
    unittest.main()

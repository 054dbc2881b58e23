"""The paths and speeds of the pitches, as the pitcher sees them: x to his right, z towards the plate."""
from collections import namedtuple

import numpy as np

from league.players import LEFT_ARM

from . import spline
from .curves import STATS

# Speeds are in km/h, for the lowest and the highest stat. The other values are in metres at full movement: `arc` is how
# far the path rises above a straight line, `bend` how far the pitch turns away, late in its flight, from where it
# seemed to go.
Pitch = namedtuple("Pitch", "id name slowest fastest arc bend")
PITCHES = [
    Pitch(1, "Four-Seam", 134, 167, 0.12, (0.0, 0.0)),
    Pitch(2, "Two-Seam", 131, 163, 0.13, (0.32, -0.16)),
    Pitch(3, "Cutter", 127, 158, 0.14, (-0.30, -0.12)),
    Pitch(4, "Slider", 121, 150, 0.16, (-0.70, -0.30)),
    Pitch(5, "Sweeper", 116, 145, 0.18, (-1.05, -0.20)),
    Pitch(6, "Curve", 108, 136, 0.34, (-0.40, -1.00)),
    Pitch(7, "Slurve", 113, 141, 0.26, (-0.75, -0.70)),
    Pitch(8, "Forkball", 117, 145, 0.16, (0.0, -0.95)),
    Pitch(9, "Splitter", 123, 152, 0.13, (0.08, -0.70)),
    Pitch(10, "Changeup", 114, 143, 0.22, (0.35, -0.50)),
    Pitch(11, "Sinker", 126, 157, 0.14, (0.50, -0.45)),
    Pitch(12, "Screwball", 110, 137, 0.26, (0.75, -0.60)),
]
PITCHES += [pitch._replace(id=pitch.id + LEFT_ARM, bend=(-pitch.bend[0], pitch.bend[1])) for pitch in PITCHES]
LEAST_BEND = 0.45
# By what share of its bend a user's pitch misses the target, and what the best movement stat adds.
DRIFT, STAT_DRIFT = 0.14, 0.05
# Pitches take this many times longer than in life, because users could not follow them on a small screen.
SLOW_MOTION = 1.5

RUBBER, RELEASE_DEPTH, RELEASE_HEIGHT, AIM_HEIGHT = 18.44, 1.5, 1.8, 0.8
DEPTHS = np.linspace(RELEASE_DEPTH, 20, 10)
PROGRESS = ((DEPTHS - RELEASE_DEPTH) / (RUBBER - RELEASE_DEPTH))[:, None]


def late(pitch):
    return np.array([*pitch.bend, 0]) * PROGRESS**3


def path(pitch, bend, drift):
    """The path of a pitch. Without `drift` it crosses the plate in its middle."""
    height = RELEASE_HEIGHT + (AIM_HEIGHT - RELEASE_HEIGHT) * PROGRESS + 4 * pitch.arc * PROGRESS * (1 - PROGRESS)
    straight = np.hstack([0 * PROGRESS, height, DEPTHS[:, None]])
    return straight + bend * (late(pitch) - (1 - drift) * np.array([*pitch.bend, 0]) * PROGRESS)


def plate_crossing():
    shares = np.linspace(0, 1, 101)
    share = np.interp(RUBBER, spline.last_segment(DEPTHS, shares), shares)
    return float(len(DEPTHS) - 2 + share) / (len(DEPTHS) - 1)


def ball_data(drift):
    values = [1, len(PITCHES)]
    for pitch in PITCHES:
        values += [pitch.id, pitch.name, len(DEPTHS), *path(pitch, 1, drift).flat, *path(pitch, LEAST_BEND, drift).flat,
                   plate_crossing(), plate_crossing(), pitch.slowest * 1000, pitch.fastest * 1000, SLOW_MOTION, SLOW_MOTION]
    return [[value] for value in values]


def tables():
    shares = np.linspace(0, STAT_DRIFT, len(STATS))
    return {
        "BallData": ball_data(DRIFT),
        "BallData_zero": ball_data(0),
        "BallMovement": [[pitch.id, pitch.name, f"{'xyz'[i % 3]}{i // 3}", *(offset * shares)]
                         for pitch in PITCHES for i, offset in enumerate(late(pitch).flat)],
        # The stats in this league are far below the limit, so the best pitchers get some extra speed to stand out.
        "BallSpeedTBL": [[pitch.id, pitch.name, *np.interp(STATS, (40, 70, 110, 150), (-2, 0, 3, 0))] for pitch in PITCHES],
    }

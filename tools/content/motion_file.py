"""Writes the files that the engine's `Motion` reads: one clip each, in the game's own axes."""
import struct

import numpy as np


def save_motion(path, bones, rotations, pelvis, length, travels=False, yaw=None, ground_speed=0):
    """`rotations` (frame, bone, xyzw) and `pelvis` (frame, xyz) are evenly spaced, from time 0 to `length`.

    `bones` are the objects' names, the pelvis first.
    If a clip `travels`, the game gets its way over the ground, and decides whether the player moves by it; the pelvis
    stays above the player's position. Any other clip plays around the place where he stands.
    `yaw` (frame; degrees to the right) is a turn that the game gets, too: the next clip starts facing that way.
    `ground_speed` is for a loop on the spot: it is played faster or slower as the player moves, so that feet grip.
    """
    rotations, pelvis = np.array(rotations, float), np.array(pelvis, float)
    yaw = np.zeros(len(pelvis)) if yaw is None else np.array(yaw, float)
    way = pelvis * (1, 0, 1) * travels
    pelvis = _turned(pelvis - way, -yaw)
    way = _turned(way - way[0], -yaw[0])

    sin, cos = np.sin(np.radians(-yaw / 2)), np.cos(np.radians(-yaw / 2))
    x, y, z, w = rotations[:, 0].T
    rotations[:, 0] = np.stack([cos * x + sin * z, cos * y + sin * w, cos * z - sin * x, cos * w - sin * y], 1)

    frames = np.column_stack([way[:, 0], way[:, 2], yaw - yaw[0], pelvis, rotations.reshape(len(pelvis), -1)])
    names = "\n".join(bones).encode()
    path.parent.mkdir(parents=True, exist_ok=True)
    path.write_bytes(struct.pack("<4sIIff", b"MOT1", len(names), len(frames), length, ground_speed) + names + frames.astype("<f4").tobytes())


def _turned(points, degrees):
    sin, cos = np.sin(np.radians(degrees)), np.cos(np.radians(degrees))
    x, y, z = points.T
    return np.stack([cos * x + sin * z, y, cos * z - sin * x], 1)

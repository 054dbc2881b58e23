"""Solves every take and writes its clips to OUT/Motion."""
import sys
from pathlib import Path

import numpy as np
from athletes.skeleton import BONES, full_name
from motion_file import save_motion
from motions import TAKES
from motions.solver import clips

# All bones except the root and the points that hold the ball.
MOVING = [index for index, bone in enumerate(BONES) if "_" not in bone]


def main(out):
    names = [full_name(BONES[index]) for index in MOVING]
    for take in TAKES.values():
        for name, clip in clips(take).items():
            save_motion(out / "Motion" / f"{name}.motion", names, clip.rotations[:, MOVING], clip.pelvis, clip.times[-1] - clip.times[0],
                        take.travels, take.yaw and take.yaw(clip.times), np.linalg.norm(take.velocity))


if __name__ == "__main__":
    main(Path(sys.argv[1]))

"""Hair for user-created players: only the back and the sides, because a cap or a helmet covers the rest."""
from collections import namedtuple

import numpy as np
from models.shapes import loft, sheet
from models.space import X, ramp

from .skin import on_head

# How far down the hair reaches at the back, over and in front of the ears; how thick and how curly it is.
Cut = namedtuple("Cut", "nape ears temples thick curls", defaults=(0,))
HAIRCUTS = {"cropped": Cut(1.630, 1.722, 1.715, .004), "short": Cut(1.612, 1.715, 1.700, .008), "thick": Cut(1.590, 1.690, 1.680, .016),
            "curly": Cut(1.595, 1.690, 1.695, .020, .006), "long": Cut(1.505, 1.600, 1.690, .016), "ponytail": Cut(1.640, 1.720, 1.700, .007)}
TOP = 1.795
# The shape of the head and the neck: height, half the width, and how far they reach back.
PROFILE = np.array([(1.50, .080, .080), (1.57, .074, .086), (1.62, .076, .084), (1.64, .079, .080), (1.665, .084, .084), (1.692, .088, .095),
                    (1.720, .088, .102), (1.745, .088, .103), (1.785, .084, .097), (1.80, .078, .090)]).T


def haircut(name):
    cut = HAIRCUTS[name]
    degrees = np.linspace(66, 294, 33)
    share = np.linspace(0, 1, 10)[:, None]
    side = abs(degrees - 180)
    bottom = np.interp(side, (0, 45, 74, 98, 114), (cut.nape, cut.nape + .012, cut.ears, cut.temples, cut.temples + .012))
    y = TOP + (bottom - TOP) * share
    wide, back = (np.interp(y, PROFILE[0], values) for values in PROFILE[1:])
    # The hair is flat below the cap, full at the ears, and closed at the tips.
    thick = .003 + (cut.thick - .003) * ramp(y, 1.755, 1.655) * np.where(share == 1, -.3, 1)
    thick = thick + cut.curls * np.sin(degrees * .35) * np.sin(share * 17) * ramp(y, 1.72, 1.67)
    # Sideburns lie close to the skin.
    thick = thick * np.interp(side, (86, 114), (1, .2))
    sin, cos = np.sin(np.radians(degrees)), np.cos(np.radians(degrees))
    bulge = (abs(sin) ** 2.3 + abs(cos) ** 2.3) ** (-1 / 2.3)
    grid = np.stack([-(wide + thick) * sin * bulge, y, np.where(cos > 0, .101, back + thick) * cos * bulge], -1)
    pieces = [sheet("hair", grid)]
    if name == "ponytail":
        pieces.append(loft("hair", [(0, 1.728, -.098, .004), (0, 1.722, -.116, .014), (0, 1.700, -.140, .021), (0, 1.650, -.152, .025),
                                    (0, 1.590, -.146, .023), (0, 1.550, -.139, .014), (0, 1.538, -.137, 0)], 8, front=X, up=None))
    return on_head(*pieces)

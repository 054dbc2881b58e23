"""Writes the animation controllers of players and umpires into OUT/Animator."""
import sys
from pathlib import Path

from controllers.attacker import attacker
from controllers.defender import defender
from controllers.plan import clip_list, save
from controllers.umpire import umpire
from controllers.viewer import viewer

COMMON = {"Attack/Animator_Attacker_R2": attacker(left=False), "Attack/Animator_Attacker_L2": attacker(left=True),
          "Defence/Animator_DEF": defender(left_handed_catcher=False), "Defence/Animator_DEF_L": defender(left_handed_catcher=True),
          "Judge/Animator_Judge": umpire(at_plate=False), "Judge/Animator_Judge_CH": umpire(at_plate=True),
          "Viewer/Viewer_Animator": viewer()}


def delivery(arm, left):
    motions = {f"P_{part}": f"{arm}_{part}" for part in ("throw_1", "throw_2", "throw_end")}
    return clip_list(left=motions) if left else clip_list(right=motions)


def stance(name):
    return clip_list({f"B_R_{part}": f"B_{part}_{name}" for part in ("wait", "ready")},
                     {f"B_L_{part}": f"B_{part}_{name}" for part in ("wait", "ready")})


SPECIAL = {"Common/P11000001": delivery("P_side", False), "Common/P11000002": delivery("P_under", False), "Common/P_L": delivery("P", True),
           "Common/P11000004": delivery("P_side", True), "Common/P11000005": delivery("P_under", True),
           "B_1/B00000001": stance("open"), "B_1/B00000002": stance("crouch"), "B_1/B00000003": stance("high")}

for folder, plans in ("PlayerCommon", COMMON), ("PlayerSpecial", SPECIAL):
    for name, plan in plans.items():
        save(plan, Path(sys.argv[1]) / "Animator" / folder / name)

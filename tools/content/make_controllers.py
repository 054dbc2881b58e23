"""Writes the animation controllers of players and umpires into OUT/Animator."""
import sys
from pathlib import Path

from controllers.attacker import attacker
from controllers.defender import defender
from controllers.plan import clip_list, save
from controllers.umpire import umpire
from controllers.viewer import maker, viewer

COMMON = {"Attack/Animator_Attacker_R2": attacker(left=False), "Attack/Animator_Attacker_L2": attacker(left=True),
          "Defence/Animator_DEF": defender(left_handed_catcher=False), "Defence/Animator_DEF_L": defender(left_handed_catcher=True),
          "Judge/Animator_Judge": umpire(at_plate=False), "Judge/Animator_Judge_CH": umpire(at_plate=True),
          "Viewer/Viewer_Animator": viewer()}


def delivery(arm, left):
    motions = {f"P_{part}": f"{arm}_{part}" for part in ("throw_1", "throw_2", "throw_end")}
    return clip_list(left=motions) if left else clip_list(right=motions)


def stance(name=""):
    return clip_list({f"B_R_{part}": f"B_{part}{name}" for part in ("wait", "ready")},
                     {f"B_L_{part}": f"B_{part}{name}" for part in ("wait", "ready")})


SPECIAL = {"Common/P11000001": delivery("P_side", False), "Common/P11000002": delivery("P_under", False), "Common/P_L": delivery("P", True),
           "Common/P11000004": delivery("P_side", True), "Common/P11000005": delivery("P_under", True),
           "B_1/B00000001": stance("_open"), "B_1/B00000002": stance("_crouch"), "B_1/B00000003": stance("_high")}

# Motions that users choose or buy for their own players. The usual delivery and stance need a name for this, too.
SPECIAL |= {"Common/P11000000": delivery("P", False), "P_1/P00000101": delivery("P_kick", False), "P_1/P00000102": delivery("P_tornado", False),
            "P_1/P00000151": delivery("P_kick", True), "P_1/P00000152": delivery("P_tornado", True),
            "B_1/B00000000": stance(), "B_1/B00000101": stance("_kick"), "B_1/B00000102": stance("_waggle")}


def idle(name, motion):
    """The game finds these clips by parts of their names, such as "wait_001" (see src/match/actors/SpecialMotion.cpp)."""
    return clip_list({f"MYP_{name}_R": motion}, {f"MYP_{name}_L": motion})


MY_PLAYER = {"Common/MyPlayerMaking": maker(), "Common/Idle": idle("wait_001", "pose"), "Common/Greet": idle("wait_002", "greet")}
SPECIAL |= {"MyPlayer/P_wait": idle("P_wait", "P_wait_2"), "MyPlayer/B_wait": idle("B_wait", "B_wait")}

for folder, plans in ("PlayerCommon", COMMON), ("PlayerSpecial", SPECIAL), ("MyPlayer", MY_PLAYER):
    for name, plan in plans.items():
        save(plan, Path(sys.argv[1]) / "Animator" / folder / name)

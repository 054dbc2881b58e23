"""The short scenes of a match: which camera shows them, who makes which gesture, and how long they last."""
from typing import NamedTuple

PITCHER, CATCHER, BATTER, ATTACKER, DEFENDER, BALL = 11, 12, 13, 14, 15, 99
DISTANCE_AT_MOST = 2


class Scene(NamedTuple):
    """One way to show a moment. `gesture` is (player, situation, first variant, last variant)."""
    camera: str
    seconds: float
    target: int = 0
    gesture: tuple = (0, "-", 0, 0)
    # The weight with which this scene is chosen at random among those that fit. If their weights add up to less than
    # 100, there may be none.
    weight: int = 100
    condition: tuple = (0, 0)
    then: str = "-"


def for_hand(h):
    batter_up, pitcher_up = (BATTER, "Admission", 1, 15), (PITCHER, "Admission", 1, 1)
    intentional_walk = [Scene("IntentionalWalk", 3, gesture=(CATCHER, "IBB", 1, 1))]
    return {
        f"PitcherAdmission_{h}": [Scene(f"Pitcher_come_{h}", 5, gesture=pitcher_up)],
        f"PitcherAdmissionEquip_{h}": [Scene(f"Pitcher_come_equip_{h}", 5, gesture=pitcher_up)],
        f"BatterAdmission_{h}": [Scene(f"Batter_come_{h}", 4, gesture=batter_up)],
        f"BatterAdmissionEquip_{h}": [Scene(f"Batter_come_equip_{h}", 4, gesture=batter_up)],
        f"IntentionalBaseOnBalls_{h}_Def": intentional_walk, f"IntentionalBaseOnBalls_{h}_Att": intentional_walk,
        f"Homerun_{h}": [Scene(f"BigHomeRun_{h}_0{n}", .9, weight=34, then=f"HomerunTrace_{h}_0{n}") for n in (1, 2, 3)],
        **{f"HomerunTrace_{h}_0{n}": [Scene(f"TraceCamera_0{n + 2}", 4, BALL)] for n in (1, 2, 3)},
        f"Looking_StrikeOut_{h}": [Scene(f"B_Looking_SO_{h}", 3, gesture=(BATTER, "SO", 1, 1))],
        f"StrikeOut_{h}": [Scene(f"B_Swing_SO_{h}", 3, gesture=(BATTER, "SO", 1, 1))],
        f"StrikeOut_Change_{h}": [Scene(f"P_SO_Change_{h}", 3, PITCHER)], f"StrikeOut_Pitcher_{h}": [Scene(f"P_SO_{h}", 3)],
        f"ChangePitcher_{h}": [Scene(f"Change_Pitcher_{h}", 4, gesture=(PITCHER, "Change", 1, 1))],
        f"ChangePitcherEquip_{h}": [Scene(f"Pitcher_come_equip_{h}", 4, gesture=(PITCHER, "Change", 1, 1))],
        f"ChangeBatter_{h}": [Scene(f"Batter_come_{h}_01", 4, gesture=batter_up)],
        f"ChangeBatterEquip_{h}": [Scene(f"Batter_come_equip_{h}", 4, gesture=batter_up)],
        f"BatterLink_{h}": [Scene(f"BatterLinkCamera_{h}", 4, BALL, weight=15, condition=(DISTANCE_AT_MOST, 30))],
    }


SCENES = {
    **for_hand("L"), **for_hand("R"),
    **{f"Wait_0{n}": [Scene(f"GameStart_Wait_0{n}", 12, then=f"Wait_0{n % 3 + 1}")] for n in (1, 2, 3)},
    "Start": [Scene("GameStart", 5)], "Lineup_Att": [Scene("GameStart_Att", 9)], "Lineup_Def": [Scene("GameStart_Def", 5)],
    "HitByPitch": [Scene("HitbyPitch", 2.5, BATTER, (BATTER, "HBP", 1, 1))], "Balls": [Scene("BaseonBall", 2.5, BATTER, (BATTER, "BB", 1, 1))],
    **{f"ThrowEnd_Steal{base}B_{side}": [Scene(f"Steal_{side}_0{base}", 2)] for base in (2, 3) for side in ("Att", "Def")},
    "Hold_1B": [Scene("Check_base1", 2)], "Hold_3B": [Scene("Check_base3", 2)],
    **{f"Hold_2B_{side}": [Scene(f"Check_base2_{side}", 2)] for side in ("Att", "Def")},
    "ChangeInning": [Scene("ChangeInning", 3)], "GameEnd": [Scene("GameEnd", 10)],
    "ChangeCatcher": [Scene("Change_Pitcher_R", 4, gesture=(CATCHER, "Change", 1, 1))],
    "ChangeDefender": [Scene("Change_Defence", 3, DEFENDER, (DEFENDER, "Change", 1, 1))], "ChangeRunner": [Scene("Change_Runner", 3, ATTACKER)],
    **{name: [Scene(name, 1.5)] for name in ("HomeRun_base1", "HomeRun_base2", "HomeRun_base3")},
    **{f"HomeRun_Score{runs}": [Scene(f"HomeRun_Score{runs}", 3)] for runs in (1, 2, 3, 4)},
    "BehindCatch": [Scene("BehindCatch_Catcher", 4, CATCHER)],
    "Contend_base1": [Scene("Contend_base1", 2)], "Contend_home": [Scene("Contend_home", 2)],
}
# The chance, in per cent, that the camera shows the user's own player after a strikeout.
STRIKEOUT_VIEWS = dict(CAMEREA_VIEWRATE_STRIKEOUT_BATTER_MYTEAM=60, CAMEREA_VIEWRATE_STRIKEOUT_PITCHER_MYTEAM=70)


def rows():
    for moment, scenes in SCENES.items():
        for group, scene in enumerate(scenes, 1):
            yield [moment, group, scene.camera, scene.target, scene.seconds, *scene.gesture, 0, *scene.condition, 0, 0, 0, 0, scene.then, scene.weight]

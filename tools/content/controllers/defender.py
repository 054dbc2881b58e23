"""The fielders. The fielding AI's triggers lead out of every state, except while a catch or a throw is under way."""
import re

from . import battery
from .plan import GAIT, SPEED, by, controller, go, group, loop, mirrored, mirrored_by, state, then

PARAMETERS = dict(
    Int="nCommonType, nCommonDetailType, nPitcherThrowType, TurnType, RunType, StepType, StopRunType, CatchType, StepCatchEndType,"
        "ThrowType, BaseCatchType, TouchBaseType, RunCatchThrowType, SituationEndType, TagCatchWaitType, LookHitBallType, WaitToRestType",
    Float="RunBlend, StepBlend",
    Bool="bSituation, bPitcherThrow, bPitcherHold, bHit, bPitcherDefense, bCatcherCatch, bCatcherCatchCast, bCatcherCatchEnd,"
         "bHomerunDerbyMode, LeftHand, SpecialCatchEnd, CatchFail, StepCatch, BaseCatchEndMotion, JumpCatchThrowBall, FastBaseCatch,"
         "AwaitsBall, ChangeRunToFront, Pitcher, Catcher",
    Trigger="tSituationP, tSituationC, tSituationD, Wait, StartTurn, Ready, StartRun, StartStep, StopRun, StartCatch, StartThrow,"
            "WaitBaseCatch, StartBaseCatch, StartBaseTagWait, StartBaseTag, TouchBase, RunCatchThrow, PitcherWait, StartPitcherHold,"
            "StartStealSituation, StartPitcherLookHitBall, StartCatchFail, ThrowReady, StartCheckRunner, SituationEnd,"
            "StartTagCatchWait, LookHitBall")

WAIT, HOLD, DETAIL = "DEFENCER.WAIT.WAIT", "CATCH_END.THROW_READY", "nCommonDetailType"
MOVING = f"{SPEED} > .8"
# True for a catcher who is still crouching after the pitch, and so has to get up first.
CROUCHES = "bCatcherCatchCast", f"{SPEED} < 2.5"

# For each value of CatchType: the name, the motion, the seconds until the catch, and from there until the throw. The
# fielding AI times both by these; some catches it starts 0.1 s earlier.
CATCHES = {
    101: ("NORMAL1", "ground", .5, .5), 102: ("NORMAL2", "ground", .3, .6), 103: ("NORMAL3", "ground", .3, .6),
    104: ("NORMAL4", "chest", .35, .45), 105: ("NORMAL5", "chest", .3, .55),
    201: ("DOUBLE_STEP1", "run_low", .25, .25), 202: ("DOUBLE_STEP2", "run_low", .4, .4), 203: ("DOUBLE_STEP3", "run_low_back", .4, .25),
    204: ("DOUBLE_STEP4", "run_low_back", .4, .25), 205: ("DOUBLE_STEP5", "run_high", .4, .45), 206: ("DOUBLE_STEP6", "run_high", .4, .45),
    301: ("STEP1", "run_low", .5, .4), 302: ("STEP2", "run_low", .45, .4), 303: ("STEP3", "run_low_back", .45, .4),
    304: ("STEP4", "run_low", .4, .4), 305: ("STEP5", "run_low", .5, .3), 306: ("STEP6", "run_high", .2, .45),
    307: ("STEP7", "run_high", .55, .45), 308: ("STEP8", "run_mid", .4, .45), 309: ("STEP9", "run_mid", .5, .45),
    401: ("STAND1", "fly", .65, .7), 402: ("STAND2", "fly", .4, .7), 404: ("STAND4", "fly", .55, .55),
    501: ("SIDE_STEP1", "ground", .7, .5), 502: ("SIDE_STEP2", "ground", .7, .5), 503: ("SIDE_STEP3", "ground", .3, .6),
    601: ("DIVING1", "dive", .65, 1.1), 602: ("DIVING2", "dive", .65, 1.1), 603: ("DIVING3", "dive", .65, 1.1),
    701: ("HAND", "run_low", .5, .45), 801: ("BACK_STEP1", "run_high", .4, .6), 802: ("BACK_STEP2", "run_high", .3, .6),
    901: ("SLIDING1", "slide_catch", .3, 1.1), 1001: ("SIDE_SLIDE1", "ground", .9, .55), 1002: ("SIDE_SLIDE2", "ground", .7, .65),
    1101: ("LINEDRIVE1", "fore_high", .2, .5), 1102: ("LINEDRIVE2", "fore_mid", .2, .5), 1103: ("LINEDRIVE3", "fore_low", .2, .5),
    1104: ("LINEDRIVE4", "back_high", .3, .5), 1105: ("LINEDRIVE5", "back_mid", .3, .5), 1106: ("LINEDRIVE6", "back_low", .3, .5),
    1107: ("LINEDRIVE7", "ground", .3, .5), 1108: ("LINEDRIVE8", "fly", .3, .5),
    1201: ("JUMP", "jump", .3, .6), 1301: ("FENSE_JUMP1", "wall", .8, .7), 1302: ("FENSE_JUMP2", "wall", .8, .7)}
# If the fielder is still running when one of these begins, his legs go on for most of the motion.
ON_THE_SPOT = "ground", "chest", "fly", "jump"
SPECIAL_ENDS = {201: "DOUBLESTEP1", 205: "DOUBLESTEP5", 206: "DOUBLESTEP5", 801: "BACKSTEP1", 802: "BACKSTEP1", 901: "SLIDING1",
                **{1100 + n: f"LINEDRIVE{n}" for n in range(1, 7)}}

# For each value of BaseCatchType: the motion, and the seconds until the ball is caught.
BASE_CATCHES = {0: ("relay", .3), 2: ("chest", .4), 3: ("stretch", .5), 4: ("stretch", .5), 5: ("stretch", .5), 7: ("stretch_low", .45),
                8: ("tiptoe", .5), 11: ("chest", .5), 12: ("chest", .3), 13: ("ground", .5), 14: ("ground", .2)}
# For each value of RunCatchThrowType: the name, and the seconds for which the fielder reaches for the ball. That is
# longer than a throw needs (0.26 s in the first three), so that he is still reaching if it comes late.
RUN_CATCHES = {1: ("FRONT", .4), 2: ("BACKHAND", .4), 3: ("FOREHAND", .4), 4: ("BACKHAND2", .5), 5: ("FOREHAND2", .5)}

# For each value of ThrowType: the name, the motion, and the seconds until the release, which the planner counts on.
THROWS = {
    101: ("NORMAL1", "throw", .34), **{200 + n: (f"HALFSTEP{n}", "throw", .34) for n in range(1, 5)}, 205: ("HALFSTEP5", "throw_side", .22),
    **{300 + n: (f"ONESTEP{n}", "throw", .34) for n in range(1, 5)}, 305: ("ONESTEP5", "throw_long", .6), 306: ("ONESTEP4_2", "throw", .42),
    401: ("BACKSIDE1", "throw_side", .34), 402: ("BACKSIDE2", "throw_side", .34), 501: ("SIDESTEP1", "throw", .4), 503: ("SIDESTEP3", "throw_side", .34),
    **{600 + n: (f"TOSS{n}", "toss", .4) for n in (2, 3, 4, 5, 6, 8, 9, 10)}, 611: ("TOSS11", "toss", .22),
    701: ("TURN1", "throw_spin", .45), 703: ("TURN3", "throw_spin", .45), 704: ("TURN4", "throw_spin", .45),
    801: ("BASESTEP", "throw", .34), 901: ("DOUBLESTEP1", "throw_long", .86), 1001: ("KNEE1", "throw_knee", .34), 1002: ("KNEE2", "throw_knee", .34),
    1101: ("HAND1", "throw_side", .3), 1201: ("EASY", "lob", .6), 1202: ("EASY2", "throw_long", .8),
    1301: ("STANDUP1", "throw", .4), 1302: ("STANDUP2", "throw_spin", .5), 1401: ("BASEJUMP1", "throw_leap", .34),
    1501: ("JUGGLE1", "throw_juggle", .9)}


def family(name):
    return re.sub(r"[0-9-]", "", name)


def families(states):
    """Sorts (name, state) pairs into groups by the name without its digits."""
    sorted_in = {}
    for name, node in states:
        sorted_in.setdefault(family(name), []).append(node)
    return [group(name, None, *nodes) for name, nodes in sorted_in.items()]


def catching():
    states = []
    for name, motion, lead, delay in CATCHES.values():
        dives = motion == "dive"
        fail = "DIVING.DIVING_DE_OUT" if dives else "NORMAL.NORMAL_CATCH_FAIL_TURN"
        special = "DIVING.DIVING_DE_SPECIAL" if family(name) == "DIVING" else "SPECIAL_CATCH_END"
        states += [(name, state(f"{name}_AC", f"{motion}_AC", lead, then(fail, "CatchFail", blend=.1), then(f"{name}_DE", blend=0), committed=True)),
                   (name, state(f"{name}_DE", f"{motion}_DE", delay, then(special, "SpecialCatchEnd"), then("CATCH_END")))]
    states += [("NORMAL", state("NORMAL_CATCH_FAIL_TURN", "bobble", .9, then(WAIT))),
               ("DIVING", state("DIVING_DE_OUT", "dive_DE", 1.3, then(WAIT))),
               ("DIVING", state("DIVING_DE_SPECIAL", "fist_pump", 1.3, then(HOLD, blend=.25)))]
    tags = group("BASE_TAG", "PlayerDefenderStateCatchBaseTag", loop("TAG_WAIT", "tag_wait"), state("TAG", "tag", .6, then(HOLD)))
    return group("CATCH", "PlayerDefenderStateCatch", *families(states), tags,
                 entries=by("CatchType", {value: f"{family(name)}.{name}_AC" for value, (name, *_) in CATCHES.items()}))


def catch_ends():
    # After a line drive the fielder just holds the ball for a moment; after the other special catches he celebrates.
    ends = {name: ("fist_pump", 1.3) if "LINEDRIVE" not in name else ("hold", .5) for name in SPECIAL_ENDS.values()}
    return [
        group("CATCH_END", "PlayerDefenderStateCatchEnd",
              loop("THROW_READY", "hold", go("CARRY", f"{SPEED} > 2.5", at=.1)), loop("CARRY", GAIT, go("THROW_READY", f"{SPEED} < .5")),
              state("STEP_CATCH_END", "hold", .2, then("THROW_READY")), entries=[go("STEP_CATCH_END", "StepCatch")]),
        group("SPECIAL_CATCH_END", "PlayerDefenderStateSpecialCatchEnd",
              *(state(f"CATCH_{name}_END", *ends[name], then(HOLD, blend=.25)) for name in sorted(ends, key=lambda name: name != "LINEDRIVE1")),
              entries=by("CatchType", {value: f"CATCH_{name}_END" for value, name in SPECIAL_ENDS.items()}))]


def misses():
    def miss(name, motion, lead, delay):
        return [state(name, f"{motion}_AC", lead, then(f"{name}_END", blend=0)),
                state(f"{name}_END", f"{motion}_DE", delay, then(WAIT, blend=.2))]

    codes = {1: "FOREHAND", 2: "BACKHAND", 3: "JUMP", 4: "JUMP", 5: "JUMP", 6: "DIVE", 7: "DIVE", 8: "DIVE", 9: "JUMP", 10: "JUMP", 11: "GIVE_UP"}
    return group("CATCH_FAIL", "PlayerDefenderStateCatchFail",
                 *miss("FOREHAND", "run_low", .4, .55), *miss("BACKHAND", "run_low_back", .4, .55), *miss("JUMP", "wall", .65, .7),
                 *miss("DIVE", "dive", .55, 1.3), state("GIVE_UP", "dejected", 2.5, then(WAIT, blend=.3)), entries=by(DETAIL, codes))


def base_catches():
    names = {value: f"BASECATCH_{value}" if value else "CATCH_RELAY" for value in BASE_CATCHES}
    states = []
    for value, (motion, lead) in BASE_CATCHES.items():
        name = names[value]
        states += [state(name, f"{motion}_AC", lead, then(f"{name}_DE", blend=0), committed=True),
                   state(f"{name}_DE", f"{motion}_DE", .45, then(f"{name}_END", "BaseCatchEndMotion"), then("D_throw_cancel1", f"{DETAIL} == 1"),
                         then("CATCH_END_NORMAL")),
                   state(f"{name}_END", "pat_glove", .45, then(HOLD), cut=(0, .6))]
    # The fielder starts to throw, but holds the ball back.
    pumps = [state(f"D_throw_cancel{n}", "throw_AC", .25, then("CATCH_END_NORMAL", blend=.3), cut=(0, .55)) for n in (1, 2, 3)]
    return group("BASE_CATCH", "PlayerDefenderStateCatchBase", *states, *pumps, state("CATCH_END_NORMAL", "hold", .4, then(HOLD)),
                 entries=by("BaseCatchType", names))


def running_catches():
    names = {value: f"RUN_CATCH_THROW_{name}" for value, (name, _) in RUN_CATCHES.items()}
    return group("RUN_CATCH_THROW", "PlayerDefenderStateRunCatchThrow",
                 *(node for value, name in names.items() for node in (
                     state(f"{name}_AC", "run_mid_AC", RUN_CATCHES[value][1], then(f"{name}_DE", blend=0), committed=True),
                     state(f"{name}_DE", "run_mid_DE", .5, then("CATCH_END.STEP_CATCH_END")))),
                 entries=by("RunCatchThrowType", {value: f"{name}_AC" for value, name in names.items()}))


def throwing():
    states, entries = [], {}
    for value, (short, motion, length) in THROWS.items():
        name, follow = f"THROW_{short}", "throw" if motion == "throw_spin" else motion
        entries[value] = f"{family(name)}.{name}_AC"
        states += [(name, state(f"{name}_AC", f"{motion}_AC", length, then(f"{name}_END", blend=0), committed=True)),
                   (name, state(f"{name}_END", f"{follow}_END", .5 if motion == "toss" else .7, then(WAIT, blend=.25)))]
    # A throw that has no motion of its own waits here until the game orders an ordinary one.
    waiting = state("THROW_WAIT", GAIT, 1, go(entries[303], "StartThrow", blend=.08), then(WAIT), committed=True)
    return group("THROW", "PlayerDefenderStateThrow", waiting, *families(states), entries=by("ThrowType", entries))


def base_touches():
    # The fielder touches the base when FORCE_TAG_1_END, FORCE_TAG_2_DE or FORCE_TAG_3_DE begins. FORCE_TAG_2_AC are the
    # last steps of a fielder who comes running (TouchBaseType 2); one who has caught a throw right beside the base (5)
    # leaves them out.
    return group(
        "TOUCH_BASE", "PlayerDefenderStateTouchBase",
        # A fielder who is only a step from the base needs half the time.
        state("FORCE_TAG_1_DE", GAIT, .5, go("FORCE_TAG_1_END", f"{SPEED} < 1.6", at=.5, blend=.05), then("FORCE_TAG_1_END", blend=.05), committed=True),
        state("FORCE_TAG_1_END", "turn_steps", .5, then(HOLD)),
        state("FORCE_TAG_2_AC", GAIT, .25, go("FORCE_TAG_2_DE", f"{SPEED} < 3", blend=0), then("FORCE_TAG_2_DE", blend=0), committed=True),
        state("FORCE_TAG_2_DE", GAIT, .05, then("FORCE_TAG_2_END", blend=.08)), state("FORCE_TAG_2_END", "run_stop", .6, then(HOLD)),
        state("FORCE_TAG_3_AC", "turn_steps", .25, then("FORCE_TAG_3_DE", blend=0), cut=(0, .5), committed=True),
        state("FORCE_TAG_3_DE", "turn_steps", .25, then(HOLD), cut=(.5, 1)),
        entries=by("TouchBaseType", {2: "FORCE_TAG_2_AC", 5: "FORCE_TAG_2_DE", 3: "FORCE_TAG_3_AC"}))


def standing():
    # A fielder may also rest while the ball is in play, so none of these motions looks idle.
    rests = {0: ("rest_glove", 1.5), 1: ("stand", 2.5), 2: ("turn_steps", .8), 3: ("stand", 2),
             # This one follows an out.
             4: ("signal_outs", 1.5), 5: ("rest_glove", 1.2)}
    return [
        group("WAIT", "PlayerDefenderStateWait",
              loop("WAIT", GAIT, *(go(f"REST_{n}", f"WaitToRestType == {n}", f"{SPEED} < .1", blend=.25) for n in rests)),
              *(state(f"REST_{n}", *rest, go("WAIT", MOVING), then("WAIT", blend=.25)) for n, rest in rests.items()),
              state("TURN", "turn_steps", .6, go("WAIT", MOVING), then("WAIT"))),
        group("READY", "PlayerDefenderStateReady", state("GET_READY", "get_ready", .7, go(WAIT, MOVING), then("READY.READY", blend=.1)),
              loop("READY", "ready", go(WAIT, MOVING))),
        group("DEFENSE_WAIT", "PlayerDefenderStateDefenseWait",
              loop("TARGET", "target", go("ARRIVE", f"{SPEED} > 1.5")), loop("ARRIVE", GAIT, go("TARGET", f"{SPEED} < .5")))]


def moving():
    """The fielding AI moves the player in all these states, so nearly all of them are gaits; their names tell the
    behaviours how to turn him."""
    runs = {5: "RUN_WATCH_FOREHAND_BLEND", 6: "RUN_WATCH_BACKHAND_BLEND", 201: "MOVE_WALK_LOOK", 300: "SIDESTEP_FOREHAND", 301: "SIDESTEP_BACKHAND"}
    steps = {2: "STEP_BACK_FOREHAND", 3: "STEP_BACK_BACKHAND", 12: "STEP_BACK"}
    return [
        group("RUN_START", "PlayerDefenderStateRunStart", state("RUN_START", GAIT, .05, then("DEFENCER.RUN", blend=.1))),
        group("RUN", "PlayerDefenderStateRun", loop("RUN", GAIT),
              *(loop(name, GAIT, *([go("RUN", "ChangeRunToFront")] if "WATCH" in name else [])) for name in runs.values()), entries=by("RunType", runs)),
        group("RUN_TURN", "PlayerDefenderStateRunTurn", state("RUN_TURN", GAIT, .4, then(WAIT))),
        group("RUN_STOP", "PlayerDefenderStateRunStop", state("SETTLE", GAIT, .5, then(WAIT)), state("BRAKE", "run_stop", .6, then(WAIT, blend=.2)),
              # A fielder at the fence crouches until the ball comes off it.
              loop("FOLLOW_REBOUND", GAIT, go("AWAIT_REBOUND", f"{SPEED} < 2", blend=.25)), loop("AWAIT_REBOUND", "ready", go("FOLLOW_REBOUND", f"{SPEED} > 2.5")),
              entries=[go("FOLLOW_REBOUND", "StopRunType > 39"), go("BRAKE", "StopRunType < 3", f"{SPEED} > 3.5")]),
        group("SLOW_STEP", "PlayerDefenderStateSlowStep", loop("STEP", GAIT), *(loop(name, GAIT) for name in steps.values()),
              loop("CATCH_STAND_WAIT", "under_fly", go("STEP", MOVING, at=.3)), entries=by("StepType", {**steps, 7: "CATCH_STAND_WAIT"})),
        group("STEP_AROUND", "PlayerDefenderStateStepAround", state("STEP_AROUND", "turn_steps", .5, then(WAIT))),
        group("NEAR_BASE", "PlayerDefenderStateNearBase", state("BASE_ARRIVE", GAIT, .55, then(WAIT)),
              loop("BASE_CLEAR", "walk", go(WAIT, at=1, blend=.25)))]


def ends_of_play():
    leave = then("LEAVE", blend=.25)
    flips = [node for n in (1, 2) for node in (
        state(f"FB_THROW_{n}_AC", "throw_long_AC", 1, then(f"FB_THROW_{n}_END", blend=0)), state(f"FB_THROW_{n}_END", "throw_long_END", .8, then(WAIT)))]
    # In FB_THROW_2 the fielding AI takes the ball out of the glove only after 1.4 s, so a wait comes first.
    flips.append(state("FB_THROW_2_WAIT", "hold", .8, then("FB_THROW_2_AC")))
    flips += [state("LOB_AC", "lob_AC", .45, then("LOB_END", blend=0)), state("LOB_END", "lob_END", .7, then(WAIT, blend=.25))]
    glad = [state(f"BASE_CATCH_INNING_END{n}", "fist_pump", .9 + .2 * n, leave) for n in (1, 2, 3)]
    types = {**{1 + n: f"BASE_CATCH_INNING_END.BASE_CATCH_INNING_END{n}" for n in (1, 2, 3)}, **dict.fromkeys(range(5, 10), "CELEBRATE"),
             10: "FB_THROW.FB_THROW_1_AC", 11: "FB_THROW.FB_THROW_2_WAIT", 12: "LEAVE", 13: "LEAVE", 14: "FB_THROW.LOB_AC"}
    return group("SITUATION_END_MOVE", "PlayerDefenderStateSituationEndMove",
                 state("RELAX", GAIT, .5, then(WAIT)), loop("LEAVE", "jog", go(WAIT, at=9, blend=.3)), state("CELEBRATE", "fist_pump", 1.3, leave),
                 group("FB_THROW", None, *flips), group("BASE_CATCH_INNING_END", None, *glad), entries=by("SituationEndType", types))


def orders():
    """If two orders are given in one step, the one later in this list wins, because it is carried out a frame after the other."""
    def order(trigger, target, *conditions, blend=.15, **options):
        return go(target, trigger, *conditions, blend=blend, **options)

    return [
        order("PitcherWait", "P_WAIT", blend=.5, jump=True, urgent=True), order("Wait", WAIT, blend=.2, jump=True, urgent=True),
        order("tSituationP", "P_SITUATION", "nCommonType > 6", blend=0, jump=True),
        order("tSituationC", "C_SITUATION", "nCommonType == 6", blend=0, jump=True),
        order("tSituationP", "P_SITUATION", blend=.3, jump=True), order("tSituationC", "C_SITUATION", blend=.3, jump=True),
        order("tSituationD", "SITUATION", jump=True), order("Ready", "DEFENCER.READY", blend=.15),
        order("StartPitcherHold", "P_HOLD", blend=.25), order("StartStealSituation", "C_DEFENCE.STEAL", blend=.08),
        order("LookHitBall", WAIT, blend=.3), order("StartTurn", "WAIT.TURN", *CROUCHES, blend=.4), order("StartTurn", "WAIT.TURN", f"{SPEED} < 2.5"),
        order("StartTurn", WAIT), order("StartRun", "DEFENCER.RUN", *CROUCHES, blend=.6), order("StartRun", "DEFENCER.RUN", "nCommonType > 0", blend=.4),
        order("StartRun", "DEFENCER.RUN", f"{SPEED} > 2"), order("StartRun", "DEFENCER.RUN_START"), order("StartStep", "SLOW_STEP"),
        order("StopRun", "NEAR_BASE.BASE_CLEAR", "StopRunType == 30"), order("StopRun", "NEAR_BASE", "StopRunType == 31", blend=.4),
        order("StopRun", "RUN_STOP", *CROUCHES, blend=.4), order("StopRun", "RUN_STOP", blend=.1),
        order("WaitBaseCatch", "DEFENSE_WAIT"), order("StartTagCatchWait", "DEFENSE_WAIT"),
        *(order("StartCatch", "CATCH", f"CatchType == {value}", f"{SPEED} > 2", blend=.8 * lead)
          for value, (_, motion, lead, _) in CATCHES.items() if motion in ON_THE_SPOT),
        order("StartBaseCatch", "BASE_CATCH", f"{SPEED} > 2", blend=.2),
        order("StartCatchFail", "CATCH_FAIL", blend=.1), order("StartCatch", "CATCH", blend=.1), order("StartBaseCatch", "BASE_CATCH", blend=.1),
        order("RunCatchThrow", "RUN_CATCH_THROW", blend=.1), order("StartCheckRunner", HOLD), order("ThrowReady", HOLD),
        order("StartBaseTagWait", "BASE_TAG.TAG_WAIT", blend=.16, urgent=True), order("StartBaseTag", "BASE_TAG.TAG", blend=.16, urgent=True),
        order("TouchBase", "TOUCH_BASE", blend=.1), order("StartThrow", "THROW", blend=.1), order("SituationEnd", "SITUATION_END_MOVE", blend=.35)]


def defender(left_handed_catcher):
    fielding = group("DEFENCER", None, *standing(), *moving(), catching(), *catch_ends(), misses(), base_catches(), running_catches(),
                     throwing(), base_touches(), ends_of_play(),
                     group("CHANGE_INNING", "PlayerDefenderStateChangeInning", loop("LEAVE", GAIT)))
    root = group("DEFENDER", None,
                 group("CREATE", "PlayerDefenderStateCreate", loop("CREATE", GAIT)),
                 mirrored_by("LeftHand", group("SITUATION", "PlayerDefenderStateSituation", state("CHANGE", "rest_glove", 1.8, then(WAIT)))),
                 battery.pitcher(), mirrored(battery.catcher()) if left_handed_catcher else battery.catcher(), mirrored_by("LeftHand", fielding),
                 transitions=orders())
    return controller(root, "CREATE.CREATE", **PARAMETERS)

"""The controller that decides which motion a batter or a runner shows (see plan.py)."""
import itertools
from math import atan2, cos, degrees, radians, sin

from motions.batting import PLACES

from .plan import GAIT, SPEED, by, controller, go, group, loop, mirrored, stage, state, then

PARAMETERS = dict(
    Int="nSwingType, nHitCancelType, nReachType, nLeadReturnType, nSituationType, nSituationDetailType, Value_1",
    Float="HIT Blend X, HIT Blend Y",
    Bool="bReady, bSwing, bHit, bBunt, bHitCancel, bRunner, bMoveComplete, bSteal, bStealReady, bOut, bMoveCast, bChangeInning,"
         "bTagupCancel, bHRDerby",
    Trigger="tSlowMove, tWalkMove, tTurn, tMove, tSituation, tBuntHit, tHit, tLeadReturn, tRunCastMove")

# The game computes a hit for the moment 0.055 s after the start of the swing. The clip reports the hit at 6 % of its
# length, which has to be that moment.
SWING, CONTACT, AFTER_CONTACT = .9, .06, .08
# From which height and reach of the ball each of the `PLACES` is chosen: 0 is the middle of the strike zone, 1 its
# edge, and -9 sets no limit.
HEIGHTS, REACHES = (-9, -.8, -.2, .4, 1), (-9, -.45, .5)
BUNT, BUNT_CONTACT = .6, .17
JOG_SPEED = 3.6
DETAIL = "nSituationDetailType"
# A batter who is safe applauds before he stands still on his base.
APPLAUD = then("APPLAUD_HIT", "bHit", "!bOut", "!bChangeInning", blend=.2)
STOPPED = f"{SPEED} < 4"
STARTS = [go("R_RUN.RUN_CAST", "tRunCastMove", blend=.12), go("R_RUN.RUN_FAST", "tMove", blend=.12)]


def batting(side):
    # The flags of a swing are only cleared when it has blended out, so every swing ends in B_WAIT, which ignores them.
    swing = [go("B_HIT", "bSwing", blend=.03), go("B_BUNT.GO_FOR_IT", "tBuntHit", blend=.05)]
    ready = [*swing, go("B_BUNT", "bBunt"), go("B_HIT_CANCEL", "bHitCancel", blend=.1)]
    return group(
        "BATTER", None,
        group("B_HIT_WAIT", "PlayerBatterStateHitWait",
              loop("HIT_WAIT", "B_wait", *swing, go("B_BUNT", "bBunt", blend=.08), go("B_READY", "bReady", blend=.15), clip=f"{side}wait", playBlend=.25)),
        group("B_WAIT", "PlayerBatterStateWait",
              loop("WAIT", "B_wait", go("HIT_WAIT", "!bSwing", "!bBunt", "!bReady"), clip=f"{side}wait")),
        group("B_READY", "PlayerBatterStateReady",
              state("READY", "B_ready", .5, *ready, clip=f"{side}ready"),
              # A batter who has already decided to swing turns his hips first.
              state("OPEN", "B_hit", .1, *ready, cut=(0, .024), playBlend=.04)),
        group("B_HIT_CANCEL", "PlayerBatterStateHitCancel",
              *(state(f"CANCEL_{n}", "B_relax", .9, then("B_WAIT")) for n in (1, 2)), entries=by("nHitCancelType", {2: "CANCEL_2"})),
        group("B_HIT", "PlayerBatterStateHit",
              *(state(f"HIT{place}", f"B_hit{place}", SWING, go("B_SWING", at=AFTER_CONTACT, blend=.1), clip=None if place else f"{side}hit", blow=CONTACT)
                for place in PLACES.values()),
              entries=[*aims(side == "B_L_")]),
        swings(), bunts(side == "B_L_"))


def aims(left):
    """The transitions to the swing that meets the ball. They are tried in order, so the highest and the farthest come first."""
    for (height, reach), place in reversed([*zip(itertools.product(HEIGHTS, REACHES), PLACES.values())]):
        yield go(f"HIT{place}", f"HIT Blend Y > {height}", f"HIT Blend X < {-reach}" if left else f"HIT Blend X > {reach}")


def swings():
    def follow_through(name):
        return state(name, "B_whiff" if "HUT" in name or "OUT" in name else "B_foul", 1.5, then("B_WAIT", blend=.2))

    def into_run(name, length):
        return state(name, "B_hit", length, *STARTS, then("R_RUN.BURST"), cut=(AFTER_CONTACT, AFTER_CONTACT + length / SWING))

    misses = {10: "HUT_SWING_N", 13: "HUTSWING_TOP", 14: "HUT_SWING_LEFT", 15: "HUT_SWING_RIGHT", 16: "HUT_SWING_DOWN", 17: "SWING_OUT_1",
              18: "SWING_OUT_2", 30: "HUT_SWING_TL", 31: "HUT_SWING_TR", 32: "HUT_SWING_BL", 33: "HUT_SWING_BR"}
    hits = {1: "NORMAL_SWING", 2: "POWER_SWING", 3: "FOUL_SWING", 4: "HOMERUN_SWING", 24: "HOMERUN_SWING_2"}
    derby = {5: "NORMAL_SWING", 6: "HOMERUN_SWING", 7: "HUT_SWING_1", 8: "HUT_SWING_2"}
    return group(
        "B_SWING", "PlayerBatterStateSwing",
        group("HUT_SWING", None, *map(follow_through, misses.values()), entries=by("nSwingType", misses)),
        group("HIT_SWING", None, into_run("NORMAL_SWING", .35), into_run("POWER_SWING", .45), follow_through("FOUL_SWING"),
              *(state(name, "B_admire", 2.2, then("WATCH", blend=.3)) for name in ("HOMERUN_SWING", "HOMERUN_SWING_2")),
              loop("WATCH", GAIT, *STARTS)),
        group("HRDERBY_SWING", None, *map(follow_through, derby.values())),
        entries=[go(f"HIT_SWING.{name}", f"nSwingType == {value}", "bHit") for value, name in hits.items()] +
        by("nSwingType", {value: f"HRDERBY_SWING.{name}" for value, name in derby.items()}))


def bunts(left):
    contact = BUNT_CONTACT / BUNT
    squared = [go("GO_FOR_IT", "tBuntHit", blend=.05), go("B_HIT", "bSwing", blend=.05), go("HIT_WAIT", "!bBunt", blend=.2)]
    results = {22: "SWING", 23: "FOUL", 20: "OUT"}
    return group(
        "B_BUNT", "PlayerBatterStateBunt",
        state("START", "bunt_start", .25, *squared, then("READY", blend=.05)),
        loop("READY", "bunt_wait", *squared),
        group("GO_FOR_IT", None,
              *(state(f"HIT{place}", f"bunt{place}", BUNT_CONTACT, *(then(name, f"nSwingType == {value}", blend=.1) for value, name in results.items()),
                      then("HUT_SWING", blend=.1), cut=(0, 1 if place else contact), blow=1) for place in PLACES.values()),
              entries=[*aims(left)]),
        state("SWING", "bunt", .25, *STARTS, then("R_RUN.BURST"), cut=(contact, 1)),
        *(state(name, "bunt_wait", .6, then("B_WAIT", blend=.4)) for name in ("FOUL", "HUT_SWING", "OUT")))


def running():
    arrivals = {1: "1B_HARD", 18: "1B_SAFE_SHORT", 20: "1B_Compete_END", 5: "Sliding_Head_First", 6: "Sliding_Bent_Leg",
                7: "Sliding_Base_Touch_HB", 8: "Sliding_Bent_Leg_HB", 9: "Sliding_Head_First_HB", 17: "Sliding_Bent_Leg_HB1B",
                11: "LEAD_RETURN_SLIDING", 14: "STAND_REACH_2B3B_2", 16: "STAND_REACH_HB"}
    arrive = go("R_REACH", "bMoveComplete", blend=.1)
    slow_down = [go("R_RUN.RUN_SLOW", "tSlowMove"), go("R_RUN.WALK", "tWalkMove")]
    lead = [go("R_LEAD", "tLeadReturn")]
    return group(
        "RUNNER", None,
        group("R_WAIT", "PlayerRunnerStateWait",
              loop("WAIT", GAIT, *slow_down, *lead, go("TAKE_LEAD", "bStealReady", blend=0)),
              state("TAKE_LEAD", "take_lead", 1.15, *slow_down, *lead, go("WAIT", "!bStealReady", blend=.3), then("READY")),
              loop("READY", "lead", *slow_down, *lead, go("WAIT", "!bStealReady", blend=.3), go("STEP", f"{SPEED} > .6")),
              loop("STEP", GAIT, *slow_down, *lead, go("WAIT", "!bStealReady"), go("READY", f"{SPEED} < .3", blend=.3))),
        group("R_LEAD", "PlayerRunnerStateLead", *(state(name, GAIT, .5, then("R_WAIT.READY")) for name in ("LEAD_BACK", "LEAD_ADD")),
              entries=by("nLeadReturnType", {1: "LEAD_ADD"})),
        group("R_RUN", "PlayerRunnerStateRun",
              loop("RUN_FAST", GAIT, arrive),
              state("RUN_CAST", GAIT, .2, arrive, then("RUN_FAST")), state("BURST", "burst", .3, arrive, then("RUN_FAST", blend=.1)),
              loop("RUN_SLOW", GAIT), loop("WALK", GAIT, *slow_down),
              state("RUN_STOP", "run_stop", .6, then("R_run_stop_ready", blend=.25), playBlend=.1),
              state("RUN_STOP_RETURN", "run_stop", .6, then("WALK"), playBlend=.1),
              loop("R_run_stop_ready", "lead", go("WALK", f"{SPEED} > 1.5"), *slow_down),
              *(node for bases in ("1B2B", "3B") for node in (
                  state(f"TAGUP_RUN_STOP_{bases}", GAIT, .2, then(f"TAGUP_READY_{bases}", blend=.25)),
                  loop(f"TAGUP_READY_{bases}", "lead", go(f"TAGUP_CANCEL_{bases}", "bTagupCancel"), *slow_down),
                  state(f"TAGUP_CANCEL_{bases}", GAIT, .3, then("R_WAIT"))))),
        # The next state turns the model round in the same frame in which this clip ends, so there is no blend.
        group("R_TURN", "PlayerRunnerStateTurn",
              *(state(name, "reverse", .5, then("R_RUN.RUN_CAST", blend=0), speed=1.25, mirrored=name == "TURN_RIGHT")
                for name in ("TURN_LEFT", "TURN_RIGHT"))),
        group("R_REACH", "PlayerRunnerStateReach", *standing_arrivals(), *arrivals_at_first(), *slides(), *lead_returns(),
              state("APPLAUD_HIT", "clap", 1.3, *slow_down, go("IDLE", "bOut"), then("IDLE")),
              group("IDLE", "PlayerRunnerStateReachIdle", *(loop(f"IDLE_{n}", GAIT, *slow_down) for n in (1, 2, 3)),
                    entries=by("Value_1", {2: "IDLE_2", 3: "IDLE_3"})),
              entries=by("nReachType", arrivals)),
        transitions=[go("R_TURN", "tTurn", blend=.08), *STARTS])


def standing_arrivals():
    idle = then("IDLE", blend=.25)
    return [
        loop("STAND_REACH_2B3B_1", GAIT, go("STAND_REACH_2B3B_1_END", f"{SPEED} < 5.5", blend=.06)),
        state("STAND_REACH_2B3B_1_END", "pull_up", .7, APPLAUD, idle, playBlend=.08),
        state("STAND_REACH_2B3B_2", "pull_up", .7, then("STAND_REACH_2B3B_2_END"), playBlend=.08),
        state("STAND_REACH_2B3B_2_END", GAIT, .2, APPLAUD, idle),
        state("OVERRUN_RETURN_LONG_END", GAIT, .2, APPLAUD, idle),
        state("STAND_REACH_HB", "ease_up", 1.2, then("R_RUN.WALK"), playBlend=.1)]


def arrivals_at_first():
    # A runner who is out goes to the dugout when he leaves the state STAND_REACH_2B3B_2_END.
    def walk_back(name):
        return loop(name, "walk", go("STAND_REACH_2B3B_2_END", "bOut", blend=.25), go("IDLE", at=3.5, blend=.3))

    return [
        # A batter who is out runs on to first, unless his ball was caught. The game sets Value_1 when he stops.
        state("1B_OUT", "sprint", 3, go("1B_CAUGHT", "Value_1 == 1"), go("1B_OUT_END", "Value_1 == 2"), then("R_RUN.WALK", blend=.25), playBlend=.09),
        state("1B_CAUGHT", "ease_up", 1.2, then("R_RUN.WALK")), state("1B_OUT_END", "run_through", 1.8, then("R_RUN.WALK")),
        state("1B_SAFE_SHORT", "run_through", 1.8, then("1B_FINISH_END_RETURN", blend=.2), playBlend=.1),
        state("1B_SAFE_LONG", "pull_up", .7, then("OVERRUN_RETURN_LONG_END"), playBlend=.08),
        walk_back("1B_FINISH_END_RETURN"),
        state("1B_HARD", GAIT, .2, then("1B_SAFE_SHORT", blend=.1)),
        state("1B_HARD_END", "ease_up", 1.2, then("STAND_REACH_2B3B_2_END")),
        state("1B_Compete_END", GAIT, .2, then("1B_SAFE_SHORT", blend=.1)),
        walk_back("1B_Compete_Return"),
        state("1B_Compete_Return_End", GAIT, .2, then("IDLE"))]


def slides():
    def slide(name, motion, length, safe, out):
        """`safe` and `out` name the state that follows when the runner is on his feet again."""
        return group(name, None,
                     state("SLIDING", motion, length, then("SLIDING_OUT", "bOut", STOPPED, blend=.05), then("SLIDING_SAFE", STOPPED, blend=.05),
                           go("SLIDING_SAFE", at=2)),
                     state("SLIDING_SAFE", f"{motion}_up", 1, *[APPLAUD] * (safe == "IDLE"), then(safe)), state("SLIDING_OUT", f"{motion}_up", 1.1, then(out)))

    head, feet, leave = ("slide_head", .7), ("slide_feet", .5), "R_RUN.WALK"
    return [slide("Sliding_Head_First", *head, "IDLE", leave), slide("Sliding_Bent_Leg", *feet, "IDLE", leave),
            slide("Sliding_Head_First_HB", *head, leave, "IDLE"), slide("Sliding_Base_Touch_HB", *head, leave, "IDLE"),
            slide("Sliding_Bent_Leg_HB", *feet, leave, "IDLE"), slide("Sliding_Bent_Leg_HB1B", *feet, leave, "IDLE")]


def lead_returns():
    # The runner faces the mound, with his base on his left. From a short lead the game does not move him, so the clip
    # does. The camera cuts to a pick-off throw, perhaps while he is still taking his lead, so nothing is blended.
    steps_back = 3.1
    return [
        loop("R_lead_return_ac", GAIT, go("IDLE", "bMoveComplete"), playBlend=.12),
        state("LEAD_RETURN_STAND", "run", .45, then("LEAD_RETURN_STAND_END"), cut=(0, .75), stage=stage(facing=-90)),
        loop("LEAD_RETURN_STAND_END", "stand", stage=stage(x=-steps_back)),
        state("LEAD_RETURN_SLIDING", "slide_head", .55, then("LEAD_RETURN_SLIDING_OUT", "bOut", blend=.05),
              then("LEAD_RETURN_SLIDING_SAFE", blend=.05)),
        *(state(f"LEAD_RETURN_SLIDING_{result}", "slide_head_up", 1, then("IDLE")) for result in ("SAFE", "OUT"))]


def trot(name, heading, bend, length, *transitions, until=.5, motion="jog"):
    """Jogs along an arc to the left. At the fraction `until` of the way, the player is at the model's place and looks
    in the direction `heading`."""
    x = z = 0
    for step in range(20):
        facing = radians(heading + bend * until * (step + .5) / 20)
        x, z = x - sin(facing) * JOG_SPEED * length * until / 20, z - cos(facing) * JOG_SPEED * length * until / 20
    strides = round(length / .7)
    return loop(name, motion, *(dict(way, at=strides) for way in transitions), length=length / strides,
                stage=stage(x, z, heading + bend * until, -bend / length))


def home_run():
    def base(number, heading, target, *names):
        gestures = {1: ("jog_fist", "jog_point"), 2: ("jog", "jog_point"), 3: ("jog", "jog", "jog", "jog_fist")}[number]
        return group(f"{number}B", f"PlayerBatterStateHR{number}B",
                     *(trot(f"HR_{number}B_{name}", heading, 70, 1.5, go(target, blend=0), motion=motion)
                       for name, motion in zip(names, itertools.cycle(gestures))),
                     entries=by(DETAIL, {n: f"HR_{number}B_{name}" for n, name in enumerate(names, 1)}))

    solo = ["NORMAL_1", "NORMAL_2", "NORMAL_3", "TURN_AROUND_1", "TURN_AROUND_2"]
    greeted = ["WITH_NEXT", "WITH_PREV_1", "WITH_PREV_2"]
    arrivals = {f"HR_HB_SOLO_{name}": "POINT_UP" for name in solo} | {f"HR_HB_MULTI_{name}": "HIGH_FIVE" for name in greeted}
    return group(
        "B_HR", "PlayerBatterStateHR",
        base(1, 0, "B_HR.2B", "NORMAL_1", "NORMAL_2", "WITH_COACH"),
        base(2, -90, "B_HR.3B", "NORMAL_1", "NORMAL_2"),
        base(3, 180, "B_HR.HB", "NORMAL", "WITH_COACH_1", "WITH_COACH_2", "TURN_AROUND"),
        group("HB", "PlayerBatterStateHRHB",
              *(trot(name, 135, 0, 1.5, go(end, blend=.2), until=1) for name, end in arrivals.items()),
              state("POINT_UP", "point_up", 1.5, then("SALUTE", blend=.2), stage=stage(facing=135)),
              state("HIGH_FIVE", "high_five", 1, then("EXULT", blend=.3), stage=stage(facing=225), cut=(0, .83)),
              state("SALUTE", "salute", 1.8, then("LINGER"), stage=stage(facing=135)),
              state("EXULT", "fist_pump", .95, then("SALUTE", blend=.3), stage=stage(facing=135), cut=(0, .73)),
              state("LINGER", "stand", 1.2, then("SITUATION.STAND", blend=.4), stage=stage(facing=135)),
              entries=by(DETAIL, dict(enumerate(arrivals, 1)))),
        settings=dict(useCoach=0))


def ceremony(name, behaviour, clip, hero_time):
    """Six team-mates in a ring around the hero, which is open towards the camera."""
    done = "SITUATION.STAND"
    mates = [loop(f"{clip}_{n}p", "cheer", go(done, at=12), length=.82 + .05 * (n * 3 % 7),
                  stage=stage(1.5 * sin(radians(angle)), 1.5 * cos(radians(angle)), angle + 180))
             for n, angle in enumerate((-20, 20, -62, 62, -105, 105), 1)]
    return group(name, behaviour, loop(clip, "cheer", go(done, at=hero_time), length=1, stage=stage(facing=180)), *mates,
                 entries=by(DETAIL, {n: mate["name"] for n, mate in enumerate(mates, 1)}))


def situations(at_bat):
    done = then("SITUATION.STAND", blend=.3)
    stretches = {n: f"STRETCH_{n}" for n in range(1, 16)}
    greeters = {1: "HB_NEXT_BATTER", 2: "HB_RUNNER_1", 3: "HB_RUNNER_2"}
    # Some team-mates stand behind the batter and the man who greets him, where they hide neither.
    onlookers = {4: (-1.1, -1.6), 5: (-1.8, -.85), 6: (-2.9, .3)}
    steals = {n: f"STEAL_{n}" for n in (1, 2, 3)}
    # The man who greets the batter stands beside the line from third base, along which the camera looks.
    greeter = stage(-.7, -.7, 45)
    take_base = [state("TURN", "turn_steps", .4, then("TAKE_BASE", blend=.3)),
                 loop("TAKE_BASE", "jog", go("SITUATION.STAND", at=10, blend=0), stage=stage())]
    types = {1: "B_ADMISSION", 2: "B_BB", 3: "B_HBP", 4: "B_HR", 5: "B_SO", 6: "WALKOFF_HIT", 7: "WALKOFF_RUN", 8: "WALKOFF_HOMERUN",
             10: "R_HR", 11: "B_WORKOFF", 13: "R_STEAL"}
    return group(
        "SITUATION", None,
        loop("STAND", GAIT, *STARTS),
        at_bat(group("B_ADMISSION", "PlayerBatterStateAdmission",
                     *(state(name, f"B_warmup_{1 + n % 2}", 2.8, then("HIT_WAIT")) for n, name in stretches.items()), entries=by(DETAIL, stretches))),
        group("B_BB", "PlayerBatterStateBB", at_bat(state("BB_1", "B_relax", .6, then("TURN", blend=.25))), *take_base),
        group("B_HBP", "PlayerBatterStateHBP", at_bat(state("HBP_1", "B_flinch", 1, then("TURN", blend=.25), cut=(0, .67))), *take_base),
        group("B_SO", "PlayerBatterStateSO", at_bat(state("SO_1", "B_struck_out", 3.5, done)),
              at_bat(state("LOWER_BAT", "B_lower_bat", .55, then("SO_1", blend=.3))), entries=by(DETAIL, {2: "LOWER_BAT"})),
        group("B_WORKOFF", "PlayerBatterStateWorkOff", state("WORKOFF_1", "fist_pump", 1.3, done)),
        home_run(),
        ceremony("WALKOFF_HIT", "PlayerBatterStateWalkOff_HIT", "R_good_bye_hit_ceremony", 1.4),
        ceremony("WALKOFF_RUN", "PlayerBatterStateWalkOff_RUN", "R_good_bye_homerun_ceremony", 12),
        group("WALKOFF_HOMERUN", "PlayerBatterStateWalkOff_HOMERUN",
              trot("BASE_1", 0, 70, 1.5, go("BASE_2", blend=0), motion="jog_fist"),
              trot("BASE_2", -90, 70, 1.5, go("BASE_3", blend=0), motion="jog_point"),
              trot("BASE_3", 180, 70, 2.2, go("SITUATION.STAND", blend=0), until=.3)),
        group("R_HR", "PlayerRunnerStateHR",
              *(state(name, "clap", 1.5, then("HIGH_FIVE"), stage=greeter) for name in greeters.values()),
              state("HIGH_FIVE", "high_five", 1.2, then("LINGER", blend=.3), stage=greeter), loop("LINGER", "clap", stage=greeter),
              *(loop(f"HB_ONLOOKER_{n - 3}", ("cheer", "clap")[n % 2], stage=stage(x, z, degrees(atan2(-x, -z)))) for n, (x, z) in onlookers.items()),
              entries=by(DETAIL, greeters | {n: f"HB_ONLOOKER_{n - 3}" for n in onlookers})),
        group("R_STEAL", "PlayerRunnerStateSteal",
              *(state(name, ("clap", "fist_pump", "point_up")[n - 1], 1.3, *STARTS, then("R_WAIT.WAIT")) for n, name in steals.items()), entries=by(DETAIL, steals)),
        entries=by("nSituationType", types))


def attacker(left):
    at_bat = mirrored if left else lambda node: node
    # A scene begins when the camera cuts to it, so the old pose does not blend in; only a walk, a hit by pitch and a
    # strikeout go on from it.
    root = group("ATTACKER", None, at_bat(batting("B_L_" if left else "B_")), running(), situations(at_bat),
                 transitions=[go("SITUATION", "tSituation", f"nSituationType == {value}", jump=True, blend=blend) for value, blend in ((2, .25), (3, .06), (5, .25))] +
                 [go("SITUATION", "tSituation", jump=True, blend=0)])
    return controller(root, "HIT_WAIT", **PARAMETERS)

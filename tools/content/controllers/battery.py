"""The motions of pitcher and catcher until the ball is in play: a part of the fielders' controller (see plan.py)."""
from math import cos, radians, sin

from .plan import GAIT, by, go, group, loop, mirrored_by, stage, state, then

TYPE, DETAIL = "nCommonType", "nCommonDetailType"
FIELD = "DEFENCER.WAIT"
# The direction of the catcher's dugout in degrees, as he faces the field: 1 is the dugout by first base, 2 the one by
# third.
DUGOUTS = {1: 115, 2: -115}


def pitcher():
    deliver = [go("P_THROW", "bPitcherThrow", blend=.1)]
    field = [go("P_DEFENCE", "bHit", blend=.2), go("P_DEFENCE", "bPitcherDefense", blend=.2)]
    # A clip with the name of its state, so that a pitcher's own motions can replace it.
    def own(name, *arguments, kind=state, **options):
        return kind(name, name, *arguments, clip=name, **options)

    derby = [node for hand in ("P_", "P_L_") for node in (
        state(f"{hand}homerun_derby_throw", "P_throw_1", 1.1, then(f"{hand}homerun_derby_throw_end", blend=0)),
        state(f"{hand}homerun_derby_throw_end", "P_throw_end", 1, then("P_RETURN")))]
    return mirrored_by("LeftHand", group(
        "PITCHER", None,
        group("P_WAIT", "PlayerPitcherStateWait", *(own(f"P_wait_{n}", *deliver, kind=loop) for n in (1, 2)),
              entries=by("nPitcherThrowType", {2: "P_wait_2"})),
        group("P_THROW", "PlayerPitcherStateThrow",
              own("P_throw_1", 1.1, then("P_throw_end", blend=0), committed=True),
              own("P_throw_2", 1.6, then("P_throw_end", blend=0), committed=True),
              own("P_throw_end", 1, *(dict(way, at=1) for way in field), then("P_RETURN")), *derby,
              entries=[go("P_L_homerun_derby_throw", "bHomerunDerbyMode", "LeftHand"), go("P_homerun_derby_throw", "bHomerunDerbyMode"),
                       *by("nPitcherThrowType", {2: "P_throw_2"})]),
        group("P_RETURN", "PlayerPitcherStateReturn", own("P_return", 1.6, *field, then("FACE_HOME", "AwaitsBall", blend=.35), then("P_WAIT", blend=.35)),
              loop("FACE_HOME", "P_wait_2", *field, go("P_WAIT", "!AwaitsBall", blend=.35), clip="P_wait_2")),
        pick_offs(),
        group("P_DEFENCE", "PlayerPitcherStateDefense", loop("WATCH", GAIT, go("LOOK", "StartPitcherLookHitBall")),
              state("LOOK", "turn_steps", .5, then("WATCH"))),
        pitcher_situations(deliver)))


def pick_offs():
    # The model faces home until the pitcher has released the ball, so the clip has to turn him to the base.
    bases = {1: -93, 2: 180, 3: 93}
    holds = [state(f"{hand}hold_{base}b", "throw_AC", .36, then("FOLLOW_THROUGH", blend=0), stage=stage(facing=facing), committed=True)
             for hand in ("P_", "P_L_") for base, facing in bases.items()]
    return group("P_HOLD", "PlayerPitcherStateHold", *holds, state("FOLLOW_THROUGH", "throw_END", .7, then(FIELD, blend=.25)),
                 entries=[go(f"P_L_hold_{base}b", f"{TYPE} == {base}", "LeftHand") for base in bases] +
                 by(TYPE, {base: f"P_hold_{base}b" for base in bases}))


def pitcher_situations(deliver):
    # bPitcherThrow stays set after a pitch, so only scenes before a pitch may lead back to the rubber.
    def before_pitch(name, motion, length):
        return state(name, motion, length, *deliver, then("P_WAIT", blend=.4))

    return group(
        "P_SITUATION", "PlayerPitcherStateSituation",
        loop("STAND", GAIT),
        before_pitch("ADMISSION", "rest_glove", 2), before_pitch("TIRED", "rest_knees", 2.8),
        state("STRIKEOUT", "fist_pump", 1.3, then("NEXT_ONE", blend=.3)), state("STRIKEOUT_CALM", "rest_glove", 1.2, then("NEXT_ONE", blend=.3)),
        state("NEXT_ONE", "set_cap", 2.6, then("STAND", blend=.3)),
        loop("DEJECTED", "dejected"), loop("WIN", "cheer"),
        entries=[go("STRIKEOUT_CALM", f"{TYPE} == 3", f"{DETAIL} == 1"),
                 *by(TYPE, {1: "ADMISSION", 2: "ADMISSION", 3: "STRIKEOUT", 4: "WIN", 5: "TIRED", 6: "DEJECTED", 7: "WIN", 8: "DEJECTED"})])


def catcher():
    beyond = {1: 10, 2: 11, 3: 12, 4: 13, 6: 14, 7: 15, 8: 16, 9: 17}
    rise = go("C_DEFENCE", "bHit", blend=.1)

    def catch(area):
        return state(f"HD_catch{area}_de", f"HD_catch{area}", 1.1, rise, go("C_RETURN", "bCatcherCatchEnd", at=.35, blend=.2))

    def catches(area):
        wide = [beyond[area]] if area in beyond else []
        return group(f"CATCH_TYPE {area}", None, *map(catch, [area, *wide]), entries=by(DETAIL, {n: f"HD_catch{n}_de" for n in wide}))

    return group(
        "CATCHER", None,
        group("C_WAIT", "PlayerCatcherStateWait", loop("HD_wait", "HD_wait", rise, go("C_CATCH", "bCatcherCatch", blend=.08), playBlend=.3)),
        group("C_CATCH", "PlayerCatcherStateCatch", *map(catches, range(1, 10)), entries=by(TYPE, {n: f"CATCH_TYPE {n}" for n in range(1, 10)})),
        returns(),
        group("C_DEFENCE", "PlayerCatcherDefense", state("RISE", "HD_rise", .45, then(FIELD, blend=.25)),
              # The catcher first gets up and finds his grip, so the ball takes two seconds from his mitt to the base.
              state("STEAL", "HD_rise", .55, then("CATCH_END.THROW_READY"), committed=True)),
        catcher_situations())


def returns():
    back = then("C_WAIT", blend=.45)
    # For each area in which the catcher has taken the pitch, numbered as in AREAS of motions/catching.py: the motion
    # with which he throws the ball back.
    transfers = {1: 1, 10: 1, 11: 1, 12: 1, 15: 15, 16: 16, 17: 17}
    around_the_horn = {100: (1, 45), 101: (2, 0), 102: (3, -45)}
    return group(
        "C_RETURN", "PlayerCatcherStateReturn",
        # The catcher throws while he gets up; otherwise the ball would not be back before the next pitch.
        state("RISE", "HD_rise", .2, *(then(f"HD_STRIKEOUT_THROW_{base}_AC", f"{DETAIL} == {code}") for code, (base, _) in around_the_horn.items()),
              *(then(f"HD_throw_{area}", f"{DETAIL} == {area}", blend=.12) for area in transfers), then("HD_throw_1", blend=.12), cut=(0, .6)),
        *(state(f"HD_throw_{area}", "lob_AC", .3, then(f"HD_return_{end}", blend=0), cut=(.2, 1)) for area, end in transfers.items()),
        *(state(f"HD_return_{end}", "HD_return", .75, back) for end in sorted(set(transfers.values()))),
        # He throws without a long step, which would take him in front of the batter, whom the camera shows.
        *(node for base, facing in around_the_horn.values() for node in (
            state(f"HD_STRIKEOUT_THROW_{base}_AC", "lob_AC", .4, then(f"HD_STRIKEOUT_THROW_{base}_END", blend=.05), stage=stage(facing=facing)),
            state(f"HD_STRIKEOUT_THROW_{base}_END", "lob_END", .7, then(FIELD, blend=.4),
                  stage=stage(.2 * sin(radians(facing)), .2 * cos(radians(facing)), facing)))))


def catcher_situations():
    crouch = then("C_WAIT.HD_wait", blend=.45)
    return group(
        "C_SITUATION", None,
        state("REST", "rest_glove", 2, crouch),
        loop("VISIT", "stand", stage=stage(1.2, .4, -108)),
        loop("WIN", "cheer", stage=stage(1.2, .2, -60)),
        loop("WALK_SIGN", "target", go("WALK_CATCH", "bCatcherCatch"), stage=stage()),
        state("WALK_CATCH", "chest_AC", .6, then("WALK_HOLD")), loop("WALK_HOLD", "hold"),
        # The catcher shows the umpire the pitch, and leaves when the batter has finished his swing.
        group("C_SO", "PlayerCatcherSituationSO",
              state("SHOW", "HD_catch5", .6, then("STAND_UP", blend=.1), cut=(.55, .75)),
              state("STAND_UP", "HD_rise", .6, then("KEEP_BALL")),
              state("KEEP_BALL", "hold", .8, then("LEAVE_2", f"{DETAIL} == 2", blend=.35), then("LEAVE_1", blend=.35)),
              *(loop(f"LEAVE_{side}", "jog", stage=stage(facing=facing)) for side, facing in DUGOUTS.items())),
        entries=by(TYPE, {1: "WIN", 2: "VISIT", 3: "C_SO", 5: "WALK_SIGN", 6: "WIN"}))

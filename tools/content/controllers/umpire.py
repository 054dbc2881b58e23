"""The controller that decides which motion an umpire shows (see plan.py)."""
from .plan import controller, go, group, loop, state, then

PARAMETERS = dict(Bool="bMoveComplete, bThrow, bLeft",
                  Trigger="tSO, tStrike, tBall, tFoul, tHit, tOut_Normal, tOut_Dynamic, tSafe_Normal, tSafe_Dynamic, tMove")
# For each trigger, the motion and its seconds. The calls of a close play are quicker.
CALLS = dict(tSO=("J_strikeout", 1.6), tStrike=("J_strike", 1.2), tFoul=("J_foul", 1.2), tOut_Normal=("J_out", 1.3), tOut_Dynamic=("J_strikeout", 1.3),
             tSafe_Normal=("J_safe", 1.3), tSafe_Dynamic=("J_safe", .9))


def umpire(at_plate):
    who = "CH" if at_plate else "JD"
    # bThrow stays set until the next pitch, so after a call the umpire waits in a state of his own.
    done = f"{who}_watch"
    process = group("Process", "JudgeStateMachineBase",
                    loop(f"{who}_basic", "J_stand", go(f"{who}_set", "bThrow", blend=.4), playBlend=.3),
                    loop(f"{who}_set", "J_crouch" if at_plate else "J_set", go(f"{who}_basic", "!bThrow", blend=.4)),
                    loop(done, "J_stand"),
                    *(state(f"{who}_{trigger[1:]}", *call, then(done, blend=.25)) for trigger, call in CALLS.items()),
                    transitions=[go(f"{who}_{trigger[1:]}", trigger, blend=.2) for trigger in CALLS] +
                    [go(done, trigger, blend=.45) for trigger in ("tBall", "tHit", "tMove")])
    return controller(group("JUDGEMENT", None, process), f"{who}_basic", **PARAMETERS)

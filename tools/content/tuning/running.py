"""The running constants, in the order of AIRunnerConstType. Best and worst are the fastest and the slowest runner. Seconds,
metres, and chances in per cent; a pace is the seconds for 100 metres."""
from table_file import constants

CONSTANTS = dict(
    # The pace of the fastest and of the slowest runner, changed by a curve. Most players are near the middle.
    BestBaseRun100MeterTime=10.2, WorstBaseRun100MeterTime=17.4,
    # This many metres before the next base the runner decides whether to run on from it.
    NextBaseRunJudgment=9,
    # A runner tags up if the ball is caught at least this far from the base ahead; TAGUP_..._OFFSET is added.
    BestNextBaseRunJudgmentRange=55, WorstNextBaseRunJudgmentRange=80,
    # A runner dives back if the ball is nearer to his base than this.
    HeadFirstSliding=14,
    # How much the speed stat counts on each leg of a run, for the batter ("_B") and for a runner: more when he is
    # already at full speed. The computer also uses these values to judge whether he reaches the next base. So those of
    # the second leg decide how often a batter tries for a triple, and a runner on first for home on a double.
    RunnerSpeedRevision1_B=1.1, RunnerSpeedRevision2_B=1.72, RunnerSpeedRevision3_B=1.72, RunnerSpeedRevision4_B=1.5,
    RunnerSpeedRevision1=1.03, RunnerSpeedRevision2=1.3, RunnerSpeedRevision3=1.8, RunnerSpeedRevision4=1.35,
    # The game does not use these three.
    LeadOff_Repeat_Max=2, Best_LeadOff_Step_Length=0.6, Worst_LeadOff_Step_Length=0.4,
    # The pace, in seconds for 100 metres, by which a runner judges how far he can lead off.
    Best_LeadOff_Return_Speed=11.5, Worst_LeadOff_Return_Speed=14.5,
    # The game does not use these two.
    LeadOff_Return_Delay_Time_Min=0.1, LeadOff_Return_Delay_Time_Max=0.3,
    # From second to third a runner needs a deeper fly than from third to home, because a run is worth more than a base.
    TAGUP_2_3_OFFSET=16, TAGUP_3_H_OFFSET=5,
    # While a fly is in the air, a runner goes this share of the way: the farther away it comes down, the more.
    Halfway_FlyBall_Range_Min=35, Halfway_FlyBall_Range_Max=80,
    Halfway_Distance_near=0.12, Halfway_Distance_normal=0.28, Halfway_Distance_far=0.4,
    # How far from the next base the runner may be, in metres, for the user's order to advance or to return. So he can
    # be sent on at any time, and called back until just before the base.
    Advance_Input_Length=28, Return_Input_Length=6,
    # How often, in per cent, a runner who is not forced goes on a ground ball, if he would be safe.
    Non_Force_Run_Max=95, Non_Force_Run_Min=70,
    # Seconds by which a runner may be late and still try for another base.
    ADVANCE_Run_Max=0.3, ADVANCE_Run_Min=0,
    # The game does not use these two.
    BACK_Run_Max=0.2, BACK_Run_Min=0.4,
    # A steal counts as close if the runner arrives within this many seconds of the throw.
    STEAL_SUCCESS_PROTAGE=0.5,
    # The lead in metres: as far as the runner can get back while a pick-off throw is on its way, times how daring he is
    # (RETURN_RATE), plus a random length between the "DECREASE" values.
    LEAD_DEFAULT_DISTANCE=3,
    LEAD_DECREASE_BEST_MAX=0.5, LEAD_DECREASE_BEST_MIN=-0.1, LEAD_DECREASE_WORST_MAX=0.3, LEAD_DECREASE_WORST_MIN=-0.4,
    LEAD_RETURN_RATE_BEST=0.36, LEAD_RETURN_RATE_WORST=0.34, LEAD_TAGMOTION_TIME=0.1, LEAD_MAXIMUM_DISTANCE=5,
    # Seconds that the curve round a base costs the runner.
    USE_OVERRUN_PATH_OFFSET=0.15,
)


def tables():
    return {"AIRunnerConstTBL": constants(CONSTANTS)}

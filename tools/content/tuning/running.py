"""The running constants, in the order of AIRunnerConstType. Best and worst are the fastest and the slowest runner. Seconds,
metres, and chances in per cent; a pace is the seconds for 100 metres."""
from table_file import constants

CONSTANTS = dict(
    # His pace, which a curve of his speed bends. A regular of the league lies near the middle.
    BestBaseRun100MeterTime=10.2, WorstBaseRun100MeterTime=17.4,
    # So near the next base he decides whether to go on from it.
    NextBaseRunJudgment=9,
    # He tags up when the ball is caught at least so far from the base ahead; TAGUP_..._OFFSET comes on top.
    BestNextBaseRunJudgmentRange=55, WorstNextBaseRunJudgmentRange=80,
    # With the ball nearer than this to his base he dives back.
    HeadFirstSliding=14,
    # What his speed is worth on each leg of his run, for the batter ("_B") and for a runner: more once he is in full stride.
    # The computer also reckons by them whether he makes the next base, so the second figures decide how often a batter
    # tries for three bases, and a man on first for home on a double.
    RunnerSpeedRevision1_B=1.1, RunnerSpeedRevision2_B=1.72, RunnerSpeedRevision3_B=1.72, RunnerSpeedRevision4_B=1.5,
    RunnerSpeedRevision1=1.03, RunnerSpeedRevision2=1.3, RunnerSpeedRevision3=1.8, RunnerSpeedRevision4=1.35,
    # Nothing reads these three.
    LeadOff_Repeat_Max=2, Best_LeadOff_Step_Length=0.6, Worst_LeadOff_Step_Length=0.4,
    # The pace by which he reckons how far he can lead off.
    Best_LeadOff_Return_Speed=11.5, Worst_LeadOff_Return_Speed=14.5,
    # Nor these two.
    LeadOff_Return_Delay_Time_Min=0.1, LeadOff_Return_Delay_Time_Max=0.3,
    # From second to third it takes a deeper fly, for a run is worth more than a base.
    TAGUP_2_3_OFFSET=16, TAGUP_3_H_OFFSET=5,
    # While a fly is in the air he goes this share of the way, the more the farther from him it comes down.
    Halfway_FlyBall_Range_Min=35, Halfway_FlyBall_Range_Max=80,
    Halfway_Distance_near=0.12, Halfway_Distance_normal=0.28, Halfway_Distance_far=0.4,
    # A user's order to go on is taken all the way to the next base; his order to return until just before it.
    Advance_Input_Length=28, Return_Input_Length=6,
    # How often a runner who is not forced, and would be safe, goes on a ground ball.
    Non_Force_Run_Max=95, Non_Force_Run_Min=70,
    # By how much he may be late and still tries for another base.
    ADVANCE_Run_Max=0.3, ADVANCE_Run_Min=0,
    # Nor these.
    BACK_Run_Max=0.2, BACK_Run_Min=0.4,
    # Within this of the throw a steal counts as close.
    STEAL_SUCCESS_PROTAGE=0.5,
    # The lead: what he can make up while a pick-off throw is on its way, times his daring, give or take the "decrease".
    LEAD_DEFAULT_DISTANCE=3,
    LEAD_DECREASE_BEST_MAX=0.5, LEAD_DECREASE_BEST_MIN=-0.1, LEAD_DECREASE_WORST_MAX=0.3, LEAD_DECREASE_WORST_MIN=-0.4,
    LEAD_RETURN_RATE_BEST=0.36, LEAD_RETURN_RATE_WORST=0.34, LEAD_TAGMOTION_TIME=0.1, LEAD_MAXIMUM_DISTANCE=5,
    # What the curve round a base costs him.
    USE_OVERRUN_PATH_OFFSET=0.15,
)


def tables():
    return {"AIRunnerConstTBL": constants(CONSTANTS)}

"""How much a batted ball curves, and the swing for the fences of the home run contests, in the order of their keys. Degrees
up (LH) and to the right (LR), and the raw force off the bat."""
from table_file import constants

# Each ratio is reached at the angle or force of the same name; between them it changes evenly.
SLICE = dict(
    SLICE_BALL_BASE_ANGLE=9,
    # Line drives curve most.
    BATTING_LH_ANGLE_MAX=50, BATTING_LH_ANGLE_BASE=22, BATTING_LH_ANGLE_MIN=0,
    BATTING_LH_ANGLE_MAX_RATIO=0.6, BATTING_LH_ANGLE_BASE_RATIO=1, BATTING_LH_ANGLE_MIN_RATIO=0.3,
    # Down the lines a ball hooks or slices towards foul ground, to the opposite field more than when it is pulled.
    BATTING_PULL_ANGLE=-45, BATTING_LR_ANGLE_BASE=0, BATTING_PUSH_ANGLE=45,
    BATTING_PULL_ANGLE_RATIO=0.8, BATTING_LR_ANGLE_BASE_RATIO=0.1, BATTING_PUSH_ANGLE_RATIO=1.2,
    BATTING_SPEED_MAX=380, BATTING_SPEED_BASE=270, BATTING_SPEED_MIN=120,
    BATTING_SPEED_MAX_RATIO=0.7, BATTING_SPEED_BASE_RATIO=1, BATTING_SPEED_MIN_RATIO=0.5,
    # After which share of its flight it begins to.
    BATTING_ANGLE_POINT1_MAX_SPEED=200, BATTING_ANGLE_POINT1_MIN_SPEED=60, BATTING_ANGLE_POINT1_RATIO=0.5,
    BATTING_ANGLE_POINT2_MAX_SPEED=300, BATTING_ANGLE_POINT2_MIN_SPEED=200, BATTING_ANGLE_POINT2_RATIO=0.3,
    BATTING_ANGLE_POINT3_MAX_SPEED=600, BATTING_ANGLE_POINT3_MIN_SPEED=300, BATTING_ANGLE_POINT3_RATIO=0.4,
)

# Perfect timing draws a ball this far, as shares of 1, towards the best angle and force; bad timing leaves the angle as it is.
UPPERCUT = dict(
    LH_Degree=32, LH_Weight=0.95,
    # Towards the middle, where the stands are farthest but no ball is foul.
    LR_Scale=0.7,
    Power_Min=310, Power_Max=330, Power_Weight=0.65,
)


def tables():
    return {"SliceBattedBallTBL": constants(SLICE), "UppercutTBL": constants(UPPERCUT)}

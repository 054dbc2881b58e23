"""How much a batted ball curves, and the swing for the fences of the home run contests, in the order of their keys. Degrees
up (LH) and to the right (LR), and the raw force off the bat."""
from table_file import constants

# A ball curves by SLICE_BALL_BASE_ANGLE degrees, times a ratio for its angle up, one for its angle to the side and one
# for its force. Each X_RATIO holds at the angle or force X; between two of them the ratio changes evenly.
SLICE = dict(
    SLICE_BALL_BASE_ANGLE=9,
    # Line drives curve most.
    BATTING_LH_ANGLE_MAX=50, BATTING_LH_ANGLE_BASE=22, BATTING_LH_ANGLE_MIN=0,
    BATTING_LH_ANGLE_MAX_RATIO=0.6, BATTING_LH_ANGLE_BASE_RATIO=1, BATTING_LH_ANGLE_MIN_RATIO=0.3,
    # A ball near the lines curves towards foul ground, more so to the opposite field than to the pull side.
    BATTING_PULL_ANGLE=-45, BATTING_LR_ANGLE_BASE=0, BATTING_PUSH_ANGLE=45,
    BATTING_PULL_ANGLE_RATIO=0.8, BATTING_LR_ANGLE_BASE_RATIO=0.1, BATTING_PUSH_ANGLE_RATIO=1.2,
    BATTING_SPEED_MAX=380, BATTING_SPEED_BASE=270, BATTING_SPEED_MIN=120,
    BATTING_SPEED_MAX_RATIO=0.7, BATTING_SPEED_BASE_RATIO=1, BATTING_SPEED_MIN_RATIO=0.5,
    # The share of the flight after which the ball begins to curve: the first ratio at a force of 60, the second from
    # 200 to 300, and the third at 600. In between it changes evenly.
    BATTING_ANGLE_POINT1_MAX_SPEED=200, BATTING_ANGLE_POINT1_MIN_SPEED=60, BATTING_ANGLE_POINT1_RATIO=0.5,
    BATTING_ANGLE_POINT2_MAX_SPEED=300, BATTING_ANGLE_POINT2_MIN_SPEED=200, BATTING_ANGLE_POINT2_RATIO=0.3,
    BATTING_ANGLE_POINT3_MAX_SPEED=600, BATTING_ANGLE_POINT3_MIN_SPEED=300, BATTING_ANGLE_POINT3_RATIO=0.4,
)

# For the home run contests: how far perfect timing changes the ball towards the best angle and force, from 0 to 1. Bad
# timing leaves the angle as it is.
UPPERCUT = dict(
    LH_Degree=32, LH_Weight=0.95,
    # Turns the ball towards centre field, where the stands are farthest, but no ball is foul.
    LR_Scale=0.7,
    Power_Min=310, Power_Max=330, Power_Weight=0.65,
)


def tables():
    return {"SliceBattedBallTBL": constants(SLICE), "UppercutTBL": constants(UPPERCUT)}

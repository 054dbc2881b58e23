"""The fielding constants, in the order of AIDefenseConstantsType. Best and worst are the ends of the stat range, 1 to
150; a regular of the league stands near its middle. Seconds, metres, metres a second, and chances in per cent."""
from table_file import constants

CONSTANTS = dict(
    # The time from contact until a fielder has reached his full speed. As he speeds up evenly, half of it is lost. It is
    # multiplied by the level's factor in GlobalConst. "Non" is for a player out of his position. Outfielders are quicker
    # than in life, because a fly without drag is in the air for a shorter time.
    Best_Reaction_Time_Infielder=1.24, Worst_Reaction_Time_Infielder=2.14, Non_Reaction_Time_Infielder=2.5,
    Best_Reaction_Time_Outfielder=0.9, Worst_Reaction_Time_Outfielder=1.78, Non_Reaction_Time_Outfielder=2.4,
    Best_Run_100Meter_Time=11.0, Worst_Run_100Meter_Time=15.5,
    # The game does not use Non_Jump_Catch_Height.
    Best_Jump_Catch_Height=3.3, Worst_Jump_Catch_Height=2.7, Non_Jump_Catch_Height=2.6,
    Throw_Best_Speed=46, Throw_Worst_Speed=31,
    # The share of a fielder's throwing speed that is left for each kind of throw. The game does not use "Step",
    # "Normal" and "Toss", nor the distances.
    Step_Throw_Speed=1, Normal_Throw_Speed=1, Side_Throw_Speed=0.88, Turn_Throw_Speed=0.9, BaseJump_Throw_Speed=0.9,
    Knee_Throw_Speed=0.72, Toss_Throw_Speed=0.35, BaseJump_Throw_Distance=31, Knee_Throw_Distance=16, Toss_Throw_Distance=10,
    Non_Catcher_Reaction_Time=0.4,
    # Beyond this distance from the plate an infielder leaves the ball to the outfield.
    Infielder_Distance_Limit=52,
    # Within "Possible" metres a fielder catches the line drive; within "Try" he goes for it, but misses.
    LineDrive_Arrival_Time_Min=0.3, LineDrive_Arrival_Time_Max=0.7, LineDrive_Possible_Distance=1.3,
    LineDrive_Try_Distance=2.2,
    Bound_Catch_Possible_Distance=0.7, Bound_Catch_Try_Distance=1.5,
    Diving_Catch_Possible_Distance=1.6, Diving_Catch_Possible_Time=0.8, Diving_Catch_Possible_Height=1.0,
    Diving_Catch_Try_Distance=3.0, Diving_Catch_Try_Time=0.4, Diving_Catch_Try_Height=0.7,
    # Seconds by which a throw may come too late and is still tried.
    Throw_Defense_Offset_Min=0.15, Throw_Defense_Offset_Max=0.05,
    Throw_FirstBase_Offset=0.3, Throw_SecondBase_Offset=0, Throw_ThirdBase_Offset=0, Throw_HomeBase_Offset=0,
    # Seconds by which the first or third baseman must be earlier at a grounder to take it from his neighbour.
    First_Defense_Time=0.8, Third_Defense_Time=0,
    Best_Direct_Throw_Limit=85, Worst_Direct_Throw_Limit=55, Non_Direct_Throw_Limit=50,
    # A better fielder takes a better route: his running time is divided by this.
    Best_Run_Offset=1.08, Worst_Run_Offset=0.92, Non_Run_Offset=0.85,
    Default_Formation_ID=2, HomeRun_Formation_ID=1,
    BEST_JUMP_CATCH_TRY=4.0, WORST_JUMP_CATCH_TRY=3.4,
    # The game does not use the two "IN" values.
    BEST_DIVING_IN_CATCH_TRY=3.2, WORST_DIVING_IN_CATCH_TRY=2.4, BEST_DIVING_OUT_CATCH_TRY=3.2, WORST_DIVING_OUT_CATCH_TRY=2.4,
    # Chances of errors: a juggle, a fumble, a ball through the legs, a dropped fly, a wild throw. MIN is for the best
    # fielder. The game does not use "INFIELD_MUF".
    JUG_ERR_PROTAGE_MIN=0.2, JUG_ERR_PROTAGE_MAX=2.2, FUM_ERR_PROTAGE_MIN=0.4, FUM_ERR_PROTAGE_MAX=5.8,
    TUN_ERR_PROTAGE_MIN=0.1, TUN_ERR_PROTAGE_MAX=1.6, INFIELD_MUF_ERR_PROTAGE_MIN=0.1, INFIELD_MUF_ERR_PROTAGE_MAX=0.9,
    OUTFIELD_MUF_ERR_PROTAGE_MIN=0.1, OUTFIELD_MUF_ERR_PROTAGE_MAX=1.7,
    INFIELD_THR_ERR_PROTAGE_MIN=0.4, INFIELD_THR_ERR_PROTAGE_MAX=6.4,
    OUTFIELD_THR_ERR_PROTAGE_MIN=0.5, OUTFIELD_THR_ERR_PROTAGE_MAX=4.5,
    # A fumbled ball: its angle, how much of its force it loses in per cent, and the lowest force for each error.
    ERR_BOUNCE_DIGREE_MIN=-60, ERR_BOUNCE_DIGREE_MAX=60, ERR_BOUNCE_SPEED_MIN=86, ERR_BOUNCE_SPEED_MAX=93,
    ERR_BOUNCE_MINIMUM_SPEED_1=40, ERR_BOUNCE_MINIMUM_SPEED_2=110,
    # A ball off the wall. TIME_RATE says how long the fielder runs towards the wall, in per cent of the time in which
    # the ball gets there. At 100 or more the ball bounces back past him, which makes triples.
    FENCEPLAY_TOFENCE_TIME_RATE_MAX=126, FENCEPLAY_TOFENCE_TIME_RATE_MIN=100, FENCEPLAY_FENCEDISTANCE=12,
    FENCEPLAY_DELAY_MAX=0.35, FENCEPLAY_DELAY_MIN=0.05, FENCEPLAY_SAFE_DISTANCE=1.5,
    FENCEPLAY_DECREASE_SPEED_RATE=0.8, FENCEPLAY_DECREASE_SPEED_VALUE=1,
    # The game does not use FENCEPLAY_DECREASE_SPEED_VALUE.
    FENCEPLAY_BACKUP_DISTANCE_MIN=6, FENCEPLAY_BACKUP_DISTANCE_MAX=10,
    # Leaps at the wall: the heights up to which a fielder can catch the ball, still jumps, and only looks up.
    FENCE_CATCH_HEIGHT_MIN=2.3, FENCE_CATCH_HEIGHT_MAX=3.1, FENCE_CATCH_TRY=4.5,
    FENCE_CATCH_SUCCESS_MIN=25, FENCE_CATCH_SUCCESS_MAX=85, FENCE_CATCH_GIVEUP=9,
    PITCHER_DEFENSE_STAT=50, PITCHER_SPEED_STAT=45, PITCHER_THROW_STAT=70,
    ERR_TEAMOVERROLE_LIMIT_MAX=5, ERR_TEAMOVERROLE_LIMIT_MIN=2, JUG_ERR_TIME_LIMIT=0.5,
    # From 0 to 1, unlike the other chances, which are in per cent.
    SPECIALMOTION_RATE=0.6,
    # How often a home run becomes a play at the wall instead, and how many of each kind a team can have in a game.
    FENCE_CATCH_DIRECTION_RATE=2, FENCE_CATCH_DIRECTION_COUNT=1,
    FENCE_CATCH_TRY_DIRECTION_RATE=6, FENCE_CATCH_TRY_DIRECTION_COUNT=1,
    FENCE_CATCH_GIVEUP_DIRECTION_RATE=10, FENCE_CATCH_GIVEUP_DIRECTION_COUNT=2,
    # Distances from which a throw may bounce once, and how often it does.
    ONEBOUND_TOHOME_DISTANCE_MIN=50, ONEBOUND_TOHOME_DISTANCE_MAX=80, ONEBOUND_TOHOME_RATE_MIN=30, ONEBOUND_TOHOME_RATE_MAX=100,
    ONEBOUND_TO1B_DISTANCE_MIN=38, ONEBOUND_TO1B_DISTANCE_MAX=60, ONEBOUND_TO1B_RATE_MIN=5, ONEBOUND_TO1B_RATE_MAX=70,
    ONEBOUND_TO2B_DISTANCE_MIN=50, ONEBOUND_TO2B_DISTANCE_MAX=80, ONEBOUND_TO2B_RATE_MIN=20, ONEBOUND_TO2B_RATE_MAX=100,
    ONEBOUND_TO3B_DISTANCE_MIN=50, ONEBOUND_TO3B_DISTANCE_MAX=80, ONEBOUND_TO3B_RATE_MIN=20, ONEBOUND_TO3B_RATE_MAX=100,
    FENCEPLAY_MIN_IMPACT_FORCE=60,
    INFIELDFLY_CALL_LENGTH=48, INFIELDFLY_CALL_HEIGHT_MIN=12, INFIELDFLY_CALL_TIME=2.0,
)


def tables():
    return {"AIDefenseConst": constants(CONSTANTS)}

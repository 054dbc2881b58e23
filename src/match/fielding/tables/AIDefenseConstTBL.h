/*
 * Names the fielding constants and ties them to a table class. The class adds nothing of its own:
 * `LineTable` gets the class itself and the enum as template arguments and supplies the behaviour.
 * The enumerators are thus the keys by which code asks for a value, and a new constant starts with
 * a new name here.
 */
#pragma once

#include "app/tables/LineTable.h"

// `Max` closes the list and is no constant itself, so new names belong before it. Take the two
// ends of a range by name and not by stepping to the neighbour, because their order varies:
// ERR_BOUNCE_SPEED_MIN stands before its MAX, but FENCEPLAY_DELAY_MAX stands before its MIN. The
// `Best`, `Worst` and `Non` groups differ too, as the run over 100 meters has no `Non` entry. The
// four ONEBOUND groups share one layout: distance minimum and maximum, then rate minimum and
// maximum. Spellings such as PROTAGE and DIGREE are part of the names, so a search has to use them
// as they stand.
GAME_ENUM(AIDefenseConstantsType, int, Best_Reaction_Time_Infielder, Worst_Reaction_Time_Infielder,
          Non_Reaction_Time_Infielder, Best_Reaction_Time_Outfielder, Worst_Reaction_Time_Outfielder,
          Non_Reaction_Time_Outfielder, Best_Run_100Meter_Time, Worst_Run_100Meter_Time, Best_Jump_Catch_Height,
          Worst_Jump_Catch_Height, Non_Jump_Catch_Height, Throw_Best_Speed, Throw_Worst_Speed, Step_Throw_Speed,
          Normal_Throw_Speed, Side_Throw_Speed, Turn_Throw_Speed, BaseJump_Throw_Speed, Knee_Throw_Speed,
          Toss_Throw_Speed, BaseJump_Throw_Distance, Knee_Throw_Distance, Toss_Throw_Distance,
          Non_Catcher_Reaction_Time, Infielder_Distance_Limit, LineDrive_Arrival_Time_Min, LineDrive_Arrival_Time_Max,
          LineDrive_Possible_Distance, LineDrive_Try_Distance, Bound_Catch_Possible_Distance, Bound_Catch_Try_Distance,
          Diving_Catch_Possible_Distance, Diving_Catch_Possible_Time, Diving_Catch_Possible_Height,
          Diving_Catch_Try_Distance, Diving_Catch_Try_Time, Diving_Catch_Try_Height, Throw_Defense_Offset_Min,
          Throw_Defense_Offset_Max, Throw_FirstBase_Offset, Throw_SecondBase_Offset, Throw_ThirdBase_Offset,
          Throw_HomeBase_Offset, First_Defense_Time, Third_Defense_Time, Best_Direct_Throw_Limit,
          Worst_Direct_Throw_Limit, Non_Direct_Throw_Limit, Best_Run_Offset, Worst_Run_Offset, Non_Run_Offset,
          Default_Formation_ID, HomeRun_Formation_ID, BEST_JUMP_CATCH_TRY, WORST_JUMP_CATCH_TRY,
          BEST_DIVING_IN_CATCH_TRY, WORST_DIVING_IN_CATCH_TRY, BEST_DIVING_OUT_CATCH_TRY, WORST_DIVING_OUT_CATCH_TRY,
          JUG_ERR_PROTAGE_MIN, JUG_ERR_PROTAGE_MAX, FUM_ERR_PROTAGE_MIN, FUM_ERR_PROTAGE_MAX, TUN_ERR_PROTAGE_MIN,
          TUN_ERR_PROTAGE_MAX, INFIELD_MUF_ERR_PROTAGE_MIN, INFIELD_MUF_ERR_PROTAGE_MAX, OUTFIELD_MUF_ERR_PROTAGE_MIN,
          OUTFIELD_MUF_ERR_PROTAGE_MAX, INFIELD_THR_ERR_PROTAGE_MIN, INFIELD_THR_ERR_PROTAGE_MAX,
          OUTFIELD_THR_ERR_PROTAGE_MIN, OUTFIELD_THR_ERR_PROTAGE_MAX, ERR_BOUNCE_DIGREE_MIN, ERR_BOUNCE_DIGREE_MAX,
          ERR_BOUNCE_SPEED_MIN, ERR_BOUNCE_SPEED_MAX, ERR_BOUNCE_MINIMUM_SPEED_1, ERR_BOUNCE_MINIMUM_SPEED_2,
          FENCEPLAY_TOFENCE_TIME_RATE_MAX, FENCEPLAY_TOFENCE_TIME_RATE_MIN, FENCEPLAY_FENCEDISTANCE,
          FENCEPLAY_DELAY_MAX, FENCEPLAY_DELAY_MIN, FENCEPLAY_SAFE_DISTANCE, FENCEPLAY_DECREASE_SPEED_RATE,
          FENCEPLAY_DECREASE_SPEED_VALUE, FENCEPLAY_BACKUP_DISTANCE_MIN, FENCEPLAY_BACKUP_DISTANCE_MAX,
          FENCE_CATCH_HEIGHT_MIN, FENCE_CATCH_HEIGHT_MAX, FENCE_CATCH_TRY, FENCE_CATCH_SUCCESS_MIN,
          FENCE_CATCH_SUCCESS_MAX, FENCE_CATCH_GIVEUP, PITCHER_DEFENSE_STAT, PITCHER_SPEED_STAT, PITCHER_THROW_STAT,
          ERR_TEAMOVERROLE_LIMIT_MAX, ERR_TEAMOVERROLE_LIMIT_MIN, JUG_ERR_TIME_LIMIT, SPECIALMOTION_RATE,
          FENCE_CATCH_DIRECTION_RATE, FENCE_CATCH_DIRECTION_COUNT, FENCE_CATCH_TRY_DIRECTION_RATE,
          FENCE_CATCH_TRY_DIRECTION_COUNT, FENCE_CATCH_GIVEUP_DIRECTION_RATE, FENCE_CATCH_GIVEUP_DIRECTION_COUNT,
          ONEBOUND_TOHOME_DISTANCE_MIN, ONEBOUND_TOHOME_DISTANCE_MAX, ONEBOUND_TOHOME_RATE_MIN,
          ONEBOUND_TOHOME_RATE_MAX, ONEBOUND_TO1B_DISTANCE_MIN, ONEBOUND_TO1B_DISTANCE_MAX, ONEBOUND_TO1B_RATE_MIN,
          ONEBOUND_TO1B_RATE_MAX, ONEBOUND_TO2B_DISTANCE_MIN, ONEBOUND_TO2B_DISTANCE_MAX, ONEBOUND_TO2B_RATE_MIN,
          ONEBOUND_TO2B_RATE_MAX, ONEBOUND_TO3B_DISTANCE_MIN, ONEBOUND_TO3B_DISTANCE_MAX, ONEBOUND_TO3B_RATE_MIN,
          ONEBOUND_TO3B_RATE_MAX, FENCEPLAY_MIN_IMPACT_FORCE, INFIELDFLY_CALL_LENGTH, INFIELDFLY_CALL_HEIGHT_MIN,
          INFIELDFLY_CALL_TIME, Max)

/// The fielders' speeds, reaches and error rates; `tools/content/tuning/fielding.py` says what each means.
class AIDefenseConstTBL : public LineTable<AIDefenseConstTBL, AIDefenseConstantsType> {};

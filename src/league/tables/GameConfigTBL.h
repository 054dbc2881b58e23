/*
 * Names the rows of a table of tuning values and ties them to `LevelTable`, which loads and looks
 * them up. The link is by position: `Load` counts the rows from 0 and stores each under that
 * count, so the order of `GameConfigType` has to match the order of the rows. `ThrowDistance` is 4
 * and therefore reads the fifth row; a key inserted above it would shift that and every later one.
 * Rows past `Max` are logged and dropped, and keys without a row stay 0. Loading sets the level
 * back to normal, so `SetLevel` has to come after it.
 */
#pragma once

#include "league/tables/LevelTable.h"

// The first three values are also the column indices in each row of the table.
// `LevelTable::GetData` clamps the level to 0 to 2, so `Hard` (3) and `VeryHard` (4) read the
// column of `Normal`: at `Hard`, `ThrowDistance` comes from `data[4][2]`. `Match::GameLevel` gives
// these five names the same numbers, and its extra `Idiot` (5) would be clamped to 2 as well.
// Renumbering the values here would make callers read another column without any error. Separate
// values for the harder levels would need more columns in the rows and a higher upper limit in
// `LevelTable`.
GAME_ENUM(GameConfigLevel, int, VeryEasy = 0, Easy, Normal, Hard, VeryHard, Max)

GAME_ENUM(GameConfigType, int, ContactBoxMax, ContactBoxMin, ContactBoxExtMax, ContactBoxExtMin, ThrowDistance,
          StrikeZoneWidth, StrikeZoneHeight, StrikeZonePosY, StrikeZoneBeginPerone, StrikeZoneEndPerone,
          StealStartTimeMax, StealStartTimeMin, StealStartTimeMaxAI, StealStartTimeMinAI, ConditionEffectBest,
          ConditionEffectGood, ConditionEffectNormal, ConditionEffectBad, ConditionEffectWorst, StaminaEffect1st,
          StaminaEffect2nd, StaminaEffect3rd, StaminaEffect4th, StaminaEffect5th, CatcherMotionZone_Width,
          CatcherMotionZone_Height, CatcherMotionZone_PosY, LeftBuntLFoulDegree, LeftBuntRFoulDegree,
          LeftBuntLLineDegree, LeftBuntRLineDegree, LeftBuntLInfieldDegree, LeftBuntRInfieldDegree,
          RightBuntRFoulDegree, RightBuntLFoulDegree, RightBuntRLineDegree, RightBuntLLineDegree,
          RightBuntRInfieldDegree, RightBuntLInfieldDegree, BuntFoulDegreeRatioMax, BuntFoulDegreeRatioMin,
          BuntLineDegreeRatioMax, BuntLineDegreeRatioMin, BuntZone_Height_Degree_HI, BuntZone_Height_Degree_LO,
          BuntZone_Height_Degree_OFFSET, Bunt_Power_Max, Bunt_Power_Min, StatCompareMin, StatCompareMax,
          StatCompareOffsetMin, StatCompareOffsetMax, StrikeZoneDistance1, StrikeZoneDistance2, StrikeZoneDistance3,
          StrikeZoneDistance4, PenaltyPower1, PenaltyPower2, PenaltyPower3, PenaltyPower4, PenaltyPower5,
          Pitching_Control_Best, Pitching_Control_Power, Pitching_Control_Normal, Pitching_Control_Fail,
          PenaltyPowerConstMove, Hit_Positon_LH_Degree_Max, Hit_Positon_LH_Degree_Mid, Hit_Positon_LH_Degree_Min,
          Hit_Positon_LR_Degree_Min, Hit_Positon_LR_Degree_Mid, Hit_Positon_LR_Degree_Max, Hit_Timing_Degree_Fast_Max,
          Hit_Timing_Degree_Slow_Max, Hit_Manual_Contect_Degree_LR_Max, Hit_Manual_Contect_Degree_LR_Min,
          Hit_Manual_Contect_Degree_LH_Max, Hit_Manual_Contect_Degree_LH_Min, Hit_Zone_Contect_Degree_LR_Max,
          Hit_Zone_Contect_Degree_LR_Min, Hit_Zone_Contect_Degree_H_Min, Hit_Zone_Contect_Degree_H_Max,
          Hit_Zone_Contect_Degree_L_Min, Hit_Zone_Contect_Degree_L_Max, Hit_Zone_Contect_Degree_Ran_H,
          Hit_Zone_Contect_Degree_Ran_L, Hit_Zone_BattingEye_Degree_LH_Max, Hit_Zone_BattingEye_Degree_LH_Min,
          Hit_Zone_BattingEye_Degree_LH_Correct, Hit_Batter_Power_Outskirt, Hit_Batter_Power_Center,
          Hit_Batter_Power_Base, Hit_Manual_Contect_Variable, Hit_Manual_Power_Variable, Hit_Zone_Contect_Variable,
          Hit_Zone_Power_Variable, Hit_Timing_Power_Variable, Hit_Pitcher_Speed_Max, Hit_Pitcher_Speed_Min,
          Hit_Pitcher_Power_Variable1, Hit_Pitcher_Power_Variable2, Hit_Pitcher_Power_Variable3,
          Ball_Penalty_Decreas_Eye_Max, Ball_Penalty_Decreas_Eye_Min, Hit_Zone_Minus_Power_LH_Degree_Max,
          Hit_Zone_Minus_Power_LH_Degree_Min, Hit_Zone_Minus_Power_LH_Modify_Max, Hit_Zone_Minus_Power_LH_Modify_Min,
          Hit_Zone_Minus_Power_LH_Per_Power_Max, Hit_Zone_Minus_Power_LH_Per_Power_Min, Hit_Manual_Power_LH_Degree_Max,
          Hit_Manual_Power_LH_Degree_Min, Hit_Manual_Power_LH_Modify_Max, Hit_Manual_Power_LH_Modify_Min,
          Hit_Zone_Plus_Power_LH_Degree_Max, Hit_Zone_Plus_Power_LH_Degree_Min, Hit_Zone_Plus_Power_LH_Modify_Max,
          Hit_Zone_Plus_Power_LH_Modify_Min, Hit_Zone_Plus_Power_LH_Per_Contact_Max,
          Hit_Zone_Plus_Power_LH_Per_Contact_Min, Hit_Manual_Plus_Power_LH_Degree_Max,
          Hit_Manual_Plus_Power_LH_Degree_Min, Hit_Manual_Plus_Power_LH_Modify_Max, Hit_Manual_Plus_Power_LH_Modify_Min,
          Hit_Foul_Backnet_Default_Angle, Hit_Foul_Backnet_Protage_Contact_Max, Hit_Foul_Backnet_Protage_Contact_Min,
          Hit_Foul_Backnet_Plus_Angle_Max, Hit_Foul_Backnet_Plus_Angle_Min, HitBlendDeadZone_X, HitBlendDeadZone_Y,
          STEAL_STARTTIME_WORST_MAX, STEAL_STARTTIME_WORST_MIN, STEAL_STARTTIME_BEST_MAX, STEAL_STARTTIME_BEST_MIN,
          STEAL_STARTTIME_WORST_MAX_AI, STEAL_STARTTIME_WORST_MIN_AI, STEAL_STARTTIME_BEST_MAX_AI,
          STEAL_STARTTIME_BEST_MIN_AI, S_ZONE_BATTING_EYE_MIN, S_ZONE_BATTING_EYE_MAX, S_ZONE_BATTING_EYE_MIN_START,
          S_ZONE_BATTING_EYE_MAX_START, Max)

/// Values that tune the strike zone, hitting, bunting and stealing, for the difficulty of the current match.
class GameConfigTBL : public LevelTable<GameConfigTBL, GameConfigType> {};

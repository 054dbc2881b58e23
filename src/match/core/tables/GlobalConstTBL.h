#pragma once

#include "app/tables/Table.h"

GAME_ENUM(GlobalConstLevel, int, VeryEasy, Easy, Normal, Hard, VeryHard, CakeWalk, Max)
GAME_ENUM(GlobalConstType, int, Hit_Timming_FAIL, Hit_Timming_NORMAL, Hit_Timming_POWER, Hit_Timming_BEST, Swing_CASE1,
          Swing_CASE2, Swing_CASE3, Swing_CASE4, Swing_0B0S, Swing_0B2S, Swing_3B1S, Swing_3B2S, Swing_2B0S, Swing_3B0S,
          Swing_PITCHING_BEST, Swing_PITCHING_POWER, Swing_PITCHING_NORMAL, Swing_PITCHING_FAIL,
          Swing_PITCHING_BEST_BALL, Swing_PITCHING_POWER_BALL, Swing_PITCHING_NORMAL_BALL, Swing_PITCHING_FAIL_BALL,
          Swing_LOCATION_CENTER_C, Swing_LOCATION_CENTER_H, Swing_LOCATION_CENTER_L, Swing_LOCATION_IN_C,
          Swing_LOCATION_IN_H, Swing_LOCATION_IN_L, Swing_LOCATION_OUT_C, Swing_LOCATION_OUT_H, Swing_LOCATION_OUT_L,
          Swing_STRIKE_SWING_EYE_MAX, Swing_STRIKE_SWING_EYE_MIN, Swing_BALL_SWING_EYE_MAX, Swing_BALL_SWING_EYE_MIN,
          Swing_BALL_DISTANCE_AREA1, Swing_BALL_DISTANCE_AREA2, Swing_BALL_DISTANCE_AREA3, Swing_BALL_DISTANCE_AREA4,
          Swing_BALL_DISTANCE_AREA5, Hit_Focus_FAIL, Hit_Focus_NORMAL, Hit_Focus_POWER, Hit_Focus_BEST, Hit_Focus_MAX,
          AI_1BRunner_Hold_PROTAGE_MIN, AI_1BRunner_Hold_PROTAGE_MAX, AI_2BRunner_Hold_PROTAGE_MIN,
          AI_2BRunner_Hold_PROTAGE_MAX, AI_3BRunner_Hold_PROTAGE_MIN, AI_3BRunner_Hold_PROTAGE_MAX,
          AIPitcherControl_MAX_BEST, AIPitcherControl_MIN_BEST, AIPitcherControl_MAX_POWER, AIPitcherControl_MIN_POWER,
          AIPitcherControl_MAX_NORMAL, AIPitcherControl_MIN_NORMAL, AIPitchingInside_0S2B, AIPitchingInside_0S3B,
          AIPitchingInside_1S3B, AIPitchingInside_2S3B, AIPitchingInside_2S0B, AIPitchingInside_def,
          AIPitchingInside_First, Best_Reaction_Time_Infielder, Worst_Reaction_Time_Infielder,
          Best_Reaction_Time_Outfielder, Worst_Reaction_Time_Outfielder, CenterPitchingRatio, ContactBallTrackingMax,
          ContactBallTrackingMin, PitchingGage_Charging_Time, BattingZone_Size, MissSwing_Default_Stat,
          MissSwing_SPD_MAX, MissSwing_SPD_MIN, MissSwing_POW_MAX, MissSwing_POW_MIN, MissSwing_CON_MAX,
          MissSwing_CON_MIN, MissSwing_MOV_MAX, MissSwing_MOV_MIN, AIPitchControl_FAIL, AIPitchControl_Normal,
          AIPitchControl_Power, AIPitchControl_Best, AIPitchingInside_STRIKE_MAX, AIPitchingInside_STRIKE_MIN,
          AIPitchingInside_BALL_MAX, AIPitchingInside_BALL_MIN, Max)

/// The tuning constants of a match: one line per key, one cell per difficulty level.
class GlobalConstTBL : public CustomTable<GlobalConstTBL> {
 public:
  /// The value at the selected level; 0 for an unknown key.
  static float GetValue(GlobalConstType type) { return AtOrEmpty(At(Inst().data, level), type); }
  static void SetLevel(GlobalConstLevel lv) { level = lv; }
  bool AddData(GlobalConstType type, GlobalConstLevel lv, float value);
  std::string ToString() const override { return Format("GlobalConstTBL({0})", data.size()); }

  static inline GlobalConstLevel level = GlobalConstLevel::Normal;

 private:
  bool Load() override;

  std::array<std::array<float, ToInt(GlobalConstType::Max)>, ToInt(GlobalConstLevel::Max)> data{};
};

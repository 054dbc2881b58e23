#pragma once

#include "cards/PlayerPitchStat.h"

namespace Match {

GAME_ENUM(PlayerStatusType, int, P_Stamina, P_Spirit, P_Recovery, B_ContactR, B_ContactL, B_Power, B_BattingEye,
          C_Speed, C_Defense, C_Throw, D_Position, D_ReactionTime, D_ReactionTimeOutField, D_MoveSpeedTime, D_Height,
          D_ThrowPower, D_DirectThrowLimit, R_SpeedTime, R_NextBaserunningDistance, Max)

/// The numbers that a match runs on, derived from a player's card.
class PlayerStatus {
 public:
  static float LimitStatus(float value);
  static float CalcBaseStatus(float ori, float mult) { return LimitStatus(ori * mult); }
  /// The share of his stats that a pitcher with this much stamina left still has.
  static float FindStaminaDecRate(float staminaRate);

  float GetStatus(PlayerStatusType type) const { return At(statusValue, type); }
  void SetStatus(PlayerStatusType type, float value) { At(statusValue, type) = value; }
  /// Null for no slot.
  const PlayerPitchStat* GetPitch(PitchType type) const {
    return HasIndex(pitchValue, ToInt(type)) ? &pitchValue[ToInt(type)] : nullptr;
  }
  float GetPitchControlAVG() const { return pitchAverageValue.control(); }
  float GetPitchMoveAVG() const { return pitchAverageValue.move(); }
  float GetPitchPowerAVG() const { return pitchAverageValue.power(); }
  float GetPitchSpeedAVG() const { return pitchAverageValue.speed(); }
  int GetRealOverall() const { return overall; }

  std::array<float, ToInt(PlayerStatusType::Max)> statusValue{};
  PitchSlots pitchValue;
  PlayerPitchStat pitchAverageValue;
  int overall = 0;
};

}  // namespace Match

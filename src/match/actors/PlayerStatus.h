#pragma once

#include "cards/PlayerPitchStat.h"
#include "league/MatchTypes.h"

enum class PositionPenaltyType : int;
struct PlayerReportPitcherData;

namespace Match {

class Player;
class StatForceData;

GAME_ENUM(PlayerStatusType, int, P_Stamina, P_Spirit, P_Recovery, B_ContactR, B_ContactL, B_Power, B_BattingEye,
          C_Speed, C_Defense, C_Throw, D_Position, D_ReactionTime, D_ReactionTimeOutField, D_MoveSpeedTime, D_Height,
          D_ThrowPower, D_DirectThrowLimit, R_SpeedTime, R_NextBaserunningDistance, Max)

/// The numbers that a match runs on, derived from a player's card, his stamina and the position he plays.
class PlayerStatus {
 public:
  static float LimitStatus(float value);
  static float CalcBaseStatus(float ori, float mult) { return LimitStatus(ori * mult); }
  /// What share of his stats a pitcher keeps with this much stamina.
  static float FindStaminaDecRate(float staminaRate);

  void Init(Player& owner);
  /// Derives the numbers again, but only if something has changed on which they depend.
  void RefreshStatus();
  /// Scales the batter's contact to this percentage, until `RefreshStatus` derives it again.
  void SetHomerunDerbyStatProbability(float probability);

  float GetStatus(PlayerStatusType type) const { return At(statusValue, type); }
  float GetStatusRatio(PlayerStatusType type) const { return GetStatus(type); }
  void SetStatus(PlayerStatusType type, float value);
  /// The factor by which a player's stat shrinks when he is out of position; else 1.
  float GetPositionPenalty(PositionPenaltyType type) const;
  int GetRealOverall() const { return overall; }

  // The pitches that this pitcher has. For one that he does not have, these return null, 0 or `Max`, but
  // `GetPitch(PitchType)` returns an entry that is not valid.
  const PlayerPitchStat* GetPitch(PitchType type) const {
    return HasIndex(pitchValue, type) ? &pitchValue[ToInt(type)] : nullptr;
  }
  const PlayerPitchStat* GetPitch(int pitchID) const;
  int GetPitchID(PitchType type) const { return AtOrEmpty(pitchValue, type).pitchID; }
  int GetPitchStat(int pitchID, PlayerStatPitcherPitch kind) const;
  PitchType GetPitchTypeByID(int id) const;
  PitchType GetFirstPitchType() const;
  int GetFirstPitchID() const { return GetPitchID(GetFirstPitchType()); }
  float GetPitchControlAVG() const { return pitchAverageValue.control(); }
  float GetPitchMoveAVG() const { return pitchAverageValue.move(); }
  float GetPitchPowerAVG() const { return pitchAverageValue.power(); }
  float GetPitchSpeedAVG() const { return pitchAverageValue.speed(); }

  // Choose a pitch and its place at random, by the pitcher's habits.
  int GetRandomPitchID() const;
  PitchType GetRandomPitchType() const;
  PitchCourse GetRandomPitchCourse() const;
  /// Picks a random point of the strike zone.
  Vec2 GetRandomPitchPos() const;

  std::array<float, ToInt(PlayerStatusType::Max)> statusValue{};
  PitchSlots pitchValue;
  PlayerPitchStat pitchAverageValue;
  int overall = 0;

 private:
  using enum PlayerStatusType;

  /// What the numbers were derived from, to see whether they are still right.
  struct Source {
    const void* card;
    unsigned revision;
    PlayerPosition position;
    bool isPitcher;
    float freshness;

    bool operator==(const Source&) const = default;
  };

  float& value(PlayerStatusType type) { return statusValue[ToInt(type)]; }
  bool isOutOfPosition() const;
  /// The share of his pitching stats that is left to a pitcher who is tired or out of position.
  float PitchingShare(float freshness) const { return freshness * GetStatus(PlayerStatusType::D_Position) / 100; }
  void DeriveStats(float freshness);
  void DerivePitches(float freshness);
  void DeriveRunning();
  void DeriveFielding();
  void DeriveOverall();
  void ForceStats(const StatForceData& script);

  Ref<Player> player;
  Ptr<const PlayerReportPitcherData> reportPitcher;
  std::optional<Source> source;
};

}  // namespace Match

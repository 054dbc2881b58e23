#pragma once

#include "cards/myplayer/MyPlayerBase.h"
#include "league/MatchTypes.h"

class StaffBase;

// The cards of a lineup as the server describes them.
namespace Match {

/// The added value of each stat, by `PlayerAddStat`.
using AddedStats = std::array<uint8_t, kStatCount>;

struct xPlayerData {
  /// Null if the player is unknown.
  Ptr<PlayerBase> BuildPlayer() const;
  MatchId matchId() const { return {isMyPlayer ? uniqueID : playerID, isMyPlayer}; }
  void SetStaminaScaling(int thousandths) { staminaRate = std::clamp(thousandths / 1000.f, 0.f, 1.f); }

  int uniqueID = 0, playerID = 0;
  uint8_t enchant = 0, rank = 0;
  float staminaRate = 1;
  ConditionState condition = ConditionState::Best;
  // The player's place as a batter and as a pitcher: his position, his slot in the lineup, and his order in that slot.
  // The order is 1 for the player who began the game there, 2 for the one who replaced him, and so on. A number that is
  // no position or slot means that he has none.
  int batter_pos = -1, batter_idx = -1, batter_order = 0;
  int pitcher_pos = -1, pitcher_idx = -1, pitcher_order = 0;
  AddedStats addStat{};
  int skillID = 0;
  /// An id below 1 stands for an empty slot.
  std::array<int, 6> equipItemIDs{};
  bool isRental = false;
  PlayStyle playStyle = PlayStyle::None;
  bool isAwakening = false;
  PotentialGrade potentialGrade = PotentialGrade::None;
  bool isStatTransfer = false, isMyPlayer = false;
  std::string playerName;
};

/// A user-created player.
struct xMyPlayerData {
  Ptr<MyPlayerBase> BuildPlayer() const;
  /// Builds only as much of the player as another user's lineup shows.
  Ptr<MyPlayerBase> BuildLineUpPlayer() const;

  xPlayerData xplayerData{.isMyPlayer = true};
  uint8_t pitchingForm = 0, tendency = 0;
  int aniForm = 0, specialMotionID = 0, hand = 0, teamID = 0, backNo = 0;
  PlayerPosition mainPosition = PlayerPosition::None;
  PitchSlots pitchGrowStat;
  std::array<MyPlayerPositionAddStat, kPositionCount> positionGrowStat;
  AddedStats growAddStat{};
  MyPlayerCostumeData costumeDataValue;
};

struct xStaffData {
  /// Null if the post is vacant.
  Ptr<StaffBase> BuildStaff() const;

  int uniqueID = 0, staffID = 0;
  uint8_t playStyle = 0;
  AddedStats addStat{};
};

}  // namespace Match

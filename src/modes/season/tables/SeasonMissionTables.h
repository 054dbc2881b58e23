#pragma once

#include "app/tables/Table.h"
#include "user/items/ItemUnit.h"

// The server decides whether a mission is fulfilled; `target` and `record` tell it what to count.

/// Whose statistics a mission counts.
GAME_ENUM(SeasonMissionGroup, int, PitcherMission = 1, BatterMission, TeamMission)

struct SeasonMissionData {
  static constexpr int kInOneGame = 1, kInTheSeason = 2;

  int uID = 0;
  /// A `SeasonMissionGroup`.
  int group = 0;
  /// `target` is `kInOneGame` or `kInTheSeason`; `record` is a `PlayerRecord`.
  int target = 0, record = 0;
  int order = 0, goals = 0;
  ItemUnit reward;
  /// The text of the mission; its placeholder is `goals`.
  int stringID = 0;
};

/// The missions that can be fulfilled throughout a season.
class SeasonMissionTBL : public KeyedTable<SeasonMissionTBL, SeasonMissionData, &SeasonMissionData::uID> {
 public:
  static const SeasonMissionData* GetData(int uID);
  static const std::vector<SeasonMissionData>& GetDataList() { return Rows(); }

 private:
  SeasonMissionData ReadRow(const Row& row) override;
};

struct SeasonGameMissionData {
  struct Level {
    int level = 0, goals = 0, itemID = 0, itemValue = 0;
  };
  /// All zeros if the mission has no such level.
  Level GetLevel(int level) const;

  int uID = 0;
  /// A `SeasonMissionGroup`.
  uint8_t targetType = 0;
  /// A `PlayerRecord`.
  int record = 0;
  std::array<Level, 3> levels;
  /// The text of the mission; its placeholders are the goal, the count so far and the goal again.
  int stringID = 0;
};

/// The missions for a single game; each game of the user has one.
class SeasonGameMissionTBL
    : public KeyedTable<SeasonGameMissionTBL, SeasonGameMissionData, &SeasonGameMissionData::uID> {
 public:
  static const SeasonGameMissionData* GetData(int uID);

 private:
  SeasonGameMissionData ReadRow(const Row& row) override;
};

struct SeasonGameMissionComboRewardData {
  static int MakeCode(int level, int combo) { return combo + level * 10000; }
  int code() const { return MakeCode(level, missionCombo); }

  int level = 0, missionCombo = 0;
  ItemUnit rewardItem;
};

/// The extra reward for fulfilling several game missions in a row.
class SeasonGameMissionComboRewardTBL
    : public KeyedTable<SeasonGameMissionComboRewardTBL, SeasonGameMissionComboRewardData,
                        &SeasonGameMissionComboRewardData::code> {
 public:
  static const SeasonGameMissionComboRewardData* GetData(int level, int combo);
  /// The level's rewards, from the fewest missions in a row to the most.
  static std::vector<const SeasonGameMissionComboRewardData*> GetMissionRewards(int level) {
    return FindRows(&SeasonGameMissionComboRewardData::level, level);
  }

 private:
  SeasonGameMissionComboRewardData ReadRow(const Row& row) override;
};

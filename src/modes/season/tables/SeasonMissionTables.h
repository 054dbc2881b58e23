#pragma once

#include "app/tables/Table.h"
#include "economy/items/ItemUnit.h"

// The server judges every mission; `target` and `record` tell it what to count.

/// Whose figures a mission counts.
GAME_ENUM(SeasonMissionGroup, int, PitcherMission = 1, BatterMission, TeamMission)

struct SeasonMissionData {
  static constexpr int kInOneGame = 1, kInTheSeason = 2;

  int uID = 0;
  /// A `SeasonMissionGroup`.
  int group = 0;
  /// `kInOneGame` or `kInTheSeason`, and a `PlayerRecord`.
  int target = 0, record = 0;
  int order = 0, goals = 0;
  ItemUnit reward;
  /// Formatted with the goals.
  int stringID = 0;
};

/// The standing goals of a season.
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
  /// All zero for a level that it lacks.
  Level GetLevel(int level) const;

  int uID = 0;
  /// A `SeasonMissionGroup`.
  uint8_t targetType = 0;
  /// A `PlayerRecord`.
  int record = 0;
  std::array<Level, 3> levels;
  /// Formatted with the goals, the count so far and the goals again.
  int stringID = 0;
};

/// The missions of which every game has one.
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

/// What so many game missions in a row pay.
class SeasonGameMissionComboRewardTBL
    : public KeyedTable<SeasonGameMissionComboRewardTBL, SeasonGameMissionComboRewardData,
                        &SeasonGameMissionComboRewardData::code> {
 public:
  static const SeasonGameMissionComboRewardData* GetData(int level, int combo);
  /// The longest combo last.
  static std::vector<const SeasonGameMissionComboRewardData*> GetMissionRewards(int level) {
    return FindRows(&SeasonGameMissionComboRewardData::level, level);
  }

 private:
  SeasonGameMissionComboRewardData ReadRow(const Row& row) override;
};

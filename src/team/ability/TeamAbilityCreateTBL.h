#pragma once

#include "app/tables/Table.h"
#include "cards/PlayerMaterial.h"
#include "social/trophies/TrophyRoomManager.h"
#include "team/ability/TeamAbilityTypes.h"

struct TeamAbilityCreateData {
  static constexpr int treeCount = 4, trophyCount = 4, playerCount = 8;
  static constexpr int kNoBadge = -1;

  /// Whether the badge is bought with cash, not produced.
  bool isBM() const { return teamAbilityType == 2; }
  int completeTimeSec() const { return std::max(0, completeTime) * 60; }
  TreePosition treePosition() const { return {row - 1, column - 1}; }

  int teamAbilityID, teamAbilityType;
  /// Counted from 1.
  int column, row;
  /// The badges that must be owned first, and those that wait for this one.
  std::array<int, treeCount> parentID, childeID{kNoBadge, kNoBadge, kNoBadge, kNoBadge};
  /// How long the production takes, in minutes.
  int completeTime;
  std::array<TrophyMaterial, trophyCount> trophyDatas{};
  std::vector<PlayerMaterialData> playerDatas;
};

/// How each badge is produced, and where it sits in the badge tree.
class TeamAbilityCreateTBL
    : public KeyedTable<TeamAbilityCreateTBL, TeamAbilityCreateData, &TeamAbilityCreateData::teamAbilityID> {
 public:
  /// The first recipe that asks for this very player.
  static const TeamAbilityCreateData* GetDataByPlayerID(int playerID);
  /// The number of rows in the tree.
  static int maxRow();
  /// Finds the shortest way from the parent down to the child, around the other badges of the family. Lists its cells
  /// from the child back, without the parent's; empty if there is no way.
  static std::vector<TreePosition> GetPath(const TeamAbilityCreateData& parent, const TeamAbilityCreateData& child);

 private:
  TeamAbilityCreateData ReadRow(const Row& row) override;
  bool Load() override;
  void SetChilde();
};

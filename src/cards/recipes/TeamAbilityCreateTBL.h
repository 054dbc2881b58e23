#pragma once

#include "app/tables/Table.h"
#include "cards/recipes/PlayerMaterial.h"
#include "cards/rosters/TeamAbilityTypes.h"
#include "user/trophies/TrophyRoomManager.h"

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
  /// `parentID` are the badges that the user must own before this one, `childeID` those that need this one.
  std::array<int, treeCount> parentID, childeID{kNoBadge, kNoBadge, kNoBadge, kNoBadge};
  /// How long the production takes, in minutes.
  int completeTime;
  std::array<TrophyMaterial, trophyCount> trophyDatas{};
  std::vector<PlayerMaterialData> playerDatas;
};

/// How each badge (`TeamAbility`) is produced, and where it sits in the badge tree, in which every badge leads to those
/// that need it.
class TeamAbilityCreateTBL
    : public KeyedTable<TeamAbilityCreateTBL, TeamAbilityCreateData, &TeamAbilityCreateData::teamAbilityID> {
 public:
  /// Returns the first recipe that needs a card of this player.
  static const TeamAbilityCreateData* GetDataByPlayerID(int playerID);
  /// The number of rows in the tree.
  static int maxRow();
  /// Finds the shortest way in a badge tree from the parent down to the child, around all other badges of the tree.
  /// Returns its cells, beginning with the child's and without the parent's; empty if there is no way.
  static std::vector<TreePosition> GetPath(const TeamAbilityCreateData& parent, const TeamAbilityCreateData& child);

 private:
  TeamAbilityCreateData ReadRow(const Row& row) override;
  bool Load() override;
  void SetChilde();
};

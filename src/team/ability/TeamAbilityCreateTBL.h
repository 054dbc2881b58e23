#pragma once

#include "app/tables/Table.h"

struct TeamAbilityCreateData {
  bool isBM() const { return teamAbilityType == 2; }

  int teamAbilityID, teamAbilityType, column, row;
  std::array<int, 4> parentID;
  int completeTime;
  std::array<int, 8> playerIDs;
};

/// How each badge is produced, and where it sits in the badge tree.
class TeamAbilityCreateTBL
    : public KeyedTable<TeamAbilityCreateTBL, TeamAbilityCreateData, &TeamAbilityCreateData::teamAbilityID> {
 public:
  /// The first recipe that asks for this very player.
  static const TeamAbilityCreateData* GetDataByPlayerID(int playerID);

 private:
  TeamAbilityCreateData ReadRow(const Row& row) override;
};

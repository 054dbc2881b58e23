#pragma once

#include "app/tables/Table.h"

struct TeamCreateData {
  int teamNo, teamID, year;
  /// The championships won.
  int TScount;
  StringId homegroundName, leagueGrade;
  /// The club's history: one text for the screen on which the user chooses a club, one for that on which they name the
  /// team.
  StringId historyDesc_01, historyDesc_02;
  int align;
  int ItemUID, ItemValue;
  std::string teamlogo;
};

/// The clubs that a user may choose, with their history, in the order of display.
class TeamCreateListTBL : public ListTable<TeamCreateListTBL, TeamCreateData> {
 public:
  static const TeamCreateData* GetData(int teamNo);

 private:
  bool Load() override;
  TeamCreateData ReadRow(const Row& row) override;
};

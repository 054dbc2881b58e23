#pragma once

#include "app/tables/Table.h"

struct RuleRosterData {
  /// How many players there are to choose from; their ids come first in `playerID`.
  int playerCount() const {
    return std::ranges::count_if(playerID, [](int id) { return id > 0; });
  }
  bool isValid() const { return playerCount() > 0; }

  int uID, step, lineupIndex, lineupPosition;
  StringId desc;
  std::array<int, 10> playerID;
};

/// A roster pack fills several places of a lineup: in each step, the user picks one of a few players for one place.
/// These are the players of each step.
class RuleRosterTBL : public ListTable<RuleRosterTBL, RuleRosterData> {
 public:
  static const RuleRosterData* GetData(int uID, int step);

 private:
  RuleRosterData ReadRow(const Row& row) override;
};

#pragma once

#include "app/tables/Table.h"

struct RuleRosterData {
  /// How many candidates there are; they come first in `playerID`.
  int playerCount() const {
    return std::ranges::count_if(playerID, [](int id) { return id > 0; });
  }
  bool isValid() const { return playerCount() > 0; }

  int uID, step, lineupIndex, lineupPosition;
  StringId desc;
  std::array<int, 10> playerID;
};

/// The players to choose from in each step of a roster pack.
class RuleRosterTBL : public ListTable<RuleRosterTBL, RuleRosterData> {
 public:
  static const RuleRosterData* GetData(int uID, int step);

 private:
  RuleRosterData ReadRow(const Row& row) override;
};

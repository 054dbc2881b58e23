#pragma once

#include "app/tables/Table.h"

struct ManagePlayerLimitData {
  int limit(bool isPitcher) const { return isPitcher ? pitcher_limitNumber : batter_limitNumber; }

  int cardKind, batter_limitNumber, pitcher_limitNumber;
};

/// How many cards of a kind, such as legends, one lineup may hold; a kind without a row is not limited.
class ManagePlayerLimitTBL : public ListTable<ManagePlayerLimitTBL, ManagePlayerLimitData> {
 public:
  static bool IsLimited(int cardKind) { return FindRow(&ManagePlayerLimitData::cardKind, cardKind); }
  /// 0 for a kind without a row.
  static int GetLimitNumber(bool isPitcher, int cardKind);
  static int GetMaxLimitNumber(bool isPitcher);
  /// Whether `placed` cards of the kind leave no room for another. The first card is always let in.
  static bool IsFull(bool isPitcher, int cardKind, int placed);

 private:
  ManagePlayerLimitData ReadRow(const Row& row) override { return {row.Int(0), row.Int(1), row.Int(2)}; }
};

#pragma once

#include "app/tables/Table.h"

struct TurnVersusPointResultItemData {
  int accumPoint, itemUID, count;
};

/// The items for the points of a single match, the fewest points first.
class TurnVersusPointResultItemTBL : public ListTable<TurnVersusPointResultItemTBL, TurnVersusPointResultItemData> {
 public:
  /// The next item to reach; null after the last.
  static const TurnVersusPointResultItemData* GetData(int actionPoint);
  /// The item before that one; null before the first, and after the last.
  static const TurnVersusPointResultItemData* GetPreData(int actionPoint);
  /// -1 after the last item.
  static int GetRewardItemUID(int actionPoint) { return GetData(actionPoint) ? GetData(actionPoint)->itemUID : -1; }
  static int maxPoint();

 private:
  TurnVersusPointResultItemData ReadRow(const Row& row) override { return {row.Int(0), row.Int(1), row.Int(2)}; }
};

#pragma once

#include "app/tables/Table.h"

struct TurnVersusPointResultItemData {
  int accumPoint, itemUID, count;
};

/// The items for the points that a user makes in a single match. The item for the fewest points comes first.
class TurnVersusPointResultItemTBL : public ListTable<TurnVersusPointResultItemTBL, TurnVersusPointResultItemData> {
 public:
  /// The next item to reach; null after the last.
  static const TurnVersusPointResultItemData* GetData(int actionPoint);
  /// The item that was reached last; null if none or all were reached.
  static const TurnVersusPointResultItemData* GetPreData(int actionPoint);
  /// -1 after the last item.
  static int GetRewardItemUID(int actionPoint) { return GetData(actionPoint) ? GetData(actionPoint)->itemUID : -1; }
  static int maxPoint();

 private:
  TurnVersusPointResultItemData ReadRow(const Row& row) override { return {row.Int(0), row.Int(1), row.Int(2)}; }
};

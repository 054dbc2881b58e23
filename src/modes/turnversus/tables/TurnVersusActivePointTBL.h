#pragma once

#include "app/tables/Table.h"

struct TurnVersusActivePoint {
  NESTED_ENUM(TYPE, int, HIT = 1, HIT2, HIT3, Homerun, RBI, Steal, BB, Inn, Max)

  TYPE type;
  int ActivePoint;
};

/// The points for each kind of play. The rows have the same order as `TurnVersus::WeeklyRecord`.
class TurnVersusActivePointTBL : public ListTable<TurnVersusActivePointTBL, TurnVersusActivePoint> {
 public:
  using TYPE = TurnVersusActivePoint::TYPE;

  static const TurnVersusActivePoint* GetData(TYPE type) { return FindRow(&TurnVersusActivePoint::type, type); }
  /// -1 if the table has no such play.
  static int GetActivePointByType(TYPE type) { return GetData(type) ? GetData(type)->ActivePoint : -1; }
  /// Empty for an unknown kind of play.
  static std::string GetTypeString(TYPE type);

 private:
  TurnVersusActivePoint ReadRow(const Row& row) override { return {TYPE(row.Int(0)), row.Int(1)}; }
};

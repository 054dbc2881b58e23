#pragma once

#include "app/tables/Table.h"

struct TurnVersusInningResultItem {
  int grade;
  /// The number of the user's turn within the match, from 1.
  int GameInning;
  int RewardGold;
};

/// The gold for a turn, which is a half-inning that the user plays, by their grade.
class TurnVersusInningResultItemTBL : public ListTable<TurnVersusInningResultItemTBL, TurnVersusInningResultItem> {
 public:
  static const TurnVersusInningResultItem* Find(int grade, int gameInning);
  /// Like `Find`, but logs a missing row.
  static const TurnVersusInningResultItem* GetData(int grade, int gameInning);

 private:
  TurnVersusInningResultItem ReadRow(const Row& row) override;
};

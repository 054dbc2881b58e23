#pragma once

#include "app/tables/Table.h"

struct TurnVersusInningResultItem {
  int grade;
  /// The number of the user's turn within the match, from 1.
  int GameInning;
  int RewardGold;
};

/// The gold that users get for each turn of a match, by their grade. A turn is a half-inning that they play.
class TurnVersusInningResultItemTBL : public ListTable<TurnVersusInningResultItemTBL, TurnVersusInningResultItem> {
 public:
  static const TurnVersusInningResultItem* Find(int grade, int gameInning);
  /// Like `Find`, but logs a missing row.
  static const TurnVersusInningResultItem* GetData(int grade, int gameInning);

 private:
  TurnVersusInningResultItem ReadRow(const Row& row) override;
};

#pragma once

#include "app/tables/Table.h"

struct TurnVersusInningResultItem {
  int grade;
  /// Which of the user's turns in a match it is, from 1.
  int GameInning;
  int RewardGold;
};

/// The gold for a turn, by the user's grade.
class TurnVersusInningResultItemTBL : public ListTable<TurnVersusInningResultItemTBL, TurnVersusInningResultItem> {
 public:
  static const TurnVersusInningResultItem* Find(int grade, int gameInning);
  /// The same, with a log line when there is none.
  static const TurnVersusInningResultItem* GetData(int grade, int gameInning);

 private:
  TurnVersusInningResultItem ReadRow(const Row& row) override;
};

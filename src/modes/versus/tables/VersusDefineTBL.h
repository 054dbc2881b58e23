#pragma once

#include "app/tables/Table.h"

struct VersusDefineData {
  /// The extra innings that a tied match of that length may take.
  int extentionCountInning1, extentionCountInning3, extentionCountInning9;
  /// The most tickets that a user can hold, and up to which they come back by themselves.
  int maxVersusTicketCount, maxRefillTicketCount;
  /// In minutes.
  int ticketRefillTime;
  /// The matches of a week from which on a user is ranked and rewarded.
  int playCountForDefaultReward;
  /// More gold for each win in a row.
  int goldPercentSuccessive;
  int fullcountPitchingMin, fullcountPitchingMax;
  /// In seconds.
  float matchingSceneCount;
};

/// The constants of versus, in one row.
class VersusDefineTBL : public ListTable<VersusDefineTBL, VersusDefineData> {
 public:
  /// The last row; all zero without one.
  static const VersusDefineData& GetData();

 private:
  VersusDefineData ReadRow(const Row& row) override;
};

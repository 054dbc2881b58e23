#pragma once

#include "app/tables/Table.h"

struct VersusDefineData {
  /// The extra innings that a tied match of 1, of 3 or of 9 innings may take.
  int extentionCountInning1, extentionCountInning3, extentionCountInning9;
  /// The most tickets that a user can hold, and the number up to which they are refilled.
  int maxVersusTicketCount, maxRefillTicketCount;
  /// Minutes until a ticket is refilled.
  int ticketRefillTime;
  /// How many matches a week a user has to play to be ranked and rewarded.
  int playCountForDefaultReward;
  /// The extra gold for each win in a row, in per cent.
  int goldPercentSuccessive;
  int fullcountPitchingMin, fullcountPitchingMax;
  /// How many seconds the client waits before it asks the server for an opponent, so that the user can still cancel.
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

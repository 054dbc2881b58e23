/*
 * Holds the price records and finds them by their id.
 */
#pragma once

#include "app/tables/Table.h"

struct ClubChangeData {
  static constexpr int kName = 1;

  // These have no default values, so a record has to be filled completely, as `ReadRow` does.
  int uID, GoldCount, DiaCount;
};

/// The prices for changing a club.
class ClubChangeTBL : public ListTable<ClubChangeTBL, ClubChangeData> {
 public:
  static const ClubChangeData* GetChangeData(int uID) { return FindRow(&ClubChangeData::uID, uID); }

 private:
  ClubChangeData ReadRow(const Row& row) override;
};

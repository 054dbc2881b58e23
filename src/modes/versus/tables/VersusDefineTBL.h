#pragma once

#include "app/tables/Table.h"

struct VersusDefineData {
  /// The matches of a week from which on a user is ranked and rewarded.
  int playCountForDefaultReward;
};

/// The constants of versus, in one row.
// Partial: only the column that the result screens read.
class VersusDefineTBL : public ListTable<VersusDefineTBL, VersusDefineData> {
 public:
  static const VersusDefineData* GetData() { return Rows().empty() ? nullptr : &Rows().back(); }

 private:
  VersusDefineData ReadRow(const Row& row) override;
};

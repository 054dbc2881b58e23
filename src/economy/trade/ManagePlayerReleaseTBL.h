#pragma once

#include "app/tables/Table.h"

struct ManagePlayerReleaseData {
  int overallMin, overallMax, releaseReturn;
};

/// The gold that releasing a player card returns.
// Partial: only the columns and look-ups that are read so far.
class ManagePlayerReleaseTBL : public ListTable<ManagePlayerReleaseTBL, ManagePlayerReleaseData> {
 public:
  static const ManagePlayerReleaseData* GetData(int overall);

 private:
  ManagePlayerReleaseData ReadRow(const Row& row) override;
};

#pragma once

#include "app/tables/Table.h"

struct ManagePlayerReleaseData {
  int overallMin, overallMax, releaseReturn;
};

/// The gold that the user gets for releasing a player card.
class ManagePlayerReleaseTBL : public ListTable<ManagePlayerReleaseTBL, ManagePlayerReleaseData> {
 public:
  static const ManagePlayerReleaseData* GetData(int overall);

 private:
  ManagePlayerReleaseData ReadRow(const Row& row) override;
};

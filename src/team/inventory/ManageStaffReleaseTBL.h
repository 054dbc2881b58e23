#pragma once

#include "app/tables/Table.h"

struct ManageStaffReleaseData {
  int gradeMin, gradeMax, releaseReturn;
};

/// The gold that releasing a staff card returns.
class ManageStaffReleaseTBL : public ListTable<ManageStaffReleaseTBL, ManageStaffReleaseData> {
 public:
  static const ManageStaffReleaseData* GetData(int grade);

 private:
  ManageStaffReleaseData ReadRow(const Row& row) override;
};

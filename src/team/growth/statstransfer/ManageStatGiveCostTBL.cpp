#include "team/growth/statstransfer/ManageStatGiveCostTBL.h"

TABLE(ManageStatGiveCostTBL)

ManageStatGiveCostData ManageStatGiveCostTBL::ReadRow(const Row& row) {
  return {row.Int(0), row.Int(1), row.Int(2), row.Int(3), row.Int(4)};
}

const ManageStatGiveCostData* ManageStatGiveCostTBL::GetData(bool isSameKind, int count) {
  int kind = isSameKind ? 0 : 1;
  auto* found = FindRow([&](const auto& row) { return row.resourceKind == kind && row.transferCount == count; });
  if (!found) Log::Error("[TBL] {0} : data is not exists!", Inst().ToString());
  return found;
}

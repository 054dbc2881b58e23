#include "user/daily/NewDailyGiftTBL.h"

TABLE(NewDailyGiftTBL)

NewDailyGiftTBLData NewDailyGiftTBL::ReadRow(const Row& row) {
  return {
      .nTerm = row.Int(0), .nType = row.Int(1), .nDay = row.Int(2), .nItemUID = row.Int(3), .nItemValue = row.Int(4)};
}

std::vector<const NewDailyGiftTBLData*> NewDailyGiftTBL::GetListData(int term, int userType) {
  return FindRows([&](const auto& row) { return row.nTerm == term && row.nType == userType; });
}

#pragma once

#include "app/tables/Table.h"

struct NewDailyGiftTBLData {
  int nTerm, nType, nDay, nItemUID;
  int nItemValue;
};

/// The daily gifts for new and returning users.
class NewDailyGiftTBL : public ListTable<NewDailyGiftTBL, NewDailyGiftTBLData> {
 public:
  static std::vector<const NewDailyGiftTBLData*> GetListData(int term, int userType);

 private:
  NewDailyGiftTBLData ReadRow(const Row& row) override;
};

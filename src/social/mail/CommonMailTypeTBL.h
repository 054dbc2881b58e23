#pragma once

#include "app/tables/Table.h"

struct CommonMailTypeData {
  int nIndex = 0, nName = 0, nPopupCheck = 0, nLogType = 0;
};

/// The kinds of mail.
class CommonMailTypeTBL : public KeyedTable<CommonMailTypeTBL, CommonMailTypeData, &CommonMailTypeData::nIndex> {
 public:
  static std::string GetMailTypeName(int type);
  static int GetMailPopup(int type);
  static int GetMailLogType(int type);

 private:
  CommonMailTypeData ReadRow(const Row& row) override;
};

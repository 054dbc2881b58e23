/*
 * Declares a table that is searched by two byte-sized numbers together.
 */
#pragma once

#include "app/tables/Table.h"

struct CommonBroadCastData {
  uint8_t btObtainType = 0, btCondition = 0;
  int64_t nValue = 0;
  int nMessage = 0;
};

/// The wording of the server's announcements.
class CommonBroadCastTBL : public ListTable<CommonBroadCastTBL, CommonBroadCastData> {
 public:
  // Returns the first match, or null.
  static const CommonBroadCastData* GetData(int obtainType, int condition);
  // Empty if no row matches, the same as for a missing announcement.
  static std::string GetMsgFormat(int obtainType, int condition);

 private:
  CommonBroadCastData ReadRow(const Row& row) override;
};

/*
 * Looks up an announcement by type and condition together, then fetches its wording by number.
 */
#include "app/tables/common/CommonBroadCastTBL.h"

#include "app/text/TextUtility.h"

TABLE(CommonBroadCastTBL)

CommonBroadCastData CommonBroadCastTBL::ReadRow(const Row& row) {
  return {row.Byte(0), row.Byte(1), row.Long(2), row.Int(3)};
}

const CommonBroadCastData* CommonBroadCastTBL::GetData(int obtainType, int condition) {
  // Only the low byte of `obtainType` counts, so 257 finds type 1, while a `condition` of 257
  // matches nothing.
  return FindRow(
      [&](const auto& data) { return data.btObtainType == (obtainType & 0xFF) && data.btCondition == condition; });
}

std::string CommonBroadCastTBL::GetMsgFormat(int obtainType, int condition) {
  const CommonBroadCastData* data = GetData(obtainType, condition);
  return data ? Manage::Utility::GetString(data->nMessage) : "";
}

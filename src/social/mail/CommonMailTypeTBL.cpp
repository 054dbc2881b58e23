#include "social/mail/CommonMailTypeTBL.h"

#include "app/text/TextUtility.h"

TABLE(CommonMailTypeTBL)

CommonMailTypeData CommonMailTypeTBL::ReadRow(const Row& row) {
  return {row.Int(0), row.Int(1), row.Int(2), row.Int(3)};
}

std::string CommonMailTypeTBL::GetMailTypeName(int type) {
  auto* data = Find(type);
  return data ? Manage::Utility::GetString(data->nName) : "";
}

int CommonMailTypeTBL::GetMailPopup(int type) {
  auto* data = Find(type);
  return data ? data->nPopupCheck : 0;
}

int CommonMailTypeTBL::GetMailLogType(int type) {
  auto* data = Find(type);
  return data ? data->nLogType : 0;
}

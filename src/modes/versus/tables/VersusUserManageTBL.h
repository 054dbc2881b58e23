#pragma once

#include "app/tables/Table.h"

struct VersusUserManageData {
  int type, warning_point, walkout_point;
  std::array<int, 10> point;
};

/// The penalties for leaving matches. The server applies them, so the client does not load this table when it starts.
class VersusUserManageTBL : public ListTable<VersusUserManageTBL, VersusUserManageData> {
 public:
  static const VersusUserManageData* GetData(int type) { return FindRow(&VersusUserManageData::type, type); }
  static bool GetPenaltyByPoint(int point) {
    return FindRow([&](const VersusUserManageData& penalty) { return penalty.walkout_point <= point; }) != nullptr;
  }

 private:
  VersusUserManageData ReadRow(const Row& row) override {
    VersusUserManageData penalty{row.Int(0), row.Int(1), row.Int(2)};
    for (int column = 3; int& point : penalty.point) point = row.Int(column++);
    return penalty;
  }
};

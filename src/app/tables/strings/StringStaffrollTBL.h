#pragma once

#include "app/tables/Table.h"

struct StringStaffrollData {
  int nID = 0;
  /// "^&" stands for an empty line.
  std::string szString;
  int nFontSize = 0;
};

/// The lines of the credits.
class StringStaffrollTBL : public ListTable<StringStaffrollTBL, StringStaffrollData> {
 public:
  static const std::vector<StringStaffrollData>& GetDataList() { return Rows(); }

 private:
  StringStaffrollData ReadRow(const Row& row) override;
};

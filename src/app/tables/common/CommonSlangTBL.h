#pragma once

#include "app/tables/Table.h"

struct CommonSlangData {
  int uID = 0;
  /// In lower case.
  std::string value;
};

/// The words that are forbidden in the names of user-created players.
class CommonSlangTBL : public ListTable<CommonSlangTBL, CommonSlangData> {
 public:
  /// Ignores the case of the letters.
  static bool IsContain(std::string_view text);

 private:
  CommonSlangData ReadRow(const Row& row) override;
};

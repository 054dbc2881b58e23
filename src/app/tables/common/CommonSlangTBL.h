#pragma once

#include "app/tables/Table.h"

struct CommonSlangData {
  int uID = 0;
  /// In lower case.
  std::string value;
};

/// The words that a player's name must not hold.
class CommonSlangTBL : public ListTable<CommonSlangTBL, CommonSlangData> {
 public:
  /// Ignores the case of the letters.
  static bool IsContain(std::string_view text);

 private:
  CommonSlangData ReadRow(const Row& row) override;
};

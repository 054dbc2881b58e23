#pragma once

#include "app/tables/Table.h"

struct CommonClubSlangData {
  int uID = 0;
  std::string value;
};

/// The words that are masked in a club's chat and notices.
class CommonClubSlangTBL : public ListTable<CommonClubSlangTBL, CommonClubSlangData> {
 public:
  /// Compares letter for letter, so the case matters.
  static bool IsContain(std::string_view text);
  /// A text with a banned word comes back in lower case, with "**" in place of the word.
  static std::string ReplaceSlang(std::string_view text);

 private:
  CommonClubSlangData ReadRow(const Row& row) override;
};

/*
 * Declares the loading tips, each a number with its text in every language, and the random choice
 * among them.
 */
#pragma once

#include "app/tables/Table.h"
#include "app/tables/strings/StringList.h"

struct StringTipData {
  int guideNum = 0;
  LanguageTexts szString;
};

/// The tips of the loading screen.
class StringTipTBL : public ListTable<StringTipTBL, StringTipData> {
 public:
  // Returns a copy, so the tip stays valid after a reload.
  static std::string GetRandomTip(GameSetting::LANGUAGE language);

 private:
  StringTipData ReadRow(const Row& row) override;
};

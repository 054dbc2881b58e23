/*
 * Reads the loading tips in all languages and picks one at random.
 */
#include "app/tables/strings/StringTipTBL.h"

TABLE(StringTipTBL)

StringTipData StringTipTBL::ReadRow(const Row& row) { return {row.Int(0), ReadLanguages(row, 1)}; }

std::string StringTipTBL::GetRandomTip(GameSetting::LANGUAGE language) {
  const StringTipData* tip = RandomRow();
  // Without a row to pick, the tip is empty.
  return tip ? At(tip->szString, language) : "";
}

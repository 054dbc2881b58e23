/*
 * Reads the forbidden words in lower case and looks for them anywhere inside a text, lowered in
 * the same way.
 */
#include "app/tables/common/CommonSlangTBL.h"

TABLE(CommonSlangTBL)

CommonSlangData CommonSlangTBL::ReadRow(const Row& row) { return {row.Int(0), ToLower(row.View(1))}; }

bool CommonSlangTBL::IsContain(std::string_view text) {
  std::string lower = ToLower(text);
  // An empty word would match every text, so empty cells are skipped.
  return FindRow([&](const auto& word) { return !word.value.empty() && HasText(lower, word.value); });
}

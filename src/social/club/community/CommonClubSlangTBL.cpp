/*
 * Finds and masks banned words by a plain search through the table's rows.
 */
#include "social/club/community/CommonClubSlangTBL.h"

TABLE(CommonClubSlangTBL)

CommonClubSlangData CommonClubSlangTBL::ReadRow(const Row& row) { return {row.Int(0), row.Text(1)}; }

bool CommonClubSlangTBL::IsContain(std::string_view text) {
  // An empty word is contained in any text, so such rows are skipped.
  return FindRow([&](const auto& word) { return !word.value.empty() && HasText(text, word.value); });
}

std::string CommonClubSlangTBL::ReplaceSlang(std::string_view text) {
  std::string masked = ToLower(text);
  // With "foo" in the table, "A FOO" becomes "a **", while "Hello" keeps its capital.
  if (!IsContain(masked)) return std::string(text);
  for (const auto& word : Rows()) {
    if (!word.value.empty()) masked = Replace(masked, word.value, "**");
  }
  return masked;
}

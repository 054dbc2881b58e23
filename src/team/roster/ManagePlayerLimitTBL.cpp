/*
 * Answers from the table of limits how many cards of a kind a lineup may hold.
 */
#include "team/roster/ManagePlayerLimitTBL.h"

TABLE(ManagePlayerLimitTBL)

int ManagePlayerLimitTBL::GetLimitNumber(bool isPitcher, int cardKind) {
  const ManagePlayerLimitData* row = FindRow(&ManagePlayerLimitData::cardKind, cardKind);
  return row ? row->limit(isPitcher) : 0;
}

int ManagePlayerLimitTBL::GetMaxLimitNumber(bool isPitcher) {
  int sum = 0;
  for (const ManagePlayerLimitData& row : Rows()) sum += row.limit(isPitcher);
  return sum;
}

bool ManagePlayerLimitTBL::IsFull(bool isPitcher, int cardKind, int placed) {
  // With limit 2, one placed card leaves room and two do not. Without `IsLimited`, a kind without
  // a row would be full after one card.
  return placed > 0 && IsLimited(cardKind) && placed >= GetLimitNumber(isPitcher, cardKind);
}

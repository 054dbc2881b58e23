/*
 * Finds the reward tiers on either side of a user's points; both lookups rely on rows in rising
 * order of points.
 */
#include "modes/turnversus/tables/TurnVersusPointResultItemTBL.h"

TABLE(TurnVersusPointResultItemTBL)

const TurnVersusPointResultItemData* TurnVersusPointResultItemTBL::GetData(int actionPoint) {
  // A tier counts as reached at its exact points: with tiers at 10 and 20, a user with 10 gets the
  // tier at 20.
  return FindRow([&](const auto& tier) { return tier.accumPoint > actionPoint; });
}

const TurnVersusPointResultItemData* TurnVersusPointResultItemTBL::GetPreData(int actionPoint) {
  const TurnVersusPointResultItemData* next = GetData(actionPoint);
  // The first row has none before it, so a user below the first tier gets null.
  return next && next != Rows().data() ? next - 1 : nullptr;
}

int TurnVersusPointResultItemTBL::maxPoint() {
  int most = 0;
  for (const auto& tier : Rows()) most = std::max(most, tier.accumPoint);
  return most;
}

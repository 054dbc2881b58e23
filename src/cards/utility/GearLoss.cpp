/*
 * Appends a warning on its own line when a card has equipment.
 */
#include "cards/utility/GearLoss.h"

#include "app/text/TextUtility.h"

std::string Manage::Utility::WithGearLoss(std::string question, const CardList& cards) {
  constexpr StringId kGearIsLost{929232};
  // Also true for an empty list, which leaves the question unchanged.
  if (std::ranges::all_of(cards, [](const auto& card) { return card->equipCount() == 0; })) return question;
  return question + (question.empty() ? "" : "\n") + GetString(kGearIsLost);
}

/*
 * Judges cards by condition and stamina; the two list checks look for one card that is already
 * full and negate the answer.
 */
#include "modes/season/Recovery.h"

#include "cards/CardManager.h"
#include "cards/PlayerBase.h"

namespace Season::Recovery {

// A rate just below 1, as float rounding can leave it, still counts as full.
constexpr float kTired = 0.5f, kRested = 0.99999f;

static bool AnyCard(const std::vector<int>& uniqueIDs, bool (*test)(const PlayerBase&)) {
  return std::ranges::any_of(uniqueIDs, [&](int uniqueID) {
    // An id without a card is skipped, so an empty list passes both checks.
    Ptr<PlayerBase> card = CardManager::Inst().FindCard(uniqueID);
    return card && test(*card);
  });
}

bool IsInASlump(const PlayerBase& card) { return card.condition <= ConditionState::Bad; }
bool IsTired(const PlayerBase& card) { return card.staminaRate() <= kTired; }

bool CanGainCondition(const std::vector<int>& uniqueIDs) {
  return !AnyCard(uniqueIDs, [](const PlayerBase& card) { return card.condition == ConditionState::Best; });
}

bool CanGainStamina(const std::vector<int>& uniqueIDs) {
  return !AnyCard(uniqueIDs, [](const PlayerBase& card) { return card.staminaRate() > kRested; });
}

}  // namespace Season::Recovery

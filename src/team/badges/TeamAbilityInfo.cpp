/*
 * Works out what a badge's production and condition mean right now, from its state, its timer and
 * the roster's cards.
 */
#include "team/badges/TeamAbilityInfo.h"

#include "cards/CardManager.h"
#include "team/badges/TeamAbilityUtility.h"
#include "team/recipes/Production.h"

int TeamAbilityInfo::GetCashCount() const {
  return state == TeamAbilityState::Progress ? Production::CashToFinish(timer.remainTime()) : 0;
}

bool TeamAbilityInfo::GetEnchantDeckActive(int rosterNo) const {
  // The family is tested first, so other badges never fetch the cards.
  return data().abilityType() == TeamAbilityType::Enchant &&
         TeamAbility::Utility::IsCarriedBy(data(), CardManager::Inst().GetRosterPlayers(rosterNo));
}

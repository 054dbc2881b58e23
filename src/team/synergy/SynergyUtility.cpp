/*
 * Measures how far a set of cards completes each synergy of the table, with one Progress per row,
 * and defines the order in which such results are listed.
 */
#include "team/synergy/SynergyUtility.h"

#include "cards/CardManager.h"

namespace Synergy::Utility {

Progress ApplySynergy(const SynergyData& synergy, const CardList& cards) {
  Progress progress;
  progress.data = PlayerSynergyTBL::Keep(&synergy);
  for (int playerID : synergy.lstPlayers) {
    auto isHis = [&](const auto& card) { return card->playerID() == playerID; };
    auto counts = [&](const auto& card) { return isHis(card) && synergy.IsSatisfy(*card); };
    progress.lstPlayers.push_back({playerID, std::ranges::any_of(cards, isHis)});
    // any_of adds 0 or 1, so a player counts once however many of their cards satisfy the synergy.
    progress.playerCount += std::ranges::any_of(cards, counts);
  }
  // Without the first test, a synergy that needs no players would be complete at 0 == 0.
  progress.usableSynergy = synergy.lstCount() > 0 && progress.playerCount == synergy.lstCount();
  return progress;
}

std::vector<Progress> GetApplySynergyList(int rosterNo) {
  CardList cards = CardManager::Inst().GetRosterPlayers(rosterNo);
  std::vector<Progress> all;
  for (const SynergyData& synergy : PlayerSynergyTBL::Rows()) all.push_back(ApplySynergy(synergy, cards));
  return all;
}

int CompareOrderNoEx(const Progress& left, const Progress& right) {
  // The first two comparisons swap their sides to put higher values first: 3 players come before
  // 2.
  if (int order = Compare(right.usableSynergy, left.usableSynergy)) return order;
  if (int order = Compare(right.playerCount, left.playerCount)) return order;
  return Compare(left.data->orderNo, right.data->orderNo);
}

}  // namespace Synergy::Utility

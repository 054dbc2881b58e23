/*
 * Refreshes the rankings by position before reading them, and returns an empty list if there is no
 * ranking.
 */
#include "modes/season/awards/screens/AwardRace.h"

#include "modes/season/SeasonManager.h"

namespace Season {

PlayerPoints RaceLeaders(PlayerAwardType type) {
  constexpr int kPodium = 3;
  SeasonManager::Inst().RefreshPlayerPosRanking();
  Ptr<PlayerPosRanking> league = SeasonManager::Inst().playerPosRanking();
  return league ? league->GetLeaders(type, kPodium) : PlayerPoints();
}

}  // namespace Season

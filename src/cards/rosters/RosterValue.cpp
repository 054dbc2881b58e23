#include "cards/rosters/RosterValue.h"

#include "cards/CardManager.h"
#include "cards/PlayerBase.h"
#include "cards/rosters/RosterManager.h"

namespace Manage::Utility {

float GetLineupTotalOverall(int rosterNo, bool bPitcher) {
  const auto& rosters = RosterManager::Inst();
  CardList lineup = bPitcher ? rosters.GetLineupPitchers(rosterNo) : rosters.GetLineupBatters(rosterNo);
  float total = 0;
  for (const auto& card : lineup) total += card ? card->overall() : 0;
  return lineup.empty() ? 0 : total / Count(lineup);
}

int GetLineupTotalOverall(int rosterNo) {
  float pitchers = GetLineupTotalOverall(rosterNo, true);
  return TruncToInt((pitchers + GetLineupTotalOverall(rosterNo, false)) * 0.5f);
}

int64_t GetRosterPrice(int roster) {
  int64_t total = 0;
  for (const auto& card : CardManager::Inst().GetRosterPlayers(roster)) total += card->price;
  return total;
}

}  // namespace Manage::Utility

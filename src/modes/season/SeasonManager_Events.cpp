#include "match/core/DataManager.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/allstar/AllStarFactory.h"
#include "modes/season/derby/HRDerbyManager.h"
#include "modes/season/derby/HomerunRankers.h"

using namespace Season;

constexpr int kDerbyEntrants = 8;

bool SeasonManager::isPlayHRDerby() const {
  const MatchPlaying* round = GetMatchPlaying();
  return round && round->IsPlayHRDerby(seasonInfo.hrDerbyIndex) && seasonInfo.isMatchWaiting();
}

bool SeasonManager::isPlayAllStar() const {
  const MatchPlaying* round = GetMatchPlaying();
  return round && round->IsPlayAllStar(seasonInfo.allStarIndex) && !isPlayHRDerby();
}

bool SeasonManager::ApplyHomerunRankers() {
  if (!homerunRankers) homerunRankers = MakePtr<HomerunRankers>(kDerbyEntrants);
  return homerunRankers->Apply(playerRecRankingEx, userTeamID(), userTeamLeague);
}

bool SeasonManager::ApplyHomerunDerby() {
  hrDerbyMgr = MakePtr<HRDerbyManager>();
  if (!hrDerbyMgr->ApplyRounds()) return false;
  if (homerunRankers) hrDerbyMgr->ApplyRankers(*homerunRankers, userTeamID());
  homerunRankers = nullptr;
  matchDataMgr->hrDerby = hrDerbyMgr->hrDerby;
  return true;
}

void SeasonManager::ClearHomerunDerby() {
  matchDataMgr->hrDerby = nullptr;
  homerunRankers = nullptr;
  hrDerbyMgr = nullptr;
}

bool SeasonManager::ApplyAllStarTeams() {
  if (asFactory && asFactory->isValidUserPlayers()) return true;
  asFactory = MakePtr<AllStarFactory>();
  return asFactory->Apply(*matchDataMgr);
}

void SeasonManager::ClearAllStarTeams() {
  userAllStarTeamID = 0;
  asFactory = nullptr;
}

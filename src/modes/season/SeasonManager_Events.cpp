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
  if (!events.homerunRankers) events.homerunRankers = MakePtr<HomerunRankers>(kDerbyEntrants);
  return events.homerunRankers->Apply(leaders.playerRecRankingEx, userTeamID(), userTeamLeague());
}

bool SeasonManager::ApplyHomerunDerby() {
  events.hrDerbyMgr = MakePtr<HRDerbyManager>();
  if (!events.hrDerbyMgr->ApplyRounds()) return false;
  if (events.homerunRankers) events.hrDerbyMgr->ApplyRankers(*events.homerunRankers, userTeamID());
  events.homerunRankers = nullptr;
  matchDataMgr->hrDerby = events.hrDerbyMgr->hrDerby;
  return true;
}

void SeasonManager::ClearHomerunDerby() {
  matchDataMgr->hrDerby = nullptr;
  events.homerunRankers = nullptr;
  events.hrDerbyMgr = nullptr;
}

bool SeasonManager::ApplyAllStarTeams() {
  if (events.asFactory && events.asFactory->isValidUserPlayers()) return true;
  events.asFactory = MakePtr<AllStarFactory>();
  return events.asFactory->Apply(*matchDataMgr);
}

void SeasonManager::ClearAllStarTeams() {
  events.userAllStarTeamID = 0;
  events.asFactory = nullptr;
}

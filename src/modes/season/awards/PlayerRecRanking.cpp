/*
 * Gathers the batter and pitcher records of a league's teams and turns them into leader boards.
 * `Init` picks the teams; `RefreshPlayerRecRanking` collects their records and then lets
 * `topRankers` build its boards, which calls back into the two `RecordRanking` methods here.
 * `GetTopPlayer` and `GetTopPlayers` read those finished boards, while the `RecordRanking` methods
 * filter and sort the gathered records anew at each call. `PlayerRecRankingEx` does the same for a
 * set of leagues.
 */
#include "modes/season/awards/PlayerRecRanking.h"

#include "app/helpers/Lists.h"
#include "modes/season/awards/AwardUtility.h"
#include "modes/season/awards/RecordOrder.h"
#include "modes/season/standings/TeamManager.h"

using UnitEnum::PlayerRecord;

namespace Season {

// Works on a filtered list, so the gathered records keep their order. `isSkipValidCheck` lifts
// only the test for something to show; `hasQualified` still applies.
template <class Record, class Test>
static std::vector<Ptr<Record>> Ranked(const std::vector<Ptr<Record>>& records, PlayerRecord type,
                                       bool isSkipValidCheck, Test hasQualified) {
  auto ranked = Those(records, [&](const auto& record) {
    return hasQualified(*record) && (isSkipValidCheck || IsValidRecord(type, *record));
  });
  Sort(ranked, [&](const auto& left, const auto& right) { return CompareRecords(type, *left, *right); });
  return ranked;
}

void PlayerRecRanking::Init(const TeamManager& tMgr, int topRanking) {
  teams = tMgr.TeamsOf(league);
  // The records are gathered team by team, so this order carries over to `batterRecords` and
  // `pitcherRecords`.
  Sort(teams, [](const auto& left, const auto& right) { return Compare(left->teamID, right->teamID); });
  topRankers.Init(topRanking);
  ClearPlayerRecRanking();
}

void PlayerRecRanking::ClearPlayerRecRanking() {
  batterRecords.clear();
  pitcherRecords.clear();
  // This also resets `isValid`, so the next refresh gathers again even without `isForce`.
  topRankers.ClearTopRankers();
}

void PlayerRecRanking::RefreshPlayerRecRanking(int userTeamID, bool isForce) {
  // Another `userTeamID` alone does not rebuild the boards; their `isUserTeam` marks stay as they
  // are until a forced refresh or a clear.
  if (isValid() && !isForce) return;
  ClearPlayerRecRanking();
  for (const auto& team : teams) {
    team->recordInfo.batterRecords.Gather(batterRecords);
    team->recordInfo.pitcherRecords.Gather(pitcherRecords);
  }
  // Has to come last, because it reads the two lists just filled and then marks the boards as
  // valid.
  topRankers.RefreshTopRankers(*this, userTeamID);
}

int PlayerRecRanking::GamesOf(int teamID) const {
  Ptr<Team> team = FirstOrEmpty(teams, [&](const auto& each) { return each->teamID == teamID; });
  // A team that is not in this league counts as having played one game. With 0 games the bar is 0,
  // and a player still needs more than that.
  return team ? team->rankInfo->gameCount() : 1;
}

PlayerRecRanking::Batters PlayerRecRanking::GetBatterRecordRanking(PlayerRecord type, bool isRequireBats,
                                                                   bool isSkipValidCheck) const {
  return Ranked(batterRecords, type, isSkipValidCheck, [&](const BatterRecord& record) {
    // The bar grows with the team's games and must be exceeded: after 10 games, exactly 10 times
    // `regulationsBats` is not enough.
    return !isRequireBats ||
           GamesOf(record.teamID) * Utility::regulationsBats < record.GetRecord(BatterRecord::Type::Bat);
  });
}

PlayerRecRanking::Pitchers PlayerRecRanking::GetPitcherRecordRanking(PlayerRecord type, bool isRequireInning,
                                                                     bool isSkipValidCheck) const {
  return Ranked(pitcherRecords, type, isSkipValidCheck, [&](const PitcherRecord& record) {
    return !isRequireInning ||
           GamesOf(record.teamID) * Utility::regulationsOuts < record.GetRecord(PitcherRecord::Type::Outs);
  });
}

const TopRankerInfo* PlayerRecRanking::GetTopPlayer(PlayerRecord recType, bool isBatter) const {
  return isBatter ? topRankers.GetFirstRankBatter(recType) : topRankers.GetFirstRankPitcher(recType);
}

Rankers PlayerRecRanking::GetTopPlayers(PlayerRecord recType, bool isBatter, int rankerCount) const {
  return isBatter ? topRankers.GetTopRankBattersOfType(recType, rankerCount)
                  : topRankers.GetTopRankPitchersOfType(recType, rankerCount);
}

void PlayerRecRankingEx::Init(const TeamManager& tMgr, int topRanking) {
  // Without this, a second call would add the leagues again, and `GetRecRanking` would go on
  // finding the old rankings, which come first.
  Clear();
  for (int league : tMgr.leagues()) recRankings.emplace_back(MakePtr<PlayerRecRanking>(league))->Init(tMgr, topRanking);
}

void PlayerRecRankingEx::ClearPlayerRecRanking() {
  for (const auto& ranking : recRankings) ranking->ClearPlayerRecRanking();
}

void PlayerRecRankingEx::RefreshPlayerRecRanking(int userTeamID, bool isForce) {
  for (const auto& ranking : recRankings) ranking->RefreshPlayerRecRanking(userTeamID, isForce);
}

Ptr<PlayerRecRanking> PlayerRecRankingEx::GetRecRanking(int league) const {
  return FirstOrEmpty(recRankings, [&](const auto& ranking) { return ranking->league == league; });
}

}  // namespace Season

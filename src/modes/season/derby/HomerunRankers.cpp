/*
 * Picks the derby's batters from the home run rankings of the leagues. Each league gives an equal
 * share, and the joint list is then sorted by home runs. `Apply` succeeds only if the list is full
 * and holds a batter of the user's.
 */
#include "modes/season/derby/HomerunRankers.h"

#include "cards/records/BatterRecord.h"
#include "cards/tables/PlayerTBL.h"
#include "modes/season/awards/PlayerRecRanking.h"

namespace Season {

bool HomerunRankers::Apply(const PlayerRecRankingEx& rankingEx, int userTeamID, int userTeamLeague) {
  rankers.clear();
  // With 8 places and 2 leagues, each league gives 4.
  for (const Ptr<PlayerRecRanking>& ranking : rankingEx.recRankings)
    OnPickRanker(*ranking, maxCount / rankingEx.leagueCount(), userTeamID, ranking->league == userTeamLeague);
  Sort(rankers, [](const auto& left, const auto& right) { return BatterRecord::CompareByHomerun(*left, *right); });
  return Count(rankers) >= maxCount && GetMyRanker(userTeamID);
}

void HomerunRankers::OnPickRanker(PlayerRecRanking& ranking, int pickCount, int userTeamID, bool isUsersLeague) {
  ranking.RefreshPlayerRecRanking(userTeamID, false);
  auto batters = ranking.GetBatterRecordRanking(UnitEnum::PlayerRecord::B_Homerun, /*isRequireBats*/ false,
                                                /*isSkipValidCheck*/ true);
  auto pick = [&](int count, bool ofUser) {
    int picked = 0;
    for (const Ptr<BatterRecord>& batter : batters) {
      if (picked < count && (batter->teamID == userTeamID) == ofUser) picked += AddRanker(batter);
    }
    return picked;
  };
  // The inner call runs first and takes at most one batter of the user's, and none outside his
  // league. If it finds one, 3 of 4 places are left for other teams.
  pick(pickCount - pick(isUsersLeague, true), false);
}

bool HomerunRankers::AddRanker(const Ptr<BatterRecord>& rec) {
  bool isKnown = rec->isMyPlayer || PlayerTBL::Find(rec->subID);
  // Positions from `SP` on are turned down. A refused batter uses up no place, so the next in the
  // ranking gets it.
  if (rec->position >= ToInt(PlayerPosition::SP) || !isKnown || IsExistsPlayer(*rec)) return false;
  rankers.push_back(rec);
  return true;
}

bool HomerunRankers::IsExistsPlayer(const BatterRecord& rec) const {
  return FindIf(rankers, [&](const Ptr<BatterRecord>& it) {
    return it->teamID == rec.teamID && it->uID == rec.uID &&
           (it->isMyPlayer == rec.isMyPlayer || it->subID == rec.subID);
  });
}

std::optional<int> HomerunRankers::GetMyRanker(int teamID) const {
  const auto* found = FindIf(rankers, [&](const Ptr<BatterRecord>& it) { return it->teamID == teamID; });
  // The index starts at 0, while entry numbers start at 1.
  return found ? std::optional<int>(found - rankers.data()) : std::nullopt;
}

}  // namespace Season

/*
 * Ranks the players of a league by position and answers who leads at a position, in a group or in
 * a team. `Init` picks the teams, and `RefreshPlayerPosRanking` must run before the queries: it
 * makes a list for each position, enters the players and sorts. Cards that the user has parted
 * with stay in the lists and are passed over when these are read. `PlayerPosRankingEx` holds one
 * ranking for each league. The MVP functions need no lists and work from the records they are
 * given.
 */
#include "modes/season/awards/PlayerPosRanking.h"

#include "app/helpers/Lists.h"
#include "cards/utility/PlayerUtility.h"
#include "match/core/GameResult.h"
#include "modes/season/SeasonUtility.h"
#include "modes/season/awards/AwardUtility.h"
#include "modes/season/standings/TeamManager.h"
#include "modes/season/tables/SeasonTeamLineupTBL.h"

namespace Season {
namespace {

bool IsOwned(const Ptr<PlayerPoint>& player) { return !Utility::GetIsUnExistCard(player->record.get()); }

/// The position at which the player is ranked, wherever he has played.
PlayerPosition PositionOf(const CountedRecord& record) {
  // A card of the user's carries its own position; for others the main position is looked up by
  // player id.
  return record.isMyPlayer ? PlayerPosition{record.position} : Manage::Utility::GetPlayerMainPosition(record.subID);
}

bool IsInGroup(PlayerPosition position, GroupKey groupKey) {
  using enum PlayerPosition;
  switch (groupKey) {
    case GroupKey::Pitchers:
      // `P` alone is enough here, because `EnterRecords` puts each pitcher it accepts into that
      // list as well as into the one for his role.
      return position == P;
    case GroupKey::Batters:
      return !IsPitcherPosition(position);
    case GroupKey::Closers:
      return position == CP;
    default:
      return true;
  }
}

}  // namespace

Ptr<PlayerPoint> PlayerPosInfo::GetFirstPlayer(int userTeamID) const {
  Ptr<PlayerPoint> first = FirstOrEmpty(players, IsOwned);
  // Also covers an empty list, for which `subspan(1)` below would be out of range.
  if (!first || first->teamID() == userTeamID) return first;
  for (const auto& player : std::span(players).subspan(1)) {
    // On equal points the user's club is preferred: if the leader and a user's player both have
    // 50, the user's player is returned, but with 49 next in line the search stops and the leader
    // stays.
    if (player->point < first->point) break;
    if (player->teamID() == userTeamID && IsOwned(player)) return player;
  }
  return first;
}

PlayerPoints PlayerPosInfo::GetTopPlayerList(int limitRanking) const {
  // Filtering comes before the cut, so a card that is gone takes up no place among the first
  // `limitRanking`.
  return FirstOf(Those(players, IsOwned), limitRanking);
}

void PlayerPosRanking::Init(const TeamManager& tMgr) {
  teams = tMgr.TeamsOf(league);
  isUser = std::ranges::any_of(tMgr.teams, [](const auto& team) { return team->isUserTeam; });
  ClearPlayerPosList();
}

void PlayerPosRanking::RefreshPlayerPosRanking(bool isForce, bool isAllStar) {
  using enum PlayerPosition;
  // A valid ranking is kept whatever `isAllStar` says, so changing between the season's and the
  // all-star lists needs `isForce` or a clear before it.
  if (isValid() && !isForce) return;
  ClearPlayerPosList();
  // The lists must exist before players are entered, because `Enter` drops a player whose position
  // has none. In a normal season that leaves starters and relievers in the `P` list only.
  for (PlayerPosition position : {C, FB, SB, TB, SS, LF, CF, RF, DH, P, CP}) playerPosList.push_back({position, {}});
  if (isAllStar) playerPosList.insert(playerPosList.end(), {{SP, {}}, {RP, {}}});
  for (const auto& team : teams) {
    EnterRecords(*team);
    // Other clubs also enter their set lineup, so that players without a record can be candidates.
    // The user's club enters only its records.
    if (isAllStar && !team->isUserTeam) EnterLineup(*team);
  }
  // Sorting comes last; the queries take the front of a list as its best player.
  for (PlayerPosInfo& list : playerPosList) Sort(list.players, PlayerPoint::Compare);
}

void PlayerPosRanking::Enter(PlayerPosition pos, const Ptr<PlayerPoint>& player) {
  for (PlayerPosInfo& list : playerPosList) {
    if (list.position == pos) list.players.push_back(player);
  }
}

void PlayerPosRanking::EnterRecords(const Team& team) {
  using enum PlayerPosition;
  int games = team.rankInfo->gameCount();
  for (const auto& batter : team.recordInfo.batterRecords) {
    PlayerPosition position = PositionOf(*batter);
    // Relies on the pitching roles standing at the end of the fielders in the enum: a batting
    // record of someone whose position is `SP` or above is not ranked here.
    if (position < SP) Enter(position, PlayerPoint::GetFielderPoint(batter, games, team.isUserTeam));
  }
  for (const auto& pitcher : team.recordInfo.pitcherRecords) {
    PlayerPosition role = PositionOf(*pitcher);
    if (role < SP || role > CP) continue;
    // Each role has its own points table, so the rating function is chosen by role.
    auto rate = role == SP   ? PlayerPoint::GetStarterPoint
                : role == RP ? PlayerPoint::GetRelieferPoint
                             : PlayerPoint::GetCloserPoint;
    Ptr<PlayerPoint> player = rate(pitcher, games, team.isUserTeam);
    // Both lists share one object, which lets `Merge` recognise the pitcher as the same entry.
    Enter(P, player);
    Enter(role, player);
  }
}

void PlayerPosRanking::EnterLineup(const Team& team) {
  using enum PlayerPosition;
  const SeasonTeamLineupData* lineup = SeasonTeamLineupTBL::GetData(team.teamID, true);
  if (!lineup) return;
  auto enter = [&](PlayerPosition position, int playerID) {
    auto make = position >= SP ? PlayerPoint::GetPitcherNonPoint : PlayerPoint::GetBatterNonPoint;
    // Ids below 1 are empty slots and are skipped.
    if (playerID >= 1) Enter(position, make(team.teamID, playerID, false));
  };
  for (int slot = 0; slot < Count(lineup->startingBatterLineUp); ++slot)
    enter(PlayerPosition{lineup->startingBatterPosition[slot]}, lineup->startingBatterLineUp[slot]);
  for (int playerID : lineup->startingPitcher) enter(SP, playerID);
  // The last of `subPitcher` is the closer and the rest are relievers: of four, three go to `RP`
  // and the fourth to `CP`. He is recognised by address, so the loop variable must stay a
  // reference.
  for (const int& playerID : lineup->subPitcher) enter(&playerID == &lineup->subPitcher.back() ? CP : RP, playerID);
}

const PlayerPosInfo* PlayerPosRanking::FindPlayerPosInfo(PlayerPosition pos) const {
  return FindIf(playerPosList, [&](const PlayerPosInfo& list) { return list.position == pos; });
}

Ptr<PlayerPoint> PlayerPosRanking::GetTopPlayer(PlayerPosition pos, int userTeamID) const {
  const PlayerPosInfo* list = FindPlayerPosInfo(pos);
  return list ? list->GetFirstPlayer(userTeamID) : nullptr;
}

Ptr<PlayerPoint> PlayerPosRanking::GetTopPlayer(int userTeamID, GroupKey groupKey) const {
  // The leaders of the lists are compared by points, and on a tie the one from the user's club
  // wins. If that is equal too, the strict `>` below keeps the one from the earlier list.
  auto merit = [&](const Ptr<PlayerPoint>& player) { return std::pair(player->point, player->teamID() == userTeamID); };
  Ptr<PlayerPoint> best;
  for (const PlayerPosInfo& list : playerPosList) {
    Ptr<PlayerPoint> first = IsInGroup(list.position, groupKey) ? list.GetFirstPlayer(userTeamID) : nullptr;
    if (first && (!best || merit(first) > merit(best))) best = first;
  }
  return best;
}

PlayerPoints PlayerPosRanking::GetLeaders(PlayerAwardType award, int rankerCount) const {
  // Golden gloves read a single position's list, while the other awards need the lists of their
  // group merged.
  if (!IsGoldenGlove(award)) return GetTopPlayerList(Utility::GetAwardGroup(award), rankerCount);
  const PlayerPosInfo* list = FindPlayerPosInfo(Utility::GetAwardPosition(award));
  return list ? list->GetTopPlayerList(rankerCount) : PlayerPoints();
}

PlayerPoints PlayerPosRanking::Merge(GroupKey groupKey) const {
  PlayerPoints merged;
  for (const PlayerPosInfo& list : playerPosList) {
    if (!IsInGroup(list.position, groupKey)) continue;
    for (const auto& player : list.players) {
      // For `GroupKey::All` a closer turns up in both `P` and `CP`; the check keeps him from being
      // listed twice.
      if (IsOwned(player) && !Contains(merged, player)) merged.push_back(player);
    }
  }
  // Closers are ordered by points without regard to whether they qualify; the other groups put
  // qualified players first.
  Sort(merged, groupKey == GroupKey::Closers ? PlayerPoint::Compare_NonRegular : PlayerPoint::Compare);
  return merged;
}

PlayerPoints PlayerPosRanking::GetTopPlayerList(GroupKey groupKey, int rankerCount) const {
  return FirstOf(Merge(groupKey), rankerCount);
}

int PlayerPosRanking::GetTopPlayerRankOfTeam(int userTeamID, GroupKey groupKey) const {
  PlayerPoints players = Merge(groupKey);
  auto* best = FindIf(players, [&](const auto& player) { return player->teamID() == userTeamID; });
  // The distance from the start of the vector, plus one, is the rank: index 2 gives 3. A team with
  // nobody in the group gets 0.
  return best ? static_cast<int>(best - players.data()) + 1 : 0;
}

Ptr<PlayerPoint> PlayerPosRanking::GetTeamMVP(const TeamRecord* record) {
  if (!record) return nullptr;
  PlayerPoints players;
  for (const auto& batter : record->batterRecords) players.push_back(PlayerPoint::GetGamePlayPoint(batter, false));
  for (const auto& pitcher : record->pitcherRecords) {
    Ptr<PlayerPoint> player = PlayerPoint::GetGamePlayPoint(pitcher, false);
    // A player who both batted and pitched is joined into one entry by unique id. With 30 points
    // for batting and 45 for pitching he gets 75 and keeps the pitching record; on equal points
    // the batting record is shown. The records must be compared before the sum is made.
    if (auto atBat = FirstOrEmpty(players, [&](const auto& each) { return each->record->uID == pitcher->uID; })) {
      std::erase(players, atBat);
      if (player->point <= atBat->point) player->record = atBat->record;
      player->point += atBat->point;
    }
    players.push_back(player);
  }
  Sort(players, PlayerPoint::Compare);
  // A team without any records has no MVP, and the result is null.
  return AtOrEmpty(players, 0);
}

Ptr<PlayerPoint> PlayerPosRanking::GetMatchMVP(const Match::GameResult& result) {
  Ptr<PlayerPoint> away = GetTeamMVP(result.awayTeamRecord.get()), home = GetTeamMVP(result.homeTeamRecord.get());
  // The away player needs strictly more points, so a tie goes to the home side. If one side has no
  // player the other's is taken, and if both lack one the result is null.
  return !home || (away && away->point > home->point) ? away : home;
}

void PlayerPosRankingEx::Init(const TeamManager& tMgr) {
  // Clearing first keeps a repeated `Init` from adding the leagues a second time.
  Clear();
  for (int league : tMgr.leagues()) posRankings.emplace_back(MakePtr<PlayerPosRanking>(league))->Init(tMgr);
}

void PlayerPosRankingEx::ClearPlayerPosList() {
  for (const auto& ranking : posRankings) ranking->ClearPlayerPosList();
}

void PlayerPosRankingEx::RefreshPlayerPosRanking(bool isForce) {
  // The all-star lists are never built from here, as `isAllStar` is fixed to false.
  for (const auto& ranking : posRankings) ranking->RefreshPlayerPosRanking(isForce, false);
}

// Null if no ranking was made for that league.
Ptr<PlayerPosRanking> PlayerPosRankingEx::GetPosRanking(int league) const {
  return FirstOrEmpty(posRankings, [&](const auto& ranking) { return ranking->league == league; });
}

}  // namespace Season

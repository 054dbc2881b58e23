/*
 * Keeps the leader boards for a fixed choice of statistics. `Init` sets them up empty,
 * `RefreshTopRankers` fills each from a sorted list that `PlayerRecRanking` supplies, and the
 * getters search them by statistic. Pointers from the getters lead into these boards: `Init`
 * replaces the boards and a refresh replaces their rows, so don't keep such pointers across
 * either. The getters that return `Rankers` give copies of the rows.
 */
#include "modes/season/awards/RecordTopRankers.h"

#include "app/helpers/Lists.h"
#include "cards/records/BatterRecord.h"
#include "cards/records/PitcherRecord.h"
#include "modes/season/awards/PlayerRecRanking.h"
#include "modes/season/awards/RecordOrder.h"

using UnitEnum::PlayerRecord;

namespace Season {
namespace {

using Boards = std::vector<TopRankers>;

// Needs `sorted` to be best first, as only neighbours are compared. If the second and third of
// four players are equal, the places are 1, 2, 2 and 4. A `topRanking` of 3 then drops the last
// one, and a `topRanking` of 2 still keeps both who share place 2.
template <class Record>
void Fill(TopRankers& board, const std::vector<Ptr<Record>>& sorted, int topRanking, int userTeamID) {
  board.rankers.clear();
  for (int index = 0, rank = 1; index < Count(sorted); ++index) {
    if (index > 0 && CompareRecords(board.recType, *sorted[index - 1], *sorted[index]) != 0) rank = index + 1;
    if (rank > topRanking) break;
    board.rankers.push_back({board.recType, sorted[index], rank, sorted[index]->teamID == userTeamID});
  }
  // The places already ascend, so this only moves the user's players ahead of others on the same
  // place.
  Sort(board.rankers, TopRankerInfo::CompareByRanking);
}

const TopRankers* Find(const Boards& boards, PlayerRecord recType) {
  return FindIf(boards, [&](const TopRankers& board) { return board.recType == recType; });
}

// Null both for a statistic without a board and for an empty board, as before the first refresh.
const TopRankerInfo* Leader(const TopRankers* board) {
  return board && !board->rankers.empty() ? &board->rankers.front() : nullptr;
}

// Counts rows and not places, so the cut can separate players who share a place.
Rankers Head(const TopRankers* board, int count) { return board ? FirstOf(board->rankers, count) : Rankers{}; }

// `id` selects the field of the record to match. The same player may turn up once for each board.
Rankers Places(const Boards& boards, int IRecord::* id, int wanted, int limitRanking) {
  Rankers found;
  for (const TopRankers& board : boards) {
    for (const TopRankerInfo& place : board.rankers) {
      if (*place.record.*id == wanted && place.ranking <= limitRanking) found.push_back(place);
    }
  }
  return found;
}

}  // namespace

int TopRankerInfo::CompareByRanking(const TopRankerInfo& left, const TopRankerInfo& right) {
  // False sorts before true, hence the negation: on a shared place 2, the user's player has the
  // pair (2, false) and comes before (2, true).
  return Compare(std::pair(left.ranking, !left.isUserTeam), std::pair(right.ranking, !right.isUserTeam));
}

void RecordTopRankers::Init(int ranking) {
  using enum PlayerRecord;
  topRanking = ranking;
  isValid = false;
  // `true` admits only qualified players. Without it, a batter with one hit in a single try could
  // lead `B_AVG`.
  topBattersList = {{B_AVG, true}, {B_HIT},  {B_Homerun},   {B_StealSuccess},
                    {B_RBI},       {B_Runs}, {B_OBP, true}, {B_SLG, true}};
  topPitchersList = {{P_Win}, {P_Hold}, {P_Save}, {P_WHIP, true}, {P_Inning}, {P_PStrikeOut}, {P_ERA, true}};
}

void RecordTopRankers::RefreshTopRankers(const PlayerRecRanking& recRanking, int userTeamID) {
  for (TopRankers& board : topBattersList)
    Fill(board, recRanking.GetBatterRecordRanking(board.recType, board.isRequire, false), topRanking, userTeamID);
  for (TopRankers& board : topPitchersList)
    Fill(board, recRanking.GetPitcherRecordRanking(board.recType, board.isRequire, false), topRanking, userTeamID);
  // `PlayerRecRanking::isValid` reads this flag, and an unforced refresh does nothing while it is
  // set.
  isValid = true;
}

const TopRankers* RecordTopRankers::GetTopRankBatters(PlayerRecord recType) const {
  return Find(topBattersList, recType);
}

const TopRankers* RecordTopRankers::GetTopRankPitchers(PlayerRecord recType) const {
  return Find(topPitchersList, recType);
}

const TopRankerInfo* RecordTopRankers::GetFirstRankBatter(PlayerRecord recType) const {
  return Leader(GetTopRankBatters(recType));
}

const TopRankerInfo* RecordTopRankers::GetFirstRankPitcher(PlayerRecord recType) const {
  return Leader(GetTopRankPitchers(recType));
}

Rankers RecordTopRankers::GetTopRankBattersOfType(PlayerRecord recType, int rankerCount) const {
  return Head(GetTopRankBatters(recType), rankerCount);
}

Rankers RecordTopRankers::GetTopRankPitchersOfType(PlayerRecord recType, int rankerCount) const {
  return Head(GetTopRankPitchers(recType), rankerCount);
}

Rankers RecordTopRankers::GetTopRankInfoOfBatter(int uID) const {
  return Places(topBattersList, &IRecord::uID, uID, topRanking);
}

Rankers RecordTopRankers::GetTopRankInfoOfPitcher(int uID) const {
  return Places(topPitchersList, &IRecord::uID, uID, topRanking);
}

}  // namespace Season

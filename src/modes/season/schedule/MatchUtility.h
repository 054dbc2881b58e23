#pragma once

namespace Match {
class DataManager;
enum class FieldType : int;
}  // namespace Match

namespace Season::Utility {

// Each leaves its result in the set-up; a game that breaks is logged, and leaves none.
void ApplySimulation(const Ptr<Match::DataManager>& matchMgr);
/// With `isRandom` only a score is drawn: never a tie, and no player's line.
void ApplySimulationEx(const Ptr<Match::DataManager>& matchMgr, bool isRandom);

// What a game that the user sees is told of the season so far.
/// The running streaks of the user's players; only in the pennant race.
bool BuildUserStreakRecords(Match::DataManager& matchMgr);
bool BuildSeasonPlayerRecords(Match::DataManager& matchMgr, Match::FieldType fieldType);
/// Gives each card of the side its places on the leader boards.
bool BuildPlayerRecRankInfo(Match::DataManager& matchMgr, Match::FieldType fieldType, int limitRanking);
/// The value of a `PlayerRecRank`.
int64_t GetPlayerRecRankInfo(int league, int uniqueId, int limitRanking);

}  // namespace Season::Utility

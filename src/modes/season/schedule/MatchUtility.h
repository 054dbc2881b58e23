#pragma once

namespace Match {
class DataManager;
enum class FieldType : int;
}  // namespace Match

namespace Season::Utility {

// These simulate the game that is set up in `matchMgr`, and store its result there. After an error, which is logged,
// there is no result.
void ApplySimulation(const Ptr<Match::DataManager>& matchMgr);
/// With `isRandom` it only makes up a score: never a tie, and no player records.
void ApplySimulationEx(const Ptr<Match::DataManager>& matchMgr, bool isRandom);

// These add to `matchMgr` what the match's screens show of the season so far.
/// Adds the current streaks of the user's players, such as games in a row with a hit; works only in the pennant race.
bool BuildUserStreakRecords(Match::DataManager& matchMgr);
bool BuildSeasonPlayerRecords(Match::DataManager& matchMgr, Match::FieldType fieldType);
/// Gives each card of the side its places on the leader boards.
bool BuildPlayerRecRankInfo(Match::DataManager& matchMgr, Match::FieldType fieldType, int limitRanking);
/// A card's places on the leader boards, as the value of a `PlayerRecRank`.
int64_t GetPlayerRecRankInfo(int league, int uniqueId, int limitRanking);

}  // namespace Season::Utility

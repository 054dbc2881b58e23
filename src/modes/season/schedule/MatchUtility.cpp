/*
 * Prepares what a season match needs to know about its players and produces results for games that
 * nobody plays. The `Build...` functions fill the load data and rankings of a `DataManager` whose
 * teams are already set up, and they read the season through `SeasonManager::Inst()`.
 * `ApplySimulationEx` then leaves a result in `gameResult`, either simulated or made up, for
 * `MatchPlaying::ApplyMatchResult` to collect.
 */
#include "modes/season/schedule/MatchUtility.h"

#include "cards/CardManager.h"
#include "cards/records/PlayerRecRank.h"
#include "league/tables/TeamGroupTBL.h"
#include "match/core/DataManager.h"
#include "match/core/Instance.h"
#include "match/core/TeamManager.h"
#include "match/core/loading/GameLoader.h"
#include "match/simulation/AISimulationDataTBL.h"
#include "match/simulation/MatchSimulator.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/SeasonUtility.h"

using Match::DataManager;
using Match::InningType;

namespace Season::Utility {
namespace {

constexpr int kDeepestRanking = 15;

/// Makes up a score without a tie: one side has 1 to 4 runs, the other has more, up to 7. Each side scores all its runs
/// in one half-inning.
Ptr<Match::GameScore> RandomScore() {
  auto score = MakePtr<Match::GameScore>();
  score->Reset(1, 12);
  score->SetInning(Random::Int(2, 6));
  score->SetInningType(InningType{Random::Int(0, 2)});
  // `fewer` can be 0 but `more` is at least 1, so the second side is ahead by one run or more.
  // With `runs` 4, `fewer` 1 and `more` 2 the score is 3 to 6.
  int runs = Random::Int(3, 5), fewer = Random::Int(0, 3), more = Random::Int(1, 4);
  score->AddScore(runs - fewer);
  // Passes the bat to the other side, so the half-inning drawn above decides who loses.
  score->ChangeInning();
  score->AddScore(runs + more);
  score->SetInning(gamePlayInning);
  // At 3:6 for the home team the game ends in the top half, since a home team that leads needn't
  // bat again. If the away team leads, the bottom half is played.
  score->SetInningType(score->awayScore >= score->homeScore ? InningType::Bottom : InningType::Top);
  return score;
}

Match::GameResultPitcherInfo StarterOf(const Match::TeamInfo& team) {
  Ptr<PlayerBase> card = team.startPitcher();
  if (!card) return {};
  // A user-created player is known by the card's own ID, any other by the player ID.
  return {.pitcherUID = card->isMyPlayer ? card->uniqueID : card->playerID(), .IsMyPlayerPitcher = card->isMyPlayer};
}

void ApplyRandomResult(const DataManager& matchMgr) {
  Ptr<Match::TeamInfo> away = matchMgr.teamMgr->awayTeam(), home = matchMgr.teamMgr->homeTeam();
  // Without both teams the result stays as it was.
  if (!away || !home) return;
  Match::GameResult& result = *matchMgr.gameResult;
  result.gameScore = RandomScore();
  result.awayTeamRecord = MakePtr<TeamRecord>(away->teamID, away->teamID, false);
  result.homeTeamRecord = MakePtr<TeamRecord>(home->teamID, home->teamID, false);
  // Needs the score set above. As there is no tie, a margin that isn't positive for the away team
  // means that the home team won.
  auto [winner, loser] = result.awayDeltaScore() > 0 ? std::pair(away, home) : std::pair(home, away);
  result.winPitcherInfo = StarterOf(*winner);
  result.losePitcherInfo = StarterOf(*loser);
}

/// The data that the match will load for that side.
Match::xTeamLoadInfo& LoadInfoOf(DataManager& matchMgr, Match::FieldType side) {
  // The loader is made on first use and then shared, so streaks and season records for both sides
  // end up in the same one. The returned reference is good only as long as that loader lives.
  if (!matchMgr.gameLoader) {
    auto loader = MakePtr<Match::GameLoader>();
    loader->playType = matchMgr.playType;
    loader->playQuick = matchMgr.playQuick;
    matchMgr.ApplyGameLoader(loader);
  }
  return side == Match::FieldType::Away ? matchMgr.gameLoader->awayTeamInfo : matchMgr.gameLoader->homeTeamInfo;
}

Ptr<Team> ClubOfAllStar(const PlayerBase& card) {
  const SeasonManager& season = SeasonManager::Inst();
  // Created players and cards found in the user's collection count as the user's own. For others
  // the club follows from the player ID and the season level, and may be null.
  if (card.isMyPlayer || CardManager::Inst().FindCard(card.uniqueID)) return season.userTeam();
  return season.teamMgr.FindTeam(GetSeasonTeamIDFromPlayerID(season.seasonLevel(), card.playerID()));
}

}  // namespace

void ApplySimulation(const Ptr<DataManager>& matchMgr) {
  AISimulationDataTBL::SetSimulType(AISimulationType::Season);
  bool isFinished = false;
  try {
    // Each step runs only if the one before succeeded. If one throws, the assignment doesn't
    // happen and `isFinished` stays false.
    isFinished = Match::Instance::Initialize(matchMgr, nullptr, true) && Match::Instance::Loading() &&
                 Match::Instance::matchSimulator->Start();
  } catch (const std::exception& error) {
    Log::Error("[SEASON] match({0}) simulation : {1}", matchMgr->gameNo(), error.what());
  }
  // Reached after success, failure and a caught exception alike, because `Instance` is shared by
  // all matches and has to be released before the next one.
  Match::Instance::Destroy();
  // Drops what a broken-off simulation may have written, so that a partial score isn't taken for a
  // result.
  if (!isFinished) matchMgr->gameResult->Clear();
}

void ApplySimulationEx(const Ptr<DataManager>& matchMgr, bool isRandom) {
  isRandom ? ApplyRandomResult(*matchMgr) : ApplySimulation(matchMgr);
}

bool BuildUserStreakRecords(DataManager& matchMgr) {
  Ptr<Team> club = SeasonManager::Inst().userTeam();
  Ptr<Match::TeamInfo> team = matchMgr.userTeamInfo();
  if (!SeasonManager::Inst().isPennantRace() || !club || !team) return false;
  // Having no streaks is a success, and the loader's list is left untouched.
  if (club->recordInfo.streakRecords.empty()) return true;

  // Starts a new list, so calling this twice doesn't double the entries.
  auto& streaks = LoadInfoOf(matchMgr, team->fieldType).streakRecords.emplace();
  for (const auto& card : team->cards()) {
    Ptr<StreakRecord> kept = club->recordInfo.streakRecords.Find(card->uniqueID, 0);
    // A card without a record skips the loop, as `kept` is tested first.
    for (int type = 0; kept && type < ToInt(StreakRecord::Type::RecordMax); ++type) {
      uint16_t ongoing = (*kept)[type].ongoing;
      // Only running streaks matter to the match; a player can add one entry for each type.
      if (ongoing == 0) continue;
      streaks.push_back({kept->isMyPlayer ? card->uniqueID : kept->playerUID(),
                         type,
                         {ongoing, 0},
                         kept->isMyPlayer,
                         kept->isAwakening,
                         kept->potentialGrade});
    }
  }
  return true;
}

bool BuildSeasonPlayerRecords(DataManager& matchMgr, Match::FieldType fieldType) {
  Ptr<Match::TeamInfo> team = matchMgr.teamMgr->GetTeam(fieldType);
  if (!team) return false;
  Ptr<Team> club = SeasonManager::Inst().teamMgr.FindTeam(team->teamID);
  // All-star sides have no club of their own, so a null club is accepted there and looked up card
  // by card below.
  if (!club && !matchMgr.isAllStar()) return false;

  auto& records = LoadInfoOf(matchMgr, fieldType).seasonRecords;
  records.clear();
  for (const auto& card : team->cards()) {
    // Replaces the club for each card, because the players of an all-star side come from different
    // clubs.
    if (matchMgr.isAllStar()) club = ClubOfAllStar(*card);
    if (!club) continue;
    // Both lookups are made for each card, so a player with batting and pitching records adds two
    // entries.
    if (auto batting = club->recordInfo.batterRecords.Find(card->uniqueID, 0)) records.push_back(batting);
    if (auto pitching = club->recordInfo.pitcherRecords.Find(card->uniqueID, 0)) records.push_back(pitching);
  }
  return true;
}

bool BuildPlayerRecRankInfo(DataManager& matchMgr, Match::FieldType fieldType, int limitRanking) {
  Ptr<Match::TeamInfo> team = matchMgr.teamMgr->GetTeam(fieldType);
  if (!team) return false;
  const TeamGroupData* club = TeamGroupTBL::GetData(team->teamNo);
  // A team without group data is ranked in the user's league.
  int league = club ? club->teamLeague : SeasonManager::Inst().userTeamLeague();
  for (const auto& card : team->players) {
    if (card) card->ranking = GetPlayerRecRankInfo(league, card->uniqueID, limitRanking);
  }
  return true;
}

int64_t GetPlayerRecRankInfo(int league, int uniqueId, int limitRanking) {
  const SeasonManager& season = SeasonManager::Inst();
  Ptr<PlayerRecRanking> boards = season.leaders.playerRecRankingEx.GetRecRanking(league);
  // Without boards for that league there are no places to show.
  if (!boards) return 0;
  // The top rankers read below belong to these boards, so the refresh has to come first.
  boards->RefreshPlayerRecRanking(season.userTeamID(), false);
  const RecordTopRankers& leaders = boards->topRankers;
  PlayerRecRank places;
  for (const Rankers& entries : {leaders.GetTopRankInfoOfPitcher(uniqueId), leaders.GetTopRankInfoOfBatter(uniqueId)}) {
    for (const TopRankerInfo& entry : entries) {
      // The caller can narrow the limit but not widen it: 5 keeps places 1 to 5, while 20 is cut
      // to 15.
      if (entry.ranking <= std::min(limitRanking, kDeepestRanking)) places.SetRanking(entry.recType, entry.ranking);
    }
  }
  // All the places found are packed into this one 64-bit value, set by record type.
  return places.value;
}

}  // namespace Season::Utility

#pragma once

#include "match/core/GameResult.h"
#include "match/core/loading/xPlayerData.h"
#include "match/core/loading/xRunnerData.h"
#include "match/simulation/records/xPlayerRecord.h"

namespace Match {

class DataManager;
class GameInfo;

struct xInningScore {
  uint16_t inning = 0, score = 0;
};

struct xChangeData {
  static int Compare(const xChangeData& left, const xChangeData& right) { return ::Compare(left.seqNO, right.seqNO); }

  int seqNO = 0;
  MatchId in, out;
};

/// How far one team has come in a match that the server keeps.
struct xTeamLoadInfo {
  int score() const;
  BaseRecord baseRecord() const { return {hitCount, ballCount, errorCount}; }
  /// Null for nobody of its players.
  const xPlayerData* FindPlayer(MatchId id) const;
  /// A result takes the first of the rotation that it finds for him, and the players whom users have made come last.
  void PutStarterFirst(int pitcherIndex);

  int userID = 0, teamID = 0;
  std::vector<xInningScore> inningScore;
  int errorCount = 0, hitCount = 0, ballCount = 0, runCount = 0;
  /// Of the pitcher who is in the game.
  int pitchCount = 0;
  int batterIndex = 0, holdCondition = 0;
  std::vector<xPlayerData> players;
  std::vector<xPlayerRecord> batterRecords, pitcherRecords;
  /// Only the user's team has them.
  std::optional<std::vector<xStreakRecord>> streakRecords;
  std::vector<xChangeData> changeDatas;
  std::vector<Ptr<IRecord>> seasonRecords;
  std::vector<xStaffData> staffDatas;
};

/// A match as the server keeps it: one to be resumed, one that is over, or only the players' seasons for a new one.
class GameLoader {
 public:
  /// Writes it into the match that has just been built; false, with the reason logged, for one that cannot be.
  bool ApplyMatchGame(GameManager& gameMgr, bool isSimul) const;
  /// Makes it the result of a match that is not played any more.
  bool ApplyMatchResult(DataManager& dataMgr) const;
  bool IsGameEnd() const;

  /// Adds the runs, and ends at the half in progress.
  void ApplyScore(GameScore& score) const;
  void ApplyCount(GameInfo& info) const;

  /// The live-match server tells the rest, so only the players are applied.
  bool isNetMode = false;
  bool isContinue = false, playQuick = false;
  PlayType playType = PlayType::Play;
  int playInning = 0;
  InningType playInningType = InningType::Top;
  int outCount = 0, ballCount = 0, strikeCount = 0;
  xTeamLoadInfo awayTeamInfo, homeTeamInfo;
  /// On first, second and third.
  std::array<xRunnerData, 3> runners;
  GameResultPitcherInfo winPitcherInfo, losePitcherInfo, savePitcherInfo;
  Ptr<GameSituation> gameSituation;

 private:
  /// What makes it impossible in that match, or nothing.
  std::string FindFault(const GameManager& gameMgr) const;
  void ApplyGameInning(GameManager& gameMgr, bool isSimul) const;
  void ApplyGameSituation(GameManager& gameMgr) const;
  void ApplyGameRecord(GameManager& gameMgr) const;
  StateType StateToResumeIn(const GameManager& gameMgr) const;
};

}  // namespace Match

#pragma once

#include "cards/rosters/xPlayerData.h"
#include "match/core/GameResult.h"
#include "match/core/loading/xRunnerData.h"
#include "match/records/xPlayerRecord.h"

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

/// One team's progress in a match that the server keeps.
struct xTeamLoadInfo {
  int score() const;
  BaseRecord baseRecord() const { return {hitCount, ballCount, errorCount}; }
  /// Null if the team has no such player.
  const xPlayerData* FindPlayer(MatchId id) const;
  /// Moves the starting pitcher to the front of `players`, because a result treats the first player as the starter.
  void PutStarterFirst(int pitcherIndex);

  int userID = 0, teamID = 0;
  std::vector<xInningScore> inningScore;
  int errorCount = 0, hitCount = 0, ballCount = 0, runCount = 0;
  /// The number of pitches of the pitcher who is in the game.
  int pitchCount = 0;
  int batterIndex = 0, holdCondition = 0;
  std::vector<xPlayerData> players;
  std::vector<xPlayerRecord> batterRecords, pitcherRecords;
  /// Only set for the user's team.
  std::optional<std::vector<xStreakRecord>> streakRecords;
  std::vector<xChangeData> changeDatas;
  std::vector<Ptr<IRecord>> seasonRecords;
  std::vector<xStaffData> staffDatas;
};

/// A match as the server keeps it: one to be resumed, one that is over, or a new one with the players' season records.
class GameLoader {
 public:
  /// Writes this state into the match that has just been built. If it is invalid, logs why and returns false.
  bool ApplyMatchGame(GameManager& gameMgr, bool isSimul) const;
  /// Turns this state into the result of a match that is not played any more.
  bool ApplyMatchResult(DataManager& dataMgr) const;
  bool IsGameEnd() const;

  /// Adds the runs of both teams, then sets the half-inning in which the match goes on.
  void ApplyScore(GameScore& score) const;
  void ApplyCount(GameInfo& info) const;

  /// True for a match between two phones: only the players are applied, because the server that connects the phones
  /// sends everything else.
  bool isNetMode = false;
  bool isContinue = false, playQuick = false;
  PlayType playType = PlayType::Play;
  int playInning = 0;
  InningType playInningType = InningType::Top;
  int outCount = 0, ballCount = 0, strikeCount = 0;
  xTeamLoadInfo awayTeamInfo, homeTeamInfo;
  /// The runners on first, second and third.
  std::array<xRunnerData, 3> runners;
  GameResultPitcherInfo winPitcherInfo, losePitcherInfo, savePitcherInfo;
  Ptr<GameSituation> gameSituation;

 private:
  /// Says why this state is impossible in that match; empty if it is possible.
  std::string FindFault(const GameManager& gameMgr) const;
  void ApplyGameInning(GameManager& gameMgr, bool isSimul) const;
  void ApplyGameSituation(GameManager& gameMgr) const;
  void ApplyGameRecord(GameManager& gameMgr) const;
  StateType StateToResumeIn(const GameManager& gameMgr) const;
};

}  // namespace Match

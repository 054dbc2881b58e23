#pragma once

#include "match/core/GameScore.h"

class TeamRecord;

namespace Match {

class GameManager;
class GameSituation;

/// The winning, losing or saving pitcher of a game.
struct GameResultPitcherInfo {
  void Clear() { *this = {}; }
  void Set(int uid, bool isAwake, bool isMyPlayer, std::string name) { *this = {uid, isAwake, isMyPlayer, name}; }

  /// The unique id of a user-created player, else the player id; 0 if there is no such pitcher.
  int pitcherUID = 0;
  bool IsAwakePitcher = false, IsMyPlayerPitcher = false;
  /// Empty unless the pitcher is a user-created player.
  std::string myPlayerName;
};

/// The result of a match. Copies share the score, the play-by-play and the records.
class GameResult {
 public:
  /// Collects the result of a match, after `GameRecorder::OnGameEnd`.
  void GatherBy(const GameManager& gameMgr);
  void CopyTo(GameResult& gRst) const { gRst = *this; }
  void Clear() { *this = {}; }

  /// False until there is a result; before that, nothing below may be called.
  bool isValid() const { return static_cast<bool>(gameScore); }
  int awayScore() const { return gameScore->awayScore; }
  int homeScore() const { return gameScore->homeScore; }
  int awayDeltaScore() const { return awayScore() - homeScore(); }
  int homeDeltaScore() const { return -awayDeltaScore(); }

  // The winning pitcher of the side that has won, and the losing pitcher of the other.
  const GameResultPitcherInfo& awayPitcher() const { return awayDeltaScore() > 0 ? winPitcherInfo : losePitcherInfo; }
  const GameResultPitcherInfo& homePitcher() const { return homeDeltaScore() > 0 ? winPitcherInfo : losePitcherInfo; }
  int awayPitcherUID() const { return awayPitcher().pitcherUID; }
  int homePitcherUID() const { return homePitcher().pitcherUID; }
  bool isAwayMyPlayer() const { return awayPitcher().IsMyPlayerPitcher; }
  bool isHomeMyPlayer() const { return homePitcher().IsMyPlayerPitcher; }
  const std::string& awayMyPlayerName() const { return awayPitcher().myPlayerName; }
  const std::string& homeMyPlayerName() const { return homePitcher().myPlayerName; }
  bool awayIsAwakening() const { return awayPitcher().IsAwakePitcher; }
  bool homeIsAwakening() const { return homePitcher().IsAwakePitcher; }

  Ptr<GameScore> gameScore;
  Ptr<GameSituation> gameSituation;
  Ptr<TeamRecord> awayTeamRecord, homeTeamRecord;
  GameResultPitcherInfo winPitcherInfo, losePitcherInfo, savePitcherInfo;
};

}  // namespace Match

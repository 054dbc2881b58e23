#pragma once

#include "league/MatchTypes.h"

namespace Match {

/// A team's line of hits, walks and errors in one game.
struct BaseRecord {
  void Reset() { *this = {}; }

  int hits = 0, balls = 0, errors = 0;
};

/// One team's runs, inning by inning.
class ScoreBoard {
 public:
  struct ScoreInfo {
    int inning = 0, score = 0;
  };

  void AddScore(int inning, int score) { Entry(inning).score += score; }
  void SetScore(int inning, int score) { Entry(inning).score = score; }
  int GetScore(int inning) const;
  /// Null if the board does not show that inning yet.
  const ScoreInfo* FindScoreInfo(int inning) const;

  std::vector<ScoreInfo> scores;

 private:
  ScoreInfo& Entry(int inning);
};

/// The inning and the score of a match, and the rule of when it is over.
class GameScore {
 public:
  void Reset(int startInning, int gameMaxInning) { *this = {.inning = startInning, .inningLimit = gameMaxInning}; }
  Ptr<GameScore> Clone() const { return MakePtr<GameScore>(*this); }

  /// Adds runs for the side at bat; 0 makes the board show a zero.
  void AddScore(int value);
  // `SetInning` and `SetInningType` ignore invalid values.
  void SetInning(int value);
  void SetInningType(InningType value);
  void ChangeInning();

  bool IsGameEnd(int outCount) const;
  int GetInningScore(int number, InningType type) const;
  int inningScore() const { return GetInningScore(inning, inningType); }

  int inning = 0;
  int awayScore = 0, homeScore = 0;
  InningType inningType = InningType::Top;
  /// The last inning; if the score is tied after it, the game is a draw.
  int inningLimit = 0;
  ScoreBoard awayInningScore, homeInningScore;
  BaseRecord awayRecord, homeRecord;
};

}  // namespace Match

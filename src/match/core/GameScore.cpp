#include "match/core/GameScore.h"

namespace Match {

const ScoreBoard::ScoreInfo* ScoreBoard::FindScoreInfo(int inning) const {
  return FindIf(scores, [&](const ScoreInfo& entry) { return entry.inning == inning; });
}

int ScoreBoard::GetScore(int inning) const {
  const ScoreInfo* entry = FindScoreInfo(inning);
  return entry ? entry->score : 0;
}

ScoreBoard::ScoreInfo& ScoreBoard::Entry(int inning) {
  const ScoreInfo* entry = FindScoreInfo(inning);
  return entry ? scores[entry - scores.data()] : scores.emplace_back(ScoreInfo{inning});
}

void GameScore::AddScore(int value) {
  bool isHome = inningType == InningType::Bottom;
  (isHome ? homeInningScore : awayInningScore).AddScore(inning, value);
  (isHome ? homeScore : awayScore) += value;
}

void GameScore::SetInning(int value) {
  if (value >= 1 && value <= inningLimit) inning = value;
}

void GameScore::SetInningType(InningType value) {
  if (value == InningType::Top || value == InningType::Bottom) inningType = value;
}

void GameScore::ChangeInning() {
  bool wasBottom = inningType == InningType::Bottom;
  inningType = wasBottom ? InningType::Top : InningType::Bottom;
  inning += wasBottom;
}

bool GameScore::IsGameEnd(int outCount) const {
  if (inning < kRegulationInnings) return false;
  bool isHalfOver = outCount >= kOutsPerHalf;
  if (inningType == InningType::Top) return isHalfOver && homeScore > awayScore;
  return homeScore > awayScore || (isHalfOver && (awayScore > homeScore || inning >= inningLimit));
}

int GameScore::GetInningScore(int number, InningType type) const {
  if (number < 1 || number > inningLimit || type == InningType::Max) return 0;
  return (type == InningType::Bottom ? homeInningScore : awayInningScore).GetScore(number);
}

}  // namespace Match

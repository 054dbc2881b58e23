#include "match/presentation/score/MatchScoreBoardUI.h"

#include "match/presentation/score/MatchInningScoreUI.h"
#include "match/presentation/score/MatchScoreRecordUI.h"

TEMPLATE("GamePlay/Item/LineScore", MatchScoreBoardUI)

void MatchScoreBoardUI::Describe(Fields& f) {
  FIELDS(unit_awayTeamInfo, unit_homeTeamInfo, match_InningScore, match_scoreRecord);
}

void MatchScoreBoardUI::RefreshScore(const Match::GameScore& gameScore) {
  if (match_InningScore) match_InningScore->Apply(gameScore);
  if (match_scoreRecord) match_scoreRecord->Apply(gameScore);
}

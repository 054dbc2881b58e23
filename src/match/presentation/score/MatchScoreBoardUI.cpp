/*
 * Passes one score on to the innings and the totals, and the two teams to their widgets. Each part
 * is optional, so a layout may leave some out.
 */
#include "match/presentation/score/MatchScoreBoardUI.h"

#include "match/presentation/score/MatchInningScoreUI.h"
#include "match/presentation/score/MatchScoreRecordUI.h"

TEMPLATE("GamePlay/Item/LineScore", MatchScoreBoardUI)

void MatchScoreBoardUI::Describe(Fields& f) {
  FIELDS(unit_awayTeamInfo, unit_homeTeamInfo, match_InningScore, match_scoreRecord);
}

void MatchScoreBoardUI::Apply(const Match::TeamInfo& awayTeam, const Match::TeamInfo& homeTeam,
                              const Match::GameScore& gameScore) {
  if (unit_awayTeamInfo) unit_awayTeamInfo->Apply(awayTeam);
  if (unit_homeTeamInfo) unit_homeTeamInfo->Apply(homeTeam);
  RefreshScore(gameScore);
}

// Can be called alone when only the score has changed; the team widgets then stay as they are.
void MatchScoreBoardUI::RefreshScore(const Match::GameScore& gameScore) {
  if (match_InningScore) match_InningScore->Apply(gameScore);
  if (match_scoreRecord) match_scoreRecord->Apply(gameScore);
}

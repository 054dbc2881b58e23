/*
 * Fills up to four total columns, away value above home value, and skips those the layout lacks.
 */
#include "match/presentation/score/MatchScoreRecordUI.h"

#include "engine/scene/FieldList.h"
#include "match/core/GameScore.h"
#include "match/presentation/score/MatchScoreBoardItemUI.h"

COMPONENT(MatchScoreRecordUI)

void MatchScoreRecordUI::Describe(Fields& f) { FIELDS(R_Item, H_Item, E_Item, B_Item); }

void MatchScoreRecordUI::Apply(const Match::GameScore& score) {
  constexpr StringId kRuns{900501}, kHits{900502}, kErrors{900503}, kWalks{900504};
  const Match::BaseRecord &away = score.awayRecord, &home = score.homeRecord;
  // Runs come from the score itself, the other totals from each team's record.
  if (R_Item) R_Item->Apply(kRuns, score.awayScore, score.homeScore);
  if (H_Item) H_Item->Apply(kHits, away.hits, home.hits);
  if (E_Item) E_Item->Apply(kErrors, away.errors, home.errors);
  // The walks are held in the record's `balls` field.
  if (B_Item) B_Item->Apply(kWalks, away.balls, home.balls);
}

#include "match/presentation/score/MatchScoreRecordUI.h"

#include "engine/scene/FieldList.h"
#include "match/core/GameScore.h"
#include "match/presentation/score/MatchScoreBoardItemUI.h"

COMPONENT(MatchScoreRecordUI)

void MatchScoreRecordUI::Describe(Fields& f) { FIELDS(R_Item, H_Item, E_Item, B_Item); }

void MatchScoreRecordUI::Apply(const Match::GameScore& score) {
  const Match::BaseRecord &away = score.awayRecord, &home = score.homeRecord;
  if (R_Item) R_Item->Apply(StringId{900501}, score.awayScore, score.homeScore);
  if (H_Item) H_Item->Apply(StringId{900502}, away.hits, home.hits);
  if (E_Item) E_Item->Apply(StringId{900503}, away.errors, home.errors);
  if (B_Item) B_Item->Apply(StringId{900504}, away.balls, home.balls);
}

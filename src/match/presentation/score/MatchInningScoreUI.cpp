/*
 * Lays out one column per inning from a template and fills the columns from the score. Columns are
 * created on demand and reused by later calls, and scrolling is enabled only when they outgrow the
 * view.
 */
#include "match/presentation/score/MatchInningScoreUI.h"

#include "engine/scene/FieldList.h"
#include "engine/ui/ScrollView.h"
#include "match/core/GameScore.h"
#include "match/presentation/score/MatchScoreBoardItemUI.h"
#include "ui/screens/UIUtil.h"

COMPONENT(MatchInningScoreUI)

void MatchInningScoreUI::Describe(Fields& f) { FIELDS(sv, grid, columnTemplate, isViewRepos); }

void MatchInningScoreUI::Apply(const Match::GameScore& score) {
  constexpr int kColumnsInView = 12;
  // In inning 9 there are 12 columns, in inning 14 there are 14.
  int count = std::max(kColumnsInView, score.inning);
  while (Count(lstItems) < count) lstItems.push_back(UIUtil::GetFromTemplate(grid, columnTemplate, true));
  for (int inning = 1; const Ref<MatchScoreBoardItemUI>& column : lstItems) {
    // The list never shrinks, so columns left from a longer game must be hidden: after 14 innings,
    // a 9-inning score turns columns 13 and 14 off.
    column->SetActive(inning <= count);
    column->Apply(score, inning++);
  }
  UIUtil::SetEnable(sv, count > kColumnsInView);
  if (isViewRepos) ResetPosition();
}

void MatchInningScoreUI::ResetPosition() { sv->ResetPosition(); }

void MatchInningScoreUI::SetDrag(float x, float y) { sv->SetDragAmount(x, y); }

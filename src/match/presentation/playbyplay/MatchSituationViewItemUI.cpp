#include "match/presentation/playbyplay/MatchSituationViewItemUI.h"

#include "app/text/TextUtility.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/WrapContent.h"
#include "match/presentation/playbyplay/MatchSituationInfoUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Match/MatchSituationViewItemUI", MatchSituationViewItemUI)

using Manage::Utility::GetStringFormat;

static std::string TeamLine(std::span<const Match::GameSituationInfo> plays) {
  constexpr StringId kBattingLine{910977};
  using enum Match::GameSituationType;
  int hits = 0, homeruns = 0, runs = 0;
  for (const Match::GameSituationInfo& play : plays) {
    hits += play.situation <= HR;
    homeruns += play.situation == HR;
    if (play.situation <= SAC || play.situation == GO || play.situation == G_RO) runs += play.extraValue;
  }
  return GetStringFormat(kBattingLine, hits, homeruns, runs);
}

void MatchSituationViewItemUI::Describe(Fields& f) {
  FIELDS(label_Title, label_Team, label_Record, sprite_Title, sprite_CurrInning, sv, wrapContent);
}

void MatchSituationViewItemUI::Apply(const Half& half) {
  constexpr StringId kTopOf{910975}, kBottomOf{910976};
  UIUtil::SetLabel(label_Title, GetStringFormat(half.type == Match::InningType::Top ? kTopOf : kBottomOf, half.inning));
  UIUtil::SetLabel(label_Team, AsTyped(half.team));
  UIUtil::SetLabel(label_Record, half.progress == Play::Yet ? "-" : TeamLine(half.plays));
  SetColorUIsByOngoing(half.progress);

  lstSituationData = half.plays;
  wrapContent->onFill = {this, [this](Object& row, int, int index) {
                           row.Get<MatchSituationInfoUI>()->Apply(At(lstSituationData, index));
                         }};
  wrapContent->SetCount(Count(lstSituationData));
  sv->ResetPosition();
}

void MatchSituationViewItemUI::SetColorUIsByOngoing(Play type) {
  constexpr UIColor kOngoing{14, 160, 238}, kAtRest{71, 76, 84};
  UIUtil::SetColor(sprite_Title, type == Play::Ongoing ? kOngoing : kAtRest);
  UIUtil::SetActive(sprite_CurrInning, type == Play::Ongoing);
}

#include "modes/versus/result/MatchResultVsEffGradeUI.h"

#include "app/text/TextUtility.h"
#include "modes/versus/VersusInfo.h"
#include "modes/versus/result/MatchResultVsGradeUI.h"
#include "modes/versus/widgets/EffectVersusGrade.h"
#include "ui/controls/EffectHelpers.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Match/MatchResultVsEffGradeUI", MatchResultVsEffGradeUI)

using enum Versus::eBalanceType;

void MatchResultVsEffGradeUI::Describe(Fields& f) {
  GradeSequenceUI::Describe(f);
  FIELDS(uiPoint, uiGradeRanking, uiGradePoint, uiGradeIcon);
  f("waitEffTime", uiReady.delayTime);
}

void MatchResultVsEffGradeUI::Apply(const VersusInfo& info) {
  Play(info, {&uiReady, &uiPoint, &uiGradeRanking, &uiGradePoint, &uiGradeEff, &uiGradeIcon});
}

void MatchResultVsEffGradeUI::PointUI::Apply(const VersusInfo& info) {
  constexpr StringId kPoints{913051};
  ClipStep::Apply(info);
  UIUtil::SetActive(aniCheck, false);
  using namespace Manage::Utility;
  UIUtil::SetLabel(label_Point, GetStringFormat(kPoints, GetMoneyText(info.nowRankPoint())));

  Versus::eBalanceType prevBalanceType = info.GetBalance(false);
  UIUtil::SetActive(label_Desc, prevBalanceType != Rank);
  if (prevBalanceType != Rank)
    MatchResultVsGradeUI::ShowVerdict(label_Desc, prevBalanceType,
                                      info.IsChangeClass() == (prevBalanceType == Challenger));
}

void MatchResultVsEffGradeUI::PointUI::Enter() { UIUtil::SetActive(aniCheck, true); }

void MatchResultVsEffGradeUI::GradeEffUI::Enter() {
  using Type = EffectVersusGrade::Type;
  Versus::eBalanceType prevBalanceType = vsInfo->GetBalance(false);
  bool hasMoved = prevBalanceType != Rank && vsInfo->IsChangeClass() && !vsInfo->isNoneResult();
  uiEffect =
      hasMoved ? EffectVersusGrade::Open(*vsInfo, prevBalanceType == Challenger ? Type::Up : Type::Down) : nullptr;
}

bool MatchResultVsEffGradeUI::GradeEffUI::Execute(float) { return !uiEffect || !uiEffect->isPlaying(); }

#include "modes/versus/result/MatchResultVsPointGradeUI.h"

#include "app/text/TextUtility.h"
#include "engine/ui/ClipPlayer.h"
#include "engine/ui/ProgressBar.h"
#include "league/tables/VersusUserGroupPointTBL.h"
#include "modes/versus/VersusInfo.h"
#include "modes/versus/widgets/PointGaugeValue.h"
#include "ui/controls/EffectHelpers.h"
#include "ui/look/ContentsColorTBL.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Match/MatchResultVsPointGradeUI", MatchResultVsPointGradeUI)

using namespace Manage::Utility;

namespace {
constexpr StringId kRankPoints{913051}, kPointsWon{913070}, kPointsLost{913071};
constexpr int kWonColor = 17, kLostColor = 14, kHeldColor = 20;
constexpr float kPrevStepTime = 2, kCurrStepTime = 1;
}  // namespace

void MatchResultVsPointGradeUI::Describe(Fields& f) {
  GradeSequenceUI::Describe(f);
  FIELDS(uiPrevStep, uiCurrStep, uiDescStep, uiGapRankStep, uiRankingStep, uiGradeIconStep);
}

void MatchResultVsPointGradeUI::Apply(const VersusInfo& vsInfo) {
  Play(vsInfo, {&uiReady, &uiPrevStep, &uiCurrStep, &uiDescStep, &uiGapRankStep, &uiRankingStep, &uiGradeIconStep});
}

void MatchResultVsPointGradeUI::GaugeStep::Prepare(const VersusInfo& info, int barPoint, int colorID, float seconds) {
  prevPoint = info.oldRankPoint();
  currPoint = info.nowRankPoint();
  duration = seconds;
  if (const VersusUserGroupPointData* grade = info.nowGrade()) {
    PointGaugeValue gauge(degrade_value, upgrade_value);
    gauge.SetPoint(grade->pointMin, grade->DegradePoint, grade->UpgradePoint, grade->pointMax);
    startValue = gauge.GetValue(barPoint);
    endValue = gauge.GetValue(currPoint);
  }
  UIUtil::SetColor(sprite_ProgBar, ContentsColorTBL::GetColor(colorID));
  Show(0);
}

bool MatchResultVsPointGradeUI::GaugeStep::Execute(float seconds) {
  Show(std::min(seconds / duration, 1.f));
  return seconds >= duration;
}

void MatchResultVsPointGradeUI::GaugeStep::Show(float progress) const {
  UIUtil::SetLabel(label_Point, GetStringFormat(kRankPoints, GetMoneyText(Counted(prevPoint, currPoint, progress))));
  UIUtil::SetProgressBar(progressBar, std::lerp(startValue, endValue, progress));
}

void MatchResultVsPointGradeUI::PrevStepUI::Apply(const VersusInfo& info) {
  int addPoint = info.nowRankPoint() - info.oldRankPoint();
  Prepare(info, info.oldRankPoint(), addPoint > 0 ? kWonColor : kLostColor, kPrevStepTime);
  UIUtil::SetActive(label_Point, !isPlus());
  UIUtil::SetActive(label_AddPoint, addPoint != 0);
  UIUtil::SetLabel(label_AddPoint, GetStringFormat(isPlus() ? kPointsWon : kPointsLost, GetMoneyText(addPoint)));
}

void MatchResultVsPointGradeUI::CurrStepUI::Apply(const VersusInfo& info) {
  Prepare(info, std::min(info.oldRankPoint(), info.nowRankPoint()), kHeldColor, kCurrStepTime);
  UIUtil::SetActive(label_Point, isPlus());
}

void MatchResultVsPointGradeUI::DescStepUI::Apply(const VersusInfo& info) {
  for (const auto& anim : {anim_Upgrade, anim_Degrade}) {
    if (anim) anim->Rewind();
  }
  const VersusUserGroupPointData* grade = info.nowGrade();
  isInUpgradeZone = grade && info.nowRankPoint() >= grade->UpgradePoint;
  isInDegradeZone = grade && info.nowRankPoint() <= grade->DegradePoint;
  if (!grade) return;
  UIUtil::SetProgressBar(progressBar_Degrade, degrade_value);
  UIUtil::SetProgressBar(progressBar_Upgrade, upgrade_value);
  UIUtil::SetActive(label_Degrade, grade->DegradePoint != grade->pointMin);
  UIUtil::SetActive(label_Upgrade, grade->UpgradePoint != grade->pointMax);
}

void MatchResultVsPointGradeUI::DescStepUI::Enter() {
  if (isInUpgradeZone && anim_Upgrade) anim_Upgrade->Play();
  if (isInDegradeZone && anim_Degrade) anim_Degrade->Play();
}

#include "modes/versus/result/MatchResultVsGradeUI.h"

#include "engine/scene/FieldList.h"
#include "league/tables/VersusUserGroupPointTBL.h"
#include "modes/turnversus/TurnVersusManager.h"
#include "modes/turnversus/tables/TurnVersusActivePointGradeTBL.h"
#include "modes/versus/VersusInfo.h"
#include "ui/look/AppAtlas.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Match/MatchResultVsGradeUI", MatchResultVsGradeUI)

namespace {
constexpr StringId kPromoted{912066}, kNotPromoted{912067}, kStayedUp{912068}, kDemoted{912069};
constexpr int kVerdictFontSize = 20;
}  // namespace

void MatchResultVsGradeUI::ShowVerdict(const Ref<Label>& label, Versus::eBalanceType prevBalanceType, bool isSuccess) {
  bool isChallenge = prevBalanceType == Versus::eBalanceType::Challenger;
  if (isSuccess) {
    UIUtil::SetLabel(label, isChallenge ? kPromoted : kStayedUp, CustomColor::Color_17);
  } else {
    UIUtil::SetLabel(label, isChallenge ? kNotPromoted : kDemoted, CustomColor::Color_15);
  }
}

void MatchResultVsGradeUI::Describe(Fields& f) { FIELDS(label_addPoint, label_nowPoint, sprite_grade, sprite_grade_s); }

void MatchResultVsGradeUI::OnCreate() { pointFontSize = label_addPoint->fontSize; }

void MatchResultVsGradeUI::Apply(const TurnVersusManager& turnVsMgr) {
  const TurnVersusActivePointGrade* grade = TurnVersusActivePointGradeTBL::GetDataByPoint(turnVsMgr.gradePoint());
  SetActiveUIs(grade != nullptr);
  if (!grade) return;
  SetStanding(turnVsMgr.gradePoint(), grade->MainGradeIcon, grade->SubGradeIcon);
  SetLabelAddPoint(turnVsMgr.matchActivePoint);
}

void MatchResultVsGradeUI::Apply(const VersusInfo& vsInfo, bool isWin) {
  const VersusUserGroupPointData* grade = vsInfo.nowGrade();
  SetActiveUIs(grade != nullptr);
  if (!grade) return;
  SetStanding(vsInfo.nowRankPoint(), grade->classIcon, grade->classMark_S);

  Versus::eBalanceType prevBalanceType = vsInfo.GetBalance(false);
  if (prevBalanceType == Versus::eBalanceType::Rank)
    return SetLabelAddPoint(vsInfo.nowRankPoint() - vsInfo.oldRankPoint());
  label_addPoint->fontSize = kVerdictFontSize;
  ShowVerdict(label_addPoint, prevBalanceType, isWin);
}

void MatchResultVsGradeUI::SetActiveUIs(bool value) {
  for (const auto& label : {label_addPoint, label_nowPoint}) UIUtil::SetActive(label, value);
  for (const auto& sprite : {sprite_grade, sprite_grade_s}) UIUtil::SetActive(sprite, value);
}

void MatchResultVsGradeUI::SetLabelAddPoint(int point) {
  label_addPoint->fontSize = pointFontSize;
  UIUtil::SetLabel(label_addPoint, Format(point >= 0 ? "+{0}" : "{0}", point), CustomColor::Color_01);
}

void MatchResultVsGradeUI::SetStanding(int point, const std::string& icon, const std::string& mark) {
  UIUtil::SetLabel(label_nowPoint, std::to_string(point));
  AppAtlas::Utility::SetGradeEmblemAtlas(sprite_grade, icon, IconSize::IconSize_64);
  AppAtlas::Utility::SetGradeEmblemAtlas(sprite_grade_s, mark, IconSize::IconSize_64);
}

/*
 * Opens the effect that leads from the closed week to the new one. Both grades come from
 * `TurnVersusManager`: the old one from the points in `weeklyResult`, the new one from the current
 * points.
 */
#include "modes/turnversus/grades/EffectTurnVersusGrade.h"

#include "app/text/TextUtility.h"
#include "modes/turnversus/TurnVersusManager.h"
#include "modes/turnversus/TurnVersusUtility.h"
#include "modes/turnversus/tables/TurnVersusActivePointGradeTBL.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("EffectUI/EffectTurnVersusGrade", EffectTurnVersusGrade)

void EffectTurnVersusGrade::Open() {
  constexpr StringId kBeginsWeekAs{915106};
  const TurnVersusManager& turnVs = TurnVersusManager::Inst();
  const auto* grade = TurnVersusActivePointGradeTBL::GetDataByPoint(turnVs.gradePoint());
  // Checked before the effect is activated, so that it never appears without a closed week or a
  // current grade to show. The old grade may still be null, which `ShowGrade` accepts.
  if (!grade || !turnVs.weeklyResult) return;
  auto effect = MainUI::ActiveUI<EffectTurnVersusGrade>(UI::TurnVersusGrade, "EffectUI/EffectTurnVersusGrade");
  TurnVersus::Utility::ShowGrade(effect->uiPrevRankGrade,
                                 TurnVersusActivePointGradeTBL::GetDataByPoint(turnVs.weeklyResult->activePoint));
  TurnVersus::Utility::ShowGrade(effect->uiCurrRankGrade, grade);
  UIUtil::SetLabel(effect->label_Desc,
                   Manage::Utility::GetStringFormat(kBeginsWeekAs, turnVs.weeklyNo(), Text(grade->GradeName).str()));
}

void EffectTurnVersusGrade::Describe(Fields& f) {
  FIELDS(uiPrevRankGrade, uiCurrRankGrade, label_Desc);
  METHOD(Close);
}

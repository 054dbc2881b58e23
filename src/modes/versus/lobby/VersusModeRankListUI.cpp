#include "modes/versus/lobby/VersusModeRankListUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/WrapContent.h"
#include "modes/versus/VersusManager.h"
#include "modes/versus/lobby/VersusModeWeeklyRankItemUI.h"
#include "modes/versus/lobby/VersusRosterUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Versus/VersusModeRankListUI", VersusModeRankListUI)

void VersusModeRankListUI::Describe(Fields& f) {
  FIELDS(label_Season, label_InningRule, scrollView, grid, uiRoster);
  METHOD(OnClickRankHistory);
}

void VersusModeRankListUI::Apply(VersusInfo& info) {
  constexpr StringId kLeadersOfWeek{913056}, kAboutAction{912122}, kAboutSimulation{912014};
  UIUtil::SetLabel(label_Season, Manage::Utility::GetStringFormat(kLeadersOfWeek, VersusManager::Inst().seasonNo()));
  UIUtil::SetLabel(label_InningRule, info.modeType() == Versus::eModeType::Action ? kAboutAction : kAboutSimulation);
  uiRoster->Apply(info);

  rankers = info.rankerInfos.userRankList;
  grid->onFill = {this, &VersusModeRankListUI::FillRow};
  grid->SetCount(Count(rankers));
  scrollView->ResetPosition();
}

void VersusModeRankListUI::FillRow(Object& row, int /*place*/, int index) {
  row.Get<VersusModeWeeklyRankItemUI>()->Apply(At(rankers, index));
}

void VersusModeRankListUI::OnClickRankHistory() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onRankHistory();
}

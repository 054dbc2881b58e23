#include "modes/versus/result/VersusMatchResultSceneUI.h"

#include "app/text/TextUtility.h"
#include "engine/layout/Template.h"
#include "match/core/DataManager.h"
#include "match/modules/results/GameReward.h"
#include "modes/WeekBarUI.h"
#include "modes/results/MatchTopTitleUI.h"
#include "modes/versus/VersusManager.h"
#include "modes/versus/lobby/VersusTexts.h"
#include "modes/versus/result/VersusMatchResultViewUI.h"
#include "modes/versus/result/VersusMatchRewardViewUI.h"
#include "modes/versus/widgets/EffectVersusGrade.h"
#include "ui/look/CustomColor.h"

TEMPLATE("Versus/VersusMatchResultSceneUI", VersusMatchResultSceneUI)

using Manage::Utility::GetString;

void VersusMatchResultSceneUI::Init() {
  ResultPagesUI::Init();
  for (const Ref<Object>& page : {go_ResultView, go_RewardView}) {
    if (Ref<UIBase> view = page->Get<UIBase>()) view->Init();
  }
}

void VersusMatchResultSceneUI::ApplyTitle(MatchTopTitleUI& title) {
  using namespace CustomColor;
  const std::array byStake{Color_20, Color_17, Color_15};
  VersusManager& versus = VersusManager::Inst();
  Versus::eBalanceType stake = versus.vsCurrent()->GetBalance(false);
  title.ApplyMainTitle(GetString(Versus::GetStakeTitle(stake)), At(byStake, stake));
  title.ApplySubTitle(WeekBarUI::Title(versus.seasonNo()), Versus::GetModeTitle(versus.curModeType).str());
}

bool VersusMatchResultSceneUI::ApplyResultView() {
  go_ResultView->Get<VersusMatchResultViewUI>()->Apply(VersusManager::Inst());
  return true;
}

void VersusMatchResultSceneUI::ApplyRewardView() {
  go_RewardView->Get<VersusMatchRewardViewUI>()->Apply(VersusManager::Inst());
}

Ptr<Match::GameReward> VersusMatchResultSceneUI::reward() const {
  return VersusManager::Inst().matchDataMgr->gameReward;
}

void VersusMatchResultSceneUI::OnClickNext() {
  EffectVersusGrade::Close();
  ResultPagesUI::OnClickNext();
}

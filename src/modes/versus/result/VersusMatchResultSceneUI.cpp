#include "modes/versus/result/VersusMatchResultSceneUI.h"

#include "app/text/TextUtility.h"
#include "engine/layout/Template.h"
#include "match/core/DataManager.h"
#include "match/modules/results/GameReward.h"
#include "match/presentation/results/MatchTopTitleUI.h"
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
  constexpr StringId kAction{912013}, kSimulation{912012};
  constexpr int kRankedMatch = 912035, kPromotion = 912033, kDemotion = 912034;
  using namespace CustomColor;
  VersusManager& versus = VersusManager::Inst();
  const std::array byStake{std::pair(kRankedMatch, Color_20), std::pair(kPromotion, Color_17),
                           std::pair(kDemotion, Color_15)};
  auto [text, color] = At(byStake, versus.vsCurrent()->GetBalance(false));
  title.ApplyMainTitle(GetString(text), color);
  title.ApplySubTitle(Versus::GetSeasonTitle(versus.seasonNo()),
                      GetString(versus.curModeType == Versus::eModeType::Action ? kAction : kSimulation));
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

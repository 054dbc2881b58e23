/*
 * Sends the requests about rewarded ads and shows what their answers bring. The requests only pass
 * their values on to `GProtocol`; the answers come in separately, in whatever scene is showing by
 * then. Each answer is read first, and one that is not OK ends there, before any popup opens or
 * screen is refreshed.
 */
#include "app/frame/AppScene.h"
#include "economy/ads/ADRewardMessageBoxUI.h"
#include "economy/ads/AdManager.h"
#include "economy/ads/AdMessages.h"
#include "economy/items/bingo/BingoPopupUI.h"
#include "net/SceneAnswer.h"
#include "platform/ads/IAdPlacement.h"
#include "shell/global/DataGlobalProtocol.h"
#include "shell/login/AccountMessages.h"
#include "ui/screens/RefreshUI.h"

namespace GProtocol = Net::GProtocol;

void DataGlobalProtocol::OnSend_N_COMMERCIAL_INFO(ADAction actionType, ADCategory commercialMenu, int param) {
  GProtocol::OnSend_N_COMMERCIAL_INFO(static_cast<uint8_t>(actionType), ToInt(commercialMenu), param);
}

void DataGlobalProtocol::OnSend_R_COMMERCIAL_BOX_REWARD(int type) { GProtocol::OnSend_R_COMMERCIAL_BOX_REWARD(type); }

ANSWER_ANYWHERE(A_COMMERCIAL_BOX_REWARD) {
  ADRewardItemData reward;
  if (!GProtocol::OnRecv_A_COMMERCIAL_BOX_REWARD(in, reward).isOK()) return;
  ADRewardMessageBoxUI::Open(reward);
  // Only a scene that implements `IAdPlacement` has ad places to bring up to date; for any other
  // the cast gives null and the step is skipped.
  if (auto* placement = dynamic_cast<IAdPlacement*>(AppScene::scene())) placement->ADRefresh();
}

void DataGlobalProtocol::OnSend_R_COMMERCIAL_BINGO_INFO() { GProtocol::OnSend_R_COMMERCIAL_BINGO_INFO(); }

ANSWER_ANYWHERE(A_COMMERCIAL_BINGO_INFO) {
  if (!GProtocol::OnRecv_A_COMMERCIAL_BINGO_INFO(in).isOK()) return;
  // The shop is told before the popup opens, and both come after the reader has run, since the
  // popup takes its board from `AdManager`.
  RefreshUI::Action(RefreshType::Shop_ReqeustList);
  BingoPopupUI::Open(AdManager::Inst().GetBingoData());
}

void DataGlobalProtocol::OnSend_R_COMMERCIAL_BINGO_SLOT_OPEN(int index) {
  GProtocol::OnSend_R_COMMERCIAL_BINGO_SLOT_OPEN(index);
}

ANSWER_ANYWHERE(A_COMMERCIAL_BINGO_SLOT_OPEN) {
  std::vector<ADRewardItemData> rewards;
  if (!GProtocol::OnRecv_A_COMMERCIAL_BINGO_SLOT_OPEN(in, rewards).isOK()) return;
  // The first argument is true for exactly one reward; an empty list counts as false, just like
  // several.
  ADRewardMessageBoxUI::Open(rewards.size() == 1, rewards);
  RefreshUI::Action(RefreshType::Shop_ReqeustList);
  BingoPopupUI::Refresh();
}

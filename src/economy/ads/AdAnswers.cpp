/*
 * Turns the server's advert answers into changes on screen. Each handler first lets its parser in
 * `Net::GProtocol` read the packet and store the new state, and refreshes the screens only
 * afterwards, so that they find the new values. A failed result goes to `Refuse` instead, and no
 * screen is touched.
 */
#include "app/frame/AppScene.h"
#include "economy/ads/ADRewardMessageBoxUI.h"
#include "economy/ads/AdManager.h"
#include "economy/ads/AdMessages.h"
#include "economy/items/bingo/BingoPopupUI.h"
#include "net/Refuse.h"
#include "net/SceneAnswer.h"
#include "platform/ads/IAdPlacement.h"
#include "ui/bars/MainTopUI.h"
#include "ui/screens/RefreshUI.h"

using namespace Net;

ANSWER_ANYWHERE(A_COMMERCIAL_BOX_REWARD) {
  ADRewardItemData reward;
  if (Result result = GProtocol::OnRecv_A_COMMERCIAL_BOX_REWARD(in, reward); !result.isOK()) return Refuse(result);
  MainTopUI::RefreshMyMoney();
  ADRewardMessageBoxUI::Open(reward);
  // The cast gives null if the current scene doesn't implement `IAdPlacement`; there is then no
  // placement to redraw.
  if (auto* placement = dynamic_cast<IAdPlacement*>(AppScene::scene())) placement->ADRefresh();
}

ANSWER_ANYWHERE(A_COMMERCIAL_BINGO_INFO) {
  if (Result result = GProtocol::OnRecv_A_COMMERCIAL_BINGO_INFO(in); !result.isOK()) return Refuse(result);
  RefreshUI::Action(RefreshType::Shop_ReqeustList);
  BingoPopupUI::Open(AdManager::Inst().GetBingoData());
}

ANSWER_ANYWHERE(A_COMMERCIAL_BINGO_SLOT_OPEN) {
  std::vector<ADRewardItemData> rewards;
  Result result = GProtocol::OnRecv_A_COMMERCIAL_BINGO_SLOT_OPEN(in, rewards);
  if (!result.isOK()) return Refuse(result);
  MainTopUI::RefreshMyMoney();
  // The first argument is true for exactly one reward, and false for none or several.
  ADRewardMessageBoxUI::Open(rewards.size() == 1, rewards);
  RefreshUI::Action(RefreshType::Shop_ReqeustList);
  BingoPopupUI::Refresh();
}

/*
 * Forwards requests for the daily card, chain and mission offers to `GProtocol`, and turns the
 * server's answers into changes on screen. An answer handler first lets its `GProtocol` function
 * read the packet, and then refreshes or opens the matching box, or tells the player why the
 * request was refused. Some answers lead to a new request: one refusal of the card check asks for
 * the daily list again, and a completed mission package asks for the mission list. The handlers of
 * those lists then redraw what is open.
 */
#include "app/frame/AppScene.h"
#include "app/text/TextUtility.h"
#include "economy/items/boxes/MessageItemBoxExUI.h"
#include "economy/shop/GoodsListMessages.h"
#include "economy/shop/GoodsManager.h"
#include "economy/shop/PurchaseMessages.h"
#include "economy/shop/ShopPopUp.h"
#include "economy/shop/chain/ChainGoodsBoxUI.h"
#include "economy/shop/special/SpecialItemBoxUI.h"
#include "economy/shop/today/TodayPlayerBoxUI.h"
#include "economy/shop/today/TodayPlayerMessages.h"
#include "gamelog/LogSystem.h"
#include "net/Refuse.h"
#include "net/SceneAnswer.h"
#include "shell/global/DataGlobalProtocol.h"
#include "social/missions/packages/MissionPackageManager.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/RefreshUI.h"
#include "user/UserBase.h"

using namespace Net;

namespace {

bool IsRecruiting() { return AppScene::sceneType() == SceneType::PlayerRecruitScene; }

void ChainGoodsListEmpty() {
  constexpr StringId kNoStepUpPackages{936359};
  if (!ChainGoodsBoxUI::isCheckTodayDisable) MessageUI::Active(kNoStepUpPackages);
}

// With `isCheckTodayDisable` set, the chain goods are removed and the box stays closed. Otherwise
// the box opens and the goods stay.
void ChainGoodsAllPuchased() {
  if (ChainGoodsBoxUI::isCheckTodayDisable) return GoodsManager::Inst().RemoveGoods(GoodsCategory::Chain);
  ChainGoodsBoxUI::Open();
}

}  // namespace

void DataGlobalProtocol::OnSend_R_SHOP_DAILY_CARD_LIST() { GProtocol::OnSend_R_SHOP_DAILY_CARD_LIST(); }
void DataGlobalProtocol::OnSend_R_SHOP_DAILY_CARD_UPDATE_BUY(int nShopUID, uint8_t isCommercial) {
  GProtocol::OnSend_R_SHOP_DAILY_CARD_UPDATE_BUY(nShopUID, isCommercial);
}
void DataGlobalProtocol::OnSend_R_SHOP_DAILY_CARD_CHECK(const std::vector<TodayPlayerInfo>& lstInfo) {
  GProtocol::OnSend_R_SHOP_DAILY_CARD_CHECK(lstInfo);
}
void DataGlobalProtocol::OnSend_N_SHOP_CHAIN_LIST() { GProtocol::OnSend_N_SHOP_CHAIN_LIST(); }
void DataGlobalProtocol::OnSend_R_SHOP_MISSION_LIST() { GProtocol::OnSend_R_SHOP_MISSION_LIST(); }

ANSWER_ANYWHERE(A_SHOP_DAILY_CARD_LIST) {
  GProtocol::OnRecv_A_SHOP_DAILY_CARD_LIST(in);
  if (!ShopPopUp::IsOpenShopBySceneType()) return;
  // The popup comes first: if it is active on the recruit scene, only the shop list is refreshed,
  // and not the scene's hot goods.
  if (MainUI::IsActiveUI(UI::ShopPopup)) return RefreshUI::Action(RefreshType::Shop_ReqeustList);
  if (IsRecruiting()) RefreshUI::Action(RefreshType::PlayerRecruit_HotGoods);
}

ANSWER_ANYWHERE(A_SHOP_DAILY_CARD_UPDATE_BUY) {
  Result result = GProtocol::OnRecv_A_SHOP_DAILY_CARD_UPDATE_BUY(in);
  if (result.isOK()) {
    TodayPlayerBoxUI::Refresh();
    return RefreshUI::Action(RefreshType::Shop_TodayPlayerRefresh);
  }
  constexpr int kOfferEnded = 2;
  constexpr StringId kNotRefreshed{936540}, kTextOfferEnded{936541};
  Refuse(result, {{1, kNotRefreshed}, {kOfferEnded, kTextOfferEnded}});
  // Result 2 also leaves the scene when the box is open, because the box would go on showing an
  // offer that has ended. Result 1 only shows its text.
  if (result.server() == kOfferEnded && MainUI::IsActiveUI(UI::TodayPlayerBoxUI))
    AppScene::ForceLoad(SceneType::MainMenuScene);
}

ANSWER_ANYWHERE(A_SHOP_DAILY_CARD_CHECK) {
  Result result = GProtocol::OnRecv_A_SHOP_DAILY_CARD_CHECK(in);
  if (result.isOK()) return TodayPlayerBoxUI::SuccessPlayerListCheck();
  constexpr int kOthersOnOffer = 1;
  constexpr StringId kTextOthersOnOffer{936551}, kOfferEnded{936541};
  TodayPlayerBoxUI::Close();
  Refuse(result, {{kOthersOnOffer, kTextOthersOnOffer}, {2, kOfferEnded}});
  // Only result 1 asks for the list again. The answer goes to the `A_SHOP_DAILY_CARD_LIST`
  // handler, which refreshes an open shop.
  if (result.server() == kOthersOnOffer) GProtocol::OnSend_R_SHOP_DAILY_CARD_LIST();
}

ANSWER_ANYWHERE(E_SHOP_CHAIN_LIST) {
  Result result = GProtocol::OnRecv_E_SHOP_CHAIN_LIST(in);
  // `Missing` is treated like result 1, as an empty list. A result that meets none of these three
  // tests changes nothing on screen here.
  if (result.server() == 1 || result == Result::Missing) ChainGoodsListEmpty();
  if (result == GProtocol::kChainAllPurchased) ChainGoodsAllPuchased();
  if (result.isOK()) ChainGoodsBoxUI::Open();
}

ANSWER_ANYWHERE(A_SHOP_MISSION_LIST) {
  GProtocol::OnRecv_A_SHOP_MISSION_LIST(in);
  // `Open` is called only on a box that is already active, so a list that arrives on another
  // screen does not bring it up.
  if (MainUI::IsActiveUI(UI::SpecialItemBoxUI)) SpecialItemBoxUI::Open();
}

ANSWER_ANYWHERE(A_MISSION_PRODUCT_RECV) {
  constexpr StringId kMissionPackage{936403}, kRewardReceived{936413};
  constexpr int kNotReceived = 936402;
  PackagePurchaseData data;
  if (Result result = GProtocol::OnRecv_A_MISSION_PRODUCT_RECV(in, data); !result.isOK()) {
    // Results 1 to 3 give the texts 936399 to 936401, for example 936399 + 3 - 1 = 936401. From 4
    // on it is 936402.
    int text = result.server() < 4 ? 936399 + result.server() - 1 : kNotReceived;
    MessageBoxUI::Open({.notiType = NotiType::Alert,
                        .title = kMissionPackage,
                        .msg = Manage::Utility::GetStringFormat(text, result.ToString())});
    return;
  }
  const ShopDirectListData* step =
      ShopDirectListTBL::GetMissionListData(data.nMissionProductUID, data.btCurrentRecvCount);
  // Without a table row for this product and step there is no reward to name, so the box, the
  // refresh and the log are all skipped.
  if (!step) return;
  MessageItemBoxExUI::OpenDialog(step->missionRewardItemID, step->missionRewardItemCount, {.msg = kRewardReceived});
  Ptr<MissionPackageData> package = MissionPackageManager::Inst().GetMissionPackageDataByUID(data.nMissionProductUID);
  // The reward box is open by now, so an unknown package costs only the refresh and the log.
  if (!package) return;
  // A completed package needs the whole list from the server again. For one with steps left,
  // redrawing that package is enough.
  if (package->isCompletedMission()) {
    GProtocol::OnSend_R_SHOP_MISSION_LIST();
  } else {
    SpecialItemBoxUI::Refresh_MissionPackageUI(data.nMissionProductUID, data.btCurrentRecvCount);
  }
  UserBase::Inst().InitPrevExchange();
  Log::LogSystem::OnSend_MissionProduct_Log(data.nMissionProductUID, std::to_string(data.btCurrentRecvCount),
                                            step->missionRewardItemID, step->missionRewardItemCount,
                                            UserBase::Inst().TeamNo());
}

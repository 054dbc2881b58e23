/*
 * Handles the server's answers about lists of goods. Each handler first lets its
 * `GProtocol::OnRecv_` function read the packet, and then refreshes or opens the screen concerned.
 * The handlers keep no state of their own: what they show comes from `GoodsManager`, the reader's
 * result or its output arguments.
 */
#include "app/frame/AppScene.h"
#include "economy/ads/AdMessages.h"
#include "economy/ads/RewardedVideoPlugin.h"
#include "economy/events/EventMessages.h"
#include "economy/shop/GoodsListMessages.h"
#include "economy/shop/GoodsManager.h"
#include "economy/shop/LimitProductUI.h"
#include "economy/shop/PurchaseMessages.h"
#include "economy/shop/ShopPopUp.h"
#include "economy/shop/offers/ConditionalShopBoxUI.h"
#include "economy/shop/recharge/RechargeCashBoxUI.h"
#include "economy/shop/special/SpecialItemBoxUI.h"
#include "economy/shop/userpackages/UserPackageBoxUI.h"
#include "economy/shop/userpackages/UserPackageListUI.h"
#include "economy/shop/welcome/NewUserPakageBoxUI.h"
#include "net/Refuse.h"
#include "net/SceneAnswer.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/RefreshUI.h"

using namespace Net;

namespace {

// Today's players take precedence on the Hot tab only. The advert offer is requested just for tabs
// that hold a product claimed by watching an advert.
void RefreshShop(GoodsCategory shown) {
  bool hasTodayPlayers = shown == GoodsCategory::Hot && GoodsManager::Inst().todayplayerGoods();
  RefreshUI::Action(hasTodayPlayers ? RefreshType::Shop_TodayPlayer : RefreshType::Shop_ReqeustList);
  if (GoodsManager::Inst().IsIncludeADItem(shown))
    GProtocol::OnSend_N_COMMERCIAL_INFO(ADAction::Offer, RewardedVideoPlugin::ConvertGoodsType(shown));
}

}  // namespace

ANSWER_ANYWHERE(A_SHOP_LIST) {
  GProtocol::OnRecv_A_SHOP_LIST(in);
  // The selected tab is read from the popup itself, so an instance must exist in addition to the
  // right scene.
  if (ShopPopUp::IsOpenShopBySceneType() && ShopPopUp::Inst) RefreshShop(ShopPopUp::Inst->selGoodsCategory());
  if (AppScene::sceneType() == SceneType::PlayerRecruitScene) {
    RefreshUI::Action(GoodsManager::Inst().todayplayerGoods() ? RefreshType::Shop_TodayPlayer
                                                              : RefreshType::PlayerRecruit_HotGoods);
  }
  if (AppScene::sceneType() == SceneType::MainMenuScene) RefreshUI::Action(RefreshType::Main_HotGoodsNotice);
  RechargeCashBoxUI::RefreshList();
}

ANSWER_ANYWHERE(A_SHOP_BIGSALE_LIST) {
  constexpr StringId kNothingOnSale{936390};
  int goodsCnt = 0;
  GProtocol::OnRecv_A_SHOP_BIGSALE_LIST(in, goodsCnt);
  if (goodsCnt == 0) return MessageUI::Active(kNothingOnSale);
  // `goodsCnt` counts all products received, but the manager holds only those whose item is known.
  // The box opens if at least one was stocked.
  if (GoodsManager::Inst().IsExistGoodsList(GoodsCategory::BigSale)) LimitProductUI::Open();
}

ANSWER_ANYWHERE(A_SHOP_PREMIUM_BUFF_LIST) {
  int goodsCnt = 0;
  GProtocol::OnRecv_A_SHOP_PREMIUM_BUFF_LIST(in, goodsCnt);
  SpecialItemBoxUI::Refresh_PremiumServiceUI(goodsCnt != 0);
}

ANSWER_ANYWHERE(A_SHOP_COMEBACK_LIST) {
  constexpr StringId kNoWelcome{936379};
  Result result = GProtocol::OnRecv_A_SHOP_COMEBACK_LIST(in);
  // A refusal returns before the box opens, although the reader has already stocked the product
  // that came with it.
  if (!result.isOK()) return Refuse(result, {{GProtocol::WelcomeResult::NoWelcome, kNoWelcome}});
  if (ShopPopUp::IsOpenShopBySceneType()) NewUserPakageBoxUI::Open();
}

ANSWER_ANYWHERE(A_SHOP_SPECIAL_LIST) {
  GProtocol::OnRecv_A_SHOP_SPECIAL_LIST(in);
  SpecialItemBoxUI::Open();
}

ANSWER_ANYWHERE(A_SHOP_EVENT) {
  if (GProtocol::OnRecv_A_SHOP_EVENT(in).isOK()) RefreshUI::Action(RefreshType::Shop_EventTag);
}

ANSWER_ANYWHERE(E_SHOP_MISSION_CONDITION) {
  bool isFirst = false;
  GProtocol::OnRecv_E_SHOP_MISSION_CONDITION(in, isFirst);
  if (!isFirst) ConditionalShopBoxUI::Open();
}

ANSWER_ANYWHERE(A_SHOP_USER_PACKAGE_LIST) {
  std::vector<UserPackage::UserPackageSetInfo> list;
  GProtocol::OnRecv_A_SHOP_USER_PACKAGE_LIST(in, list);
  if (!list.empty()) UserPackageBoxUI::Open(list);
}

ANSWER_ANYWHERE(A_SHOP_USER_PACKAGE_CHOICE_UPDATE) {
  constexpr StringId kHasChanged{902023}, kNotCompleted{902007};
  Result result = GProtocol::OnRecv_A_SHOP_USER_PACKAGE_CHOICE_UPDATE(in);
  if (result.isOK()) return UserPackageListUI::OpenNext();
  // Codes up to 3 mean that the list on the screen is out of date, so it is closed and requested
  // anew. With code 4, the user gets the other message and the list stays open.
  bool isOutdated = result.server() <= 3;
  MessageUI::Active(isOutdated ? kHasChanged : kNotCompleted, {kBriefly, false});
  if (!isOutdated) return;
  MainUI::InactiveUI(UI::UserPackageListUI);
  GProtocol::OnSend_R_SHOP_USER_PACKAGE_LIST();
}

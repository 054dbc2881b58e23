/*
 * Reacts to the server's answers about today's players. Each handler first lets GProtocol read the
 * answer, and then updates the screens or explains a refusal to the user.
 */
#include "app/frame/AppScene.h"
#include "economy/shop/ShopPopUp.h"
#include "economy/shop/today/TodayPlayerBoxUI.h"
#include "economy/shop/today/TodayPlayerMessages.h"
#include "net/Refuse.h"
#include "net/SceneAnswer.h"
#include "ui/bars/MainTopUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/RefreshUI.h"

using namespace Net;

ANSWER_ANYWHERE(A_SHOP_DAILY_CARD_LIST) {
  GProtocol::OnRecv_A_SHOP_DAILY_CARD_LIST(in);
  // The new list is stored by now, whichever screen is open; only the refreshing is skipped.
  if (!ShopPopUp::IsOpenShopBySceneType()) return;
  if (MainUI::IsActiveUI(UI::ShopPopup)) return RefreshUI::Action(RefreshType::Shop_ReqeustList);
  if (AppScene::sceneType() == SceneType::PlayerRecruitScene) RefreshUI::Action(RefreshType::PlayerRecruit_HotGoods);
}

ANSWER_ANYWHERE(A_SHOP_DAILY_CARD_UPDATE_BUY) {
  Result result = GProtocol::OnRecv_A_SHOP_DAILY_CARD_UPDATE_BUY(in);
  if (result.isOK()) {
    MainTopUI::RefreshMyMoney();
    TodayPlayerBoxUI::Refresh();
    return RefreshUI::Action(RefreshType::Shop_TodayPlayerRefresh);
  }
  using enum GProtocol::TodayRefreshRefusal;
  constexpr StringId kNotRefreshed{936540}, kOfferEnded{936541};
  Refuse(result, {{NotRefreshed, kNotRefreshed}, {OfferEnded, kOfferEnded}});
  // An ended offer leaves the open box with nothing to sell, so the user is taken out of the shop.
  if (result == OfferEnded && MainUI::IsActiveUI(UI::TodayPlayerBoxUI)) AppScene::ForceLoad(SceneType::MainMenuScene);
}

ANSWER_ANYWHERE(A_SHOP_DAILY_CARD_CHECK) {
  Result result = GProtocol::OnRecv_A_SHOP_DAILY_CARD_CHECK(in);
  if (result.isOK()) return TodayPlayerBoxUI::SuccessPlayerListCheck();
  using enum GProtocol::TodayCheckRefusal;
  constexpr StringId kOthersOnOffer{936551}, kOfferEnded{936541};
  // Every refusal closes the box, not only the two with a text of their own.
  TodayPlayerBoxUI::Close();
  Refuse(result, {{OthersOnOffer, kOthersOnOffer}, {OfferEnded, kOfferEnded}});
  // The stored players are out of date, so today's list is requested again.
  if (result == OthersOnOffer) GProtocol::OnSend_R_SHOP_DAILY_CARD_LIST();
}

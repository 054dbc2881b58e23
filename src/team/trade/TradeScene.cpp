/*
 * Runs the trade page: it connects the clicks on the screen to requests, keeps the offers that the
 * answers bring, and decides whether tabs or offers are shown. Player and staff offers are held
 * apart, and an empty list means that there is nothing to choose. If both hold offers, those for
 * staff go first in showing, choosing and replacing, and the player offers appear once the staff
 * list is emptied. Exit forgets both lists, and the next Enter asks the server for them again.
 */
#include "team/trade/TradeScene.h"

#include "economy/MoneyUtility.h"
#include "economy/shop/ShopPopUp.h"
#include "team/scene/TeamManageScene.h"
#include "team/scene/TeamManageSceneUI.h"
#include "team/trade/TradeMessages.h"
#include "team/trade/TradeSceneUI.h"
#include "team/trade/TradeTables.h"
#include "team/trade/offers/PlayerTradeSuggestUI.h"
#include "team/trade/players/PlayerTradeUI.h"
#include "team/trade/staff/StaffTradeMessages.h"
#include "team/trade/staff/StaffTradeUI.h"
#include "ui/bars/MainTopUI.h"
#include "ui/boxes/MessageBoxUI.h"
#include "user/UserBase.h"

namespace GProtocol = Net::GProtocol;

namespace {

// Runs once the user has agreed, so the gold is checked at that moment and not when the question
// opened. The `false` asks to pay in gold, not cash.
void BuyPlayerReOffer(int cost) {
  constexpr StringId kTooLittleGold{925733};
  if (!Manage::App::Utility::HasMoney(E_GAME_MONEY::eGM_POINT, cost)) {
    MessageBoxUI::Open({.msg = kTooLittleGold});
  } else {
    GProtocol::OnSend_R_TEAMCARD_TRADE_REOFFER(false);
  }
}

void BuyStaffReOffer(const StaffTradeCountData& terms) {
  constexpr StringId kOfferMoney{941035};
  using enum StaffTradeCountData::CostType;
  auto type = terms.reofferCostType;
  // A cost type other than gold and cash counts as no money, so any cost above 0 then leads to the
  // question about the shop.
  int64_t money = type == Gold   ? UserBase::Inst().GetMoney(E_GAME_MONEY::eGM_POINT)
                  : type == Cash ? UserBase::Inst().GetMoney(E_GAME_MONEY::eGM_CASH)
                                 : 0;
  if (money < terms.reofferCost)
    return void(
        MessageBoxUI::Ask({.msg = kOfferMoney}, [type] { ShopPopUp::Open(GoodsCategory::Charge, ToInt(type)); }));
  GProtocol::OnSend_R_TEAMSTAFF_TRADE_REOFFER(terms.reofferCost);
}

}  // namespace

void TradeScene::Enter() {
  TeamManageSubScene::Enter();
  uiTradeScene = sceneUI() ? sceneUI()->ActiveTradeUI() : nullptr;
  if (!uiTradeScene) return;
  TradeSceneUI& screen = *uiTradeScene;
  screen.uiPlayerTrade->onClickTrade = &GProtocol::OnSend_R_TEAMCARD_TRADE;
  screen.uiStaffTrade->onClickStaffTrade = {this, &TradeScene::OnClick_StaffTrade};
  screen.uiSuggest->onClickSuggestComplete = {this, &TradeScene::OnClick_Select};
  // The choice between staff and players is made at the click, since one screen serves both kinds
  // of offers.
  screen.uiSuggest->onClickSuggestReOffer = {
      this, [this] { isStaffSuggestActive() ? OnClick_StaffTrade_ReOffer() : OnClick_PlayerTrade_ReOffer(); }};
  screen.SetStateUI(Trade::StateType::Player);
  // The player tab is already shown; these checks replace it if their answers bring offers.
  GProtocol::OnSend_R_TEAMCARD_OFFER_CHECK();
  GProtocol::OnSend_R_TEAMSTAFF_TRADE_CHECK();
}

void TradeScene::Exit() {
  playerOffers = {};
  staffOffers = {};
  uiTradeScene = nullptr;
  if (sceneUI()) sceneUI()->InactiveTradeUI();
}

void TradeScene::Refresh() {
  // The screen's own Refresh would close the offers while they still wait for a choice.
  if (uiTradeScene && !isPlayerSuggestActive() && !isStaffSuggestActive()) uiTradeScene->Refresh();
}

void TradeScene::Adjust() {
  if (uiTradeScene) uiTradeScene->uiPlayerTrade->Adjust();
}

void TradeScene::SetPlayerSuggestList(PlayerOffers offers) {
  playerOffers = std::move(offers);
  Show();
}

void TradeScene::SetStaffSuggestList(StaffOffers offers) {
  // Player is the default kind and here means that none was given. Offers that replace coaches
  // then stay Coach, which OnClick_StaffTrade_ReOffer needs to find their price.
  if (offers.kind == Trade::StateType::Player) offers.kind = staffOffers.kind;
  staffOffers = std::move(offers);
  Show();
}

void TradeScene::Show() {
  if (!uiTradeScene) return;
  if (isStaffSuggestActive() || isPlayerSuggestActive()) {
    isStaffSuggestActive() ? uiTradeScene->ShowOffers(staffOffers) : uiTradeScene->ShowOffers(playerOffers);
    return MainTopUI::SetGuideButton(false);
  }
  uiTradeScene->Refresh();
  MainTopUI::SetGuideButton(true);
}

void TradeScene::OnClick_Select(int index) {
  isStaffSuggestActive() ? GProtocol::OnSend_R_TEAMSTAFF_TRADE_SELECT(index)
                         : GProtocol::OnSend_R_TEAMCARD_TRADE_SELECT(index);
}

void TradeScene::OnClick_PlayerTrade_ReOffer() {
  constexpr StringId kAskForNewOffers{925719};
  // With 3 offers shown, this is the price for 2; with a single one, it is the price for 1.
  int cost = ManageTradeCountTBL::GetReOfferCostOfShown(Count(playerOffers.list));
  MessageBoxUI::Ask({.msg = kAskForNewOffers}, {this, [cost] { BuyPlayerReOffer(cost); }}, {.nGold = cost});
}

void TradeScene::OnClick_StaffTrade(const StaffTradeOrder& order) {
  constexpr StringId kTradeNotPaid{941033};
  if (Manage::App::Utility::IsValidByMoney(E_GAME_MONEY::eGM_POINT, order.cost, kTradeNotPaid))
    GProtocol::OnSend_R_TEAMSTAFF_TRADE(order);
}

void TradeScene::OnClick_StaffTrade_ReOffer() {
  constexpr StringId kAskForNewOffers{925719};
  using enum StaffTradeCountData::CostType;
  const StaffTradeCountData* terms = StaffTradeCountTBL::GetReofferData(staffOffers.kind, Count(staffOffers.list));
  if (!terms) return;
  auto priceIn = [&](auto type) { return terms->reofferCostType == type ? terms->reofferCost : -1; };
  // The callback holds its own copy of the row, so the terms checked after the answer are those
  // that the question showed.
  MessageBoxUI::Ask({.msg = kAskForNewOffers}, {this, [row = *terms] { BuyStaffReOffer(row); }},
                    {.nCash = priceIn(Cash), .nGold = priceIn(Gold)});
}

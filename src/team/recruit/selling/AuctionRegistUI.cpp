/*
 * Joins the list of cards and the panel of the chosen card into one page, and passes their events
 * on to the owner. Choosing a card only reports it; the panel is filled when the owner answers
 * with `ApplyPlayerInfo`. `Init` must run before `Apply`, because the list reports its first card
 * while it is being filled.
 */
#include "team/recruit/selling/AuctionRegistUI.h"

#include "app/tables/constants/GameCommonTBL.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "platform/ServiceModule.h"
#include "team/recruit/selling/AuctionRegistListUI.h"
#include "team/recruit/widgets/AuctionPlayerInfoUI.h"
#include "ui/screens/UIUtil.h"

COMPONENT(AuctionRegistUI)

void AuctionRegistUI::Describe(Fields& f) {
  FIELDS(uiPlayerInfo, uiRegistList, goInvenNone, button_WebView);
  METHOD(OnClickWebView);
}

void AuctionRegistUI::Init() {
  // These lambdas read the page's own callbacks at the time of the event, so the owner may set
  // them after `Init`.
  uiRegistList->onClickRegistItem = {this, [this](const Ptr<PlayerBase>& card) { onClickRegistItem(card); }};
  uiRegistList->onClickDetail = {this, [this](const Ptr<PlayerBase>& card) { onClickDetail(card); }};
  uiPlayerInfo->onSelectFavorite = {this, [this](int playerID, bool value) { onClickFavorite(playerID, value); }};
  uiPlayerInfo->onClickRegistRecord = {this, [this] { onClickRegistRecord(); }};
  uiPlayerInfo->onClickRegist = {this, [this](int uniqueID) { onClickRegist(uniqueID); }};
  UIUtil::SetActive(button_WebView, GameCommonTBL::GetData(GameCommonData::MARKET_WEBVIEW_ON_OFF) == 1);
}

void AuctionRegistUI::Apply(const CardList& cards) {
  UIUtil::SetActive(goInvenNone, cards.empty());
  // The list reports no card when it is empty, so the panel would otherwise keep the previous one.
  if (cards.empty()) uiPlayerInfo->Reset();
  uiRegistList->Apply(cards);
}

void AuctionRegistUI::ApplyPlayerInfo(const Ptr<PlayerBase>& card, const Auction::WeeklyPrice& weeklyPrice) {
  uiPlayerInfo->ApplyRegist(card, weeklyPrice);
}

void AuctionRegistUI::AdjustRegistCount(int currCount, int maxCount) {
  uiPlayerInfo->SetRegistRecordButtonInfo(currCount, maxCount);
}

void AuctionRegistUI::OnClickWebView() {
  constexpr int kAboutTheMarket = 992029;
  ServiceModule::ShowCustomView(kAboutTheMarket);
}

#include "team/recruit/buying/AuctionBuyPageUI.h"

#include "app/tables/constants/GameCommonTBL.h"
#include "cards/tables/PlayerTBL.h"
#include "cards/utility/SearchUtility.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Label.h"
#include "team/recruit/guard/MacroCheckBoxUI.h"
#include "team/recruit/tickets/AuctionRecruitTicketUI.h"
#include "team/recruit/widgets/AuctionPlayerInfoUI.h"
#include "ui/screens/UIUtil.h"

using Auction::DefaultInfo;

void AuctionBuyPageUI::Describe(Fields& f) {
  FIELDS(uiPlayerValueList, uiPlayerPriceList, uiPlayerInfo, uiTicket, goFavoritePriceListNone);
}

void AuctionBuyPageUI::Init() {
  uiPlayerValueList->onClickItem = {this, [this](const DefaultInfo& player) { onClickValueListItem(player.playerID); }};
  uiPlayerPriceList->onClickItem = {this, [this](const DefaultInfo& offer) { onClickPriceListItem(offer); }};
  uiPlayerPriceList->onClickDetail = {this, [this](const DefaultInfo& offer) { onClickRecruitDetail(offer); }};
  uiTicket->onClickItem = {this, [this](const DefaultInfo& offer) { onClickRecruitTicketItem(offer); }};
  uiPlayerInfo->onSelectFavorite = {this, [this](int playerID, bool value) { onClickFavorite(playerID, value); }};
  uiPlayerInfo->onClickCompare = {this, [this](int playerID) { onClickCompare(playerID); }};
  uiPlayerInfo->onClickRecruit = {this, [this](const DefaultInfo& offer) {
                                    // The user buys the offer that was shown when they pressed the button, even if the
                                    // page changes meanwhile.
                                    MacroCheckBoxUI::Pass({this, [this, offer] { onClickRecruit(offer); }});
                                  }};
}

void AuctionBuyPageUI::ApplyValueList(const Offers& players) {
  uiPlayerValueList->Apply(players);
  ApplyGoodsList({});
  UIUtil::SetActive(goFavoritePriceListNone, false);
  if (!players.empty()) onClickValueListItem(players.front().playerID);
}

static int64_t LowestPriceOf(const AuctionBuyPageUI::Offers& offers) {
  int64_t lowest = 0;
  for (const DefaultInfo& offer : offers) {
    if (offer.count > 0 && (lowest == 0 || offer.price < lowest)) lowest = offer.price;
  }
  return lowest;
}

void AuctionBuyPageUI::ApplyGoodsList(const Offers& offers) {
  constexpr StringId kNobodySells{933052}, kNotMarketable{990005};
  uiPlayerPriceList->Apply(offers);
  // The cheapest copy may have been sold since the players were listed.
  if (!offers.empty()) uiPlayerValueList->SetPrice(offers.front().playerID, LowestPriceOf(offers));
  const DefaultInfo* chosen = uiPlayerValueList->selected();
  const PlayerData* player = chosen ? PlayerTBL::Find(chosen->playerID) : nullptr;
  bool isBanned = player && Manage::Utility::GetNonMarketRegister(*player);
  UIUtil::SetLabel(goFavoritePriceListNone, isBanned ? kNotMarketable : kNobodySells);
  UIUtil::SetActive(goFavoritePriceListNone, offers.empty());
  if (offers.empty()) uiPlayerInfo->Reset();
  SetRecruitTicket(offers);
}

void AuctionBuyPageUI::ApplyPlayerInfo(const DefaultInfo& offer, const Auction::WeeklyPrice& weeklyPrice) {
  uiPlayerInfo->Apply(offer, weeklyPrice);
}

void AuctionBuyPageUI::RefreshFavorite() { uiPlayerInfo->RefreshFavorite(); }

void AuctionBuyPageUI::RefreshTickets() { uiTicket->SetLabel(); }

void AuctionBuyPageUI::SetRecruitTicket(const Offers& offers) {
  using enum GameCommonData;
  auto isForTickets = [](const DefaultInfo& offer) {
    return (offer.enchant != 0 && offer.enchant == GameCommonTBL::GetData(MARKET_RECRUIT_ENCHANT)) ||
           (offer.rank != 0 && offer.rank == GameCommonTBL::GetData(MARKET_RECRUIT_RANK));
  };
  const DefaultInfo* offer =
      GameCommonTBL::GetData(MARKET_RECRUIT_TICKET_ON_OFF) > 0 ? FindIf(offers, isForTickets) : nullptr;
  UIUtil::SetActive(uiTicket, offer != nullptr);
  if (offer) uiTicket->Apply(*offer);
}

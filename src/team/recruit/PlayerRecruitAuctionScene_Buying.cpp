#include "app/text/TextUtility.h"
#include "cards/PlayerBase.h"
#include "cards/PlayerFactory.h"
#include "cards/PlayerSearch.h"
#include "cards/tables/PlayerTBL.h"
#include "cards/utility/PlayerUtility.h"
#include "cards/utility/SearchUtility.h"
#include "economy/MoneyUtility.h"
#include "economy/carddetail/PlayerDetailBoxUI.h"
#include "economy/events/EventMessages.h"
#include "economy/market/AuctionAppUtility.h"
#include "economy/market/AuctionMessages.h"
#include "gamelog/LogSystem.h"
#include "net/Refuse.h"
#include "team/recruit/PlayerRecruitAuctionScene.h"
#include "team/recruit/buying/AuctionRecruitUI.h"
#include "team/recruit/compare/AuctionCompareBoxUI.h"
#include "team/recruit/compare/AuctionLineupViewBoxUI.h"
#include "team/recruit/scene/PlayerRecruitScene.h"
#include "team/recruit/selling/AuctionRecruitRegistPopupUI.h"
#include "team/recruit/selling/AuctionRegistUI.h"
#include "ui/bars/MainTopUI.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/MainUI.h"

using namespace Manage::Utility;
using Auction::DefaultInfo;
using Auction::WeeklyPrice;
namespace GProtocol = Net::GProtocol;

namespace {

constexpr StringId kTooLittleGold{933089};

constexpr float kShort = 3;

Ptr<PlayerRecruitAuctionScene> MarketOf(const Ref<PlayerRecruitScene>& scene) {
  return scene->Shown<PlayerRecruitAuctionScene>();
}

/// "★2" for a rank, or "+7" for an enchant level.
std::string GradeText(const DefaultInfo& card) {
  return card.enchant >= kMaxEnchant && card.rank != 0 ? Format("★{0}", card.rank) : Format("+{0}", card.enchant);
}

}  // namespace

void PlayerRecruitAuctionScene::RequestOffersOf(int playerID) {
  GProtocol::OnSend_R_AUCTION_GOODS_GRAPH(playerID, /*enchant*/ 1, /*rank*/ 0);
}

void PlayerRecruitAuctionScene::OnClickGoodsListItem(const DefaultInfo& offer) {
  AuctionManager::Inst().recruitInfo.selectInfo = offer;
  GProtocol::OnSend_R_AUCTION_WEEKLY_PRICE(offer.playerID, offer.enchant, offer.rank);
}

void PlayerRecruitAuctionScene::OnClickRecruit(const DefaultInfo& offer) {
  constexpr StringId kAskToBuy{933088}, kBuyPlayer{933087};
  const PlayerData* player = PlayerTBL::GetData(offer.playerID);
  if (!player) return;
  AuctionManager::Inst().recruitInfo.selectInfo = offer;
  std::string question = GetStringFormat(kAskToBuy, GetPlayerSubYear(player->year), player->name(), GradeText(offer));
  MessageBoxUI::Ask({.notiType = NotiType::Question, .title = kBuyPlayer, .msg = question},
                    [offer] {
                      if (!Manage::App::Utility::HasMoney(E_GAME_MONEY::eGM_POINT, offer.price))
                        return MessageUI::Active(kTooLittleGold, {.activeTime = kShort});
                      GProtocol::OnSend_R_AUCTION_BUY(offer);
                    },
                    {.nGold = offer.price});
}

void PlayerRecruitAuctionScene::OnClickRecruitTicketItem(const DefaultInfo& offer) {
  constexpr StringId kTicketsNotUsable{933193};
  constexpr int kNeverForTickets = 30;
  const PlayerData* player = PlayerTBL::GetData(offer.playerID);
  if (!player || player->isRetired == 0 || player->kind == kNeverForTickets)
    return MessageUI::Active(kTicketsNotUsable);
  GProtocol::OnSend_R_AUCTION_BASEPRICE_FROM_DB(offer.playerID, offer.enchant, offer.rank);
}

void PlayerRecruitAuctionScene::OnClickPlayerCompare(int playerID) {
  std::vector<int> namesakes = PlayerSearch::Inst().Action(playerID);
  if (namesakes.empty()) return;
  AuctionManager::Inst().selectComparePlayerID = playerID;
  GProtocol::OnSend_R_AUCTION_CARD_PRICE_DIFF(namesakes);
}

void PlayerRecruitAuctionScene::OnClickRecruitRecord() {
  AuctionRecruitRegistPopupUI::OpenRecruit();
  GProtocol::OnSend_R_AUCTION_BUY_HISTORY();
}

void PlayerRecruitAuctionScene::ApplyBasePrices(Offers players, bool isAddList) {
  AuctionManager& market = AuctionManager::Inst();
  std::ranges::stable_sort(players, std::greater(), &DefaultInfo::price);
  bool isFavorites = currStat == AuctionState::Favorite;
  Offers& shown = (isFavorites ? market.favoriteInfo : market.recruitInfo).lstSortByPrice;
  if (!isAddList || isFavorites) shown.clear();
  std::ranges::copy(players, std::back_inserter(shown));
  Refresh(isAddList);
  market.recruitInfo.lstPlayerID.clear();
  GProtocol::OnSend_R_SERVER_EVENT_INFO();
}

void PlayerRecruitAuctionScene::ApplyGoodsAndPlayerInfo(const Offers& offers, const WeeklyPrice& graph) {
  if (!buyPage()) return;
  buyPage()->ApplyGoodsList(offers);
  if (!offers.empty()) buyPage()->ApplyPlayerInfo(offers.front(), graph);
}

void PlayerRecruitAuctionScene::ApplyWeeklyPrice(const WeeklyPrice& graph) {
  if (!auctionSceneUI) return;
  const AuctionManager& market = AuctionManager::Inst();
  if (buyPage()) return buyPage()->ApplyPlayerInfo(market.recruitInfo.selectInfo, graph);
  if (Ptr<PlayerBase> card = FindPlayerCard(market.registUID)) auctionSceneUI->uiRegist->ApplyPlayerInfo(card, graph);
}

SCENE_ANSWER(PlayerRecruitScene, A_AUCTION_INITIAL_LIST) {
  GProtocol::OnRecv_A_AUCTION_INITIAL_LIST(in);
  // Asks for the prices of these players, because this answer has none.
  if (scene) GProtocol::OnSend_R_AUCTION_BASEPRICE(AuctionManager::Inst().recruitInfo.lstPlayerID, false);
}

SCENE_ANSWER(PlayerRecruitScene, A_AUCTION_BASEPRICE) {
  GProtocol::AuctionOffers players;
  bool isAddList = false;
  GProtocol::OnRecv_A_AUCTION_BASEPRICE(in, players, isAddList);
  if (auto market = MarketOf(scene)) market->ApplyBasePrices(std::move(players), isAddList);
}

SCENE_ANSWER(PlayerRecruitScene, A_AUCTION_GOODS_GRAPH) {
  GProtocol::AuctionOffers offers;
  WeeklyPrice graph;
  if (auto result = GProtocol::OnRecv_A_AUCTION_GOODS_GRAPH(in, offers, graph); !result.isOK())
    return Net::Refuse(result);
  Auction::SortVersions(offers);
  if (auto market = MarketOf(scene)) market->ApplyGoodsAndPlayerInfo(offers, graph);
}

SCENE_ANSWER(PlayerRecruitScene, A_AUCTION_WEEKLY_PRICE) {
  WeeklyPrice graph;
  if (!GProtocol::OnRecv_A_AUCTION_WEEKLY_PRICE(in, graph).isOK()) return;
  if (MainUI::IsActiveUI(UI::PlayerDetailBoxUI))
    return PlayerDetailBoxUI::Refresh(PlayerDetailBoxUI::eRefreshType::Auction, graph);
  if (MainUI::IsActiveUI(UI::AuctionLineupViewBox)) return AuctionLineupViewBoxUI::RefreshWeeklyAuctionPrice(graph);
  if (auto market = MarketOf(scene)) market->ApplyWeeklyPrice(graph);
}

SCENE_ANSWER(PlayerRecruitScene, A_AUCTION_BUY) {
  using enum GProtocol::MarketRefusal;
  constexpr StringId kRecruited{933122}, kNoLongerOnSale{933090}, kPriceChanged{933091};
  DefaultInfo bought;
  auto result = GProtocol::OnRecv_A_AUCTION_BUY(in, bought);
  MainTopUI::RefreshMyMoney();
  if (result.isOK()) {
    MessageUI::Active(GetStringFormat(kRecruited, GetPlayerYearNameText(bought.playerID)), {.activeTime = 2});
    if (Ptr<PlayerBase> card = PlayerFactory::BuildNewCard(bought.playerID, bought.enchant, bought.rank)) {
      Log::LogSystem::OnSend_Auction_PlayerBuy_Log(bought.tradeNo, bought.playerID, card->overall(), bought.enchant,
                                                   bought.rank);
    }
  } else {
    Net::Refuse(result,
                {{NoLongerOnSale, kNoLongerOnSale}, {PriceChanged, kPriceChanged}, {TooLittleGold, kTooLittleGold}});
  }
  // Bought or not, the list is out of date.
  if (auto market = MarketOf(scene)) market->RequestOffersOf(AuctionManager::Inst().recruitInfo.selectInfo.playerID);
}

SCENE_ANSWER(PlayerRecruitScene, A_AUCTION_BUY_HISTORY) {
  auto result = GProtocol::OnRecv_A_AUCTION_BUY_HISTORY(in, AuctionManager::Inst().recruitRecord);
  if (scene && result.isOK()) AuctionRecruitRegistPopupUI::RefreshRecruit();
}

SCENE_ANSWER(PlayerRecruitScene, A_AUCTION_CARD_PRICE_DIFF) {
  GProtocol::AuctionOffers prices;
  GProtocol::OnRecv_A_AUCTION_CARD_PRICE_DIFF(in, prices);
  if (MainUI::IsActiveUI(UI::AuctionCompareBoxUI)) return AuctionCompareBoxUI::Refresh(prices);
  if (scene) AuctionCompareBoxUI::Open(AuctionManager::Inst().selectComparePlayerID, prices);
}

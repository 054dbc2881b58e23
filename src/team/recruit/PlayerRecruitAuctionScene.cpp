/*
 * Runs the player market's screen, with a page for buying, one for favourites and one for the
 * user's own listings. Enter opens the screen, connects its callbacks and ends with ChangeState,
 * which records the page in currStat, shows it and starts to fill it. Refresh redraws the current
 * page from the data in AuctionManager. Server requests are only sent here, so their results have
 * to be in AuctionManager before Refresh is called. Exit removes the refresh registrations and
 * clears auctionSceneUI, which the page methods test before they draw.
 */
#include "team/recruit/PlayerRecruitAuctionScene.h"

#include "economy/carddetail/PlayerDetailBoxUI.h"
#include "economy/events/EventMessages.h"
#include "economy/market/AuctionAppUtility.h"
#include "economy/market/AuctionMessages.h"
#include "team/recruit/buying/AuctionFavoriteUI.h"
#include "team/recruit/buying/AuctionRecruitUI.h"
#include "team/recruit/guard/MacroBlocker.h"
#include "team/recruit/scene/PlayerRecruitScene.h"
#include "team/recruit/selling/ListingMessages.h"
#include "ui/bars/MainBottomUI.h"
#include "ui/bars/MainTopUI.h"
#include "ui/screens/RefreshUI.h"

namespace GProtocol = Net::GProtocol;

namespace {
constexpr std::string_view kShopClosed = "Recruit_Shop_Close", kFavoriteChanged = "Auction_Favorite";
}  // namespace

void PlayerRecruitAuctionScene::Enter() {
  constexpr StringId kRecruiting{933093}, kMarket{933094};
  PlayerRecruitSubScene::Enter();
  MainBottomUI::Active();
  MainTopUI::Active(true, kRecruiting, kMarket);
  auctionSceneUI =
      scene.sceneUI->Open<PlayerRecruitAuctionSceneUI>(sceneType, "PlayerRecruit/PlayerRecruitAuctionSceneUI");
  // Without the screen there is nothing to connect; ChangeState and Refresh test for the same
  // null.
  if (!auctionSceneUI) return;
  auctionSceneUI->onClickPageChange = {this, &PlayerRecruitAuctionScene::ChangeState};
  AuctionRecruitUI& recruit = *auctionSceneUI->uiRecruit;
  // Both buying pages get the shared callbacks from Connect. The search and record callbacks that
  // follow are set on the recruit page only.
  Connect(recruit);
  Connect(*auctionSceneUI->uiFavorite);
  recruit.onClickRecruitRecord = {this, &PlayerRecruitAuctionScene::OnClickRecruitRecord};
  recruit.onClickSearchName = {this, &PlayerRecruitAuctionScene::OnClickSearchName};
  recruit.onClickSearchDetail = {this, &PlayerRecruitAuctionScene::OnClickSearchDetail};
  recruit.onSelectSearchList = {this, &PlayerRecruitAuctionScene::OnSelectSearchList};
  recruit.onClickSearchClear = {this, &PlayerRecruitAuctionScene::OnClickSearchClear};
  recruit.onSearchNextPage = {this, &PlayerRecruitAuctionScene::OnSearchNextPage};
  ConnectRegistPage();

  // Exit removes both registrations by these names; one left behind would outlast the page.
  RefreshUI::Register(kShopClosed, RefreshType::Shop_Close, {this, &PlayerRecruitAuctionScene::RefreshByShopClose});
  // The user can also change their favourites in the box with a card's details, which opens over this page.
  RefreshUI::Register(kFavoriteChanged, RefreshType::Auction_Favorite, {this, [this] {
                                                                          if (buyPage()) buyPage()->RefreshFavorite();
                                                                        }});
  Auction::App::Utility::onFavoritesChanged = {this, &PlayerRecruitAuctionScene::OnFavoritesChanged};
  MacroBlocker::Inst().OnActive(true);
  // This comes last, so that the pages have their callbacks before one of them is shown or asks
  // for data.
  ChangeState(AuctionState::Main);
}

void PlayerRecruitAuctionScene::Execute() {
  // The check runs on the buying and favourites pages, but not while the user is on the page with
  // their own listings.
  if (currStat != AuctionState::Regist) MacroBlocker::Inst().OnCheck();
}

void PlayerRecruitAuctionScene::Exit() {
  MacroBlocker::Inst().OnActive(false);
  RefreshUI::Remove(kShopClosed);
  RefreshUI::Remove(kFavoriteChanged);
  // From here on buyPage, ChangeState and Refresh find null, so a server reply that arrives late
  // draws nothing.
  auctionSceneUI = nullptr;
  if (scene.sceneUI) scene.sceneUI->Close(sceneType);
}

void PlayerRecruitAuctionScene::Connect(AuctionBuyPageUI& page) {
  page.onClickValueListItem = {this, &PlayerRecruitAuctionScene::RequestOffersOf};
  page.onClickPriceListItem = {this, &PlayerRecruitAuctionScene::OnClickGoodsListItem};
  page.onClickRecruitDetail = {this, [](const Auction::DefaultInfo& offer) {
                                 PlayerDetailBoxUI::OpenOtherDetail(offer.playerID, offer.enchant, offer.rank);
                               }};
  page.onClickRecruit = {this, &PlayerRecruitAuctionScene::OnClickRecruit};
  page.onClickRecruitTicketItem = {this, &PlayerRecruitAuctionScene::OnClickRecruitTicketItem};
  page.onClickFavorite = &Auction::App::Utility::SetFavorite;
  page.onClickCompare = {this, &PlayerRecruitAuctionScene::OnClickPlayerCompare};
}

Ref<AuctionBuyPageUI> PlayerRecruitAuctionScene::buyPage() const {
  // Callers must test the result: it is null on the listings page and when the screen isn't open.
  if (!auctionSceneUI || currStat == AuctionState::Regist) return {};
  if (currStat == AuctionState::Favorite) return auctionSceneUI->uiFavorite;
  return auctionSceneUI->uiRecruit;
}

void PlayerRecruitAuctionScene::ChangeState(AuctionState stat) {
  if (!auctionSceneUI) return;
  // Set before the switch, because Refresh, which is called below for an empty list of favourites,
  // picks the page by currStat.
  currStat = stat;
  auctionSceneUI->ShowPage(stat);
  const AuctionManager& market = AuctionManager::Inst();
  switch (stat) {
    case AuctionState::Main:
      return ShowFirstPlayers();
    case AuctionState::Favorite:
      // With no favourites there are no prices to ask for, so the empty page is drawn at once.
      // Otherwise only the request goes out here, and the drawing is left to a later Refresh.
      return market.favoriteInfo.lstPlayerID.empty() ? Refresh() : RequestPrices(market.favoriteInfo);
    default:
      GProtocol::OnSend_R_AUCTION_REGIST_COUNT();
      // The page is drawn with what is known now, without waiting for the count requested above.
      return RefreshRegistPage();
  }
}

void PlayerRecruitAuctionScene::RequestPrices(const Auction::RecruitInfo& wanted, bool isAddList) {
  GProtocol::OnSend_R_AUCTION_BASEPRICE(wanted.lstPlayerID, isAddList);
}

void PlayerRecruitAuctionScene::Refresh(bool isAddItem) {
  if (!auctionSceneUI) return;
  const AuctionManager& market = AuctionManager::Inst();
  switch (currStat) {
    case AuctionState::Main:
      // isAddItem matters only on this page; the favourites page always gets its whole list again.
      return auctionSceneUI->uiRecruit->Refresh(market.recruitInfo, isAddItem);
    case AuctionState::Favorite:
      return auctionSceneUI->uiFavorite->Apply(market.favoriteInfo);
    default:
      return RefreshRegistPage();
  }
}

void PlayerRecruitAuctionScene::OnFavoritesChanged() {
  // ChangeState is used instead of Refresh so that prices are requested for the changed list. On
  // other pages nothing is needed, because opening the favourites page loads it anew.
  if (currStat == AuctionState::Favorite) ChangeState(AuctionState::Favorite);
}

void PlayerRecruitAuctionScene::RefreshByShopClose() {
  // The tickets appear in the top bar and on the buying pages, so both places are updated after a
  // visit to the shop. On the listings page buyPage is null and only the bar changes.
  MainTopUI::RefreshRecruitTicket();
  if (buyPage()) buyPage()->RefreshTickets();
  // A premium service lets the user list more cards.
  if (currStat == AuctionState::Regist) GProtocol::OnSend_R_AUCTION_REGIST_COUNT();
  // Sent whichever page is open, unlike the count above.
  GProtocol::OnSend_R_SERVER_EVENT_INFO();
}

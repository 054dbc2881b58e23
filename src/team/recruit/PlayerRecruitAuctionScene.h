#pragma once

#include "economy/market/AuctionManager.h"
#include "economy/market/prices/WeeklyPrice.h"
#include "team/recruit/PlayerRecruitAuctionSceneUI.h"
#include "team/recruit/scene/PlayerRecruitSubScene.h"

class AuctionBuyPageUI;
class PlayerBase;

/// The player market. It sends what the user does on its pages as requests, and shows the answers on the current page.
class PlayerRecruitAuctionScene : public PlayerRecruitSubScene {
 public:
  using Offers = std::vector<Auction::DefaultInfo>;

  explicit PlayerRecruitAuctionScene(PlayerRecruitScene& scene) : PlayerRecruitSubScene(scene, Type::Auction) {}

  void Enter() override;
  void Execute() override;
  void Exit() override;

  void ChangeState(AuctionState stat);
  /// Redraws the tab from `AuctionManager`; `isAddItem` means that another page of players has been added.
  void Refresh(bool isAddItem = false);

  // These show answers about what is chosen on the current tab.
  void ApplyBasePrices(Offers players, bool isAddList);
  void ApplyGoodsAndPlayerInfo(const Offers& offers, const Auction::WeeklyPrice& graph);
  void ApplyWeeklyPrice(const Auction::WeeklyPrice& graph);

  void RequestOffersOf(int playerID);
  /// Updates the number of cards that the user has on sale.
  void AdjustRegistCount();

 private:
  /// The page for buyers that is shown; null on the tab for selling.
  Ref<AuctionBuyPageUI> buyPage() const;
  void Connect(AuctionBuyPageUI& page);
  static void RequestPrices(const Auction::RecruitInfo& wanted, bool isAddList = false);
  void RefreshByShopClose();
  void OnFavoritesChanged();

  // Selling.
  void ConnectRegistPage();
  void RefreshRegistPage();
  void OnClickRegistListItem(const Ptr<PlayerBase>& card);
  void OnClickRegist(int uniqueID);
  void OnClickRegistRecord();

  // Buying.
  void OnClickGoodsListItem(const Auction::DefaultInfo& offer);
  void OnClickRecruit(const Auction::DefaultInfo& offer);
  void OnClickRecruitTicketItem(const Auction::DefaultInfo& offer);
  void OnClickPlayerCompare(int playerID);
  void OnClickRecruitRecord();

  // Searching.
  /// Shows the player for whom another scene has sent the user here, or else the players whom the market shows first.
  void ShowFirstPlayers();
  void OnClickSearchName(const std::string& name);
  void OnClickSearchDetail(const Auction::SearchInfo& info);
  void OnSelectSearchList(const std::string& name);
  void OnClickSearchClear();
  void OnSearchNextPage();
  void ShowFound(std::vector<int> playerIDs, const std::string& name);

  Ref<PlayerRecruitAuctionSceneUI> auctionSceneUI;
  AuctionState currStat = AuctionState::Main;
};

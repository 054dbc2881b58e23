#include "app/text/TextUtility.h"
#include "cards/PlayerSearch.h"
#include "cards/utility/PlayerUtility.h"
#include "cards/utility/SearchUtility.h"
#include "economy/market/AuctionMessages.h"
#include "team/recruit/PlayerRecruitAuctionScene.h"
#include "team/recruit/buying/AuctionRecruitUI.h"
#include "ui/boxes/MessageUI.h"

void PlayerRecruitAuctionScene::ShowFirstPlayers() {
  std::vector<int> wanted = AuctionManager::Inst().recruitInfo.lstPlayerID;
  if (Count(wanted) == 1) return ShowFound(wanted, Manage::Utility::GetPlayerNameText(wanted.front()));
  auctionSceneUI->uiRecruit->SetSearchName({});
  Net::GProtocol::OnSend_R_AUCTION_INITIAL_LIST();
}

void PlayerRecruitAuctionScene::OnClickSearchName(const std::string& name) { OnClickSearchDetail({.name = name}); }

void PlayerRecruitAuctionScene::OnClickSearchDetail(const Auction::SearchInfo& info) {
  constexpr StringId kNoneFound{933083};
  AuctionManager::Inst().searchInfo = info;
  std::vector<int> playerIDs = PlayerSearch::Inst().Action(PlayerSearch::Filter(info));
  if (playerIDs.empty()) return MessageUI::Active(kNoneFound, {.activeTime = 3});
  ShowFound(std::move(playerIDs), info.name);
}

void PlayerRecruitAuctionScene::OnSelectSearchList(const std::string& name) {
  AuctionManager::Inst().searchInfo = {.name = name};
  ShowFound(Manage::Utility::GetPlayerListByFullName(name), name);
}

void PlayerRecruitAuctionScene::ShowFound(std::vector<int> playerIDs, const std::string& name) {
  constexpr StringId kFound{933044};
  int count = Count(playerIDs);
  auctionSceneUI->uiRecruit->SetSearchName(name.empty() ? Manage::Utility::GetStringFormat(kFound, count)
                                                        : AsTyped(name));
  Auction::RecruitInfo& market = AuctionManager::Inst().recruitInfo;
  market.SetSearchResult(std::move(playerIDs));
  RequestPrices(market);
}

void PlayerRecruitAuctionScene::OnSearchNextPage() {
  Auction::RecruitInfo& market = AuctionManager::Inst().recruitInfo;
  bool isUnderWay = !market.lstPlayerID.empty();
  if (isUnderWay || !market.hasNextPage()) return;
  market.TurnPage();
  RequestPrices(market, true);
}

void PlayerRecruitAuctionScene::OnClickSearchClear() { Net::GProtocol::OnSend_R_AUCTION_INITIAL_LIST(); }

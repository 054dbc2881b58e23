#include "cards/CardManager.h"
#include "economy/carddetail/PlayerDetailBoxUI.h"
#include "economy/carddetail/PlayerDetailStateUI.h"
#include "economy/market/AuctionAppUtility.h"
#include "economy/market/AuctionMessages.h"
#include "team/recruit/PlayerRecruitAuctionScene.h"
#include "team/recruit/confirm/PlayerRecruitCommonPopupUI.h"
#include "team/recruit/selling/AuctionRecruitRegistPopupUI.h"
#include "team/recruit/selling/AuctionRegistUI.h"
#include "team/recruit/selling/ListingMessages.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"

using Auction::DefaultInfo;
using Auction::DefaultRegistInfo;
namespace GProtocol = Net::GProtocol;

namespace {

void RequestRegistInfo(const PlayerBase& card) {
  GProtocol::OnSend_R_AUCTION_REGIST_INFO(card.uniqueID, card.playerID(), card.playerEnchant, card.rank);
}

void CashIn(const std::vector<DefaultInfo>& sold) {
  std::vector<int64_t> tradeNos;
  for (const DefaultInfo& card : sold) tradeNos.push_back(card.tradeNo);
  GProtocol::OnSend_R_AUCTION_SOLD_RECV(tradeNos);
}

void AskToCashInAll() {
  std::vector<DefaultInfo> sold = AuctionManager::Inst().SoldCards();
  PlayerRecruitCommonPopupUI::OpenRecvAll(sold, [sold] { CashIn(sold); });
}

}  // namespace

void PlayerRecruitAuctionScene::ConnectRegistPage() {
  AuctionRegistUI& page = *auctionSceneUI->uiRegist;
  page.onClickRegistItem = {this, &PlayerRecruitAuctionScene::OnClickRegistListItem};
  page.onClickDetail = {this, [](const Ptr<PlayerBase>& card) {
                          PlayerDetailBoxUI::OpenDetail(card, PlayerDetailBoxUI::Type::Defalut,
                                                        ToInt(PlayerDetailStateUI::btnType::Max));
                        }};
  page.onClickFavorite = &Auction::App::Utility::SetFavorite;
  page.onClickRegist = {this, &PlayerRecruitAuctionScene::OnClickRegist};
  page.onClickRegistRecord = {this, &PlayerRecruitAuctionScene::OnClickRegistRecord};
}

void PlayerRecruitAuctionScene::RefreshRegistPage() {
  AdjustRegistCount();
  auctionSceneUI->uiRegist->Apply(CardManager::Inst().GetUnAuctionPlayers_Player());
}

void PlayerRecruitAuctionScene::AdjustRegistCount() {
  const AuctionManager& market = AuctionManager::Inst();
  if (auctionSceneUI) auctionSceneUI->uiRegist->AdjustRegistCount(market.registCount, market.registCountMax);
}

void PlayerRecruitAuctionScene::OnClickRegistListItem(const Ptr<PlayerBase>& card) {
  AuctionManager::Inst().registUID = card->uniqueID;
  GProtocol::OnSend_R_AUCTION_WEEKLY_PRICE(card->playerID(), card->playerEnchant, card->rank);
}

void PlayerRecruitAuctionScene::OnClickRegist(int uniqueID) {
  constexpr StringId kIsOnLoan{933116}, kLockedCard{933117}, kAskToSellLocked{933115};
  Ptr<PlayerBase> card = CardManager::Inst().FindCard(uniqueID);
  if (!card) return;
  if (card->isRentalCard()) return MessageUI::Active(kIsOnLoan);
  if (!card->isLock) return RequestRegistInfo(*card);
  MessageBoxUI::Ask({.notiType = NotiType::Question, .title = kLockedCard, .msg = kAskToSellLocked},
                    [card] { RequestRegistInfo(*card); });
}

void PlayerRecruitAuctionScene::OnClickRegistRecord() {
  AuctionRecruitRegistPopupUI::Open({
      .onClickSuccess = [](const DefaultRegistInfo& listing) { CashIn({listing.defInfo}); },
      .onClickFail =
          [](const DefaultRegistInfo& listing) { GProtocol::OnSend_R_AUCTION_FAILED_RECV(listing.defInfo.tradeNo); },
      .onClickReregist =
          [](const DefaultRegistInfo& listing) { GProtocol::OnSend_R_AUCTION_REREGIST_INFO(listing.defInfo.tradeNo); },
      .onClickEventSell =
          [](const DefaultRegistInfo& listing) {
            GProtocol::OnSend_R_AUCTION_EVENT_SELL_INFO(listing.defInfo.tradeNo);
          },
      .onRecvAll = &AskToCashInAll,
  });
  GProtocol::OnSend_R_AUCTION_REGIST_HISTORY();
}

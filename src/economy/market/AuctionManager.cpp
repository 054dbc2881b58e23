#include "economy/market/AuctionManager.h"

#include "app/frame/AccountManagers.h"
#include "app/tables/constants/GameCommonTBL.h"
#include "user/UserBase.h"
#include "user/passes/ChargePremiumServicesTypeTBL.h"

ACCOUNT(AuctionManager)

using Auction::DefaultRegistInfo;

void AuctionManager::AddFavorite(int playerID) {
  if (!IsFavorite(playerID)) favoriteInfo.AddListPlayerID(playerID);
}

bool AuctionManager::IsFavoriteCountMax() const {
  return Count(favoriteInfo.lstPlayerID) >= GameCommonTBL::GetData(GameCommonData::Auction_FavoriteCountMax);
}

int AuctionManager::premiumListings() const {
  return UserBase::Inst().GetPremiumServiceValue(ToInt(PremiumServiceKind::AuctionRegistIncrease));
}

std::vector<Auction::DefaultInfo> AuctionManager::SoldCards() const {
  int most = GameCommonTBL::GetData(GameCommonData::Auction_RecvMaxCount) + premiumListings();
  std::vector<Auction::DefaultInfo> sold;
  for (const DefaultRegistInfo& listing : registRecord) {
    if (listing.stat == Auction::AuctionRegistState::SaleOk && Count(sold) < most) sold.push_back(listing.defInfo);
  }
  return sold;
}

const DefaultRegistInfo* AuctionManager::GetInfoByTradeNo(int64_t tradeNo) const {
  return FindIf(registRecord, [&](const DefaultRegistInfo& it) { return it.defInfo.tradeNo == tradeNo; });
}

void AuctionManager::ReplaceListing(int64_t oldTradeNo, DefaultRegistInfo listing) {
  if (const DefaultRegistInfo* old = GetInfoByTradeNo(oldTradeNo)) listing.btEventSell = old->btEventSell;
  std::erase_if(registRecord, [&](const DefaultRegistInfo& it) { return it.defInfo.tradeNo == oldTradeNo; });
  registRecord.push_back(listing);
  Auction::SortListings(registRecord);
}

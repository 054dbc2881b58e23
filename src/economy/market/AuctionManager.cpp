#include "economy/market/AuctionManager.h"

#include "app/tables/constants/GameCommonTBL.h"

using Auction::DefaultRegistInfo;

void AuctionManager::AddFavorite(int playerID) {
  if (!IsFavorite(playerID)) favoriteInfo.AddListPlayerID(playerID);
}

bool AuctionManager::IsFavoriteCountMax() const {
  return Count(favoriteInfo.lstPlayerID) >= GameCommonTBL::GetData(GameCommonData::Auction_FavoriteCountMax);
}

const DefaultRegistInfo* AuctionManager::GetInfoByTradeNo(int64_t tradeNo) const {
  return FindIf(registRecord, [&](const DefaultRegistInfo& it) { return it.defInfo.tradeNo == tradeNo; });
}

void AuctionManager::ReplaceListing(int64_t oldTradeNo, const DefaultRegistInfo& listing) {
  std::erase_if(registRecord, [&](const DefaultRegistInfo& it) { return it.defInfo.tradeNo == oldTradeNo; });
  registRecord.push_back(listing);
  Auction::SortListings(registRecord);
}

#pragma once

#include "economy/market/AuctionRecords.h"
#include "economy/market/SearchInfo.h"

namespace Auction {

/// All that the client knows of the market.
struct MarketState {
  /// The user's cards on sale, and how many may be.
  int registCount = 0, registCountMax = 0;
  /// The card that he is listing.
  int registUID = 0;
  int selectComparePlayerID = 0;

  EventInfo eventInfo;
  LobbyInfo lobbyInfo;
  /// What the search box was last set to.
  SearchInfo searchInfo;
  RecruitInfo recruitInfo, favoriteInfo;

  /// Not 0 while the market itself buys cards.
  uint8_t btEventSell = 0;
  std::vector<DefaultInfo> recruitRecord;
  std::vector<DefaultRegistInfo> registRecord;
  RegistReward registReward;
  EventSellInfo eventSellInfo;
};

}  // namespace Auction

/// The user's state in the player market: the parsers write it, the screens read it.
class AuctionManager : public Singleton<AuctionManager>, public Auction::MarketState {
 public:
  void Initialize() { Destroy(); }
  void Destroy() { static_cast<MarketState&>(*this) = {}; }

  bool IsFavorite(int playerID) const { return favoriteInfo.IsPlayerID(playerID); }
  /// Once, however often it is said.
  void AddFavorite(int playerID);
  void RemoveFavorite(int playerID) { favoriteInfo.RemovePlayerID(playerID); }
  bool IsFavoriteCountMax() const;
  bool IsRegistCountMax() const { return registCount >= registCountMax; }

  /// What the user's premium service adds to his listings.
  int premiumListings() const;
  /// The sold cards that can be cashed in at once.
  std::vector<Auction::DefaultInfo> SoldCards() const;

  /// Null without such a listing.
  const Auction::DefaultRegistInfo* GetInfoByTradeNo(int64_t tradeNo) const;
  /// After a listing has been renewed.
  void ReplaceListing(int64_t oldTradeNo, Auction::DefaultRegistInfo listing);
};

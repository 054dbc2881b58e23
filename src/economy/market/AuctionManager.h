#pragma once

#include "cards/SearchInfo.h"
#include "economy/market/AuctionRecords.h"

namespace Auction {

/// Everything that the client knows about the market.
struct MarketState {
  /// How many cards the user has on sale, and how many they can have.
  int registCount = 0, registCountMax = 0;
  /// The unique id of the card that the user is putting up for sale.
  int registUID = 0;
  int selectComparePlayerID = 0;

  EventInfo eventInfo;
  LobbyInfo lobbyInfo;
  /// The last choices in the detailed search.
  SearchInfo searchInfo;
  RecruitInfo recruitInfo, favoriteInfo;

  /// Not 0 during the event in which the market itself buys cards.
  uint8_t btEventSell = 0;
  std::vector<DefaultInfo> recruitRecord;
  std::vector<DefaultRegistInfo> registRecord;
  RegistReward registReward;
  EventSellInfo eventSellInfo;
};

}  // namespace Auction

/// The user's state in the player market: the parsers write it, and the screens read it.
class AuctionManager : public Singleton<AuctionManager>, public Auction::MarketState {
 public:
  void Initialize() { Destroy(); }
  void Destroy() { static_cast<MarketState&>(*this) = {}; }

  bool IsFavorite(int playerID) const { return favoriteInfo.IsPlayerID(playerID); }
  /// Does nothing for a player who is already a favourite.
  void AddFavorite(int playerID);
  void RemoveFavorite(int playerID) { favoriteInfo.RemovePlayerID(playerID); }
  bool IsFavoriteCountMax() const;
  bool IsRegistCountMax() const { return registCount >= registCountMax; }

  /// How many more cards the user can have on sale thanks to their premium service.
  int premiumListings() const;
  /// The sold cards whose price the user can collect with one tap.
  std::vector<Auction::DefaultInfo> SoldCards() const;

  /// Null if the user has no such listing.
  const Auction::DefaultRegistInfo* GetInfoByTradeNo(int64_t tradeNo) const;
  /// Puts a renewed listing in the place of the old one.
  void ReplaceListing(int64_t oldTradeNo, Auction::DefaultRegistInfo listing);
};

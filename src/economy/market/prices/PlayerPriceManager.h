#pragma once

#include "app/helpers/ExpireTimer.h"

class CollectionData;

struct PriceKey {
  int playerID = 0, enchant = 0, rank = 0;

  auto operator<=>(const PriceKey&) const = default;
};

/// What the cards of one player cost on the market at one enchant level and rank.
struct PlayerPrice {
  PlayerPrice(int playerID, int enchant, int rank, int64_t price, int remainSec);

  int playerID, enchant, rank;
  int64_t price;
  ExpireTimer expireTimer;
};

/// Remembers the market prices that the server has sent, so that lists of cards don't ask for them again.
class PlayerPriceManager : public Singleton<PlayerPriceManager> {
 public:
  static constexpr int cleanCount = 500;

  /// In the collection book, the user collects the cards of a theme for a reward. These are the keys of a theme's
  /// cards.
  static std::vector<PriceKey> MakeKeyList(const CollectionData* data);

  void Add(const PlayerPrice& priceInfo);
  /// The last price from the server, even if it has expired; 0 for none.
  int64_t Get(const PriceKey& key) const;
  int64_t Get(int playerID, uint8_t enchant, uint8_t rank) const { return Get({playerID, enchant, rank}); }
  /// Asks the server for the prices that are missing or have expired. Once all are there, `RefreshType::Auction_Price`
  /// is signalled.
  void Ask(std::vector<PriceKey> keys);
  /// Drops the keys whose price is still valid; true when nothing is left to request.
  bool Checking(std::vector<PriceKey>& lstReq);
  void Clean();
  void Clear() { dicPrices.clear(); }

 private:
  std::map<PriceKey, PlayerPrice> dicPrices;
};

#pragma once

#include "app/helpers/ExpireTimer.h"

// What the server sends about the market: offers, listings, prices and running events.
namespace Auction {

GAME_ENUM(AuctionRegistState, int, None = -1, Sale = 0, SaleFail, SaleOk)

/// One version of a player's card (enchant level and rank) with its price, for an offer, a purchase or a listing.
struct DefaultInfo {
  int playerID = 0;
  uint8_t enchant = 0, rank = 0;
  /// How many are offered at this price.
  int count = 0;
  int64_t price = 0;
  int64_t tradeNo = 0;
};

/// One of the user's cards that is on sale, or about to be.
struct DefaultRegistInfo {
  bool isEventSell() const { return btEventSell != 0; }

  DefaultInfo defInfo;
  AuctionRegistState stat = AuctionRegistState::None;
  /// The card's unique id, as long as the user still has it.
  int uID = 0;
  /// If the card is being listed again: the price in its previous listing.
  int64_t prevPrice = 0;
  // The prices that the market allows for such a card, and what it costs on average.
  int64_t minPrice = 0, maxPrice = 0, avgPrice = 0;
  int64_t userPrice = 0;
  int64_t oldTradeNo = 0;
  ExpireTimer expireTimer;
  /// Not 0 if the market itself would buy the card.
  uint8_t btEventSell = 0;
};

/// What the user has received for their sold cards.
struct RegistReward {
  int64_t totalGold = 0, commissionGold = 0;
  uint8_t commissionPercent = 0;
  int discountPercent = 0;
  int64_t discountGold = 0, rewardGold = 0;
  std::vector<int64_t> lstRewardTradeNo;
};

/// The players in one of the market's lists, and their offers.
struct RecruitInfo {
  static int searchItemCount();

  bool IsPlayerID(int playerID) const { return Contains(lstPlayerID, playerID); }
  /// False for an invalid id.
  bool AddListPlayerID(int playerID);
  void RemovePlayerID(int playerID);

  /// Keeps what a search has found, and puts the first page of it into `lstPlayerID`.
  void SetSearchResult(std::vector<int> playerIDs);
  bool hasNextPage() const { return (curSearchPage + 1) * searchItemCount() < Count(lstFound); }
  void TurnPage() { SetCurrentSearchPage(curSearchPage + 1); }

  DefaultInfo selectInfo;
  /// The players whose prices the next request asks for.
  std::vector<int> lstPlayerID;
  std::vector<DefaultInfo> lstSortByPrice;

 private:
  void SetCurrentSearchPage(int page);

  std::vector<int> lstFound;
  int curSearchPage = 0;
};

/// The state of the user's listings and the running events, as the recruiting lobby shows them.
struct LobbyInfo {
  /// True if the market has any event.
  bool isEvent() const { return btEventPer != 0 || btEventSell != 0 || btEventTicketPer != 0; }

  uint8_t btSell = 0, btSellMax = 0;
  uint16_t usSold = 0, usSoldFail = 0;
  /// How much an event adds to every sale, in percent.
  uint8_t btEventPer = 0;
  uint8_t btEventSell = 0, btEventTicketPer = 0;
  /// An event that makes it cheaper to narrow a scout's search by options, and its discount in percent.
  uint8_t btOptionSaleEvt = 0, btOptionSalePer = 0;
};

struct EventInfo {
  uint8_t btEventSell = 0;
  /// The discount on the number of tickets, in percent.
  uint8_t btEventTicketPer = 0;
};

/// What the market itself would pay for a card that the user has put up for sale.
struct EventSellInfo {
  /// Works out the fee and the price with a coupon that lowers the fee by `percent`.
  void SetCalculationCoupon(int percent);
  bool isCommisionEvent() const { return commisiionPer < commisionBase; }

  DefaultInfo playerInfo;
  /// The price before and after the fee.
  int64_t priceScout = 0, priceSell = 0;
  int64_t priceMax = 0, priceMin = 0;
  /// The usual fee and today's, in percent.
  uint8_t commisionBase = 0, commisiionPer = 0;
  // The fee in percent and the price after it, if a coupon is used.
  uint8_t discountCommisionPer = 0;
  int64_t priceDiscountCommision = 0;
};

struct EventSellResult {
  DefaultInfo playerInfo;
  int64_t rewardGold = 0;
};

/// A card that the user can get for tickets.
struct RecruitTicketInfo {
  /// How many tickets the card costs; 0 if tickets have no value.
  int GetNeedCount() const;
  /// The same number with an event's discount.
  int GetEventCount() const;

  int playerID = 0;
  uint8_t enchant = 0, rank = 0;
  int64_t price = 0;
  /// The value of one ticket in gold.
  int64_t GPVal = 0;
  /// The event's discount, in percent.
  uint8_t eventPer = 0;
};

// Puts sold cards first, then those that nobody has bought, then those on sale; among equals, by the time left.
void SortListings(std::vector<DefaultRegistInfo>& listings);
/// Sorts by enchant level, rank and price.
void SortVersions(std::vector<DefaultInfo>& offers);

}  // namespace Auction

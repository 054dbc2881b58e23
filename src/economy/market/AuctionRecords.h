#pragma once

#include "app/helpers/ExpireTimer.h"

// What the market tells the user: offers, listings, quotes and the events that run.
namespace Auction {

GAME_ENUM(AuctionRegistState, int, None = -1, Sale = 0, SaleFail, SaleOk)

/// One version of a card with its price: an offer, a purchase, or the card of a listing.
struct DefaultInfo {
  int playerID = 0;
  uint8_t enchant = 0, rank = 0;
  /// How many are offered at this price.
  int count = 0;
  int64_t price = 0;
  int64_t tradeNo = 0;
};

/// One of the user's cards on the market, or on its way there.
struct DefaultRegistInfo {
  bool isEventSell() const { return btEventSell != 0; }

  DefaultInfo defInfo;
  AuctionRegistState stat = AuctionRegistState::None;
  /// Of the card, as long as the user holds it.
  int uID = 0;
  /// What it was listed for before.
  int64_t prevPrice = 0;
  // What the market allows and pays for such a card.
  int64_t minPrice = 0, maxPrice = 0, avgPrice = 0;
  int64_t userPrice = 0;
  int64_t oldTradeNo = 0;
  ExpireTimer expireTimer;
  /// Not 0 when the market itself buys the card.
  uint8_t btEventSell = 0;
};

/// What the user got for cards that were sold.
struct RegistReward {
  int64_t totalGold = 0, commissionGold = 0;
  uint8_t commissionPercent = 0;
  int discountPercent = 0;
  int64_t discountGold = 0, rewardGold = 0;
  std::vector<int64_t> lstRewardTradeNo;
};

/// The players whom a list of the market is about, and their offers.
struct RecruitInfo {
  static int searchItemCount();

  bool IsPlayerID(int playerID) const { return Contains(lstPlayerID, playerID); }
  /// False for an id that no player has.
  bool AddListPlayerID(int playerID);
  void RemovePlayerID(int playerID);

  /// Puts the first page of what a search found into `lstPlayerID`.
  void SetSearchResult(std::vector<int> playerIDs);
  bool hasNextPage() const { return (curSearchPage + 1) * searchItemCount() < Count(lstFound); }
  void TurnPage() { SetCurrentSearchPage(curSearchPage + 1); }

  DefaultInfo selectInfo;
  /// Whose prices are asked for.
  std::vector<int> lstPlayerID;
  std::vector<DefaultInfo> lstSortByPrice;

 private:
  void SetCurrentSearchPage(int page);

  std::vector<int> lstFound;
  int curSearchPage = 0;
};

/// How the user's own listings stand, and the events, as the lobby shows them.
struct LobbyInfo {
  /// Whether the market runs any event.
  bool isEvent() const { return btEventPer != 0 || btEventSell != 0 || btEventTicketPer != 0; }

  uint8_t btSell = 0, btSellMax = 0;
  uint16_t usSold = 0, usSoldFail = 0;
  /// What an event adds to every sale, in percent.
  uint8_t btEventPer = 0;
  uint8_t btEventSell = 0, btEventTicketPer = 0;
  /// The discount on a scout's options, while its event runs.
  uint8_t btOptionSaleEvt = 0, btOptionSalePer = 0;
};

struct EventInfo {
  uint8_t btEventSell = 0;
  /// The discount on tickets, in percent.
  uint8_t btEventTicketPer = 0;
};

/// What the market itself would pay for a listing.
struct EventSellInfo {
  /// Lowers the fee by so many percent of itself.
  void SetCalculationCoupon(int percent);
  bool isCommisionEvent() const { return commisiionPer < commisionBase; }

  DefaultInfo playerInfo;
  /// Before and after the fee.
  int64_t priceScout = 0, priceSell = 0;
  int64_t priceMax = 0, priceMin = 0;
  /// The usual fee and today's, in percent.
  uint8_t commisionBase = 0, commisiionPer = 0;
  // With a coupon.
  uint8_t discountCommisionPer = 0;
  int64_t priceDiscountCommision = 0;
};

struct EventSellResult {
  DefaultInfo playerInfo;
  int64_t rewardGold = 0;
};

/// A card that is to be had for tickets.
struct RecruitTicketInfo {
  /// 0 when no ticket stands for any gold.
  int GetNeedCount() const;
  /// The same, less an event's discount.
  int GetEventCount() const;

  int playerID = 0;
  uint8_t enchant = 0, rank = 0;
  int64_t price = 0;
  /// The gold that one ticket stands for.
  int64_t GPVal = 0;
  /// The discount, in percent.
  uint8_t eventPer = 0;
};

// By state, sold ones first, then by the time left.
void SortListings(std::vector<DefaultRegistInfo>& listings);
/// By enchant, rank and price.
void SortVersions(std::vector<DefaultInfo>& offers);

}  // namespace Auction

/*
 * Builds the market from two sources. Made-up offers are not stored but computed again from the
 * hour and the player ID, and MarketBook only remembers which of them were bought. Listings of
 * users are kept in common and change their state when somebody takes them or their time comes. A
 * Market settles the listings and then fixes its hour and its index of trade numbers, so it is
 * meant for one request and not for keeping.
 */
#include "standin/market/Market.h"

#include "app/tables/constants/GameCommonTBL.h"
#include "cards/tables/PlayerDefineKindTBL.h"
#include "cards/tables/PlayerTBL.h"
#include "economy/market/MarketTables.h"
#include "net/PacketWriter.h"
#include "standin/buffs/Benefits.h"
#include "standin/keeping/KeptAsJson.h"
#include "standin/shop/Subscriptions.h"

KEPT_IN_COMMON(Listing)
KEPT_IN_COMMON(MarketBook)
USER_KEEPS(MarketUser)

namespace StandIn {
namespace {

// The one key of the MarketBook, so purchases and trade numbers are shared by all users.
constexpr int kBook = 0;

int64_t HourNow() { return DateTime::Now().ticks() / TimeSpan::kTicksPerHour; }

/// A random number from 0 to below `count`, the same for everybody within an hour.
int Chance(int64_t hour, int playerID, int purpose, int count) {
  // `purpose` keeps the draws for one player apart: 0 and 1 are used for whole players, 10 to 31
  // for sellers, and the same plus 100 or 200 for their price and count. The standard fixes the
  // results of both classes, so a restart doesn't change the offers.
  std::seed_seq seed{int(hour), playerID, purpose};
  return std::minstd_rand(seed)() % count;
}

bool IsTraded(const PlayerData& player) {
  const auto* kind = PlayerDefineKindTBL::GetKindData(player.kind);
  return kind && !kind->isNoTransfer();
}

/// Made-up sellers have the common cards always, the special ones in one hour out of eight, and legends never.
bool IsOffered(const PlayerData& player, int64_t hour) {
  constexpr int kSpecial[] = {3, 5, 6}, kFirstLegend = 7;
  if (player.kind >= kFirstLegend || !IsTraded(player)) return false;
  return !Contains(kSpecial, player.kind) || Chance(hour, player.playerID, 0, 8) == 0;
}

int64_t RoundedUp(int64_t price) {
  int unit = MarketSalePriceRangeTBL::GetPriceUnit(price);
  // With a unit of 100, 1234 becomes 1333 / 100 * 100 = 1300, while 1300 stays as it is.
  return (price + unit - 1) / unit * unit;
}

bool IsSameVersion(const MarketOffer& a, const MarketOffer& b) {
  return a.playerID == b.playerID && a.enchant == b.enchant && a.rank == b.rank;
}

void TellOfSale(Peers& peers, int tradeNo, const Listing& sold) {
  Session* session = peers.game.SessionOf(sold.seller);
  // A seller without a session gets no message, but the listing stays sold until the money is
  // collected.
  if (!session) return;
  session->Send(PROTOCOL_TYPE::E_AUCTION_ITEM_SOLD, CountListings(peers, sold.seller, Listing::kOnSale),
                int64_t{tradeNo}, CountListings(peers, sold.seller, Listing::kSold));
}

void Sell(Peers& peers, int tradeNo) {
  Listing& listing = peers.users.CommonsOf<Listing>().Edit(tradeNo);
  // Set before the seller is told, because the message counts the listings by state.
  listing.state = Listing::kSold;
  TellOfSale(peers, tradeNo, listing);
}

}  // namespace

int EventBonus(const Peers& peers, const User& user) {
  // If benefits may reach 50 percent and the user has 30, an event of 40 adds only 20.
  int room = MostOf(Benefit::MarketFee) - PercentOf(peers, user, Benefit::MarketFee);
  return std::min(peers.growthEvents[GrowthEvent::MarketFee], room);
}

uint8_t CountListings(Peers& peers, int seller, Listing::State state) {
  return std::ranges::count_if(peers.users.CommonsOf<Listing>().all(), [&](const auto& entry) {
    return entry.second.seller == seller && entry.second.state == state;
  });
}

uint8_t MostOnSale(const User& user) {
  return GameCommonTBL::GetData(GameCommonData::Auction_RegistMaxCount) + PremiumListings(user);
}

void WriteVersion(PacketWriter& out, const MarketOffer& offer) {
  out.Write(uint8_t(offer.enchant), offer.price, offer.count, uint8_t(offer.rank));
}

Market::Market(Peers& peers, int userKey) : peers_(peers), hour_(HourNow()) {
  // Must run before the loop, so that listings whose time has come are not indexed. The user's own
  // are left out, so nobody buys from themselves.
  SettleListings(peers);
  for (const auto& [tradeNo, listing] : peers.users.CommonsOf<Listing>().all()) {
    if (listing.state == Listing::kOnSale && listing.seller != userKey)
      listings_.emplace(listing.card.playerID, tradeNo);
  }
}

std::span<const MarketOffer> Market::BoughtThisHour() const {
  const MarketBook* book = peers_.users.CommonsOf<MarketBook>().Find(kBook);
  // The span points into the kept book, so it must not be used after the book is edited. Purchases
  // of an earlier hour count as none, even before Take() clears them.
  return book && book->hour == hour_ ? book->bought : std::span<const MarketOffer>();
}

std::vector<MarketOffer> Market::MadeUpOffersOf(int playerID) const {
  const PlayerData* player = PlayerTBL::GetData(playerID);
  if (!player || !IsOffered(*player, hour_)) return {};
  std::vector<MarketOffer> offers;
  for (int enchant = 1; enchant <= kHighestEnchant; ++enchant) {
    // Two sellers for the first level, fewer for the others.
    for (int seller = 0; seller < 2; ++seller) {
      int purpose = 10 * enchant + seller;
      // The limit grows from 0 to 5 out of 6: the first seller of level 1 is always there, the
      // second seller of level 3 in one case out of six.
      if (Chance(hour_, playerID, purpose, 6) < 2 * (enchant - 1) + seller) continue;
      int percent = 105 + Chance(hour_, playerID, purpose + 100, 26);
      int64_t price = RoundedUp(MarketPrice(playerID, enchant, 0) * percent / 100);
      offers.push_back({.playerID = playerID,
                        .enchant = enchant,
                        .count = 1 + Chance(hour_, playerID, purpose + 200, 4),
                        .price = price});
    }
  }
  // The offers are made afresh on each call, so what was bought has to come off again: 3 copies
  // with two purchases in the book leave 1.
  for (const MarketOffer& bought : BoughtThisHour()) {
    MarketOffer* offer =
        FindIf(offers, [&](const MarketOffer& it) { return IsSameVersion(it, bought) && it.price == bought.price; });
    if (offer) --offer->count;
  }
  std::erase_if(offers, [](const MarketOffer& offer) { return offer.count < 1; });
  return offers;
}

std::vector<MarketOffer> Market::OffersOf(int playerID) const {
  const PlayerData* player = PlayerTBL::GetData(playerID);
  if (!player || !IsTraded(*player)) return {};
  std::vector<MarketOffer> offers = MadeUpOffersOf(playerID);
  auto [first, last] = listings_.equal_range(playerID);
  for (const auto& [id, tradeNo] : std::ranges::subrange(first, last)) {
    // The index holds only trade numbers, so no listing may be removed while this Market is in
    // use.
    const Listing& listing = *peers_.users.CommonsOf<Listing>().Find(tradeNo);
    offers.push_back({playerID, listing.card.enchant, listing.card.rank, 1, listing.price});
  }
  for (int enchant = 1; enchant <= kHighestEnchant; ++enchant) {
    MarketOffer version{
        .playerID = playerID, .enchant = enchant, .price = RoundedUp(MarketPrice(playerID, enchant, 0))};
    if (FindIf(offers, [&](const MarketOffer& it) { return IsSameVersion(it, version); })) continue;
    // Goes on after a match, so that the latest purchase sets the price; Take() appends at the
    // end.
    for (const MarketOffer& bought : BoughtThisHour()) {
      if (IsSameVersion(bought, version)) version.price = bought.price;
    }
    offers.push_back(version);
  }
  // Merging compares only neighbours, so it needs this order.
  std::ranges::sort(offers, {}, [](const MarketOffer& it) { return std::tuple(it.enchant, it.rank, it.price); });
  // Several sellers may ask the same price.
  std::vector<MarketOffer> merged;
  for (const MarketOffer& offer : offers) {
    bool isSame = !merged.empty() && IsSameVersion(merged.back(), offer) && merged.back().price == offer.price;
    isSame ? void(merged.back().count += offer.count) : merged.push_back(offer);
  }
  return merged;
}

int64_t Market::LowestPriceOf(int playerID) const {
  int64_t lowest = 0;
  for (const MarketOffer& offer : OffersOf(playerID)) {
    // Entries with a count of 0 are skipped, as nobody sells at their price.
    if (offer.count > 0 && (lowest == 0 || offer.price < lowest)) lowest = offer.price;
  }
  return lowest;
}

std::vector<int> Market::Showcase() const {
  constexpr int kShown = 30;
  std::vector<std::pair<int, int>> offered;
  for (const PlayerData& player : PlayerTBL::Rows()) {
    // Sorting by a random number makes the first 30 a random choice, which stays the same for
    // everybody within the hour.
    if (IsOffered(player, hour_)) offered.emplace_back(Chance(hour_, player.playerID, 1, 1'000'000), player.playerID);
  }
  std::ranges::sort(offered);
  std::vector<int> shown;
  if (Count(offered) > kShown) offered.resize(kShown);
  for (auto [order, playerID] : offered) shown.push_back(playerID);
  return shown;
}

void Market::Take(const MarketOffer& offer) {
  // `offer` must come from OffersOf() with a count above 0, as this isn't checked here. If a user
  // and a made-up seller ask the same price, the user's card goes first.
  auto [first, last] = listings_.equal_range(offer.playerID);
  for (const auto& [id, tradeNo] : std::ranges::subrange(first, last)) {
    const Listing& listing = *peers_.users.CommonsOf<Listing>().Find(tradeNo);
    if (listing.card.enchant == offer.enchant && listing.card.rank == offer.rank && listing.price == offer.price)
      return Sell(peers_, tradeNo);
  }
  MarketBook& book = peers_.users.CommonsOf<MarketBook>().Edit(kBook);
  // Stores the new hour and compares the old one, so the first purchase in an hour drops those
  // from before.
  if (std::exchange(book.hour, hour_) != hour_) book.bought.clear();
  book.bought.push_back(offer);
}

void SettleListings(Peers& peers) {
  DateTime now = DateTime::Now();
  // The numbers are collected first, so that no listing is edited while the loop walks over them.
  // If both times have passed, the listing counts as sold.
  std::vector<int> sold, ended;
  for (const auto& [tradeNo, listing] : peers.users.CommonsOf<Listing>().all()) {
    if (listing.state != Listing::kOnSale) continue;
    if (listing.soldAt <= now) {
      sold.push_back(tradeNo);
    } else if (listing.endsAt <= now) {
      ended.push_back(tradeNo);
    }
  }
  // Ended listings come first, so the counts sent to sellers no longer include them as on sale.
  for (int tradeNo : ended) peers.users.CommonsOf<Listing>().Edit(tradeNo).state = Listing::kUnsold;
  for (int tradeNo : sold) Sell(peers, tradeNo);
}

int NewTradeNo(Peers& peers) { return ++peers.users.CommonsOf<MarketBook>().Edit(kBook).lastTradeNo; }

}  // namespace StandIn

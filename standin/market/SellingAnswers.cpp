/*
 * Answers users who sell cards. A listed card leaves the user's cards and exists only in its
 * Listing, until it is listed anew, sent back by mail, sold to the market itself or paid for.
 * Handlers for an existing listing find it through FindListing(), which settles the market first,
 * so they act on its present state. A sale to another buyer brings no gold by itself: the listing
 * waits as sold until the seller collects the money. A sale to the market pays at once.
 */
#include "cards/tables/PlayerDefineKindTBL.h"
#include "cards/tables/PlayerTBL.h"
#include "economy/market/MarketTables.h"
#include "standin/Answer.h"
#include "standin/buffs/Benefits.h"
#include "standin/mail/Mails.h"
#include "standin/market/Market.h"
#include "team/recruit/selling/ListingMessages.h"
#include "user/items/ItemTypes.h"

using namespace StandIn;

namespace {

using Net::GProtocol::ListedRefusal, Net::GProtocol::ListingRefusal, Net::GProtocol::SaleRefusal;

constexpr int kLowestPrice = MarketTerms::kLowestPrice, kHighestPrice = MarketTerms::kHighestPrice;
constexpr int kBuyersPay = MarketTerms::kBuyersPay, kMarketPays = MarketTerms::kMarketPays, kFee = MarketTerms::kFee;
constexpr int kSecondsOnSale = 3600, kSlowestBuyerMinutes = 10;
constexpr uint8_t kBuysItself = 1;

int64_t PartOf(int64_t amount, int percent) { return amount * percent / 100; }

int64_t WorthOf(const Card& card) { return MarketPrice(card.playerID, card.enchant, card.rank); }

Commons<Listing>& Listings(Session& session) { return session.peers().users.CommonsOf<Listing>(); }

/// Null unless the user has a listing of that number in one of these states.
const Listing* FindListing(Session& session, int64_t tradeNo, std::initializer_list<int> states) {
  // Settling first means that a listing whose time has just run out is seen as sold or unsold. The
  // result points into the common listings, so callers copy the card before they remove the entry.
  SettleListings(session.peers());
  const Listing* listing = Listings(session).Find(int(tradeNo));
  // A listing of another seller is treated like one that doesn't exist.
  bool isFound = listing && listing->seller == session.userKey && Contains(states, listing->state);
  return isFound ? listing : nullptr;
}

std::vector<std::pair<int, Listing>> OwnListings(Session& session) {
  std::vector<std::pair<int, Listing>> own;
  for (const auto& [tradeNo, listing] : Listings(session).all()) {
    if (listing.seller == session.userKey) own.emplace_back(tradeNo, listing);
  }
  return own;
}

uint8_t OnSaleCount(Session& session) { return CountListings(session.peers(), session.userKey, Listing::kOnSale); }

/// What a card may cost, and what others ask for the player.
struct Terms {
  Terms(Session& session, const Card& card)
      : usual(WorthOf(card)), offers(Market(session.peers(), session.userKey).OffersOf(card.playerID)) {
    // Drops the entries that only carry a price. The user's own listings are missing too, because
    // Market leaves them out.
    std::erase_if(offers, [](const MarketOffer& it) { return it.count < 1; });
  }

  // `usual` must stay the first member, since the two limits are computed from it in order of
  // declaration. A worth of 1000 gives 900 and 1100.
  int64_t usual, lowest = PartOf(usual, kLowestPrice), highest = PartOf(usual, kHighestPrice);
  std::vector<MarketOffer> offers;
};

/// Returns why the card may not be listed at that price; nothing if it may.
std::optional<ListingRefusal> WhyNot(Session& session, const Card& card, int64_t price) {
  using enum ListingRefusal;
  const PlayerData* player = PlayerTBL::GetData(card.playerID);
  const auto* kind = player ? PlayerDefineKindTBL::GetKindData(player->kind) : nullptr;
  // This check must stay first. It covers players missing from the tables, so the code below and
  // PutOnSale() can use the player's row without asking again.
  if (!kind || kind->isNoTransfer()) return Barred;
  int64_t worth = WorthOf(card);
  if (price < PartOf(worth, kLowestPrice) || price > PartOf(worth, kHighestPrice)) return BadPrice;
  // The charge for listing is due at once, so it must be covered before the card is sold.
  if (session.user().gold < MarketCommonPriceTBL::GetChargePrice(player->kind, price)) return TooLittleGold;
  return {};
}

/// Puts a card on sale, for which the seller pays a charge. If the price is low, a made-up buyer comes within minutes.
int PutOnSale(Session& session, const Card& card, int64_t price) {
  // Call this only after WhyNot() has returned nothing: neither the price nor the gold is checked
  // here.
  Peers& peers = session.peers();
  Listing listing{
      .seller = session.userKey, .card = card, .price = price, .endsAt = DateTime::Now().AddSeconds(kSecondsOnSale)};
  // Buyers pay up to 90 percent, which is also the lowest price allowed. So for a worth of 1000
  // only a price of exactly 900 brings a made-up buyer.
  if (price <= PartOf(WorthOf(card), kBuyersPay)) {
    double seconds = 60.0 * (1 + peers.Roll(kSlowestBuyerMinutes));
    listing.soldAt = DateTime::Now().AddSeconds(seconds);
    // Lets the sale happen on time even if nobody opens the market. It holds the peers and not the
    // session, which may be gone by then. As `soldAt` is kept in the listing, any later settling
    // finds the sale too.
    peers.After(TimeSpan::FromSeconds(seconds), [&peers] { SettleListings(peers); });
  }
  // Paid for each listing, so listing a card anew costs the charge again.
  session.user().gold -= MarketCommonPriceTBL::GetChargePrice(PlayerTBL::GetData(card.playerID)->kind, price);
  int tradeNo = NewTradeNo(peers);
  // Edit() creates the entry, as the trade number is new.
  Listings(session).Edit(tradeNo) = listing;
  return tradeNo;
}

/// What the market itself pays for a card at once.
struct Quote {
  Quote(Session& session, const Card& card, int couponPercent = 0) : price(PartOf(WorthOf(card), kMarketPays)) {
    // Benefits and the coupon lower the fee, not the price. With a worth of 1000 the price is 750;
    // a benefit of 4 leaves a fee of 6 percent, and a coupon of 50 percent makes it 3. paid() is
    // then 750 - 22 = 728.
    fee = kFee - PercentOf(session.peers(), session.user(), Benefit::MarketFee);
    fee -= fee * couponPercent / 100;
  }
  int64_t paid() const { return price - PartOf(price, fee); }

  int64_t price;
  int fee = 0;
};

}  // namespace

ANSWER(PROTOCOL_TYPE::R_AUCTION_REGIST_COUNT) { session.Reply(MostOnSale(session.user()), OnSaleCount(session)); }

ANSWER(PROTOCOL_TYPE::R_AUCTION_REGIST_INFO) {
  using enum Net::GProtocol::ListingInfoRefusal;
  int uniqueID = in.ReadInt32();
  const auto& cards = session.user().cards;
  auto found = cards.find(uniqueID);
  if (found == cards.end()) return session.Reply(NoSuchCard);
  const Card& card = found->second;
  // The card's own worth is always within the limits, so only the kind of card or the gold can be
  // refused. Lack of gold is ignored here, since the user is only asking for the terms.
  if (WhyNot(session, card, WorthOf(card)) == ListingRefusal::Barred) return session.Reply(Barred);
  Terms terms(session, card);
  session.Reply(/*result*/ 0, uniqueID, card.playerID, card.enchant, terms.lowest, terms.highest, terms.usual,
                card.rank, Counted<uint8_t>(terms.offers, WriteVersion));
}

ANSWER(PROTOCOL_TYPE::R_AUCTION_REGIST) {
  using enum ListingRefusal;
  int uniqueID = in.ReadInt32();
  int64_t price = in.ReadInt64();
  User& user = session.user();
  if (!user.cards.contains(uniqueID)) return session.Reply(NoSuchCard);
  // A card in the lineup must stay, or a place would refer to a card that is gone.
  if (std::ranges::count(user.lineup, uniqueID, &LineupPlace::uniqueID) > 0) return session.Reply(InLineup);
  if (OnSaleCount(session) >= MostOnSale(user)) return session.Reply(TooMany);
  if (auto why = WhyNot(session, user.cards[uniqueID], price)) return session.Reply(*why);

  // Equipment names its wearer by the card's number. It stays with the user, so it has to be taken
  // off before the card goes.
  for (auto& [id, piece] : user.equipment) {
    if (piece.wearer == uniqueID) piece.wearer = 0;
  }
  // Taken out of the user's cards and not copied, so the card is never in both places.
  Card card = user.cards.extract(uniqueID).mapped();
  card.isLock = false;
  int tradeNo = PutOnSale(session, card, price);
  session.Reply(/*result*/ 0, card.playerID, card.enchant, uniqueID, int64_t{tradeNo}, OnSaleCount(session), user.gold);
}

ANSWER(PROTOCOL_TYPE::R_AUCTION_REREGIST_INFO) {
  int64_t tradeNo = in.ReadInt64();
  const Listing* listing = FindListing(session, tradeNo, {Listing::kOnSale, Listing::kUnsold});
  if (!listing) return session.Reply(ListedRefusal::DoneAlready);
  const Card& card = listing->card;
  Terms terms(session, card);
  session.Reply(/*result*/ 0, card.playerID, card.enchant, tradeNo, listing->price, terms.lowest, terms.highest,
                terms.usual, uint8_t(listing->state), card.rank, Counted<uint8_t>(terms.offers, WriteVersion));
}

ANSWER(PROTOCOL_TYPE::R_AUCTION_REREGIST) {
  int64_t tradeNo, price;
  uint8_t state, enchant;
  int playerID;
  in.Into(tradeNo, state, playerID, enchant, price);
  const Listing* listing = FindListing(session, tradeNo, {Listing::kOnSale, Listing::kUnsold});
  if (!listing) return session.Reply(ListedRefusal::DoneAlready);
  // Copied because Remove() ends the life of `listing`. The card comes from the listing, not from
  // the player and level in the request.
  Card card = listing->card;
  // Checked before the old listing is removed, so a refusal leaves it as it was.
  if (auto why = WhyNot(session, card, price)) return session.Reply(*why);
  Listings(session).Remove(int(tradeNo));
  int newTradeNo = PutOnSale(session, card, price);
  session.Reply(/*result*/ 0, tradeNo, int64_t{newTradeNo}, kSecondsOnSale, card.playerID, card.enchant, price,
                OnSaleCount(session), session.user().gold, card.rank);
}

ANSWER(PROTOCOL_TYPE::R_AUCTION_REGIST_HISTORY) {
  SettleListings(session.peers());
  auto own = OwnListings(session);
  session.Reply(/*result*/ 0, OnSaleCount(session),
                Counted<uint8_t>(
                    own,
                    [](PacketWriter& out, const auto& entry) {
                      const auto& [tradeNo, listing] = entry;
                      // Listings that are over stay in the history, and their negative time is
                      // shown as 0.
                      int seconds = std::max(0, TruncToInt((listing.endsAt - DateTime::Now()).totalSeconds()));
                      out.Write(int64_t{tradeNo}, listing.card.playerID, listing.card.enchant, listing.price, seconds,
                                uint8_t(listing.state), uint8_t(listing.state != Listing::kSold), listing.card.rank);
                    }),
                kBuysItself);
}

ANSWER(PROTOCOL_TYPE::R_AUCTION_SOLD_RECV) {
  int64_t total = 0;
  std::vector<int64_t> settled;
  for (int64_t tradeNo : in.ReadList([&] { return in.ReadInt64(); })) {
    // Removing each listing as it is added up means that a number sent twice is paid once. Numbers
    // that aren't sold listings of this user are skipped.
    const Listing* listing = FindListing(session, tradeNo, {Listing::kSold});
    if (!listing) continue;
    total += listing->price;
    settled.push_back(tradeNo);
    Listings(session).Remove(int(tradeNo));
  }
  if (settled.empty()) return session.Reply(ListedRefusal::DoneAlready);
  // Here benefits come back as a bonus beside the full fee, while Quote lowers the fee itself.
  int bonusPercent = PercentOf(session.peers(), session.user(), Benefit::MarketFee);
  int64_t fee = PartOf(total, kFee);
  int eventPercent = EventBonus(session.peers(), session.user());
  // For one card an event adds a part of the price, for several at once a part of the fee.
  int64_t bonus = settled.size() == 1 ? PartOf(total, bonusPercent + eventPercent)
                                      : PartOf(total, bonusPercent) + PartOf(fee, eventPercent);
  // With a total of 1000, a fee of 100, 3 percent from benefits and 5 from an event, one card pays
  // 1000 - 100 + 80 = 980, and several pay 1000 - 100 + 30 + 5 = 935.
  int64_t paid = total - fee + bonus;
  session.user().gold += paid;
  session.Reply(/*result*/ 0, total, uint8_t{kFee}, fee, uint8_t(bonusPercent), bonus, paid, session.user().gold,
                Counted<uint8_t>(settled));
}

ANSWER(PROTOCOL_TYPE::R_AUCTION_FAILED_RECV) {
  int64_t tradeNo = in.ReadInt64();
  // A card can be taken back while it is still on sale. If it was sold in the meantime, it isn't
  // found, and the user has to collect the money instead.
  const Listing* listing = FindListing(session, tradeNo, {Listing::kOnSale, Listing::kUnsold});
  if (!listing) return session.Reply(ListedRefusal::DoneAlready);
  Card card = listing->card;
  Listings(session).Remove(int(tradeNo));
  SendMail(session.user(), card, MailKind::Purchase);
  session.Reply(/*result*/ 0, tradeNo, card.playerID, card.enchant, card.rank);
}

ANSWER(PROTOCOL_TYPE::R_AUCTION_EVENT_SELL_INFO) {
  int64_t tradeNo = in.ReadInt64();
  // Asked separately, so that a sold listing gets another answer than one that doesn't exist.
  if (FindListing(session, tradeNo, {Listing::kSold})) return session.Reply(SaleRefusal::NoLongerOnSale);
  const Listing* listing = FindListing(session, tradeNo, {Listing::kOnSale, Listing::kUnsold});
  if (!listing) return session.Reply(SaleRefusal::NoSuchListing);
  const Card& card = listing->card;
  Quote quote(session, card);
  session.Reply(kOK, tradeNo, card.playerID, card.enchant, quote.price, quote.paid(), uint8_t{kFee}, uint8_t(quote.fee),
                /*most*/ quote.price, /*least*/ quote.paid(), card.rank);
}

ANSWER(PROTOCOL_TYPE::R_AUCTION_EVENT_SELL) {
  int64_t tradeNo, expected;
  int playerID, couponUID;
  uint8_t enchant, fee, rank;
  in.Into(tradeNo, playerID, enchant, fee, expected, rank, couponUID);
  if (FindListing(session, tradeNo, {Listing::kSold})) return session.Reply(SaleRefusal::SoldMeanwhile);
  const Listing* listing = FindListing(session, tradeNo, {Listing::kOnSale, Listing::kUnsold});
  if (!listing) return session.Reply(SaleRefusal::NoSuchListing);

  User& user = session.user();
  auto stack = user.items.find(couponUID);
  auto* coupon = stack != user.items.end() ? MarketCouponTBL::GetData(stack->second.itemID) : nullptr;
  Card card = listing->card;
  Quote quote(session, card, coupon ? coupon->discountPercent : 0);
  // A number of 0 means no coupon. Any other must belong to a coupon of the user whose `basePrice`
  // is at least the quoted price: 1000 is enough for 750, but not for 1200.
  if (couponUID != 0 && (!coupon || coupon->basePrice < quote.price)) return session.Reply(SaleRefusal::NoCoupon);
  // The quote may have changed since the client asked. A lower one is refused, while a higher one
  // is paid in full.
  if (expected > quote.paid()) return session.Reply(SaleRefusal::QuoteChanged);
  // Worked out before Spend() changes the items that `stack` points into. Of 3 coupons, 2 are
  // reported.
  int couponsLeft = coupon ? stack->second.count - 1 : 0;
  if (coupon) user.Spend(couponUID, ITEM_EFFECT_CATEGORY::DiscountTicket, 1);
  // Nothing stays behind as sold, because the gold is paid right here and must not be collected
  // again.
  Listings(session).Remove(int(tradeNo));
  user.gold += quote.paid();
  session.Reply(kOK, tradeNo, card.playerID, card.enchant, quote.paid(), user.gold, card.rank, couponsLeft, couponUID);
}

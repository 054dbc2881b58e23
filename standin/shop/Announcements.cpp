#include "standin/shop/Announcements.h"

#include "net/PacketWriter.h"
#include "standin/User.h"
#include "standin/days/Days.h"
#include "standin/modes/Week.h"
#include "standin/shop/Catalogue.h"
#include "standin/shop/ShopRecord.h"

namespace StandIn {
namespace {

/// The two numbers by which banners and menus name a place.
struct Link {
  int16_t place, page;
};
constexpr Link kMarket{210, 1}, kSeason{510, 0}, kHomerun{530, 0};
/// Announcements come up in the market: it isn't on the way from one game to the next, and those who open it are
/// looking for players.
constexpr Link kPlace = kMarket;

/// What comes up on one day: a product for real money that is on no shelf of the shop, or a picture with a link.
struct Announced {
  int id;
  int goodsID = 0;
  /// A row of `PaymentTemplateTBL`.
  int look = 0;
  const char* picture = nullptr;
  Link to{};
};
constexpr Announced kTurns[] = {{.id = 1, .goodsID = 1601, .look = 1},
                                {.id = 101, .picture = "banner_season", .to = kSeason},
                                {.id = 2, .goodsID = 1602, .look = 2},
                                {.id = 102, .picture = "banner_homerun", .to = kHomerun},
                                {.id = 3, .goodsID = 1603, .look = 3}};

/// Null for a user who is new, or has not opened the shop yet (`IsLeftAlone`).
const Announced* TodaysFor(User& user) {
  return isAnnouncing && !IsLeftAlone(user) ? &kTurns[DayNo() % std::size(kTurns)] : nullptr;
}

void WriteOffer(PacketWriter& out, const Announced& offer, ShopRecord& record) {
  const Goods& goods = *FindGoods(offer.goodsID);
  const Deal& deal = goods.deal;
  out.Write(offer.id, kPlace.place, kPlace.page, goods.id, offer.look, goods.itemID, goods.charge.id, goods.counts[0],
            deal.bonusItem, deal.bonusCount, deal.bonusMileage, uint8_t(deal.event), deal.limit, record.CountOf(goods),
            record.SecondsLeft(goods));
}

}  // namespace

bool IsLeftAlone(User& user) { return !user.Of<ShopRecord>().hasSeenShop || DaysOf(user).firstDay == DayNo(); }

void WriteBanners(PacketWriter& out, User& user) {
  const Announced* banner = TodaysFor(user);
  bool isShown = banner && banner->picture;
  out.WriteCount<uint8_t>(isShown);
  if (isShown) {
    out.Write(banner->id, banner->picture, kPlace.place, kPlace.page, banner->to.place, banner->to.page,
              SecondsLeftInWeek());
  }
}

void WriteDirectOffers(PacketWriter& out, User& user) {
  const Announced* offer = TodaysFor(user);
  bool isShown = offer && offer->goodsID != 0;
  out.WriteCount<uint8_t>(isShown);
  if (isShown) WriteOffer(out, *offer, user.Of<ShopRecord>());
}

}  // namespace StandIn

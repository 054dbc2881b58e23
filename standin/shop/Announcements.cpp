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
constexpr Link kMainMenu{100, 0}, kTeam{200, 0}, kMarket{210, 1}, kMissions{300, 0}, kSeason{510, 0}, kHomerun{530, 0};

struct Banner {
  int id;
  const char* picture;
  Link at, to;
};
/// None in the lobby of the game modes, which a user crosses before every game.
constexpr Banner kBanners[] = {{101, "banner_season", kMainMenu, kSeason},
                               {102, "banner_homerun", kMissions, kHomerun}};

struct Announced {
  int id;
  Link at;
  /// A row of `PaymentTemplateTBL`.
  int look;
  int goodsID;
};
constexpr Announced kOffers[] = {{1, kMainMenu, 1, 1601}, {2, kTeam, 2, 1602}, {3, kMarket, 3, 1603}};

bool IsToldOffers(User& user) { return isAnnouncing && DaysOf(user).firstDay != DayNo(); }

void WriteOffer(PacketWriter& out, const Announced& offer, ShopRecord& record) {
  const Goods& goods = *FindGoods(offer.goodsID);
  const Deal& deal = goods.deal;
  out.Write(offer.id, offer.at.place, offer.at.page, goods.id, offer.look, goods.itemID, goods.charge.id,
            goods.counts[0], deal.bonusItem, deal.bonusCount, deal.bonusMileage, uint8_t(deal.event), deal.limit,
            record.CountOf(goods), record.SecondsLeft(goods));
}

}  // namespace

void WriteBanners(PacketWriter& out, User& user) {
  out.WriteCount<uint8_t>(IsToldOffers(user) ? std::size(kBanners) : 0);
  if (!IsToldOffers(user)) return;
  for (const Banner& banner : kBanners)
    out.Write(banner.id, banner.picture, banner.at.place, banner.at.page, banner.to.place, banner.to.page,
              SecondsLeftInWeek());
}

void WriteDirectOffers(PacketWriter& out, User& user) {
  out.WriteCount<uint8_t>(IsToldOffers(user) ? std::size(kOffers) : 0);
  if (!IsToldOffers(user)) return;
  for (const Announced& offer : kOffers) WriteOffer(out, offer, user.Of<ShopRecord>());
}

}  // namespace StandIn

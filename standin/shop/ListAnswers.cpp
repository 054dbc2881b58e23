// The shop's lists. All describe a product in the same way, but each leaves out different parts.

#include "economy/shop/GoodsListMessages.h"
#include "standin/Answer.h"
#include "standin/club/ClubBuffs.h"
#include "standin/days/Days.h"
#include "standin/missions/Packages.h"
#include "standin/modes/Week.h"
#include "standin/shop/Catalogue.h"
#include "standin/shop/ShopRecord.h"
#include "standin/shop/Subscriptions.h"

using namespace StandIn;

namespace {

struct Parts {
  bool category = true, subCategory = false, bonusMileage = true, title = false, edge = false, state = false,
       dateAndLevel = false, notice = false, mayBuy = false;
};
constexpr Parts kShop{
    .subCategory = true, .title = true, .edge = true, .state = true, .dateAndLevel = true, .notice = true};
constexpr Parts kSpecialOffers{.subCategory = true, .edge = true, .state = true, .dateAndLevel = true};
constexpr Parts kBigSales{.subCategory = true, .title = true, .edge = true};
constexpr Parts kPackages{.state = true};
constexpr Parts kMissionPackages{.category = false, .state = true};
constexpr Parts kPasses{.bonusMileage = false, .mayBuy = true};

std::vector<const Goods*> GoodsOf(GoodsCategory category) {
  std::vector<const Goods*> list;
  for (const Goods& goods : Catalogue()) {
    // The list of the top picks (`Hot`) also contains today's players.
    bool isBeside = category == GoodsCategory::Hot && goods.category == GoodsCategory::TodayPlayer;
    if (goods.category == category || isBeside) list.push_back(&goods);
  }
  return list;
}

/// A pass can't be bought again while it is still valid.
bool MayBuy(const User& user, const Goods& goods) {
  return goods.category != GoodsCategory::Monthly || user.Of<Subscriptions>().MayBuyPass(goods.charge.tag);
}

void WriteGoods(PacketWriter& out, const Goods& goods, int order, User& user, const Parts& parts) {
  ShopRecord& record = user.Of<ShopRecord>();
  out.Write(goods.id);
  if (parts.category) out.Write(uint8_t(goods.category));
  if (parts.subCategory) out.Write(uint8_t(goods.subCategory));
  out.Write(uint8_t(goods.pays), goods.itemID, goods.charge.id);
  for (const Offer& offer : goods.offers()) {
    out.Write(offer.count, offer.price, offer.usualPrice, goods.deal.bonusItem, goods.deal.bonusCount);
    if (parts.bonusMileage) out.Write(offer.bonusMileage);
  }
  const char* text = goods.dress.text.In(user.language);
  out.Write(uint8_t(goods.charge.tag), uint8_t(goods.dress.tag), text);
  if (parts.title) out.Write(text);
  if (parts.edge) out.Write(goods.dress.edge);
  out.Write(order, uint8_t(goods.deal.event), goods.deal.limit);
  int used = record.CountOf(goods), seconds = record.SecondsLeft(goods);
  if (!MayBuy(user, goods)) seconds = int(user.Of<Subscriptions>().passes.at(goods.charge.tag).secondsLeft());
  goods.category == GoodsCategory::BigSale ? out.Write(used, seconds) : out.Write(seconds, used);
  if (parts.state) out.Write(uint8_t(record.agents[goods.id].state()));
  if (parts.dateAndLevel) out.Write(/*shows the time*/ !goods.isFree() && seconds > 0, uint8_t(ClubLevelFor(goods)));
  if (parts.notice) out.Write(goods.dress.tag != GoodsTagType::None && !goods.isFree());
  if (parts.mayBuy) out.Write(MayBuy(user, goods));
}

auto List(Session& session, GoodsCategory category, const Parts& parts) {
  return [&session, category, &parts](PacketWriter& out) {
    std::vector<const Goods*> list = GoodsOf(category);
    out.WriteCount<uint8_t>(list.size());
    for (int order = 1; const Goods* goods : list) WriteGoods(out, *goods, order++, session.user(), parts);
  };
}

}  // namespace

ANSWER(PROTOCOL_TYPE::R_SHOP_LIST) {
  constexpr int kSecondsInDay = 86400;
  session.Reply(/*until mileage is reset*/ 30 * kSecondsInDay, List(session, in.ReadEnum<GoodsCategory>(), kShop));
}

ANSWER(PROTOCOL_TYPE::R_SHOP_MONTHLY_LIST) { session.Reply(List(session, GoodsCategory::Monthly, kPasses)); }
ANSWER(PROTOCOL_TYPE::R_SHOP_PREMIUM_BUFF_LIST) {
  session.Reply(List(session, GoodsCategory::PremiumService, kPasses));
}
ANSWER(PROTOCOL_TYPE::R_SHOP_BIGSALE_LIST) {
  std::vector<const Goods*> sales = GoodsOf(GoodsCategory::BigSale);
  std::erase_if(sales, [kind = in.ReadByte()](const Goods* goods) { return goods->subCategory != kind; });
  session.Reply(Counted<uint8_t>(sales, [&](PacketWriter& out, const Goods* goods) {
    WriteGoods(out, *goods, /*order*/ 1, session.user(), kBigSales);
  }));
}
ANSWER(PROTOCOL_TYPE::R_SHOP_SPECIAL_LIST) { session.Reply(0, List(session, GoodsCategory::Special, kSpecialOffers)); }

/// Offers the packages for users who are new or have come back, one at a time. A refusal contains a product, too.
ANSWER(PROTOCOL_TYPE::R_SHOP_COMEBACK_LIST) {
  using enum Net::GProtocol::WelcomeResult;
  std::vector<const Goods*> packages = GoodsOf(GoodsCategory::ComebackPakage);
  ShopRecord& record = session.user().Of<ShopRecord>();
  const Goods** next = FindIf(packages, [&](const Goods* goods) { return !record.IsExhausted(*goods); });
  session.Reply(HasProgramme(session.user()) ? Offered : NoWelcome, [&](PacketWriter& out) {
    WriteGoods(out, next ? **next : *packages.back(), /*order*/ 1, session.user(), kPackages);
  });
}

ANSWER(PROTOCOL_TYPE::R_SHOP_MISSION_LIST) {
  session.Reply(List(session, GoodsCategory::MissionPackage, kMissionPackages),
                [&](PacketWriter& out) { WritePackages(out, session.user()); });
}

ANSWER(PROTOCOL_TYPE::N_SHOP_CHAIN_LIST) {
  session.Reply(kOK, uint8_t(session.user().Of<ShopRecord>().ChainSteps()), SecondsLeftInWeek(),
                List(session, GoodsCategory::Chain, kPackages));
}

/// Tells which tabs of the shop have new products, events or discounts. The client asks whenever the shop opens.
ANSWER(PROTOCOL_TYPE::R_SHOP_EVENT) {
  session.user().Of<ShopRecord>().hasSeenShop = true;
  constexpr int kTabs = 7;
  std::array<std::array<uint8_t, 3>, kTabs> marks{};
  for (const Goods& goods : Catalogue()) {
    if (ToInt(goods.category) >= kTabs) continue;
    auto& [isNew, isEvent, isReduced] = marks[ToInt(goods.category)];
    isNew |= goods.dress.tag == GoodsTagType::Blue;
    isEvent |= goods.deal.event == GoodsEventType::Period;
    isReduced |= goods.deal.usualPrice != 0;
  }
  session.Reply(kOK, [&](PacketWriter& out) {
    out.WriteCount<uint8_t>(kTabs);
    for (uint8_t category = 0; const auto& [isNew, isEvent, isReduced] : marks)
      out.Write(category++, isNew, isEvent, isReduced);
  });
}

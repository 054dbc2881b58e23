#include "standin/Answer.h"
#include "standin/shop/Catalogue.h"
#include "standin/shop/ShopRecord.h"
#include "standin/userpackages/UserPackages.h"

using namespace StandIn;

ANSWER(PROTOCOL_TYPE::R_SHOP_USER_PACKAGE_LIST) {
  constexpr int kCandidates = 20;
  ShopRecord& record = session.user().Of<ShopRecord>();
  session.Reply(Counted<uint8_t>(UserPackageList(), [&](PacketWriter& out, const UserPackage& package) {
    const Goods& goods = *FindGoods(package.goodsID);
    out.Write(package.id, package.tag, package.goodsID, goods.charge.id, uint8_t(goods.deal.event), goods.deal.limit,
              record.SecondsLeft(goods), /*shows the time*/ true, record.CountOf(goods));
    for (int i = 0; i < kCandidates; ++i) {
      ItemUnit candidate = AtOrEmpty(package.candidates, i);
      out.Write(candidate.itemID, int(candidate.itemCount));
    }
    out.Write(/*sold*/ 1, /*price*/ 0, /*usual price*/ 0, /*bonus*/ 0, 0, /*mileage*/ 0);
  }));
}

ANSWER(PROTOCOL_TYPE::R_SHOP_USER_PACKAGE_CHOICE_UPDATE) {
  constexpr uint8_t kNotOnSale = 1, kNoSuchChoice = 4;
  User& user = session.user();
  int packageID = in.ReadInt32();
  const UserPackage* package = FindUserPackage(in.ReadInt32());
  if (!package || package->id != packageID || user.Of<ShopRecord>().IsExhausted(*FindGoods(package->goodsID)))
    return session.Reply(kNotOnSale);
  std::vector<Item> picks;
  for (int i = 0; i < UserPackage::kPicks; ++i) {
    ItemUnit pick{in.ReadInt32(), in.ReadInt32()};
    if (!Contains(package->candidates, pick)) return session.Reply(kNoSuchChoice);
    picks.push_back({0, pick.itemID, int(pick.itemCount)});
  }
  user.Of<UserPackagePicks>().picks[packageID] = std::move(picks);
  session.Reply(kOK);
}

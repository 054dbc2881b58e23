#include "standin/shop/Sales.h"

#include "standin/Answer.h"
#include "standin/shop/Announcements.h"
#include "standin/shop/Catalogue.h"
#include "standin/shop/ShopRecord.h"

void StandIn::WriteSales(PacketWriter& out, User& user) {
  ShopRecord& record = user.Of<ShopRecord>();
  std::vector<const Goods*> sales;
  bool isLeftAlone = IsLeftAlone(user);
  for (const Goods& goods : Catalogue()) {
    bool isSale = goods.category == GoodsCategory::BigSale;
    if (isSale && !isLeftAlone && !record.IsExhausted(goods)) sales.push_back(&goods);
  }
  out.Write(Counted<uint8_t>(sales, [&](PacketWriter& out, const Goods* goods) {
    std::string percent = goods->charge.tag > 0 ? std::to_string(goods->charge.tag) : "";
    out.Write(uint8_t(goods->subCategory), percent, record.SecondsLeft(*goods), goods->itemID);
  }));
}

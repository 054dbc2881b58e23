#include "social/club/donation/ClubDonateTBL.h"
#include "standin/shop/Catalogue.h"
#include "tests/support/Circle.h"
#include "tests/support/Tables.h"
#include "user/items/ClubBuffTBL.h"
#include "user/items/ItemTBL.h"

using namespace StandIn;

/// A circle means buying something and turning it back into gold. Nobody may make a profit that way. Here, a buff
/// raises the gold that all members earn in games. Even a member who pays for it alone, and plays six games a day at
/// the highest level, must not earn more by it than it costs.
TEST(NoCirclePays, DonatingForABuffThatBringsGold) {
  constexpr double kGoldOfADay = 6 * 12'800, kSecondsInDay = 86'400;
  LoadTables();
  double goldForAPoint = std::numeric_limits<double>::max();
  for (const ClubDonateData& row : ClubDonateTBL::Rows()) {
    double gold = row.unit * (row.uID == ClubDonateTBL::kCash ? Circle::kDiamond : 1);
    goldForAPoint = std::min(goldForAPoint, gold / row.rewardValue2);
  }
  int checked = 0;
  for (const Goods& goods : Catalogue()) {
    if (goods.category != GoodsCategory::Club) continue;
    const ClubBuffData& buff = *ClubBuffTBL::Find(ItemTBL::Find(goods.itemID)->itemEffectValue);
    for (const Offer& offer : goods.offers()) {
      double back = kGoldOfADay * buff.remainTime / kSecondsInDay * buff.buffValue / 100;
      Circle::ExpectLoss(offer.price * goldForAPoint, back * offer.count);
      ++checked;
    }
  }
  EXPECT_GE(checked, 9);
}

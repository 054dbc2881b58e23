#include "standin/shop/ShopRecord.h"

#include "standin/Seconds.h"
#include "standin/keeping/KeptAsJson.h"
#include "standin/modes/Week.h"
#include "standin/shop/Catalogue.h"

USER_KEEPS(ShopRecord)

namespace StandIn {
namespace {

DateTime Tomorrow() { return DateTime::UtcNow() + TimeSpan::FromDays(DayNo() + 1) - SinceFirstWeek(); }

bool IsMonthly(const Goods& goods) {
  constexpr int kFirstOfEachMonth = 3;
  return goods.category == GoodsCategory::Special && goods.subCategory == kFirstOfEachMonth;
}

/// When the purchases of that product start counting from zero.
DateTime RenewalOf(const Goods& goods) {
  if (IsMonthly(goods)) return NextMonth();
  constexpr std::array once{GoodsCategory::Chain, GoodsCategory::ComebackPakage, GoodsCategory::Special};
  bool isKept = goods.deal.event == GoodsEventType::PayBack || Contains(once, goods.category);
  return isKept ? DateTime::Max() : Tomorrow();
}

/// How many other users have bought today of a product whose stock all users share. The number grows over the day, but
/// never reaches the whole stock.
int BoughtByOthers(const Goods& goods) {
  double day = SinceFirstWeek().totalDays();
  return TruncToInt(goods.deal.limit * 0.8 * (day - std::floor(day)));
}

}  // namespace

const ShopRecord::Use& ShopRecord::UseOf(const Goods& goods) {
  Use& use = uses[goods.id];
  if (use.renewsAt <= DateTime::UtcNow()) use = {};
  return use;
}

int ShopRecord::CountOf(const Goods& goods) {
  int own = UseOf(goods).count;
  if (goods.deal.event != GoodsEventType::TotalCount) return own;
  return std::min(goods.deal.limit, own + BoughtByOthers(goods));
}

int ShopRecord::SecondsLeft(const Goods& goods) {
  if (goods.category == GoodsCategory::Special) return SecondsUntil(NextMonth());
  switch (goods.deal.event) {
    case GoodsEventType::Period:
    case GoodsEventType::TotalCount:
    case GoodsEventType::PersonalCount:
      return SecondsUntil(Tomorrow());
    case GoodsEventType::Agent:
      return SecondsUntil(agents[goods.id].isHere() ? agents[goods.id].leavesAt : agents[goods.id].returnsAt);
    default:
      return SecondsUntil(UseOf(goods).readyAt);
  }
}

bool ShopRecord::IsExhausted(const Goods& goods) {
  bool isCounted = goods.deal.event == GoodsEventType::TotalCount || goods.deal.event == GoodsEventType::PersonalCount;
  return isCounted && CountOf(goods) >= goods.deal.limit;
}

bool ShopRecord::IsReady(const Goods& goods) {
  return SecondsLeft(goods) == 0 && (goods.isAdvert() || CountOf(goods) < goods.deal.limit);
}

void ShopRecord::CountPurchase(const Goods& goods) {
  if (goods.isFree() && !IsReady(goods)) return;  // It isn't free now, so the user has paid; that doesn't count.
  UseOf(goods);
  Use& use = uses[goods.id];
  ++use.count;
  use.renewsAt = RenewalOf(goods);
  if (goods.deal.hours == 0) return;
  use.readyAt = DateTime::UtcNow() + TimeSpan::FromHours(goods.deal.hours);
  use.renewsAt = std::max(use.renewsAt, use.readyAt);
}

int ShopRecord::ChainSteps() {
  return int(std::ranges::count_if(Catalogue(), [&](const Goods& goods) {
    return goods.category == GoodsCategory::Chain && UseOf(goods).count > 0;
  }));
}

}  // namespace StandIn

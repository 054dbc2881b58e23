/*
 * Sends the requests for the shop's lists and reads the answers into `GoodsManager` and
 * `MissionPackageManager`. All goods records pass through `ReadGoods`, whose layout argument says
 * which optional fields to expect; `Stock` then adds them to the manager and sorts. Fields are
 * read strictly in the order of the packet, so a read that is left out or moved spoils everything
 * after it. User packages are handed back to the caller instead of being stored.
 */
#include "economy/shop/GoodsListMessages.h"

#include "economy/shop/GoodsManager.h"
#include "economy/shop/LocalPush.h"
#include "economy/shop/missionpackages/MissionPackageManager.h"
#include "net/ReadArray.h"
#include "net/Request.h"
#include "user/UserBase.h"
#include "user/items/ItemTBL.h"

namespace Net::GProtocol {
namespace {

using enum PROTOCOL_TYPE;
using GoodsList = std::vector<Ptr<GoodsData>>;

// All lists of goods consist of the same kind of record; these flags say which of its optional fields a list has.
enum Field {
  // Each flag is a bit of its own, so that layouts can be joined with `|` and tested with `&`.
  kCategory = 1 << 0,
  kSubCategory = 1 << 1,
  kBonusMileage = 1 << 2,
  kTagTitle = 1 << 3,
  kBackground = 1 << 4,
  // Not an additional field, but a different order: the used count comes before the remaining
  // time.
  kNowCountFirst = 1 << 5,
  kState = 1 << 6,
  kPurchase = 1 << 7,
  kDateAndClubLevel = 1 << 8,
  kNotice = 1 << 9,
};
// The layouts build on one another, so a flag added here also changes the comeback, special and
// main layouts.
constexpr int kMissionLayout = kBonusMileage | kState;
constexpr int kComebackLayout = kMissionLayout | kCategory;
constexpr int kSpecialLayout = kComebackLayout | kSubCategory | kBackground | kDateAndClubLevel;
constexpr int kMainLayout = kSpecialLayout | kTagTitle | kNotice;
constexpr int kPassLayout = kCategory | kPurchase;
constexpr int kBigSaleLayout = kCategory | kSubCategory | kBonusMileage | kTagTitle | kBackground | kNowCountFirst;

/// Accepts values of enumerations that this version doesn't know: a newer kind of product is shown, too, and doesn't
/// spoil the rest of its list.
Ptr<GoodsData> ReadGoods(PacketRead& in, int layout) {
  auto record = MakePtr<GoodsData>();
  GoodsData& goods = *record;
  goods.goodsID = in.ReadInt32();
  // Of the layouts above, only `kMissionLayout` lacks the category byte, so a record without one
  // belongs to a mission package.
  goods.category = layout & kCategory ? GoodsCategory(in.ReadByte()) : GoodsCategory::MissionPackage;
  if (layout & kSubCategory) goods.subCategory = in.ReadByte();
  goods.buyMethod = GoodsBuyMethod(in.ReadByte());
  in.Into(goods.itemUID, goods.chargeID);
  // The packet has all three slots for every product, so empty ones must be read, too. With sale
  // counts of 1, 0 and 10, `slotData` gets two entries, for 1 and 10; an index into it is
  // therefore not the slot's position in the packet.
  for (int i = 0; i < GoodsData::slotMaxCount; ++i) {
    GoodsSlotData slot;
    in.Into(slot.saleCount, slot.salePrice, slot.realPrice, slot.bonusItemUID, slot.bonusCount);
    if (layout & kBonusMileage) slot.bonusMileage = in.ReadInt32();
    if (slot.saleCount > 0) goods.slotData.push_back(slot);
  }
  goods.chargeTag = in.ReadByte();
  goods.tagType = GoodsTagType(in.ReadByte());
  goods.tagText = in.ReadString();
  if (layout & kTagTitle) goods.tagTitle = in.ReadString();
  if (layout & kBackground) goods.backGroundType = in.ReadByte();
  // Without `kBackground`, the type keeps its default of 0, and the product has no background.
  goods.isBackground = goods.backGroundType != 0;
  goods.order = in.ReadInt32();
  goods.eventType = GoodsEventType(in.ReadByte());
  int endSaleTime;
  in.Into(goods.limitCount, endSaleTime, goods.limitNowCount);
  // The line above reads the time before the count. If the packet has a limit of 5, a count of 2
  // and then 3600 seconds, `endSaleTime` is 2 and `limitNowCount` is 3600 until they are swapped.
  // This must happen before the timer starts.
  if (layout & kNowCountFirst) std::swap(endSaleTime, goods.limitNowCount);
  goods.expireTimer.Active(endSaleTime);
  if (layout & kState) goods.goodsState = GoodsState(in.ReadByte());
  if (layout & kPurchase) goods.isPurchase = in.ReadBoolean();
  if (layout & kDateAndClubLevel) {
    goods.isShowDate = in.ReadBoolean();
    goods.clubLevel = in.ReadByte();
  }
  if (layout & kNotice) goods.isNotice = in.ReadBoolean();
  return record;
}

GoodsList ReadGoodsList(PacketRead& in, int layout) {
  return in.ReadList([&] { return ReadGoods(in, layout); });
}

// Sorts once at the end, because `AddGoods` appends. Goods whose item isn't in `ItemTBL` are left
// out unless `needsKnownItem` is false.
void Stock(const GoodsList& list, bool needsKnownItem = true) {
  for (const auto& goods : list) {
    if (!needsKnownItem || ItemTBL::Find(goods->itemUID)) GoodsManager::Inst().AddGoods(goods);
  }
  GoodsManager::Inst().SortGoods();
}

// Removes a category's goods if the request for them went out. After a failed request no answer
// would bring them back, so the old goods stay. The request is an argument and has thus been made
// before this body runs.
Result Dropping(GoodsCategory category, Result sent) {
  if (sent.isOK()) GoodsManager::Inst().RemoveGoods(category);
  return sent;
}

}  // namespace

Result OnSend_R_SHOP_LIST(GoodsCategory category) {
  Result sent = Dropping(category, Request(R_SHOP_LIST, uint8_t(category)));
  // Today's players go together with the Hot goods: both their product and the list of the players
  // themselves.
  if (sent.isOK() && category == GoodsCategory::Hot) {
    GoodsManager::Inst().RemoveGoods(GoodsCategory::TodayPlayer);
    GoodsManager::Inst().todayPlayerList.clear();
  }
  return sent;
}

Result OnRecv_A_SHOP_LIST(PacketRead& in) {
  Answered(R_SHOP_LIST);
  int mileageSeconds = in.ReadInt32();
  GoodsList list = ReadGoodsList(in, kMainLayout);

  GoodsManager::Inst().mileageRemainTime.Active(mileageSeconds);
  Stock(list);
  for (const auto& goods : list) {
    // A free product whose timer still runs can't be claimed yet; only these are passed to
    // `LocalPush`.
    if (goods->IsFree() && !goods->expireTimer.isExpire()) Brackwood::Wrapper::LocalPush::SendGoods(*goods);
  }
  return Result::OK;
}

Result OnSend_R_SHOP_MONTHLY_LIST() { return Dropping(GoodsCategory::Monthly, Request(R_SHOP_MONTHLY_LIST)); }

Result OnRecv_A_SHOP_MONTHLY_LIST(PacketRead& in) {
  Answered(R_SHOP_MONTHLY_LIST);
  GoodsList list = ReadGoodsList(in, kPassLayout);
  Stock(list);
  // A monthly pass that can't be bought but still has time left is one that the user has. The login doesn't name these.
  for (const auto& goods : list) {
    if (!goods->isPurchase && !goods->expireTimer.isExpire())
      UserBase::Inst().SetMonthlyData(goods->chargeTag, TruncToInt(goods->expireTimer.remainTime().totalSeconds()));
  }
  return Result::OK;
}

Result OnSend_R_SHOP_BIGSALE_LIST(uint8_t category) {
  return Dropping(GoodsCategory::BigSale, Request(R_SHOP_BIGSALE_LIST, category));
}

Result OnRecv_A_SHOP_BIGSALE_LIST(PacketRead& in, int& goodsCnt) {
  Answered(R_SHOP_BIGSALE_LIST);
  GoodsList list = ReadGoodsList(in, kBigSaleLayout);
  goodsCnt = Count(list);
  Stock(list);
  return Result::OK;
}

Result OnSend_R_SHOP_PREMIUM_BUFF_LIST() {
  return Dropping(GoodsCategory::PremiumService, Request(R_SHOP_PREMIUM_BUFF_LIST));
}

Result OnRecv_A_SHOP_PREMIUM_BUFF_LIST(PacketRead& in, int& goodsCnt) {
  Answered(R_SHOP_PREMIUM_BUFF_LIST);
  GoodsList list = ReadGoodsList(in, kPassLayout);
  goodsCnt = Count(list);
  // Unlike the other lists, this one is stocked even where `ItemTBL` doesn't know the item.
  Stock(list, false);
  return Result::OK;
}

Result OnSend_R_SHOP_COMEBACK_LIST() { return Dropping(GoodsCategory::ComebackPakage, Request(R_SHOP_COMEBACK_LIST)); }

Result OnRecv_A_SHOP_COMEBACK_LIST(PacketRead& in) {
  // Even a refusal contains the product.
  Result result = Answer(R_SHOP_COMEBACK_LIST, in);
  Stock({ReadGoods(in, kComebackLayout)});
  return result;
}

Result OnSend_R_SHOP_SPECIAL_LIST() { return Request(R_SHOP_SPECIAL_LIST, uint8_t(GoodsCategory::Special)); }

Result OnRecv_A_SHOP_SPECIAL_LIST(PacketRead& in) {
  Answered(R_SHOP_SPECIAL_LIST);
  // This number isn't used, but it has to be read, or the list would start at the wrong place.
  in.ReadInt32();
  GoodsList list = ReadGoodsList(in, kSpecialLayout);
  // The request left the old goods in place, so they are removed here. `AddGoods` replaces only
  // products with the same id, and those that the server no longer sends would otherwise remain.
  GoodsManager::Inst().RemoveGoods(GoodsCategory::Special);
  Stock(list);
  return Result::OK;
}

Result OnSend_R_SHOP_EVENT() { return Request(R_SHOP_EVENT); }

Result OnRecv_A_SHOP_EVENT(PacketRead& in) {
  if (Result result = Answer(R_SHOP_EVENT, in); !result.isOK()) return result;
  // The braces guarantee that the category byte is read before the marks; function arguments would
  // have no fixed order.
  auto tabs =
      in.ReadList([&] { return GoodsEventInfo{in.ReadByte(), ReadArray<uint8_t, ToInt(EventTagType::MAX)>(in)}; });
  // Happens only after the answer was accepted and read, so a refusal keeps the old marks. Tabs
  // that the new answer doesn't name lose theirs.
  GoodsManager::Inst().ResetGoodsEventInfo();
  for (const GoodsEventInfo& tab : tabs) GoodsManager::Inst().AddGoodsEventInfo(tab);
  return Result::OK;
}

Result OnSend_N_SHOP_CHAIN_LIST() {
  return Dropping(GoodsCategory::Chain, RequestWith({.waiting = false}, N_SHOP_CHAIN_LIST));
}

Result OnRecv_E_SHOP_CHAIN_LIST(PacketRead& in) {
  // Comes before the result is checked, so that a refusal releases the request as well.
  Packet::Unlock(N_SHOP_CHAIN_LIST);
  if (Result result(in.ReadByte()); !result.isOK()) return result;
  int purchaseCount = in.ReadByte();
  int remainSecond = in.ReadInt32();
  GoodsList list = ReadGoodsList(in, kComebackLayout);
  if (list.empty()) return Result::Missing;

  Stock(list);
  GoodsManager::Inst().InitChainGoods(purchaseCount, remainSecond);
  // With five packages in the chain, a count of 4 gives `OK` and leaves the fifth to buy; a count
  // of 5 gives `kChainAllPurchased`. The goods and the progress are stored in both cases.
  return purchaseCount >= Count(list) ? kChainAllPurchased : Result::OK;
}

Result OnSend_R_SHOP_MISSION_LIST() { return Request(R_SHOP_MISSION_LIST); }

Result OnRecv_A_SHOP_MISSION_LIST(PacketRead& in) {
  Answered(R_SHOP_MISSION_LIST);
  GoodsList list = ReadGoodsList(in, kMissionLayout);
  auto purchases = in.ReadList([&] {
    PackagePurchaseData purchase;
    in.Into(purchase.nMissionProductUID, purchase.nCurrentAchievementCount, purchase.btCurrentRecvCount);
    purchase.expireTime.Active(in.ReadInt32());
    // The packet has no such flag: being in this list means that the package was bought.
    purchase.isPurchased = true;
    return purchase;
  });

  MissionPackageManager& packages = MissionPackageManager::Inst();
  for (const auto& goods : list) packages.AddGoodsData(goods);
  // The purchases are replaced as a whole, so that one missing from the answer doesn't stay marked
  // as bought.
  packages.ClearPurchaseData();
  for (const PackagePurchaseData& purchase : purchases) packages.AddPurchaseData(purchase);
  return Result::OK;
}

Result OnSend_R_SHOP_USER_PACKAGE_LIST() { return Request(R_SHOP_USER_PACKAGE_LIST); }

Result OnRecv_A_SHOP_USER_PACKAGE_LIST(PacketRead& in, std::vector<UserPackage::UserPackageSetInfo>& lstData) {
  Answered(R_SHOP_USER_PACKAGE_LIST);
  lstData = in.ReadList([&] {
    UserPackage::UserPackageSetInfo set;
    in.Into(set.nPackageUID, set.nTagUID, set.nShopUID, set.nChargeID, set.nShopEventType, set.nShopLimiteCount,
            set.nShopEndSale, set.IsShowDate, set.nShopLimiteNowCount);
    set.expireTimer.Active(set.nShopEndSale);
    // The packet gives no count here. The loop reads as many pairs as `ItemList` has elements, and
    // that size must match the packet or the prices below are read wrongly.
    for (auto& item : set.ItemList) in.Into(item.nItemID, item.nItemCount);
    in.Into(set.nSaleCount, set.nSalePrice, set.nRealPrice, set.nBonusItemUID, set.nBonusICount, set.nBonusMileage);
    return set;
  });
  return Result::OK;
}

}  // namespace Net::GProtocol

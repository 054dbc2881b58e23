#include "economy/shop/GoodsManager.h"

#include "platform/store/IIAP.h"
#include "shell/push/LocalPush.h"
#include "user/results/ItemResults.h"

void GoodsManager::Destroy() {
  goodsList.clear();
  todayPlayerList.clear();
  goodsEventList.Clear();
}

void GoodsManager::AddGoods(Ptr<GoodsData> data) {
  RemoveGoods(data->goodsID);
  goodsList.push_back(std::move(data));
}

void GoodsManager::RemoveGoods(int goodsID) { std::erase(goodsList, GetGoodsData(goodsID)); }

void GoodsManager::RemoveGoods(GoodsCategory category) {
  std::erase_if(goodsList, [&](const auto& goods) { return goods->category == category; });
}

void GoodsManager::SortGoods() {
  Sort(goodsList, [](const auto& a, const auto& b) { return Compare(a->order, b->order); });
}

Ptr<GoodsData> GoodsManager::GetGoodsData(int goodsID) const {
  auto* found = FindIf(goodsList, [&](const auto& goods) { return goods->goodsID == goodsID; });
  return found ? *found : nullptr;
}

std::vector<Ptr<GoodsData>> GoodsManager::GetGoodsList(GoodsCategory category) const {
  std::vector<Ptr<GoodsData>> list;
  std::ranges::copy_if(goodsList, std::back_inserter(list),
                       [&](const auto& goods) { return goods->category == category; });
  return list;
}

bool GoodsManager::IsIncludeADItem(GoodsCategory category) const {
  return std::ranges::any_of(GetGoodsList(category),
                             [](const auto& goods) { return goods->eventType == GoodsEventType::Free_AD; });
}

void GoodsManager::Adjust_EventGoodsState(GoodsData& goods, const Net::GoodsBuyData* buyData) {
  using enum GoodsEventType;
  bool isBelowLimit = goods.limitNowCount < goods.limitCount;
  if ((goods.eventType == TotalCount || goods.eventType == PersonalCount) && isBelowLimit) {
    ++goods.limitNowCount;
    ++goods.limitNowCount2;
  }

  if (!(goods.IsFree() || goods.eventType == Free_AD) || !goods.expireTimer.isExpire()) return;
  if (buyData) goods.expireTimer.Active(buyData->expireTime);
  if (!goods.IsFree()) return;
  if (isBelowLimit) ++goods.limitNowCount;
  if (!goods.expireTimer.isExpire()) Brackwood::Wrapper::LocalPush::SendGoods(goods);
}

void GoodsManager::Adjust_EventGoodsState(int goodsID, const Net::GoodsBuyData* buyData) {
  if (Ptr<GoodsData> goods = GetGoodsData(goodsID)) Adjust_EventGoodsState(*goods, buyData);
}

bool GoodsManager::Purchase(const std::string& pid) {
  if (appIAP) appIAP->Purchase(pid, nullptr);
  return bool(appIAP);
}

void GoodsManager::AddTodayPlayerInfo(TodayPlayerInfo info) {
  TodayPlayerInfo* old = FindIf(todayPlayerList, [&](const auto& offer) { return offer.slotIndex == info.slotIndex; });
  (old ? *old : todayPlayerList.emplace_back()) = std::move(info);
}

void GoodsManager::InitChainGoods(int purchaseCount, int remainSecond) {
  chainGoods.purchaseCount = purchaseCount;
  chainGoods.expireTimer.Active(remainSecond);
}

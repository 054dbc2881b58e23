/*
 * Keeps the goods of all categories in one list and connects the shop to the device's store. Lists
 * by category are new vectors that share their products with the main list, so a change to a
 * product shows in both. After a purchase, `Adjust_EventGoodsState` updates counts and timers in
 * place. Store prices arrive by callback: `ShopOpen` queues the screens that wait, and
 * `OnShopOpen` answers them together. `InitIAP` must have provided a store first; without one,
 * opening fails at once.
 */
#include "economy/shop/GoodsManager.h"

#include "app/frame/AccountManagers.h"
#include "app/helpers/Lists.h"
#include "economy/items/ItemResults.h"
#include "economy/shop/LocalPush.h"
#include "economy/shop/tables/RuleFutureTBL.h"
#include "platform/store/IIAP.h"
#include "ui/screens/WaitingUI.h"

ACCOUNT(GoodsManager)

void GoodsManager::Destroy() {
  goodsList.clear();
  todayPlayerList.clear();
  goodsEventList.Clear();
}

void GoodsManager::AddGoods(Ptr<GoodsData> data) {
  // Keeps ids unique, which `GetGoodsData` relies on: it returns the first match.
  RemoveGoods(data->goodsID);
  goodsList.push_back(std::move(data));
}

// For an unknown id the lookup gives an empty pointer. `AddGoods` never stores one, so nothing is
// erased.
void GoodsManager::RemoveGoods(int goodsID) { std::erase(goodsList, GetGoodsData(goodsID)); }

void GoodsManager::RemoveGoods(GoodsCategory category) {
  std::erase_if(goodsList, [&](const auto& goods) { return goods->category == category; });
}

void GoodsManager::SortGoods() {
  Sort(goodsList, [](const auto& a, const auto& b) { return Compare(a->order, b->order); });
}

Ptr<GoodsData> GoodsManager::GetGoodsData(int goodsID) const {
  return FirstOrEmpty(goodsList, [&](const auto& goods) { return goods->goodsID == goodsID; });
}

std::vector<Ptr<GoodsData>> GoodsManager::GetGoodsList(GoodsCategory category) const {
  return Those(goodsList, [&](const auto& goods) { return goods->category == category; });
}

bool GoodsManager::IsIncludeADItem(GoodsCategory category) const {
  return std::ranges::any_of(GetGoodsList(category),
                             [](const auto& goods) { return goods->eventType == GoodsEventType::Free_AD; });
}

void GoodsManager::Adjust_EventGoodsState(GoodsData& goods, const Net::GoodsBuyData* buyData) {
  if (goods.isCounted() && goods.isBelowLimit()) {
    ++goods.limitNowCount;
    ++goods.limitNowCount2;
  }
  // `PayBack` grants a bonus after every few purchases, so each purchase counts.
  if (goods.eventType == GoodsEventType::PayBack) ++goods.limitNowCount;
  if (goods.IsAgent()) DismissAgent(goods);

  // The rest concerns products with a wait that is over. A free one with a limit of 3 and a count
  // of 1 gets a new wait from `buyData`, and its count becomes 2. Without `buyData` the use still
  // counts, but the timer stays expired and nothing goes to `LocalPush`.
  if (!goods.hasCoolDown() || !goods.expireTimer.isExpire()) return;
  if (buyData) goods.expireTimer.Active(buyData->expireTime);
  if (!goods.IsFree()) return;
  if (goods.isBelowLimit()) ++goods.limitNowCount;
  if (!goods.expireTimer.isExpire()) Brackwood::Wrapper::LocalPush::SendGoods(goods);
}

void GoodsManager::Adjust_EventGoodsState(int goodsID, const Net::GoodsBuyData* buyData) {
  if (Ptr<GoodsData> goods = GetGoodsData(goodsID)) Adjust_EventGoodsState(*goods, buyData);
}

void GoodsManager::DismissAgent(GoodsData& goods) {
  const RuleFutureData* rule = RuleFutureTBL::GetData(goods.itemUID);
  // Without a rule the length of the wait is unknown, so the agent's state is left alone, too.
  if (!rule) return;
  goods.goodsState = GoodsState::CoolTime;
  goods.expireTimer.Active(TimeSpan::FromMinutes(rule->nStartMinute));
}

void GoodsManager::InitIAP(Ptr<Brackwood::IAP::IIAP> iap) {
  // Screens may still wait for the former store, which will never answer them. Tell them that the shop can't open.
  OnShopOpen(Brackwood::Result({Sdk::ErrorCode::Canceled}));
  appIAP = std::move(iap);
}

bool GoodsManager::IsInitializedIAP() const { return appIAP && appIAP->IsInitializedIAP(); }

void GoodsManager::SetUpStore() {
  if (!appIAP) return;
  // `Remain` is called only on an initialized store: at once if it is ready, otherwise from the
  // callback after a success.
  if (appIAP->IsInitializedIAP()) return appIAP->Remain(nullptr);
  appIAP->Initialize([this](const Brackwood::Result& result) {
    if (!result.IsSuccess()) return;
    appIAP->SetInitialiedIAP(true);
    appIAP->Remain(nullptr);
  });
}

void GoodsManager::ShopOpen(Callback<> onOpen, Callback<> onFail) {
  if (!appIAP) return onFail();
  // Queued before the prices are requested, so that the entry is found even if the store answers
  // immediately.
  openings_.push_back({std::move(onOpen), std::move(onFail)});
  WaitingUI::Active(true);
  appIAP->GetProducts([this](const Brackwood::Result& result, const auto&) { OnShopOpen(result); });
}

void GoodsManager::OnShopOpen(const Brackwood::Result& result) {
  // The queue is emptied before the callbacks run, so one of them may call `ShopOpen` again
  // without changing the vector being walked. The first answer serves all who wait; a later one
  // finds nothing left to do.
  for (const Opening& opening : std::exchange(openings_, {})) {
    // Each opening switched the sign on once, so each switches it off once, after a failure as
    // well.
    WaitingUI::Active(false);
    result.IsSuccess() ? opening.onOpen() : opening.onFail();
  }
}

const Brackwood::IAP::Product* GoodsManager::ProductInfo(std::string_view pid) const {
  return appIAP ? appIAP->ProductInfo(pid) : nullptr;
}

bool GoodsManager::Purchase(const std::string& pid) {
  if (appIAP) appIAP->Purchase(pid, nullptr);
  return bool(appIAP);
}

const TodayPlayerInfo* GoodsManager::GetTodayPlayerInfoByPlayerID(int playerID) const {
  return FindIf(todayPlayerList, [&](const auto& offer) { return offer.playerID == playerID; });
}

const TodayPlayerInfo* GoodsManager::GetTodayPlayerInfoBySlotIdx(int slotIndex) const {
  return FindIf(todayPlayerList, [&](const auto& offer) { return offer.slotIndex == slotIndex; });
}

void GoodsManager::AddTodayPlayerInfo(TodayPlayerInfo info) {
  // A slot holds one player. With slots 0 and 1 taken, a player for slot 1 overwrites the old
  // entry, and one for slot 2 is appended.
  TodayPlayerInfo* old = FindIf(todayPlayerList, [&](const auto& offer) { return offer.slotIndex == info.slotIndex; });
  (old ? *old : todayPlayerList.emplace_back()) = std::move(info);
}

void GoodsManager::InitChainGoods(int purchaseCount, int remainSecond) {
  chainGoods.purchaseCount = purchaseCount;
  chainGoods.expireTimer.Active(remainSecond);
}

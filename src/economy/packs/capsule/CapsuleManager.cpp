/*
 * Holds the state that the capsule screens read: stock, coins, prices and winners. The setting for
 * skipping the animation is the one value that it saves in the preferences.
 */
#include "economy/packs/capsule/CapsuleManager.h"

#include "app/frame/AccountManagers.h"
#include "economy/packs/capsule/CapsuleTables.h"
#include "engine/services/Preferences.h"
#include "user/UserBase.h"
#include "user/items/ItemManager.h"

namespace Capsule {

ACCOUNT(CapsuleManager)

static constexpr const char* kSkip = "CapsuleSkip";

void CapsuleManager::RegLoad() { capsuleSkip = Preferences::GetInt(kSkip) > 0; }

void CapsuleManager::SetCapsuleSkip(bool isActive) {
  capsuleSkip = isActive;
  // Saved as 1 or 0, which fits the test for more than 0 in RegLoad.
  Preferences::SetInt(kSkip, isActive);
}

void CapsuleManager::UpdateRemainQts(const std::array<int, CAPSULE_MAX>& remainQts) {
  // The counts are indexed by prize type, not by place in `lstData`, so the prizes may stand in
  // any order.
  for (CapsuleData& data : lstData) data.remainQt = AtOrEmpty(remainQts, data.type);
}

void CapsuleManager::SetRemainCoin(int coin) {
  remainCoin = coin;
  // Without a stack of coins in the inventory, only `remainCoin` changes.
  if (Ptr<ItemData> stack = ItemManager::Inst().GetItemByEffCategory(ITEM_EFFECT_CATEGORY::CapsuleCoin))
    ItemManager::Inst().ChangeItemCount(stack->nUniqueID, coin);
}

void CapsuleManager::AddRanking(const UserBase& user) {
  lstRanking.push_back({.teamName = user.TeamName, .country = uint8_t(user.nNation)});
}

int CapsuleManager::remainTotalQts() const {
  int sum = 0;
  for (const CapsuleData& data : lstData) sum += data.remainQt;
  return sum;
}

// An event price of 0 counts as a price, so the draw costs nothing; only a value below 0 falls
// back to the table.
int CapsuleManager::CostCoin() const { return eventCoin >= 0 ? eventCoin : CapsuleDefineTBL::costCoin(); }
int CapsuleManager::CostCash() const { return eventCash >= 0 ? eventCash : CapsuleDefineTBL::costCash(); }

}  // namespace Capsule

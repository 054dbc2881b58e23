/*
 * Looks up and removes the announced sales by type. Expired ones stay in the list until removed,
 * so a lookup has to skip them.
 */
#include "social/events/BannerManager.h"

void BannerManager::Clear() {
  dataList.clear();
  dataList3.clear();
  directBannerList.clear();
}

Ptr<BannerSpacialData> BannerManager::GetSpacialBannerData(BannerSpacialData::E_BANNER_TYPE type) const {
  auto* found =
      FindIf(dataList3, [&](const auto& banner) { return banner->type == type && !banner->expireTimer.isExpire(); });
  return found ? *found : nullptr;
}

void BannerManager::ClearSpacialBanner(BannerSpacialData::E_BANNER_TYPE t) {
  // Expiry isn't checked here, unlike in the lookup above.
  auto first = std::ranges::find(dataList3, t, [](const auto& banner) { return banner->type; });
  if (first != dataList3.end()) dataList3.erase(first);
}

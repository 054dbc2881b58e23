#pragma once

#include "economy/shop/ShopOffers.h"

/// The special offers that the user has unlocked by achieving something in play, and has not dismissed.
class ConditionalManager : public Singleton<ConditionalManager> {
 public:
  void Initialize() { Clear(); }
  void Clear() { goodsList.clear(); }
  void AddData(const ConditionalShopData& data) { goodsList.push_back(data); }
  /// The offer to show next; null if there is none.
  const ConditionalShopData* First() const {
    auto first = std::ranges::min_element(goodsList, {}, &ConditionalShopData::orderNo);
    return first == goodsList.end() ? nullptr : &*first;
  }
  void Remove(int conditionalShopUID) {
    std::erase_if(goodsList, [=](const auto& offer) { return offer.conditionalShopUID == conditionalShopUID; });
  }

  std::vector<ConditionalShopData> goodsList;
};

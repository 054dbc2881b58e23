#pragma once

#include "economy/shop/ShopOffers.h"

/// The offers that the user has earned and not yet dismissed.
// Partial: only what the login, the main menu and the card screens need.
class ConditionalManager : public Singleton<ConditionalManager> {
 public:
  void Initialize() { Clear(); }
  void Clear() { goodsList.clear(); }
  void AddData(const ConditionalShopData& data) { goodsList.push_back(data); }

  std::vector<ConditionalShopData> goodsList;
};

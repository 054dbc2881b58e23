#pragma once

#include "app/helpers/ExpireTimer.h"

namespace Net {
struct ExchangeInfo;
}

/// One offer of the item exchange, and whether the user can take it.
struct ItemExchangeData {
  NESTED_ENUM(Type, int, tbl, Evnet)
  NESTED_ENUM(State, int, Enable, Disable, Complete)

  /// Checks the limit, and the materials against the user's items.
  void Refresh();

  Type type = Type::tbl;
  State state = State::Enable;
  int ExchangeUID = 0;
  uint8_t itemfilter = 1;
  int CurrentCount = 0;
  ExpireTimer RemainTime{};
  int RewardItem = 0;
  /// 0 for no limit.
  int ExchangeMax = 0;
  int Cost = 0;
  /// For each material: its item id (0 for none), the count needed and the user's stack of it.
  std::array<int, 4> MaterialUID{}, MaterailCount{}, InvenID{};
};

/// The offers of the item exchange: those of the table and those of running events.
// Partial: only what the login, the main menu and the card screens need.
class ItemExchangeManager : public Singleton<ItemExchangeManager> {
 public:
  /// Replaces all offers.
  void Apply(const Net::ExchangeInfo& info);
  void RefreshAll();
  bool IsEnableExchangeItem() const;

  Map<int, ItemExchangeData> datalist;
};

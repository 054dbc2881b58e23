#pragma once

#include "app/tables/Table.h"

GAME_ENUM(BuffItemEffectType, int, Buff_Power, Buff_Combo_Add, Buff_Combo_Shield, Buff_Time, e_MAX)

/// A buff that can be bought for one game.
struct HomerunBuffItemData {
  /// A `BuffItemEffectType`.
  int buffID = 0;
  int buffNameStringID = 0;
  std::string buffIcon;
  int buffMoney = 0, buffCash = 0;
  /// Depends on the kind of buff: the added power, the combo (home runs in a row) to start with, how many pitches
  /// without a home run leave the combo unbroken, or the added seconds.
  int buffEffect = 0;
  int buffToolTipStringID = 0;
};

class HomerunBuffItemTBL : public KeyedTable<HomerunBuffItemTBL, HomerunBuffItemData, &HomerunBuffItemData::buffID> {
 public:
  static const HomerunBuffItemData* GetData(int uID);

 private:
  HomerunBuffItemData ReadRow(const Row& row) override;
};

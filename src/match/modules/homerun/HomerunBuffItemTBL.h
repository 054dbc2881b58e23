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
  /// `Buff_Power` adds this much power, and `Buff_Time` this many seconds. With `Buff_Combo_Add`, the combo (home runs
  /// in a row) begins at this number. With `Buff_Combo_Shield`, it survives this many pitches without a home run.
  int buffEffect = 0;
  int buffToolTipStringID = 0;
};

class HomerunBuffItemTBL : public KeyedTable<HomerunBuffItemTBL, HomerunBuffItemData, &HomerunBuffItemData::buffID> {
 public:
  static const HomerunBuffItemData* GetData(int uID);

 private:
  HomerunBuffItemData ReadRow(const Row& row) override;
};

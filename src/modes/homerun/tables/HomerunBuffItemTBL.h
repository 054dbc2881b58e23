#pragma once

GAME_ENUM(BuffItemEffectType, int, Buff_Power, Buff_Combo_Add, Buff_Combo_Shield, Buff_Time)

/// A buff that can be bought for one game.
// Partial: the row without its table.
struct HomerunBuffItemData {
  /// A `BuffItemEffectType`.
  int buffID = 0;
  int buffNameStringID = 0;
  std::string buffIcon;
  int buffMoney = 0, buffCash = 0, buffEffect = 0, buffToolTipStringID = 0;
};

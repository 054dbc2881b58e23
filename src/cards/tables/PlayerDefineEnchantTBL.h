#pragma once

#include "app/tables/Table.h"

struct PlayerDefineEnchantData {
  int uID = 0, enchant_min = 0, enchant_max = 0;
  std::string enchantBorder_L, effectEnchantBorder_L, enchantBorder_S, effectEnchantBorder_S;
  std::string enchantIcon_L, effectEnchantIcon_L, enchantIcon_S, effectEnchantIcon_S;
};

/// The border and icon of each range of enchant levels, for large and small cards.
class PlayerDefineEnchantTBL : public ListTable<PlayerDefineEnchantTBL, PlayerDefineEnchantData> {
 public:
  static const PlayerDefineEnchantData* GetData(int enchant);

 private:
  PlayerDefineEnchantData ReadRow(const Row& row) override;
};

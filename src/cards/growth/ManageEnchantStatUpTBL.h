/*
 * Stores the enchant gains, one row for a card kind and level, with separate values for batters,
 * pitches and pitchers.
 */
#pragma once

#include "app/tables/Table.h"
#include "cards/PlayerPitchStat.h"

struct EnchantStatUpData {
  int playerKind = 0;
  uint8_t enchantValue = 0;
  std::array<int, 7> statEnchantBatter{};
  PitchSlots statEnchatPitch{};
  std::array<int, 3> statEnchantPitcher{};
};

/// What each enchant level adds to a card of each kind.
class ManageEnchantStatUpTBL : public ListTable<ManageEnchantStatUpTBL, EnchantStatUpData> {
 public:
  static const EnchantStatUpData* GetData(int playerKind, int enchantValue);

  std::string ToString() const override { return Format("{0}({1})", name(), rowsOfKind_.size()); }
  void Destroy() override;

 private:
  EnchantStatUpData ReadRow(const Row& row) override;
  void Add(EnchantStatUpData&& data) override;

  // Positions in Rows() by card kind. Being indices and not pointers, they stay right when the
  // list grows, but they must be cleared together with the rows.
  Map<int, std::vector<size_t>> rowsOfKind_;
};

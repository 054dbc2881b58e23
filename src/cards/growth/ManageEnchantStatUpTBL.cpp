/*
 * Loads the enchant gains and finds them by card kind and level. Add notes the position of each
 * row under its kind, so GetData searches the rows of one kind only.
 */
#include "cards/growth/ManageEnchantStatUpTBL.h"

TABLE(ManageEnchantStatUpTBL)

EnchantStatUpData ManageEnchantStatUpTBL::ReadRow(const Row& row) {
  EnchantStatUpData data{row.Int(0), row.Byte(1), row.Ints<7>(2), {}, row.Ints<3>(41)};
  // Each pitch slot takes four columns from 9 on: slot 0 reads 9 to 12, slot 1 reads 13 to 16.
  for (int slot = 0; slot < kPitchSlotCount; ++slot) data.statEnchatPitch[slot].pitchStat = row.Ints<4>(9 + 4 * slot);
  return data;
}

void ManageEnchantStatUpTBL::Add(EnchantStatUpData&& data) {
  // This must come before the row is added: the size is then the new row's own index, and data
  // hasn't been moved from yet.
  rowsOfKind_[data.playerKind].push_back(Rows().size());
  ListTable::Add(std::move(data));
}

void ManageEnchantStatUpTBL::Destroy() {
  ListTable::Destroy();
  rowsOfKind_.Clear();
}

const EnchantStatUpData* ManageEnchantStatUpTBL::GetData(int playerKind, int enchantValue) {
  const auto* rows = Inst().rowsOfKind_.Find(playerKind);
  if (!rows) return nullptr;
  const size_t* found = FindIf(*rows, [&](size_t row) { return Rows()[row].enchantValue == enchantValue; });
  return found ? &Rows()[*found] : nullptr;
}

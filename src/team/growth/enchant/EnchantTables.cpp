/*
 * Reads the rows of the four enchant tables by column position, so each ReadRow must keep to its
 * table's column order.
 */
#include "team/growth/enchant/EnchantTables.h"

#include "app/tables/MissingRow.h"

TABLE(ManageEnchantPerTBL)
TABLE(ManageEnchantEqualPlayerTBL)
TABLE(ManageEnchantRestoreTBL)
TABLE(ManageEnchantTrainerTBL)

EnchantPerData ManageEnchantPerTBL::ReadRow(const Row& row) { return {row.Byte(0), row.Int(1), row.Int(2)}; }

EnchantEqualPlayerData ManageEnchantEqualPlayerTBL::ReadRow(const Row& row) { return {row.Byte(0), row.Int(1)}; }

EnchantRestoreData ManageEnchantRestoreTBL::ReadRow(const Row& row) { return {row.Long(0), row.Long(1), row.Int(2)}; }

const EnchantRestoreData* ManageEnchantRestoreTBL::GetData(int64_t auctionPrice) {
  // Both ends of the range count, so a price equal to maxPrice still matches that row.
  return OrLogMissing<ManageEnchantRestoreTBL>(
      FindRow([&](const auto& row) { return row.minPrice <= auctionPrice && auctionPrice <= row.maxPrice; }),
      "auctionPrice({0})", auctionPrice);
}

// The key is the grade in the second column, not the item id in the first.
EnchantTrainerData ManageEnchantTrainerTBL::ReadRow(const Row& row) { return {row.Int(0), row.Byte(1), row.Int(2)}; }

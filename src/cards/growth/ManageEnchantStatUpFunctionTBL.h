/*
 * Keys the rows by card kind and not by their index column, so a caller passes a card's kind and
 * gets its row, or null if the kind has none.
 */
#pragma once

#include "app/tables/Table.h"

struct ManageEnchantStatUpFunctionData {
  int index = 0, kind = 0, addStat = 0;
};

/// The card kinds that gain more from enchanting than others.
class ManageEnchantStatUpFunctionTBL
    : public KeyedTable<ManageEnchantStatUpFunctionTBL, ManageEnchantStatUpFunctionData,
                        &ManageEnchantStatUpFunctionData::kind> {
 public:
  static const ManageEnchantStatUpFunctionData* GetKindData(int kind) { return Find(kind); }
  static bool IsContainsKind(int kind) { return Find(kind); }

 private:
  ManageEnchantStatUpFunctionData ReadRow(const Row& row) override;
};

#pragma once

#include "app/tables/Table.h"

struct ManagePotentialFunctionData {
  int type = 0, kind = 0;
};

/// The grade of a card's potential is random. For the card kinds in this table it is at least
/// `ManagePotentialGradeTBL::GetSpecialDefaultGrade`.
class ManagePotentialFunctionTBL
    : public KeyedTable<ManagePotentialFunctionTBL, ManagePotentialFunctionData, &ManagePotentialFunctionData::kind> {
 public:
  static const ManagePotentialFunctionData* GetKindData(int kind) { return Find(kind); }
  static bool IsContainsKind(int kind) { return Find(kind); }

 private:
  ManagePotentialFunctionData ReadRow(const Row& row) override;
};

#pragma once

#include "app/tables/Table.h"
#include "cards/PlayerEnums.h"

struct PotentialExpansionData {
  PlayerAddStat statKind = PlayerAddStat::Max;
  int potentialGrade = 0, ableCount = 0, sumPotential = 0, needItemID = 0, needItemCount = 0;
};

/// The extra potential slots that a stat may open, by its open steps.
class ManagePotentialExpansionTBL : public ListTable<ManagePotentialExpansionTBL, PotentialExpansionData> {
 public:
  static const PotentialExpansionData* GetData(PlayerAddStat statKind, int openNum);

 private:
  PotentialExpansionData ReadRow(const Row& row) override;
};

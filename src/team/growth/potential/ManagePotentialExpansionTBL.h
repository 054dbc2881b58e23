#pragma once

#include "app/tables/Table.h"
#include "cards/PlayerEnums.h"

struct PotentialExpansionData {
  PlayerAddStat statKind = PlayerAddStat::Max;
  int potentialGrade = 0, ableCount = 0, sumPotential = 0, needItemID = 0, needItemCount = 0;
};

/// In each stat of an awakened card, some steps of potential are open to be grown. This is how many more can be opened
/// for tickets (extra slots), by the number of open ones, and what they cost.
class ManagePotentialExpansionTBL : public ListTable<ManagePotentialExpansionTBL, PotentialExpansionData> {
 public:
  static const PotentialExpansionData* GetData(PlayerAddStat statKind, int openNum);

 private:
  PotentialExpansionData ReadRow(const Row& row) override;
};

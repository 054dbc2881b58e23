#pragma once

#include "app/tables/Table.h"
#include "cards/PlayerEnums.h"

struct PotentialExpansionData {
  PlayerAddStat statKind = PlayerAddStat::Max;
  int potentialGrade = 0, ableCount = 0, sumPotential = 0, needItemID = 0, needItemCount = 0;
};

/// How many extra steps of potential the user can open in a stat of an awakened card, and how many tickets each costs.
/// This depends on how many steps are open without them (`potentialGrade`).
class ManagePotentialExpansionTBL : public ListTable<ManagePotentialExpansionTBL, PotentialExpansionData> {
 public:
  static const PotentialExpansionData* GetData(PlayerAddStat statKind, int openNum);

 private:
  PotentialExpansionData ReadRow(const Row& row) override;
};

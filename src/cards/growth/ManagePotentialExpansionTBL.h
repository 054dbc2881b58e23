#pragma once

#include "app/tables/Table.h"
#include "cards/PlayerEnums.h"

struct PotentialExpansionData {
  PlayerAddStat statKind = PlayerAddStat::Max;
  int potentialGrade = 0, ableCount = 0, sumPotential = 0, needItemID = 0, needItemCount = 0;
};

/// Tickets open extra steps of potential in a stat of an awakened card. This is how many steps, and how many tickets
/// each costs, by the number of ordinary steps that are open (`potentialGrade`).
class ManagePotentialExpansionTBL : public ListTable<ManagePotentialExpansionTBL, PotentialExpansionData> {
 public:
  static const PotentialExpansionData* GetData(PlayerAddStat statKind, int openNum);

 private:
  PotentialExpansionData ReadRow(const Row& row) override;
};

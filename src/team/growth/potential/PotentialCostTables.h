#pragma once

#include "app/tables/Table.h"
#include "cards/PlayerEnums.h"

struct PotentialRefreshData {
  /// 1 in the rows for the one card kind that has prices of its own, 0 in those for all others.
  int cardKind = 0;
  PotentialGrade potentialGrade = PotentialGrade::None;
  int needItemID = 0, needItemCount = 0;
};

/// In each stat of an awakened card, some steps of potential are open to be grown. These are the tickets that it costs
/// to deal the open steps anew among the stats.
class ManagePotentialRefreshTBL : public ListTable<ManagePotentialRefreshTBL, PotentialRefreshData> {
 public:
  /// `cardKind` is the kind of the card, not the column's 0 or 1. Of several rows the last one counts.
  static const PotentialRefreshData* GetData(int cardKind, PotentialGrade grade);

 private:
  PotentialRefreshData ReadRow(const Row& row) override;
};

struct PotentialGradeChangeData {
  int itemTID = 0, itemCount = 0;
};

/// The price of having the grade of a card's potential drawn anew; only the first row counts.
class ManagePotentialGradeChangeTBL : public ListTable<ManagePotentialGradeChangeTBL, PotentialGradeChangeData> {
 public:
  static int GetItemTID() { return AtOrEmpty(Rows(), 0).itemTID; }
  static int GetItemCount() { return AtOrEmpty(Rows(), 0).itemCount; }

 private:
  PotentialGradeChangeData ReadRow(const Row& row) override;
};

struct ManagePotenTrainingOptionData {
  bool isGrade() const { return type == 1; }

  int type = 0, destValue = 0, destNotice = 0, againCount = 0;
};

/// The user can have the grade drawn again and again. These are the grades at which that can end, and the numbers of
/// tries after which it can.
class ManagePotenTrainingOptionTBL : public ListTable<ManagePotenTrainingOptionTBL, ManagePotenTrainingOptionData> {
  ManagePotenTrainingOptionData ReadRow(const Row& row) override;
};

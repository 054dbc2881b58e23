#pragma once

#include "app/tables/Table.h"
#include "cards/PlayerEnums.h"

struct PotentialRefreshData {
  /// 1 for the cards that pay the special price, else 0.
  int cardKind = 0;
  PotentialGrade potentialGrade = PotentialGrade::None;
  int needItemID = 0, needItemCount = 0;
};

/// The tickets that it takes to redistribute a card's open steps.
class ManagePotentialRefreshTBL : public ListTable<ManagePotentialRefreshTBL, PotentialRefreshData> {
 public:
  /// Takes the card's own kind, not the column's 0 or 1; of several rows the last one counts.
  static const PotentialRefreshData* GetData(int cardKind, PotentialGrade grade);

 private:
  PotentialRefreshData ReadRow(const Row& row) override;
};

struct PotentialGradeChangeData {
  int itemTID = 0, itemCount = 0;
};

/// The price of one change of the grade; only the first row counts.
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

/// The goals and the numbers of tries that a repeated change offers.
class ManagePotenTrainingOptionTBL : public ListTable<ManagePotenTrainingOptionTBL, ManagePotenTrainingOptionData> {
  ManagePotenTrainingOptionData ReadRow(const Row& row) override;
};

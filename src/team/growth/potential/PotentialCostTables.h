#pragma once

#include "app/tables/Table.h"
#include "cards/PlayerEnums.h"

struct PotentialRefreshData {
  /// 1 in the rows for the one card kind that has prices of its own, 0 in those for all others.
  int cardKind = 0;
  PotentialGrade potentialGrade = PotentialGrade::None;
  int needItemID = 0, needItemCount = 0;
};

/// The user can have an awakened card's open steps of potential spread over its stats anew, at random. This is what it
/// costs, in tickets. Only open steps can be grown.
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

/// The grade of a card's potential is random. This is the price of another try; only the first row counts.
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

/// The game can go on trying for a better grade of potential by itself. The user chooses the grade at which it stops,
/// and how often it tries at most; these are the choices.
class ManagePotenTrainingOptionTBL : public ListTable<ManagePotenTrainingOptionTBL, ManagePotenTrainingOptionData> {
  ManagePotenTrainingOptionData ReadRow(const Row& row) override;
};

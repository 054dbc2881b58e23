/*
 * Keeps one row of art names and label styles for each `kindID`, and finds it by a staff position
 * turned into its integer value.
 */
#pragma once

#include "app/tables/Table.h"
#include "cards/staff/StaffTypes.h"
#include "ui/look/LabelOptionData.h"

struct StaffDefineKindData {
  // The table's key. It has to equal the integer value of a `Staff::Position`, or `GetKindData`
  // will not find the row.
  int kindID;
  std::string frontBG, smallBG, backBG, frontEffectPrefab;
  std::string smallEffectPrefab;
  LabelOptionInfo frontLabel;
  LabelOptionInfo backLabel;
  LabelOptionInfo smallLabel;
  LabelOptionInfo listItemLabel;
};

/// The card art and name styles of each staff position.
class StaffDefineKindTBL : public KeyedTable<StaffDefineKindTBL, StaffDefineKindData, &StaffDefineKindData::kindID> {
 public:
  static constexpr int gradeCount = 5;

  // Test the result before use, as `StaffCardFace::SetNameOption` does.
  static const StaffDefineKindData* GetKindData(Staff::Position position) { return Find(ToInt(position)); }

 private:
  StaffDefineKindData ReadRow(const Row& row) override;
};

#pragma once

#include "app/tables/LineTable.h"

GAME_ENUM(AwakeningStepData, int, E_MATERIAL_MANAGER_RANK, E_MATERIAL_COACH_RANK, E_MATERIAL_MANAGER_ITEM_TID,
          E_MATERIAL_MANAGER_ITEM_COUNT, E_MATERIAL_COACH_ITEM_TID, E_MATERIAL_COACH_ITEM_COUNT, E_AWAKENING_RATE, Max)

/// To awaken a card, the user gives up a manager and a coach. These are the terms for one of the two. The staff card
/// must have this `grade`. The user can hire one instead, for `cost()` of the item `itemID`.
struct AwakeningStaffTerms {
  int cost() const;

  int grade = 0, itemID = 0, originCost = 0;
  /// The discount, in percent.
  int evtRate = 0;
};

/// What an awakening costs besides experience.
class ManageAwakeStepTBL : public LineTable<ManageAwakeStepTBL, AwakeningStepData, int> {
 public:
  static AwakeningStaffTerms GetManagerTerms(int evtRate);
  static AwakeningStaffTerms GetCoachTerms(int evtRate);
};

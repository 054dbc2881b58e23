#include "team/growth/awakening/ManageAwakeStepTBL.h"

#include "team/growth/UpgradeUtility.h"

TABLE(ManageAwakeStepTBL)

using enum AwakeningStepData;

int AwakeningStaffTerms::cost() const { return TeamManage::Upgrade::Utility::Discounted(originCost, evtRate); }

AwakeningStaffTerms ManageAwakeStepTBL::GetManagerTerms(int evtRate) {
  return {GetValue(E_MATERIAL_MANAGER_RANK), GetValue(E_MATERIAL_MANAGER_ITEM_TID),
          GetValue(E_MATERIAL_MANAGER_ITEM_COUNT), evtRate};
}

AwakeningStaffTerms ManageAwakeStepTBL::GetCoachTerms(int evtRate) {
  return {GetValue(E_MATERIAL_COACH_RANK), GetValue(E_MATERIAL_COACH_ITEM_TID), GetValue(E_MATERIAL_COACH_ITEM_COUNT),
          evtRate};
}

bool ManageAwakeStepTBL::Load() {
  return ReadRows([this](const Row& row) {
    for (int column = 0; column < row.size(); ++column) At(values_, column) = row.Int(column);
  });
}

#include "team/growth/awakening/ManageAwakeStepTBL.h"

#include "cards/growth/UpgradeUtility.h"

TABLE(ManageAwakeStepTBL)

using enum AwakeningStepData;

int AwakeningStaffTerms::cost() const { return TeamManage::Upgrade::Utility::Discounted(originCost, evtRate); }

AwakeningStaffTerms ManageAwakeStepTBL::GetManagerTerms(int evtRate) {
  return {GetData(E_MATERIAL_MANAGER_RANK), GetData(E_MATERIAL_MANAGER_ITEM_TID),
          GetData(E_MATERIAL_MANAGER_ITEM_COUNT), evtRate};
}

AwakeningStaffTerms ManageAwakeStepTBL::GetCoachTerms(int evtRate) {
  return {GetData(E_MATERIAL_COACH_RANK), GetData(E_MATERIAL_COACH_ITEM_TID), GetData(E_MATERIAL_COACH_ITEM_COUNT),
          evtRate};
}

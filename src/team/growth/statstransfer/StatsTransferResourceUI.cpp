#include "team/growth/statstransfer/StatsTransferResourceUI.h"

#include "cards/PlayerBase.h"
#include "cards/growth/UpgradeUtility.h"
#include "cards/widgets/CardUI.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "team/growth/statstransfer/StatsCompareUI.h"
#include "team/growth/statstransfer/TransferRules.h"

COMPONENT(StatsTransferResourceUI)

void StatsTransferResourceUI::Describe(Fields& f) {
  FIELDS(obj_TargetCard, obj_ResourceCard, obj_Effect, label_ResourceCard, lstCompareUI, btn_StatsTransfer);
}

void StatsTransferResourceUI::Apply(const Ptr<PlayerBase>& target, const Ptr<PlayerBase>& resource) {
  obj_TargetCard->Apply(target);
  obj_ResourceCard->SetActive(bool(resource));
  if (resource) obj_ResourceCard->Apply(resource);
  obj_Effect->SetActive(bool(resource));
  label_ResourceCard->SetActive(!resource);
  for (int row = 0; PlayerAddStat stat : TeamManage::Upgrade::Utility::RoleStats(target->isPitcher()))
    At(lstCompareUI, row++)->Apply(stat, *target, resource.get());
  btn_StatsTransfer->SetEnabled(resource && !TransferRules::GainingStats(*target, *resource).empty());
}

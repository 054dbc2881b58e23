/*
 * Spreads a card's potential over its stat rows and forwards selection and shuffling to them.
 * SetUI gives each row its stat, and SetSelect and Find look rows up by that stat, so SetUI has to
 * run first.
 */
#include "team/growth/potential/slots/PotentialStatUI.h"

#include "app/helpers/Lists.h"
#include "cards/PlayerBase.h"
#include "cards/growth/UpgradeUtility.h"
#include "team/growth/potential/slots/PotentialAddStatUI.h"

COMPONENT(PotentialStatUI)

void PotentialStatUI::Describe(Fields& f) { FIELD(addStatUIs); }

void PotentialStatUI::SetAction(const Callback<PlayerAddStat>& action) {
  for (const auto& row : addStatUIs) row->SetAction(action);
}

void PotentialStatUI::SetUI(const Ptr<PlayerBase>& player) {
  if (!player || player->potentialGrade() == PotentialGrade::None) {
    for (const auto& row : addStatUIs) row->Clear();
    return;
  }
  // Rows are filled in the order of RoleStats, which differs by role, so a row has no fixed stat.
  for (int row = 0; PlayerAddStat stat : TeamManage::Upgrade::Utility::RoleStats(player->isPitcher()))
    At(addStatUIs, row++)->SetSlot(*player, stat);
}

void PotentialStatUI::SetSelect(PlayerAddStat selectType, std::optional<int> nextSlot) {
  // Each row gets nextSlot, but one that isn't chosen ignores it and drops its pulse.
  for (const auto& row : addStatUIs) row->SetSelect(row->statType == selectType, nextSlot);
}

void PotentialStatUI::SetShuffling(bool value) {
  for (const auto& row : addStatUIs) row->SetShuffling(value);
}

Ref<PotentialAddStatUI> PotentialStatUI::Find(PlayerAddStat stat) const {
  // The result is empty if no row shows the stat, so callers have to test it.
  return FirstOrEmpty(addStatUIs, [&](const auto& row) { return row->statType == stat; });
}

/*
 * Fills one row for either a team badge level or an enchant badge; both kinds end in `ApplyBadge`,
 * which sets what they share. The badge type then decides what the equip action does: a team badge
 * first opens a box to choose the club, while an enchant badge goes straight to `onRegisterInfo`.
 * One of the two `Apply` functions must have run before the row is clicked.
 */
#include "team/badges/deck/TeamAbilityDeckInfoItem.h"

#include "app/sound/AppSound.h"
#include "cards/rosters/TeamAbilityTBL.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "engine/ui/Panel.h"
#include "team/badges/deck/TeamAbilityBadgeSelectBoxUI.h"
#include "team/widgets/TeamAbilityUnitUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("TeamManage/TeamAbility/TeamAbilityDeckInfoItem", TeamAbilityDeckInfoItem)

void TeamAbilityDeckInfoItem::Describe(Fields& f) {
  FIELDS(unit_TeamAbility, panel_Icon, go_TitleGroup, go_DescGroup, label_Desc, label_Equip, label_Enchant,
         button_Equip, go_EquipGroup);
  METHOD(OnClickItem);
  METHOD(OnRegisterInfo);
}

void TeamAbilityDeckInfoItem::ApplyTeamBadge(const TeamAbilityData& shown, TeamBadgeLevels::Badges candidates,
                                             TeamBadgeLevels::TeamCounts myTeam, bool isEquip) {
  lstInfo = std::move(candidates);
  dicMyTeam = std::move(myTeam);
  unit_TeamAbility->Apply(&shown, nullptr);
  // A level is active if the roster can wear at least one club's badge of it; with no candidates
  // the row is dimmed.
  ApplyBadge(shown, !lstInfo.empty(), isEquip);
}

void TeamAbilityDeckInfoItem::ApplyEnchant(const TeamAbilityData& shown, bool isActive, bool isEquip) {
  unit_TeamAbility->Apply(nullptr, &shown);
  UIUtil::SetLabel(label_Enchant, Format("+{0}", shown.deckEnchant));
  ApplyBadge(shown, isActive, isEquip);
}

void TeamAbilityDeckInfoItem::ApplyBadge(const TeamAbilityData& shown, bool isActive, bool isEquip) {
  constexpr StringId kTeamEquipped{940511}, kBadgeEquipped{940258}, kChoose{940510}, kEquip{940257};
  constexpr float kOutOfReach = 0.45f;
  // This has to come first, since `isTeam` reads the type from `info`.
  info = &shown;
  panel_Icon->alpha = isActive ? 1 : kOutOfReach;
  UIUtil::SetLabel(label_Desc, shown.desc);
  UIUtil::SetLabel(label_Equip, isTeam() ? kTeamEquipped : kBadgeEquipped);
  // The button and the worn mark exclude each other, so a worn badge can't be equipped again from
  // here.
  UIUtil::SetActive(button_Equip, !isEquip);
  UIUtil::SetButtonEnable(button_Equip, isActive, isTeam() ? kChoose : kEquip);
  UIUtil::SetActive(go_EquipGroup, isEquip);
  // `go_EquipGroup` marks a worn badge. On a team badge it is also a button, which opens the choice of other clubs'
  // badges.
  go_EquipGroup->SetEnabled(isTeam());
  // Rows are applied again on later updates, so a row that was showing its description returns to
  // its title.
  ApplyGroupUI(true);
}

void TeamAbilityDeckInfoItem::ApplyGroupUI(bool isTitleState) {
  go_TitleGroup->SetActive(isTitleState);
  go_DescGroup->SetActive(!isTitleState);
}

bool TeamAbilityDeckInfoItem::isTeam() const { return info->abilityType() == TeamAbilityType::Team; }

void TeamAbilityDeckInfoItem::OnClickItem() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  // The title group's own visibility serves as the state, so no separate flag can get out of step.
  ApplyGroupUI(!go_TitleGroup->activeSelf());
}

void TeamAbilityDeckInfoItem::OnRegisterInfo() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  isTeam() ? TeamAbilityBadgeSelectBoxUI::Open(lstInfo, dicMyTeam, *info, onRegisterInfo) : onRegisterInfo(*info);
}

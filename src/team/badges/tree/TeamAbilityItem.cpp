/*
 * Draws one badge from its `TeamAbilityInfo`: locked, open, in production, waiting for its reward
 * or owned. `Apply` looks the info up by id and passes it to the helpers, which each set their
 * widgets both on and off, because a cell is used again for other badges. A tap stores the
 * selection in `TeamAbilityManager` and leaves the redraw to the listener.
 */
#include "team/badges/tree/TeamAbilityItem.h"

#include "app/sound/AppSound.h"
#include "cards/rosters/Roster.h"
#include "engine/scene/FieldList.h"
#include "team/badges/TeamAbilityManager.h"
#include "team/badges/tree/BadgeLook.h"
#include "team/widgets/TeamAbilityUnitUI.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("TeamManage/TeamAbility/TeamAbilityItem", TeamAbilityItem)

using namespace CustomColor;

void TeamAbilityItem::Describe(Fields& f) {
  FIELDS(teamAbility, sprite_BG, sprite_Icon, sprite_Block, sprite_Sandglass, sprite_Select, sprite_State, go_Timer,
         go_Owned, go_BMEffect, sprite_Equip, sprite_RegistState, sprite_RedBean, label_RegistState);
  METHOD(OnClickItem);
}

void TeamAbilityItem::Apply(const TeamAbilityData* data) {
  TeamAbilityManager& manager = TeamAbilityManager::Inst();
  // Zero stands for no badge. The code after the return below uses `data` unchecked, so it relies
  // on id 0 having no info.
  teamAbilityID = data ? data->uID : 0;
  object().name = Format("Badge{0}", teamAbilityID);
  const TeamAbilityInfo* info = manager.GetTeamAbilityInfo(teamAbilityID);
  UIUtil::SetActive(sprite_BG, info != nullptr);
  if (!info) return;

  teamAbility->Apply(data);
  go_BMEffect->SetActive(data->isBM());
  sprite_Equip->SetActive(manager.roster() && manager.roster()->IsInTeamAbilityIDs(teamAbilityID));
  sprite_RedBean->SetActive(manager.HasNotice(*info));
  SetState(*info);
  SetRegistStateSprite(*info);
  // Compares addresses, so both calls have to give the manager's own object for the badge.
  SetSelect(*info, info == manager.selectInfo());
}

void TeamAbilityItem::SetState(const TeamAbilityInfo& info) {
  BadgeLook::Shape shape = BadgeLook::Of(info.data().effCategory);
  // Open means that production has started or could start now. A badge in state `None` that can't
  // be made yet gets the plate and `Color_02` instead of the glow.
  bool isOpen = info.state != TeamAbilityState::None || TeamAbilityManager::Inst().IsPossibleManufacture(info);
  UIUtil::SetColor(sprite_Icon, isOpen ? Color_07 : Color_02);
  UIUtil::SetActive(UIUtil::SetSprite(sprite_Block, shape.plate), !isOpen);
  UIUtil::SetActive(UIUtil::SetSprite(sprite_State, shape.glow), isOpen);
  UIUtil::SetColor(sprite_State, info.bComplete() ? Color_21 : Color_07);
  go_Owned->SetActive(info.bComplete());
  // The timer stays on in state `Reward`, but the sandglass below turns only in `Progress`.
  go_Timer->SetActive(info.state == TeamAbilityState::Progress || info.state == TeamAbilityState::Reward);
  BadgeLook::SetSandglass(sprite_Sandglass, info.state == TeamAbilityState::Progress);
}

void TeamAbilityItem::SetRegistStateSprite(const TeamAbilityInfo& info) {
  const TeamAbilityMaterial* material = TeamAbilityManager::Inst().GetMaterial(teamAbilityID);
  // Registered players count only before production starts. With 2 of 5 registered the label reads
  // "2/5"; with none, or without a material row, it is hidden.
  int registered = material && info.state == TeamAbilityState::None ? material->GetPlayerRegistCount() : 0;
  sprite_RegistState->SetActive(registered > 0);
  if (registered > 0)
    UIUtil::SetLabel(label_RegistState, Format("{0}/{1}", registered, material->GetPlayerMaterialCount()));
}

void TeamAbilityItem::SetSelect(const TeamAbilityInfo& info, bool isSelected) {
  UIUtil::SetActive(UIUtil::SetSprite(sprite_Select, BadgeLook::Of(info.data().effCategory).ring), isSelected);
  UIUtil::SetColor(sprite_BG, isSelected ? Color_16 : Color_08);
}

void TeamAbilityItem::OnClickItem() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  // Has to come before `onClick`, as listeners redraw from the manager's selection.
  TeamAbilityManager::Inst().SetSelectTeamAbilityInfo(teamAbilityID);
  onClick();
}

/*
 * Draws one slot with its badge, or a caption when there is none, and reports a tap together with
 * the slot's shape. With `InitState` the slot becomes a plain display without a button, and that
 * has to come before `Apply`, which looks at the button.
 */
#include "team/badges/slots/TeamAbilityUI.h"

#include "app/sound/AppSound.h"
#include "engine/scene/FieldList.h"
#include "team/widgets/TeamAbilityUnitUI.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("TeamManage/TeamAbility/TeamAbilityUI", TeamAbilityUI)

void TeamAbilityUI::Describe(Fields& f) {
  FIELDS(uiTeamAbility, button_Ok, sprite_State, label_State, label_NoTeamAbility);
  METHOD(OnClickButton);
}

void TeamAbilityUI::InitState(TeamAbility::EquipType state) {
  constexpr StringId kEmptySlot{940214}, kPickBadge{940215}, kEquipped{940211}, kSelected{940212};
  using namespace CustomColor;
  bool isEquip = state == TeamAbility::EquipType::Equip;
  button_Ok->SetActive(false);
  UIUtil::SetLabel(label_NoTeamAbility, isEquip ? kEmptySlot : kPickBadge);
  UIUtil::SetLabel(label_State, isEquip ? kEquipped : kSelected, isEquip ? Color_07 : Color_13);
  UIUtil::SetColor(sprite_State, isEquip ? Color_20 : Color_16);
}

void TeamAbilityUI::Apply(const TeamAbilityData* data, TEAM_ABILITY_EFFECT_CATEGORY shape) {
  // Kept for `OnClickButton`, which has to tell the listener which slot was tapped.
  type = shape;
  uiTeamAbility->Apply(data);
  uiTeamAbility->SetTeamAbilityBG(type);
  UIUtil::SetActive(label_NoTeamAbility, !data);
  // The tag and the button exclude each other, and an empty slot has no tag either.
  UIUtil::SetActive(sprite_State, data && !button_Ok->activeSelf());
}

void TeamAbilityUI::OnClickButton() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  onClickButton(type);
}

/*
 * Draws one entry of the formation list and reports its formID when clicked. SetDefault or
 * SetFormation gives the entry its identity; SetSelected and SetAuto then only change its look, so
 * the list can restyle its entries without filling them again.
 */
#include "match/presentation/controls/fielding/GameFormShiftItem.h"

#include "engine/scene/FieldList.h"
#include "engine/ui/Toggle.h"
#include "match/fielding/tables/AutoDefenseFormationTBL.h"
#include "match/fielding/tables/DefenseFormationTBL.h"
#include "ui/look/ContentsColorTBL.h"
#include "ui/screens/UIUtil.h"

COMPONENT(GameFormShiftItem)

void GameFormShiftItem::Describe(Fields& f) {
  FIELDS(toggle_Object, sprite_Icon, sprite_AutoBG, label_FormName, object_Auto, go_Eff_AutoSpriteAnim,
         go_Eff_AutoBlink);
  METHOD(OnClickItem);
}

void GameFormShiftItem::SetDefault() {
  constexpr StringId kAutomaticText{910069};
  formID = kAutomatic;
  object_Auto->SetActive(false);
  UIUtil::SetLabel(label_FormName, kAutomaticText);
}

void GameFormShiftItem::SetFormation(const FormationData* formation) {
  SetActive(formation);
  // An entry without a formation gets -1, which keeps it distinct from kAutomatic, which is 0.
  formID = formation ? formation->group_ID : -1;
  if (!formation) return;
  sprite_Icon->spriteName = formation->mapIcon;
  UIUtil::SetLabel(label_FormName, StringId{formation->formNameID});
  const AutoFormationData* rule = AutoDefenseFormationTBL::GetDataFromGroupID(formID);
  // A formation may have no automatic rule at all; then the mark stays off, as it does when the
  // rule does not ask for it.
  object_Auto->SetActive(rule && rule->isAutoIcon);
}

void GameFormShiftItem::SetSelected(bool value) {
  constexpr int kOnBlue = 7, kOnWhite = 8;
  toggle_Object->Set(value);
  label_FormName->color = ContentsColorTBL::GetColor(value ? kOnBlue : kOnWhite);
  // The animation runs on the selected entry alone, whereas SetAuto's blink depends on the mode.
  go_Eff_AutoSpriteAnim->SetActive(value);
}

void GameFormShiftItem::SetAuto(bool isAuto) {
  constexpr Color activeColor = Color::Bytes(46, 114, 213), deactiveColor = Color::Bytes(56, 56, 56);
  sprite_AutoBG->color = isAuto ? activeColor : deactiveColor;
  go_Eff_AutoBlink->SetActive(isAuto);
}

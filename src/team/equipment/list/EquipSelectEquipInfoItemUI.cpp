/*
 * Fills one cell with a piece of equipment and passes taps on it to `onSelectEquip`. `Apply` keeps
 * the piece in `equipBase`, which the tooltip and the tap handler read later, so a cell that is
 * filled again acts on its newest piece. `Apply` also clears the mark, so `SetSelected` has to
 * come after it.
 */
#include "team/equipment/list/EquipSelectEquipInfoItemUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/equipment/EquipBase.h"
#include "cards/equipment/EquipListTBL.h"
#include "cards/equipment/EquipSetTBL.h"
#include "cards/utility/StatUtility.h"
#include "economy/items/ItemToolTip.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Equipment/EquipSelectEquipInfoItemUI", EquipSelectEquipInfoItemUI)

void EquipSelectEquipInfoItemUI::Describe(Fields& f) {
  FIELDS(uiItemUnit, label_EquipName, label_EquipStat, sprite_SelectedBG, sprite_SetMark, goRootTooltip);
  METHOD(OnPressEquipTooltip);
  METHOD(OnReleaseEquipTooltip);
  METHOD(OnClickEquipSelect);
}

void EquipSelectEquipInfoItemUI::Apply(const Ptr<EquipBase>& eqBase) {
  constexpr int kStatGain = 932152;
  equipBase = eqBase;
  SetSelected(false);
  // The piece is stored and the mark cleared before this check, so a rejected piece leaves the
  // texts and icons of the previous one in place.
  if (!eqBase || !eqBase->isValid()) return Log::Warning("[EquipmentListItem] Initalize ERROR ");
  uiItemUnit->Apply({eqBase->itemID(), 1}, true);
  UIUtil::SetLabel(label_EquipName, eqBase->nameID());
  // Only the first bonus is shown, even if the piece has several.
  AddStatData bonus = AtOrEmpty(eqBase->equipData->addStat, 0);
  UIUtil::SetLabel(label_EquipStat, Manage::Utility::GetStringFormat(
                                        kStatGain, Manage::Utility::GetAddStatName(bonus.statType), bonus.statValue));
  // Stays null for a piece outside a set, which hides the mark and skips its sprite.
  const EquipSetData* set = eqBase->isSetEquip() ? EquipSetTBL::GetData(eqBase->setID()) : nullptr;
  UIUtil::SetActive(sprite_SetMark, set);
  if (set) UIUtil::SetSprite(sprite_SetMark, set->equipSetSprite);
}

void EquipSelectEquipInfoItemUI::SetSelected(bool bActive) { UIUtil::SetActive(sprite_SelectedBG, bActive); }

void EquipSelectEquipInfoItemUI::OnPressEquipTooltip() {
  if (equipBase) ItemToolTip::Inst().Show(ItemUnit{equipBase->itemID(), 1}, goRootTooltip);
}

void EquipSelectEquipInfoItemUI::OnReleaseEquipTooltip() { ItemToolTip::Inst().Hide(); }

void EquipSelectEquipInfoItemUI::OnClickEquipSelect() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  onSelectEquip(equipBase);
}

/*
 * Fills the panel that describes one worn piece: its name, bonuses and grade, then the steps of
 * its set. The two buttons play a sound and go to callbacks that the owner of the panel sets.
 */
#include "cards/equipment/widgets/EquipDetailViewItemUI.h"

#include "app/sound/WithSound.h"
#include "cards/equipment/EquipBase.h"
#include "cards/equipment/EquipSetTBL.h"
#include "cards/equipment/EquipUtility.h"
#include "cards/equipment/widgets/EquipSetDetailInfoItemUI.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

COMPONENT(EquipDetailViewItemUI)

void EquipDetailViewItemUI::Describe(Fields& f) {
  FIELDS(label_EquipName, label_EquipStat, label_EquipSetName, sprite_EquipGrade, root_Set, uiSetStatIcons);
  f("OnEquipDetail", this, AppSound::With(UIEffectSound::Ok, onEquipDetail));
  f("OnUnEquip", this, AppSound::With(UIEffectSound::Ok, onUnEquip));
}

void EquipDetailViewItemUI::Apply(const EquipBase& piece, const PlayerBase& wearer) {
  UIUtil::SetLabel(label_EquipName, piece.nameID());
  UIUtil::SetLabel(label_EquipStat, Equip::Utility::GetBonusText(piece.itemID(), ", "));
  Equip::Utility::SetEquipGrade(sprite_EquipGrade, piece.gradeIcon());
  const EquipSetData* set = piece.isSetEquip() ? EquipSetTBL::GetData(piece.setID()) : nullptr;
  UIUtil::SetActive(root_Set, set);
  // Without a set there is nothing more to fill. The set's part of the panel is hidden by now, so
  // its old text can stay.
  if (!set) return;
  UIUtil::SetLabel(label_EquipSetName, set->nameNO);
  // The widgets decide how many steps are tried; an icon hides itself when the set has no such
  // step.
  for (int step = 0; step < Count(uiSetStatIcons); ++step) uiSetStatIcons[step]->Apply(wearer, *set, step);
}

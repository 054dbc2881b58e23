/*
 * Shows one equipment set for one card. The set widget fills its own labels and gives each step
 * icon the card, the set and the index of a step, which the icon compares with what the card has
 * reached. Both widgets first decide whether they are visible and return if not, so the set's data
 * is read only where it exists.
 */
#include "cards/equipment/widgets/EquipSetDetailInfoItemUI.h"

#include "app/text/TextUtility.h"
#include "cards/CardEquipment.h"
#include "cards/PlayerBase.h"
#include "cards/equipment/EquipSetTBL.h"
#include "cards/utility/StatUtility.h"
#include "engine/scene/FieldList.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

using namespace Manage::Utility;

COMPONENT(EquipSetStatIconItemUI)
TEMPLATE("Item/EquipSetDetailInfoItemUI", EquipSetDetailInfoItemUI)

void EquipSetStatIconItemUI::Describe(Fields& f) { FIELDS(label_Stat, sprite_StatBG); }

void EquipSetStatIconItemUI::Apply(const PlayerBase& player, const EquipSetData& set, int step) {
  constexpr StringId kStatGain{932132};
  SetActive(HasIndex(set.setDatas, step));
  if (!isActive()) return;
  const EquipSetUnit& unit = set.setDatas[step];
  const SetEquip* reached = player.equipment->GetSetEquip(set.uID);
  // Lower steps stay lit when a higher one is reached: with steps at 2 and 4 pieces, a card that
  // has reached 4 lights both, and one that has reached 2 lights the first.
  bool isReached = reached && reached->isValid() && reached->setUnitData->setCount >= unit.setCount;
  UIUtil::SetLabel(label_Stat,
                   GetStringFormat(kStatGain, GetAddStatName(unit.addStats.statType), unit.addStats.statValue));
  UIUtil::SetColor(sprite_StatBG, isReached ? CustomColor::Color_20 : CustomColor::Color_09);
}

void EquipSetDetailInfoItemUI::Describe(Fields& f) {
  FIELDS(label_SetName, label_CurrCount, label_MaxCount, uiSetStatIcons);
}

void EquipSetDetailInfoItemUI::Apply(const PlayerBase& player, const EquipSetData* set) {
  constexpr StringId kOfSet{932131};
  SetActive(set && !set->setDatas.empty());
  if (!isActive()) return;
  for (int step = 0; step < Count(uiSetStatIcons); ++step) uiSetStatIcons[step]->Apply(player, *set, step);
  UIUtil::SetLabel(label_SetName, set->nameNO);
  UIUtil::SetLabel(label_CurrCount, std::to_string(player.equipment->GetSetCount(set->uID)));
  // The last step's piece count is shown as the full size of the set, which relies on the steps
  // being in rising order. The check above rules out an empty list, on which back() would be
  // undefined.
  UIUtil::SetLabel(label_MaxCount, GetStringFormat(kOfSet, set->setDatas.back().setCount));
}

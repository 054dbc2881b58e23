/*
 * Shows a card together with its worn equipment and tracks whether the row is selected. `Apply`
 * stores the card before `SetUI` reads it. The selection is separate from that: it changes through
 * `SetSelect` or a click, and a new card doesn't reset it.
 */
#include "cards/lists/PlayerListItem.h"

#include "app/sound/AppSound.h"
#include "cards/PlayerBase.h"
#include "cards/equipment/EquipListTBL.h"
#include "cards/equipment/widgets/EnchantEquipItem.h"
#include "cards/equipment/widgets/EquipGradeIconItemUI.h"
#include "cards/resources/CardUtility.h"
#include "cards/widgets/PlayerBaseUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("TeamManage/PlayerListItem", PlayerListItem)

std::string PlayerListItem::GetIconSprite(EquipType eType) { return EquipGradeIconItemUI::GetIconSprite(eType); }

void PlayerListItem::Describe(Fields& f) {
  FIELDS(sprite_select, label_noEquip, equipmentGroup, equipmentItem, unit_PlayerBase);
  METHOD(OnClickSelect);
}

void PlayerListItem::Apply(const Ptr<PlayerBase>& data) {
  if (!data) return;
  playerBase = data;
  SetUI();
  unit_PlayerBase->Apply(data);
  Card::Utility::AllSetPlayerCardIconAtlas(object());
}

void PlayerListItem::SetUI() {
  constexpr StringId kNoGear{929064};
  constexpr int kIconsPerGroup = 3;
  std::vector<EquipUnit*> worn = playerBase->GetEquipList();
  UIUtil::SetActive(UIUtil::SetLabel(label_noEquip, kNoGear), worn.empty());
  // The layout centres whichever groups are shown.
  for (int group = 0; group < Count(equipmentGroup); ++group) {
    // A group is shown if it has at least one icon to hold. With 4 pieces, group 0 (4 > 0) and
    // group 1 (4 > 3) appear, but group 2 (4 > 6) doesn't.
    UIUtil::SetActive(equipmentGroup[group], Count(worn) > group * kIconsPerGroup);
  }
  for (int index = 0; index < Count(equipmentItem); ++index) {
    UIUtil::SetActive(equipmentItem[index], index < Count(worn));
    if (index >= Count(worn)) continue;
    const PlayerEquipData& piece = *worn[index]->equipData;
    equipmentItem[index]->SettingEquipIcon(GetIconSprite(piece.enum_EquipType()), piece.grade);
  }
}

void PlayerListItem::SetSelect(const Ptr<PlayerBase>& selectPlayerBase) {
  // Compares ids, so another object for the same card matches too. A null card deselects the row.
  isSelect = selectPlayerBase && playerBase && selectPlayerBase->uniqueID == playerBase->uniqueID;
  UIUtil::SetActive(sprite_select, isSelect);
}

void PlayerListItem::OnClickSelect() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  isSelect = !isSelect;
  UIUtil::SetActive(sprite_select, isSelect);
  // The flag passed is false whether the click selected or deselected; the new state is already in
  // `isSelect` when the callback runs.
  onEnchantPlayer(playerBase, false);
}

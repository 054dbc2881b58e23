/*
 * Draws an item's icon with its badges and passes touches on through callbacks. The `Apply` with
 * an ID looks up the table row and calls the one that takes a row. That one hides all badges, sets
 * the texture, and then fills either the equipment badge or the top and bottom ones, never both
 * kinds.
 */
#include "economy/items/widgets/ItemIconUI.h"

#include "cards/equipment/EquipUtility.h"
#include "cards/utility/ItemUtility.h"
#include "engine/draw/Texture.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/TouchArea.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ItemTBL.h"

namespace Unit {

COMPONENT(ItemIconUI)

static std::string_view Shown(std::string_view cell) { return cell == "0" ? "" : cell; }

void ItemIconUI::Option::Describe(Fields& f) { FIELDS(root, sprite_BG, label_Type, label_Value); }

void ItemIconUI::Option::SetActive(bool active) const { UIUtil::SetActive(root, active); }

void ItemIconUI::Option::Apply(std::string_view bg, std::string_view optionType, std::string_view value) const {
  UIUtil::SetSprite(sprite_BG, Shown(bg));
  UIUtil::SetLabel(label_Type, Shown(optionType));
  UIUtil::SetLabel(label_Value, Shown(value));
}

void ItemIconUI::Option::ApplyEquip(std::string_view bg, std::string_view optionType, std::string_view value) const {
  Apply(bg, optionType, value);
  // Works on the sprite that `Apply` has just set, so it has to come second.
  Equip::Utility::SetEquipGrade(sprite_BG, Shown(bg));
}

void ItemIconUI::Describe(Fields& f) {
  FIELDS(texture_Icon, option, goTipRoot, collider);
  METHOD(OnActive);
  METHOD(OnBreak);
  METHOD(OnClickItem);
}

void ItemIconUI::Apply(int itemID, bool optionEnable) { Apply(Manage::Utility::GetItemData(itemID), optionEnable); }

void ItemIconUI::Apply(const ItemTBLData* tblData, bool optionEnable) {
  // The icon may have shown another item before. Without this, a null row or a change from
  // equipment to another kind would leave old badges visible.
  for (const Option& badge : option) badge.SetActive(false);
  // Comes before the null check, so that a null row also replaces the former texture, by way of ID
  // 0.
  Apply_Texture(tblData ? tblData->uID : 0);
  if (!tblData) return;

  if (tblData->filter() == ITEM_FILTER::Equip && tblData->effectCategory() == ITEM_EFFECT_CATEGORY::PlayerEquip) {
    option[OPTION_EQUIP].SetActive(optionEnable);
    // Equipment has only a grade image; the empty texts clear both labels.
    option[OPTION_EQUIP].ApplyEquip(tblData->equipGradeIamage, "", "");
    return;
  }
  auto show = [&](const Option& badge, const ItemOptionData& data) {
    badge.SetActive(optionEnable);
    badge.Apply(data.image, data.type, data.value);
  };
  show(option[OPTION_TOP], tblData->optionTop);
  show(option[OPTION_BOTTOM], tblData->optionBottom);
}

void ItemIconUI::Apply_Texture(int itemID) { UIUtil::SetTexture(texture_Icon, Manage::Utility::GetItemIcon(itemID)); }

void ItemIconUI::SetCollider(bool enable) { UIUtil::SetEnable(collider, enable); }

}  // namespace Unit

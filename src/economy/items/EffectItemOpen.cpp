/*
 * Shows what an opened item contained, one page of cells at a time. Open waits its turn in
 * Openings, then Apply fills the first page and plays the opening clip, with the results hidden
 * until EndAnimation. OnClick_Next replaces the page, and OnClick_Close hands over to the next
 * opening in the queue. Between pages, itemList holds just the units not yet shown, which decides
 * whether the next or the close button appears.
 */
#include "economy/items/EffectItemOpen.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/resources/CardUtility.h"
#include "cards/utility/ItemUtility.h"
#include "economy/items/ItemToolTip.h"
#include "economy/items/widgets/ItemUnitUI.h"
#include "engine/draw/Texture.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ClipPlayer.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ItemTBL.h"

TEMPLATE("EffectUI/EffectItemOpen", EffectItemOpen)

using namespace Manage::Utility;

void EffectItemOpen::Open(int itemID, const ItemUnitsEx& itemUnits) {
  // The units are captured by value, because the callback may run long after the caller's list is
  // gone.
  Openings::WhenFree([itemID, units = itemUnits.items] {
    auto screen = MainUI::ActiveUI<EffectItemOpen>(UI::ItemOpen, "EffectUI/EffectItemOpen");
    if (screen) screen->Apply(itemID, units);
  });
}

void EffectItemOpen::Describe(Fields& f) {
  FIELDS(eff_Scene, eff_Result, textureItem, label_Title, label_Gold, group_Gold, button_Next, button_Close, cells,
         photos);
  METHOD(EndAnimation);
  METHOD(OnClick_Next);
  METHOD(OnClick_Close);
}

void EffectItemOpen::Apply(int itemID, std::vector<ItemUnitEx> units) {
  AppSound::PlayUISound(UIEffectSound::Get_Random);
  itemList = std::move(units);
  UIUtil::SetTexture(textureItem, GetItemIcon(itemID));
  UIUtil::SetLabel(label_Title, GetItemName(itemID, 0, {.isLineBreak = true}));
  RefreshList();
  UIUtil::SetActive(eff_Result, false);
  eff_Scene->Play();
}

void EffectItemOpen::EndAnimation() {
  UIUtil::SetActive(eff_Result, true);
  eff_Result->Play();
}

void EffectItemOpen::RefreshList() {
  // With 10 cells and 23 units, the pages hold 10, 10 and 3.
  int shown = std::min(Count(cells), Count(itemList));
  int64_t gold = 0;
  for (int index = 0; index < Count(cells); ++index) {
    UIUtil::SetActive(cells[index], index < shown);
    if (index >= shown) continue;
    const ItemUnitEx& unit = itemList[index];
    ITEM_EFFECT_CATEGORY category = GetItemCategoryByID(unit.itemID);
    // Sums this page alone; the total starts from 0 again on the next one.
    if (category == ITEM_EFFECT_CATEGORY::GameMoney) gold += unit.itemCount;
    cells[index]->SetToolTip(&ItemToolTip::Inst());
    cells[index]->Apply(unit.itemUnit(), category == ITEM_EFFECT_CATEGORY::PlayerEquip, unit.subValue);
    UIUtil::SetActive(photos[index], unit.subValue != 0);
    if (unit.subValue == 0) continue;
    // Pieces of a player show his photo, and their tool tip names him.
    Card::Utility::SetPlayerPhoto(photos[index], UnitEnum::Size::Large, unit.subValue);
    cells[index]->SetItemUnit({unit.itemID, unit.subValue});
  }
  itemList.erase(itemList.begin(), itemList.begin() + shown);
  UIUtil::SetActive(group_Gold, gold != 0);
  UIUtil::SetLabel(label_Gold, GetMoneyText(gold));
  UIUtil::SetActive(button_Next, !itemList.empty());
  UIUtil::SetActive(button_Close, itemList.empty());
}

void EffectItemOpen::OnClick_Next() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  RefreshList();
  eff_Result->Play();
}

void EffectItemOpen::OnClick_Close() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  // Hidden first, because the next opening may reuse this same screen, and hiding it afterwards
  // would make that one vanish.
  SetActive(false);
  Openings::ShowNext();
}

bool EffectItemOpen::Shuts() {
  // Closes only after the last page and with both clips finished; until then the key is swallowed,
  // since the result is true either way.
  if (itemList.empty() && !eff_Scene->IsPlaying() && !eff_Result->IsPlaying()) OnClick_Close();
  return true;
}

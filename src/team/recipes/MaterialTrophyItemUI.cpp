/*
 * Fills a widget that has an icon, a count and a tooltip, for either a trophy or an item. Both
 * trophy overloads go through ShowTrophy, which may hide the widget and so stop the count from
 * being written, while the item overload always shows it. The two backgrounds are switched
 * together, so a widget that changes from one use to the other doesn't keep the wrong one.
 */
#include "team/recipes/MaterialTrophyItemUI.h"

#include "app/text/TextUtility.h"
#include "cards/utility/ImageUtility.h"
#include "cards/utility/ItemUtility.h"
#include "economy/items/ItemToolTip.h"
#include "engine/draw/Texture.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"
#include "user/trophies/TrophyTBL.h"

TEMPLATE("Material/MaterialTrophyItemUI", MaterialTrophyItemUI)

using namespace Manage::Utility;

void MaterialTrophyItemUI::Describe(Fields& f) {
  FIELDS(sprite_TrophyBackground, sprite_ItemBackground, texture_Item, label_ItemCount, itemUI);
}

void MaterialTrophyItemUI::Apply(const TrophyMaterial* info) {
  if (!info) return SetActive(false);
  if (ShowTrophy(info->trophyUID, info->value)) ShowCount(info->bRegister(), info->stackCount(), info->value);
}

void MaterialTrophyItemUI::Apply(int trophyUID, int itemCount) {
  constexpr StringId kTimes{940230};
  // This count stands alone and isn't compared with what the user holds.
  if (ShowTrophy(trophyUID, itemCount)) UIUtil::SetLabel(label_ItemCount, GetStringFormat(kTimes, itemCount));
}

void MaterialTrophyItemUI::Apply(int itemID, int itemValue, int itemCount) {
  SetActive(true);
  SetBackgroundActive(false);
  UIUtil::SetTexture(texture_Item, GetItemIcon(itemID));
  // The parameters name the need before the stock, but ShowCount takes the stock first: itemValue
  // 5 and itemCount 3 become ShowCount(false, 3, 5).
  ShowCount(itemCount >= itemValue, itemCount, itemValue);
  // Replaces the uid that an earlier trophy may have left in itemUI.
  itemUI->SetTrophyUID(0);
  itemUI->SetItemUnit(ItemUnit(itemID, itemCount));
  itemUI->SetToolTip(&ItemToolTip::Inst(), true);
}

void MaterialTrophyItemUI::SetBackgroundActive(bool isTrophy) {
  UIUtil::SetActive(sprite_TrophyBackground, isTrophy);
  UIUtil::SetActive(sprite_ItemBackground, !isTrophy);
}

bool MaterialTrophyItemUI::ShowTrophy(int trophyUID, int count) {
  // Only -1 hides the widget; a count of 0 is still shown.
  SetActive(trophyUID != -1 && count != -1);
  if (!isActive()) return false;
  SetBackgroundActive(true);
  const TrophyTBLData* trophy = TrophyTBL::GetData(trophyUID);
  // A uid without a row in the table gets no icon, but the widget stays visible and its count is
  // still written.
  UIUtil::SetTexture(texture_Item, trophy ? GetTrophyIcon(trophy->iconName) : nullptr);
  itemUI->SetTrophyUID(trophyUID);
  itemUI->SetToolTip(&ItemToolTip::Inst(), true);
  return true;
}

void MaterialTrophyItemUI::ShowCount(bool isMet, int held, int asked) {
  constexpr StringId kEnoughOfNeeded{940019}, kTooFewOfNeeded{940020};
  UIUtil::SetLabel(label_ItemCount, GetStringFormat(isMet ? kEnoughOfNeeded : kTooFewOfNeeded, held, asked));
}

/*
 * Shows the reward for one line of the bingo board: its icon, a completion mark and a tooltip.
 * Apply fills all three from a table row, and the tooltip text is kept so that the show handler
 * needs no table lookup.
 */
#include "economy/items/bingo/BingoRewardItem.h"

#include "cards/utility/ItemUtility.h"
#include "economy/items/ItemToolTip.h"
#include "economy/items/bingo/BingoTBL.h"
#include "economy/items/boxes/ItemBoxUI.h"
#include "economy/items/widgets/SingleRewardItem.h"
#include "engine/draw/Texture.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("BoxUI/Advertisement/BingoRewardItem", BingoRewardItem)

using namespace Manage::Utility;

void BingoRewardItem::Describe(Fields& f) {
  FIELDS(texture, go_Complete);
  METHOD(OnShowToolTip);
  METHOD(OnHideToolTip);
}

void BingoRewardItem::Apply(const BingoData& data, bool isComplete) {
  bool isPlayer = data.itemType == ADRewardItemData::ItemCategory::Player;
  // For a player reward, rewardItemID is a player id and not an item id, so the shared player card
  // icon is used instead of looking the id up among the item icons.
  UIUtil::SetTexture(texture, isPlayer ? GetItemIcon(ItemBoxUI::playerIcon) : GetItemIcon(data.rewardItemID));
  UIUtil::SetActive(go_Complete, isComplete);
  tooltipDesc = SingleRewardItem::ToolTipOf(data.itemType, data.rewardItemID, data.rewardItemCount);
}

void BingoRewardItem::OnShowToolTip() { ItemToolTip::Inst().Show(tooltipDesc, object()); }
void BingoRewardItem::OnHideToolTip() { ItemToolTip::Inst().Hide(); }

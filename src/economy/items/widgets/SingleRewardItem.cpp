/*
 * Shows one reward, an item or a player, and keeps a text for its tool tip. `Apply` chooses the
 * title by the reward's type, builds the text with `ToolTipOf`, and leaves the rest to
 * `ShowPlayer` or `ShowItem` by category. The tool tip handlers only use the stored text, so
 * `Apply` has to run before them.
 */
#include "economy/items/widgets/SingleRewardItem.h"

#include "cards/tables/PlayerTBL.h"
#include "cards/utility/ItemUtility.h"
#include "cards/utility/PlayerUtility.h"
#include "economy/items/ItemToolTip.h"
#include "economy/items/boxes/ItemBoxUI.h"
#include "engine/draw/Texture.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ItemTBL.h"

using namespace Manage::Utility;

COMPONENT(SingleRewardItem)

void SingleRewardItem::Describe(Fields& f) {
  FIELDS(texture, label_Title, label_Name, label_Count);
  METHOD(OnShowToolTip);
  METHOD(OnHideToolTip);
}

std::string SingleRewardItem::ToolTipOf(ADRewardItemData::ItemCategory category, int itemUID, int64_t itemCount) {
  if (category != ADRewardItemData::ItemCategory::Player) return GetItemName(itemUID, itemCount);
  const PlayerData* player = PlayerTBL::GetData(itemUID);
  // With a count of 2, the text is the year's part, directly followed by the name and " x2". An
  // unknown player gives an empty text.
  return player ? Format("{0}{1} x{2}", GetPlayerSubYear(player->year), player->name(), itemCount) : "";
}

void SingleRewardItem::Apply(const ADRewardItemData& reward) {
  constexpr StringId kBingoReward{965018}, kSquareReward{965017}, kAdvertReward{965030};
  // Types other than Bingo and AD leave the title as it is.
  if (reward.type == ADRewardItemData::Type::Bingo)
    UIUtil::SetLabel(label_Title, reward.isBingoReward ? kBingoReward : kSquareReward);
  if (reward.type == ADRewardItemData::Type::AD) UIUtil::SetLabel(label_Title, kAdvertReward);
  tooltipDesc = ToolTipOf(reward.category, reward.itemUID, reward.itemCount);
  reward.category == ADRewardItemData::ItemCategory::Player ? ShowPlayer(reward.itemUID, reward.itemCount)
                                                            : ShowItem(reward.itemUID, reward.itemCount);
}

void SingleRewardItem::OnShowToolTip() { ItemToolTip::Inst().Show(tooltipDesc, object()); }

void SingleRewardItem::OnHideToolTip() { ItemToolTip::Inst().Hide(); }

void SingleRewardItem::ShowItem(int itemID, int64_t count) {
  if (const ItemTBLData* item = GetItemData(itemID)) UIUtil::SetLabel(label_Name, item->itemName);
  // The name has its own label, so the name mark is switched off for this one.
  UIUtil::SetLabel(label_Count, GetItemName(itemID, count, {.isNameMark = false}));
  UIUtil::SetTexture(texture, GetItemIcon(itemID));
}

void SingleRewardItem::ShowPlayer(int playerID, int64_t count) {
  // All players share one picture. It is set before the lookup, so an unknown ID gets it too.
  UIUtil::SetTexture(texture, GetItemIcon(ItemBoxUI::playerIcon));
  const PlayerData* player = PlayerTBL::GetData(playerID);
  if (!player) return;
  UIUtil::SetLabel(label_Name, player->name());
  UIUtil::SetLabel(label_Count, std::to_string(count));
}

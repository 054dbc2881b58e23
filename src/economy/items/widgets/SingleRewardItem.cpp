#include "economy/items/widgets/SingleRewardItem.h"

#include "cards/tables/PlayerTBL.h"
#include "cards/utility/PlayerUtility.h"
#include "economy/items/ItemTBL.h"
#include "economy/items/ItemToolTip.h"
#include "economy/items/ItemUtility.h"
#include "economy/items/boxes/ItemBoxUI.h"
#include "engine/draw/Texture.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

using namespace Manage::Utility;

COMPONENT(SingleRewardItem)

void SingleRewardItem::Describe(Fields& f) {
  FIELDS(texture, label_Title, label_Name, label_Count);
  METHOD(OnShowToolTip);
  METHOD(OnHideToolTip);
}

void SingleRewardItem::Apply(bool isBingoReward, ADRewardItemData::Type type, ADRewardItemData::ItemCategory category,
                             int itemUID, int64_t itemCount) {
  constexpr StringId kBingoReward{965018}, kSquareReward{965017}, kAdvertReward{965030};
  SetToolTip(&ItemToolTip::Inst());
  if (type == ADRewardItemData::Type::Bingo)
    UIUtil::SetLabel(label_Title, isBingoReward ? kBingoReward : kSquareReward);
  if (type == ADRewardItemData::Type::AD) UIUtil::SetLabel(label_Title, kAdvertReward);
  tooltipDesc.clear();
  if (category == ADRewardItemData::ItemCategory::Player) return ShowPlayer(itemUID, itemCount);
  ShowItem(itemUID, itemCount);
}

void SingleRewardItem::OnShowToolTip() {
  if (toolTip) toolTip->Show(tooltipDesc, object());
}

void SingleRewardItem::OnHideToolTip() {
  if (toolTip) toolTip->Hide();
}

void SingleRewardItem::ShowItem(int itemID, int64_t count) {
  tooltipDesc = GetItemName(itemID, count);
  if (const ItemTBLData* item = GetItemData(itemID)) UIUtil::SetLabel(label_Name, item->itemName);
  UIUtil::SetLabel(label_Count, GetItemName(itemID, count, {.isNameMark = false}));
  UIUtil::SetTexture(texture, GetItemIcon(itemID));
}

void SingleRewardItem::ShowPlayer(int playerID, int64_t count) {
  UIUtil::SetTexture(texture, GetItemIcon(ItemBoxUI::playerIcon));
  const PlayerData* player = PlayerTBL::GetData(playerID);
  if (!player) return;
  tooltipDesc = Format("{0}{1} x{2}", GetPlayerSubYear(player->year), player->name(), count);
  UIUtil::SetLabel(label_Name, player->name());
  UIUtil::SetLabel(label_Count, std::to_string(count));
}

#include "economy/items/bingo/BingoRewardItem.h"

#include "cards/tables/PlayerTBL.h"
#include "cards/utility/PlayerUtility.h"
#include "economy/items/ItemToolTip.h"
#include "economy/items/ItemUtility.h"
#include "economy/items/bingo/BingoTBL.h"
#include "economy/items/boxes/ItemBoxUI.h"
#include "engine/draw/Texture.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("BoxUI/Advertisement/BingoRewardItem", BingoRewardItem)

using namespace Manage::Utility;

static std::string TextOf(const BingoData& data) {
  if (data.itemType != ADRewardItemData::ItemCategory::Player)
    return GetItemName(data.rewardItemID, data.rewardItemCount);
  const PlayerData* player = PlayerTBL::GetData(data.rewardItemID);
  return player ? Format("{0}{1} x{2}", GetPlayerSubYear(player->year), player->name(), data.rewardItemCount) : "";
}

void BingoRewardItem::Describe(Fields& f) {
  FIELDS(texture, go_Complete);
  METHOD(OnShowToolTip);
  METHOD(OnHideToolTip);
}

void BingoRewardItem::Apply(const BingoData& data, bool isComplete) {
  bool isPlayer = data.itemType == ADRewardItemData::ItemCategory::Player;
  UIUtil::SetTexture(texture, isPlayer ? GetItemIcon(ItemBoxUI::playerIcon) : GetItemIcon(data.rewardItemID));
  UIUtil::SetActive(go_Complete, isComplete);
  tooltipDesc = TextOf(data);
}

void BingoRewardItem::OnShowToolTip() { ItemToolTip::Inst().Show(tooltipDesc, object()); }
void BingoRewardItem::OnHideToolTip() { ItemToolTip::Inst().Hide(); }

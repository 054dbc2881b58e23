/*
 * Fills the slots that show what a range of places earns. `VersusRewardBandUI` splits one reward
 * row over four slots, and a slot shows either its badge or its item, or hides itself if it gets
 * neither.
 */
#include "modes/versus/widgets/HistoryRankInfoItemUI.h"

#include "economy/MoneyUtility.h"
#include "economy/items/ItemToolTip.h"
#include "economy/items/widgets/ItemUnitUI.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "modes/versus/tables/VersusNewWeeklyResultRewardTBL.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Versus/Rewards/Slot", HistoryRankInfoItemUI)
TEMPLATE("Versus/Rewards/Band", VersusRewardBandUI)

void HistoryRankInfoItemUI::Describe(Fields& f) { FIELDS(go_Badge, sprite_Badge, uiItem); }

void HistoryRankInfoItemUI::ApplyRank(std::string_view spriteName) {
  SetActive(!spriteName.empty() && spriteName != "-");
  // Both parts are switched on each call, so a slot can change from an item to a badge and back.
  go_Badge->SetActive(true);
  uiItem->SetActive(false);
  if (isActive()) UIUtil::SetSprite(sprite_Badge, spriteName);
}

void HistoryRankInfoItemUI::ApplyReward(const ItemUnit& item) {
  SetActive(item.isValid());
  go_Badge->SetActive(false);
  uiItem->SetActive(true);
  // An invalid item stops here and never reaches the item widget.
  if (!isActive()) return;
  uiItem->SetToolTip(&ItemToolTip::Inst(), true);
  uiItem->Apply(item, false);
}

void VersusRewardBandUI::Describe(Fields& f) { FIELDS(uiBadge, uiMoney, uiItem1, uiItem2); }

void VersusRewardBandUI::Apply(const VersusNewResultRewardData& band, bool isWithBadge) {
  // A band without a badge ends like one whose icon is "-": the slot is hidden.
  uiBadge->ApplyRank(isWithBadge ? band.rankIcon : "");
  // Gold goes through the same path as the items, under its own item id.
  uiMoney->ApplyReward({Manage::App::Utility::GetDefaultGoldItemID(), band.rewardMoney});
  uiItem1->ApplyReward({band.rewardItemId1, band.rewardItemValue1});
  uiItem2->ApplyReward({band.rewardItemId2, band.rewardItemValue2});
}

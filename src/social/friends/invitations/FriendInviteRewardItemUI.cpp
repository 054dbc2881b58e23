#include "social/friends/invitations/FriendInviteRewardItemUI.h"

#include "cards/utility/ItemUtility.h"
#include "economy/items/ItemToolTip.h"
#include "economy/items/widgets/ItemUnitUI.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Friend/FriendInviteReward", FriendInviteRewardItemUI)

void FriendInviteRewardItemUI::Describe(Fields& f) { FIELDS(label_Name, label_Reward, itemUI, sprite_Complete); }

void FriendInviteRewardItemUI::Apply(const Text& name, const ItemUnit& reward, bool isComplete) {
  UIUtil::SetLabel(label_Name, name);
  UIUtil::SetLabel(label_Reward, Manage::Utility::GetItemName(reward));
  UIUtil::SetActive(sprite_Complete, isComplete);
  UIUtil::SetActive(itemUI, reward.isValid());
  itemUI->SetToolTip(&ItemToolTip::Inst());
  itemUI->Apply({reward.itemID, 0}, false);
}

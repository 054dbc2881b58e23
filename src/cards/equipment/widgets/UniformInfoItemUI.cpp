/*
 * Shows a team's uniform in one of two ways. An item with a buff supplies its own name, icon and
 * buff; otherwise the club's uniform appears, with dashes in place of the buff. Both ways set the
 * same four fields, so a reused widget keeps nothing from the uniform before.
 */
#include "cards/equipment/widgets/UniformInfoItemUI.h"

#include "cards/equipment/ManageUniformSpecTBL.h"
#include "cards/utility/ItemUtility.h"
#include "engine/scene/FieldList.h"
#include "league/tables/TeamListTBL.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ItemTBL.h"

COMPONENT(UniformInfoItemUI)

void UniformInfoItemUI::Describe(Fields& f) {
  FIELDS(label_UniformName, label_StatName, label_StatValue, texture_UniformIcon);
}

void UniformInfoItemUI::Apply(int teamID, int uniformItemID) {
  constexpr StringId kCondition{900091}, kAllStats{900092}, kClubUniform{929054};
  using Manage::Utility::GetItemIcon;
  const ItemTBLData* item = ItemTBL::Find(uniformItemID);
  // The item's effect value is the key to its buff. An unknown item and an item without a buff
  // both end up at the club's uniform below.
  if (const UniformBuffData* buff = item ? ManageUniformSpecTBL::GetBuffInfo(item->itemEffectValue) : nullptr) {
    UIUtil::SetLabel(label_UniformName, item->itemName);
    UIUtil::SetLabel(label_StatName, buff->Type == UniformBuffData::BuffType::condition ? kCondition : kAllStats);
    UIUtil::SetLabel(label_StatValue, Format("+{0}", buff->Value));
    UIUtil::SetTexture(texture_UniformIcon, GetItemIcon(item->itemIcon));
    return;
  }
  const TeamListData* team = TeamListTBL::Find(teamID);
  UIUtil::SetLabel(label_UniformName, kClubUniform);
  UIUtil::SetLabel(label_StatName, "-");
  UIUtil::SetLabel(label_StatValue, "-");
  // A team that isn't found has no icon to look up, so the texture is set to null.
  UIUtil::SetTexture(texture_UniformIcon, team ? GetItemIcon(team->teamUniformIcon) : nullptr);
}

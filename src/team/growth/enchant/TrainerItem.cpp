#include "team/growth/enchant/TrainerItem.h"

#include "app/text/TextUtility.h"
#include "cards/utility/ItemUtility.h"
#include "engine/scene/FieldList.h"
#include "team/growth/enchant/EnchantTables.h"
#include "team/scene/TeamManageUtility.h"
#include "ui/screens/UIUtil.h"

COMPONENT(TrainerItem)

void TrainerItem::Describe(Fields& f) {
  FIELDS(sprite_Select, sprite_Grade, texture_TrainerIcon, label_Count);
  METHOD(OnClickTrainer);
}

void TrainerItem::Apply(const EnchantTrainerData& data, int ownedCount, bool isSelected) {
  constexpr StringId kTimes{970098};
  UIUtil::SetTexture(texture_TrainerIcon, Manage::Utility::GetItemIcon(data.itemId));
  UIUtil::SetAlpha(texture_TrainerIcon, ownedCount > 0 ? 1 : 0.35f);
  UIUtil::SetSprite(sprite_Grade, TeamManage::Utility::GetTrainerGradeName(data.grade));
  UIUtil::SetActive(sprite_Select, isSelected);
  UIUtil::SetLabel(label_Count, Manage::Utility::GetStringFormat(kTimes, ownedCount));
}

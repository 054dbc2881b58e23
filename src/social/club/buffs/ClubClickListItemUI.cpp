#include "social/club/buffs/ClubClickListItemUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Toggle.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Club/ItemUI/ClickListItem", ClubClickListItemUI)

void ClubClickListItemUI::Describe(Fields& f) {
  FIELDS(toggle, label_Count, label_Cost);
  METHOD(OnClickItem);
}

void ClubClickListItemUI::Apply(const GoodsSlotData& data) {
  constexpr StringId kTimes{970336}, kPoints{970335};
  toggle->SetQuietly(false);
  UIUtil::SetLabel(label_Count, Manage::Utility::GetStringFormat(kTimes, data.saleCount));
  UIUtil::SetLabel(label_Cost,
                   Manage::Utility::GetStringFormat(kPoints, Manage::Utility::GetMoneyText(data.salePrice)));
}

void ClubClickListItemUI::OnClickItem() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  onClickItem();
}

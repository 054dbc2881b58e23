#include "economy/ads/ADTopFixItem.h"

#include "app/text/TextUtility.h"
#include "cards/utility/ItemUtility.h"
#include "economy/ads/ADRewardBoxUI.h"
#include "economy/ads/RewardedVideoPlugin.h"
#include "economy/items/ItemToolTip.h"
#include "engine/draw/Texture.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "ui/screens/UIUtil.h"
#include "user/items/ItemTBL.h"

TEMPLATE("BoxUI/Advertisement/ADTopFixItem", ADTopFixItem)

std::string ADTopFixItem::GetRemainTime(const ExpireTimer& timer) {
  constexpr StringId kDays{965012}, kHours{965013}, kMinutes{965014}, kSeconds{965015};
  TimeSpan left = timer.isExpire() ? TimeSpan{} : timer.remainTime();
  return Manage::Utility::GetRemainTimeText(left, {kDays, kHours, kMinutes, kSeconds});
}

void ADTopFixItem::Describe(Fields& f) {
  FIELDS(itemUnitUI, texture_Player, label_TimeTitle, label_Time, btn_Ok, sprite_Icon, adCategory);
  METHOD(OnOk);
}

void ADTopFixItem::Apply(Ptr<const ADTimeLimitData> limit) {
  const ItemTBLData* item = ItemTBL::GetData(limit->itemUID);
  data = limit;
  if (!item) return Log::Warning("Find Error adItem : {0}", limit->itemUID);
  Refresh(limit);

  bool isPlayer = item->effectCategory() == ITEM_EFFECT_CATEGORY::UserPack;
  bool isPerson = isPlayer || item->effectCategory() == ITEM_EFFECT_CATEGORY::UserStaffPack;
  UIUtil::SetActive(texture_Player, isPerson);
  UIUtil::SetActive(itemUnitUI, !isPerson);
  if (isPerson) {
    UIUtil::SetTexture(texture_Player, Manage::Utility::GetItemIcon(isPlayer ? "Item40600001" : "Item40600008"));
  } else {
    itemUnitUI->SetToolTip(&ItemToolTip::Inst());
    itemUnitUI->Apply({item->uID, 0}, false);
  }
}

void ADTopFixItem::Refresh(Ptr<const ADTimeLimitData> limit) {
  data = std::move(limit);
  StopAllRoutines();
  if (data) Start(CountDown());
}

Routine ADTopFixItem::CountDown() {
  ShowWaiting(true);
  while (!data->remainTimer.isExpire()) {
    UIUtil::SetLabel(label_Time, GetRemainTime(data->remainTimer));
    co_await RealSeconds{1};
  }
  ShowWaiting(false);
}

void ADTopFixItem::ShowWaiting(bool isWaiting) {
  UIUtil::SetButtonEnable(btn_Ok, !isWaiting);
  UIUtil::SetSprite(sprite_Icon, isWaiting ? "ad_icon_off" : "ad_icon_on");
  UIUtil::SetActive(label_TimeTitle, isWaiting);
  UIUtil::SetActive(label_Time, isWaiting);
}

void ADTopFixItem::OnOk() {
  if (!data) return;
  ADRewardBoxUI::Open(data->itemUID, {this, [this] { RewardedVideoPlugin::ShowRV(onClickAD, {}, adCategory); }});
}

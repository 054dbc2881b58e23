#include "social/attendance/EventDailyItem.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "social/attendance/Element_Daily.h"
#include "social/attendance/EventGiftTBL.h"
#include "ui/screens/UIUtil.h"

COMPONENT(EventDailyItem)

void EventDailyItem::Describe(Fields& f) {
  FIELDS(label_Title, label_Left, gifts, button_Daily, button_AD, sprite_Icon);
  METHOD(OnClickClaim);
}

void EventDailyItem::Apply(const EventGiftData& row, int attended, bool canClaim) {
  constexpr StringId kDay{936061}, kNext{936063}, kLater{936064};
  int day = row.attendCount;
  UIUtil::SetLabel(label_Title, Manage::Utility::GetStringFormat(kDay, day));
  UIUtil::SetActive(label_Left, attended < day);
  bool isNext = day == attended + 1;
  UIUtil::SetLabel(label_Left, isNext ? kNext : kLater, isNext ? UIColor(255, 211, 164) : UIColor(159, 159, 159));
  for (int i = 0; i < Count(gifts); ++i) {
    bool hasGift = HasIndex(row.lstItem, i);
    UIUtil::SetActive(gifts[i], hasGift);
    if (hasGift) gifts[i]->Apply(day, row.lstItem[i]);
  }
  UIUtil::SetActive(button_Daily, row.isDaily && attended < day);
  UIUtil::SetActive(button_AD, !row.isDaily && attended < day);
  UIUtil::SetSprite(sprite_Icon, canClaim ? "ad_icon_on" : "ad_icon_off");
  for (const Ref<Button>& button : {button_Daily, button_AD}) button->SetEnabled(canClaim);
}

std::vector<Ref<Element_Daily>> EventDailyItem::ShownGifts() const {
  std::vector<Ref<Element_Daily>> shown = gifts;
  std::erase_if(shown, [](const Ref<Element_Daily>& gift) { return !gift->isActive(); });
  return shown;
}

void EventDailyItem::OnClickClaim() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onClickClaim();
}

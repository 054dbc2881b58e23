#include "team/growth/widgets/EventPriceUI.h"

#include "app/text/TextUtility.h"
#include "engine/scene/FieldList.h"
#include "social/events/EventDiscount.h"
#include "ui/screens/UIUtil.h"

COMPONENT(EventPriceUI)

void EventPriceUI::Describe(Fields& f) {
  FIELDS(icon, sprite_CostIcon, go_Origin, label_Cost, label_CostOrigin, evtDC);
}

void EventPriceUI::Apply(int64_t origin, int64_t cost, int evtRate, StringId badgeText) {
  UIUtil::SetSprite(sprite_CostIcon, icon);
  UIUtil::SetLabel(label_Cost, Manage::Utility::GetMoneyText(cost));
  UIUtil::SetLabel(label_CostOrigin, Manage::Utility::GetMoneyText(origin));
  go_Origin->SetActive(evtRate > 0 && origin > 0);
  evtDC->SetActive(evtRate > 0);
  evtDC->SetString(evtRate, badgeText);
}

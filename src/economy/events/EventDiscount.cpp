#include "economy/events/EventDiscount.h"

#include "app/text/TextUtility.h"
#include "ui/screens/UIUtil.h"

COMPONENT(EventDiscount)

void EventDiscount::Describe(Fields& f) { FIELD(label_Evt); }

void EventDiscount::SetString(int evtRate, StringId stringID) {
  UIUtil::SetLabel(label_Evt, Manage::Utility::GetStringFormat(stringID, Manage::Utility::GetMoneyText(evtRate)));
}

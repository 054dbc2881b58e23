/*
 * Turns a number into a tag's visibility and label; any number besides 0, 1 and 2 shows neither
 * text.
 */
#include "economy/events/EventTagUI.h"

#include "ui/screens/UIUtil.h"

COMPONENT(EventTagUI)

void EventTagUI::Describe(Fields& f) { FIELD(label_Tag); }

void EventTagUI::Apply(int tag) {
  constexpr StringId kEvent{900942}, kSale{900943};
  SetActive(tag != 0);
  label_Tag->SetText(tag == 1 ? Text(kEvent) : tag == 2 ? Text(kSale) : Text());
}

#include "social/events/dynamic/EventUIRoulette.h"

#include "ui/screens/UIUtil.h"

COMPONENT(EventUIRoulette)

void EventUIRoulette::Refresh() {
  constexpr StringId kEvent{942015}, kFree{942013};
  bool isRunning = m_data && m_data->IsActive();
  SetActive(isRunning);
  if (isRunning) UIUtil::SetLabel(&object(), "Label_RouletteEvent", m_data->isEventRoulette ? kEvent : kFree);
}

/*
 * Shows the roulette mark while a turn is free or an event runs; a null event or one of another
 * class hides it.
 */
#include "economy/events/dynamic/EventUIRoulette.h"

#include "ui/screens/UIUtil.h"

COMPONENT(EventUIRoulette)

void EventUIRoulette::SetInfo(Ptr<DynamicEvent> data) {
  constexpr StringId kEvent{942015}, kFree{942013};
  Ptr<RouletteEvent> roulette = data.As<RouletteEvent>();
  bool isRunning = roulette && roulette->IsActive();
  SetActive(isRunning);
  // The event text wins when both flags are set.
  if (isRunning) UIUtil::SetLabel(&object(), "Label_RouletteEvent", roulette->isEventRoulette ? kEvent : kFree);
}

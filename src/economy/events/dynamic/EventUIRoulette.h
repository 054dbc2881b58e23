#pragma once

#include "economy/events/dynamic/DynamicEventUI.h"

/// A mark on the button to the roulette: says that a turn is free, or that an event runs there.
class EventUIRoulette : public DynamicEventUI {
 public:
  void SetInfo(Ptr<DynamicEvent> data) override;
};

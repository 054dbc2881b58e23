#pragma once

#include "social/events/dynamic/DynamicEventUI.h"

/// Says on the way to the roulette that a turn is free, or that an event runs there.
class EventUIRoulette : public DynamicEventUI {
 public:
  void SetInfo(Ptr<DynamicEvent> data) override;
};

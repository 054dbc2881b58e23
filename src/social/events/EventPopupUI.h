#pragma once

#include "ui/boxes/NotOpenYet.h"

struct EventPopupList;

/// The list of the running and the upcoming events.
class EventPopupUI {
 public:
  static void Open(const EventPopupList& /*list*/) { ShowNotOpenYet(); }
};

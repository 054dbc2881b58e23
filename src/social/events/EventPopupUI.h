#pragma once

#include "ui/boxes/NotOpenYet.h"

struct EventPopupList;

/// The list of the running and the upcoming events.
// Partial: only the entry that other screens call.
class EventPopupUI {
 public:
  static void Open(const EventPopupList& /*list*/) { ShowNotOpenYet(); }
};

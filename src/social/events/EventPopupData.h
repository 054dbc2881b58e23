#pragma once

#include "app/helpers/ExpireTimer.h"

/// One announced event.
// Partial: only what the login, the main menu and the card screens need.
struct EventPopupData {
  int isupcomming = 0, index = 0;
  /// 1 leads to a screen, 2 to a web page, 3 to the publisher's event view.
  int eventType = 0;
  int expireSecond = 0;
  std::string title, desc;
  int mainLink = 0, subLink = 0;
  std::string url;
  /// Only of an event that is shown as a banner.
  ExpireTimer expireTimer;
};

/// The running or the upcoming events, as one answer lists them.
struct EventPopupList {
  void Add(EventPopupData data) {
    data.isupcomming = isupcomming;
    data.index = Count(events);
    events.push_back(std::move(data));
  }

  int isupcomming = 0;
  std::vector<EventPopupData> events;
};

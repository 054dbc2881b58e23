#pragma once

#include "app/helpers/ExpireTimer.h"

/// Where an event leads: to a screen of the game, a page on the web, or the publisher's view of events.
GAME_ENUM(EventLink, int, None, Screen, Web, Publisher)

/// One announced event.
struct EventPopupData {
  void OnClickLink() const;

  int isupcomming = 0, index = 0;
  EventLink eventType = EventLink::None;
  int expireSecond = 0;
  std::string title, desc;
  // The link to a screen of the game, and the address of a web page.
  int mainLink = 0, subLink = 0;
  std::string url;
  /// Set only for an event that is shown as a banner.
  ExpireTimer expireTimer;
};

/// The events of one answer from the server: either the running or the upcoming ones.
struct EventPopupList {
  void Add(EventPopupData data) {
    data.isupcomming = isupcomming;
    data.index = Count(events);
    events.push_back(std::move(data));
  }

  int isupcomming = 0;
  std::vector<EventPopupData> events;
};

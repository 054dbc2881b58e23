#pragma once

#include "app/helpers/ExpireTimer.h"

/// The running event in which monster cards can be made.
struct MonsterEventInfo {
  int eventNumber = 0;
  ExpireTimer expireTimer;
};

/// The event's announcement on the main menu.
struct MonsterEventPopUp {
  /// Whether something else has the user's attention first.
  bool isSkip() const;

  int eventNumber = 0;
  /// It has been shown.
  bool isActive = false;
  /// How many seconds it stays.
  float waitTime = 3;
};

/// What the server has said of monster cards.
// Partial: only what the login, the main menu and the card screens need.
class MonsterManager : public Singleton<MonsterManager> {
 public:
  void Destroy() {
    monsterEventInfo.reset();
    monsterEventPopUp.reset();
  }

  std::optional<MonsterEventInfo> monsterEventInfo;
  std::optional<MonsterEventPopUp> monsterEventPopUp;
};

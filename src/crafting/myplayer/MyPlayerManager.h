#pragma once

#include "crafting/myplayer/MyPlayerBase.h"

/// The user's slots for user-created players, and the special motions bought for them.
// Partial: only what the login, the main menu and the card screens need.
class MyPlayerManager : public Singleton<MyPlayerManager> {
 public:
  void Destroy() {
    myplayerSlotData.clear();
    haveMotions.clear();
  }
  void SetHaveMotion(int UID) {
    if (!Contains(haveMotions, UID)) haveMotions.push_back(UID);
  }

  std::vector<MyPlayerSlot> myplayerSlotData;
  std::vector<int> haveMotions;
};

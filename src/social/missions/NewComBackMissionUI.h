#pragma once

#include "ui/boxes/NotOpenYet.h"

/// The missions for new and returning users.
// Partial: only the entry that other screens call.
class NewComBackMissionUI {
 public:
  static void Open() { ShowNotOpenYet(); }
  /// At the start of a day, when the user has not asked for it.
  static void OpenAfterGuide() {
    SkipNotOpenYet();
    std::exchange(endEff, {})();
  }
  /// Acts on a box that is open.
  static void Refresh(int /*mission*/, int /*clearCount*/) { SkipNotOpenYet(); }

  /// Called once, when it closes.
  static inline Callback<> endEff;
};

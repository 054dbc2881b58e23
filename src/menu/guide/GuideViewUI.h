#pragma once

#include "ui/boxes/NotOpenYet.h"

/// The pages that explain the current screen.
// Partial: only the entry that other screens call.
class GuideViewUI {
 public:
  /// `isAsked` is false when an unread guide opens by itself.
  static void Open(bool isAsked = true) {
    if (isAsked) ShowNotOpenYet();
    std::exchange(endEff, {})();
  }

  /// Called once, when the next guide has ended.
  static inline Callback<> endEff;
};

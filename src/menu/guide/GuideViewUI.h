#pragma once

#include "app/frame/NotOpenYet.h"

/// The pages that explain the current screen.
class GuideViewUI {
 public:
  /// `isAsked` is false when an unread guide opens by itself.
  static void Open(bool isAsked = true) {
    if (isAsked) ShowNotOpenYet();
  }
};

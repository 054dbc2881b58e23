#pragma once

#include "ui/boxes/NotOpenYet.h"
#include "ui/screens/UIBase.h"

/// The club's buffs.
// Partial: only the entry that other screens call.
class ClubBuffBoxUI : public UIBase {
 public:
  /// On the buff tab, unfiltered, only to look at.
  static Ref<ClubBuffBoxUI> Open() {
    ShowNotOpenYet();
    return {};
  }
  /// Acts on a box that is open.
  static void Refresh() { SkipNotOpenYet(); }
};

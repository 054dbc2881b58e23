#pragma once

#include "ui/boxes/NotOpenYet.h"

/// The box of passes, services and packages.
// Partial: only the entry that other screens call.
class SpecialItemBoxUI {
 public:
  static void Open() { ShowNotOpenYet(); }
  /// Acts on a box that is open.
  static void CloseBox() { SkipNotOpenYet(); }
  static void Refresh_PremiumServiceUI(bool /*bEnable*/) { SkipNotOpenYet(); }
  static void Refresh_MissionPackageUI(int /*uid*/, int /*step*/) { SkipNotOpenYet(); }
};

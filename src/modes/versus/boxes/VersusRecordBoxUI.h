#pragma once

#include "modes/versus/VersusTypes.h"
#include "ui/boxes/NotOpenYet.h"

/// The user's latest matches in a mode, and his players' figures.
// Partial: only the entry.
class VersusRecordBoxUI {
 public:
  static void OpenRecord(Versus::eModeType /*modeType*/) { ShowNotOpenYet(); }
};

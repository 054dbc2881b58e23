#pragma once

#include "modes/versus/VersusTypes.h"
#include "ui/boxes/NotOpenYet.h"

/// The record missions of a mode, with their steps.
// Partial: only the entries.
class VersusRecordMissionBoxUI {
 public:
  /// Gets the season, the mode, the current mission and the changes so far.
  using dgChangeInvoke = Callback<int, uint8_t, uint8_t, uint8_t>;

  static void OpenRecord(Versus::eModeType /*modeType*/, dgChangeInvoke /*onChange*/) { ShowNotOpenYet(); }
  /// Shows the missions anew once the effect of a change has ended.
  static void StartRefresh(Versus::eModeType /*modeType*/, dgChangeInvoke /*onChange*/) { SkipNotOpenYet(); }
};

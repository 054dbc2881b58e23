#pragma once

#include "modes/season/ending/pages/SeasonResultPageUI.h"

/// The golden gloves of the user's league.
// Partial: only its place in the run of pages.
class SeasonResultGoldenGlovePageUI : public SeasonResultPageUI {
 public:
  void ApplyResult() { SetTitlebarInfo(StringId{911117}); }
};

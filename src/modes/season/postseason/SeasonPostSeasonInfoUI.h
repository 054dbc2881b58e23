#pragma once

#include "ui/boxes/NotOpenYet.h"
#include "ui/screens/UIBase.h"

/// The user's post-season series, on the home.
// Partial: only what the scene and the home call.
class SeasonPostSeasonInfoUI : public UIBase {
 public:
  void Apply() { SkipNotOpenYet(); }
};

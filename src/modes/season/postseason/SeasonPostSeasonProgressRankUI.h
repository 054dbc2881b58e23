#pragma once

#include "ui/boxes/NotOpenYet.h"
#include "ui/screens/UIBase.h"

/// The bracket, in the progress box.
// Partial: only what the scene and the home call.
class SeasonPostSeasonProgressRankUI : public UIBase {
 public:
  void Apply() { SkipNotOpenYet(); }
};

#pragma once

#include "ui/boxes/NotOpenYet.h"
#include "ui/screens/UIBase.h"

/// The home's ticker of the award races.
// Partial: only what the scene and the home call.
class SeasonMainAwardRankUI : public UIBase {
 public:
  void Apply() { SkipNotOpenYet(); }
};

#pragma once

#include "ui/boxes/NotOpenYet.h"
#include "ui/screens/UIBase.h"

/// The home's page of the season's missions.
// Partial: only what the scene and the home call.
class SeasonMainMissionUI : public UIBase {
 public:
  void Apply() { ShowNotOpenYet(); }
  void OnClickChangeTab(int /*tab*/) {}
};

#pragma once

#include "ui/boxes/NotOpenYet.h"
#include "ui/screens/UIBase.h"

/// The home's page of records and leaders.
// Partial: only what the scene and the home call.
class SeasonMainRecordUI : public UIBase {
 public:
  void Apply() { ShowNotOpenYet(); }
  void OnClickChangeTab(int /*tab*/) {}
};

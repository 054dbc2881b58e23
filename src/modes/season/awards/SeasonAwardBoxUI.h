#pragma once

#include "ui/boxes/NotOpenYet.h"
#include "ui/screens/UIBase.h"

/// The races for the season's awards.
// Partial: only what the scene and the home call.
class SeasonAwardBoxUI : public UIBase {
 public:
  static void Open() { ShowNotOpenYet(); }
};

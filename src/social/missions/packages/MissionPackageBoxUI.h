#pragma once

#include "ui/boxes/NotOpenYet.h"
#include "ui/screens/UIBase.h"

/// The packages that reward playing, in their tab of the special items' box.
// Partial: only what that box calls.
class MissionPackageBoxUI : public UIBase {
 public:
  void Apply() { ShowNotOpenYet(); }
  void Refresh(int /*uid*/, int /*step*/) { SkipNotOpenYet(); }
};

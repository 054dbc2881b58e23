#pragma once

#include "team/create/LeagueLook.h"
#include "team/create/TeamCreateStepUI.h"

namespace Unit {
class TeamInfoUI;
}

/// Shows all choices once more before the team is created.
class TeamCreateFinalSceneUI : public TeamCreateStepUI {
 public:
  void Describe(Fields& f) override;
  void Apply();

  Callback<> oncreate;

 private:
  void Proceed() override { oncreate(); }

  Ref<Unit::TeamInfoUI> teaminfo;
  LeagueLook leagueLook;
};

#pragma once

#include "modes/season/home/SeasonStateInfoUI.h"
#include "ui/boxes/NotOpenYet.h"

/// The home's panel when the home run derby is due.
// Partial: only what the scene and the home call.
class SeasonHomerunDerbyStateUI : public SeasonStateInfoUI::IAction {
 public:
  void Apply() override { SkipNotOpenYet(); }
};

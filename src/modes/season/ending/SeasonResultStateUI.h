#pragma once

#include "modes/season/home/SeasonStateInfoUI.h"
#include "ui/boxes/NotOpenYet.h"

/// The home's panel when the pennant race is over.
// Partial: only what the scene and the home call.
class SeasonResultStateUI : public SeasonStateInfoUI::IAction {
 public:
  void Apply() override { SkipNotOpenYet(); }
};

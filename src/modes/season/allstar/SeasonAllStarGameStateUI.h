#pragma once

#include "modes/season/home/SeasonStateInfoUI.h"
#include "ui/boxes/NotOpenYet.h"

/// The home's panel when the all-star game is due.
// Partial: only what the scene and the home call.
class SeasonAllStarGameStateUI : public SeasonStateInfoUI::IAction {
 public:
  void Apply() override { SkipNotOpenYet(); }
};

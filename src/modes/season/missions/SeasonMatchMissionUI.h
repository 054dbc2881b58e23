#pragma once

#include "ui/boxes/NotOpenYet.h"
#include "ui/screens/UIBase.h"

namespace Season {
struct MatchMission;
}

/// The mission of the next game, in one line.
// Partial: only what the scene and the home call.
class SeasonMatchMissionUI : public UIBase {
 public:
  void Apply(const Season::MatchMission& /*info*/) { SkipNotOpenYet(); }
};

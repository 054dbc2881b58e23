#pragma once

#include "ui/boxes/NotOpenYet.h"
#include "ui/screens/UIBase.h"

namespace Season {
struct MatchMission;
}

/// A game's mission and the rewards for a run of them.
// Partial: only what the scene and the home call.
class SeasonMatchMissionBoxUI : public UIBase {
 public:
  NESTED_ENUM(Type, int, View, Result)
  static void Open(Type, const Season::MatchMission&, int /*level*/) { ShowNotOpenYet(); }
};

#pragma once

#include "engine/scene/FieldList.h"
#include "modes/season/missions/MatchMission.h"

namespace Unit {
class PlayerBaseUI;
class TeamInfoUI;
}  // namespace Unit

/// Shows who has to fulfil a game's mission: one player, or the user's whole team.
struct MissionTarget {
  void Describe(Fields& f);
  void Apply(const Season::MatchMission::Info& mission) const;

  Ref<Unit::PlayerBaseUI> uiPlayer;
  Ref<Unit::TeamInfoUI> uiTeam;
};

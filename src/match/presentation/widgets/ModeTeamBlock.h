#pragma once

#include "engine/scene/Fields.h"

class Label;
class Sprite;
namespace Match {
class Team;
}
namespace Unit {
class TeamInfoUI;
}

/// A team at the start or at the end of a match, with what the mode says of it: a caption, and perhaps a grade.
struct ModeTeamBlock {
  void Describe(Fields& f);
  void Apply(const Match::Team& team) const;

  Ref<Unit::TeamInfoUI> unit_teamInfo;
  Ref<Label> label_ModeInfo;
  Ref<Sprite> sprite_VersusRank, sprite_VersusRank_S;
};

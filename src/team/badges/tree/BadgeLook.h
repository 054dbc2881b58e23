#pragma once

#include "cards/rosters/TeamAbilityTypes.h"

class Sprite;

/// How the badge screens draw the shape of a badge and the sandglass of its production.
namespace BadgeLook {

struct Shape {
  std::string_view plate, glow, ring;
};

/// The names of the pictures for a shape. They are empty for pentagons, the shape of team and enchant badges.
Shape Of(TEAM_ABILITY_EFFECT_CATEGORY shape);
/// Shows the sandglass green and turning while the production runs, blue and still after it.
void SetSandglass(const Ref<Sprite>& sandglass, bool isRunning);

}  // namespace BadgeLook

#pragma once

#include "team/ability/TeamAbilityTypes.h"

class Sprite;

/// How the badge screens draw the three shapes and a production.
namespace BadgeLook {

struct Shape {
  std::string_view plate, glow, ring;
};

/// The names are empty for the pentagons.
Shape Of(TEAM_ABILITY_EFFECT_CATEGORY shape);
/// Shows the sandglass green and turning while the production runs, blue and still after it.
void SetSandglass(const Ref<Sprite>& sandglass, bool isRunning);

}  // namespace BadgeLook

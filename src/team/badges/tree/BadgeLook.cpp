/*
 * Looks up the pictures for a badge's shape and sets the colour and motion of the production
 * sandglass.
 */
#include "team/badges/tree/BadgeLook.h"

#include "engine/ui/Sprite.h"
#include "engine/ui/Tween.h"

namespace BadgeLook {

Shape Of(TEAM_ABILITY_EFFECT_CATEGORY shape) {
  static constexpr std::array<Shape, 3> kShapes{{{"T_BADGE_Color_002", "Badge_Use_Blur_02", "Eff_A_Deck_IMG_B1"},
                                                 {"T_BADGE_Color_001", "Badge_Use_Blur_01", "Eff_A_Deck_IMG_A1"},
                                                 {"T_BADGE_Color_003", "Badge_Use_Blur_03", "Eff_A_Deck_IMG_C1"}}};
  // Shapes count from 1, so shape 1 takes the first row and shape 3 the last.
  return AtOrEmpty(kShapes, ToInt(shape) - 1);
}

void SetSandglass(const Ref<Sprite>& sandglass, bool isRunning) {
  sandglass->color = isRunning ? Color::Bytes(114, 193, 0) : Color::Bytes(0, 87, 195);
  Ref<TweenRotation> turning = sandglass->object().Get<TweenRotation>();
  turning->SetEnabled(isRunning);
  // Switching the tween off would leave the sandglass tilted wherever it stopped, so it is set
  // upright.
  if (!isRunning) sandglass->object().SetLocalAngles(Vec3(0));
}

}  // namespace BadgeLook

/*
 * Resets the animation on each enabling, unless a layout turns `bActiveReset` off.
 */
#include "ui/controls/UISpriteAnimationEx.h"

COMPONENT(UISpriteAnimationEx)

void UISpriteAnimationEx::Describe(Fields& f) {
  SpriteAnimation::Describe(f);
  FIELD(bActiveReset);
}

void UISpriteAnimationEx::OnEnable() {
  if (bActiveReset) ResetToBeginning();
}

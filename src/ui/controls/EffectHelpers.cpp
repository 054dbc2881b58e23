/*
 * Only a TweenAlpha is restarted on enabling; another kind of tween is just logged, and an empty
 * `tweener` passes silently.
 */
#include "ui/controls/EffectHelpers.h"

#include "engine/ui/Tween.h"

COMPONENT(EffectAniCheck)
COMPONENT(ResetTween)
COMPONENT(RefreshMaterial)

void EffectAniCheck::Describe(Fields& f) {
  FIELD(onEvent);
  METHOD(End_Animation);
}

void ResetTween::Describe(Fields& f) { FIELD(tweener); }

void ResetTween::OnEnable() {
  if (tweener.As<TweenAlpha>()) {
    tweener->Restart();
  } else if (tweener) {
    Log::Warning("[Fail] Failed to Convert Type!!");
  }
}

/*
 * Hands the target point and weight to the animator, if there is one.
 */
#include "match/actors/AIHeadLookAt.h"

#include "engine/anim/Animator.h"

void AIHeadLookAt::OnCreate() { animator = object().Get<Animator>(); }

void AIHeadLookAt::OnAnimate() {
  if (animator) animator->LookAt(TargetPos, Weight);
}

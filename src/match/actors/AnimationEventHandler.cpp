/*
 * Compares the clip's progress with that of the last update to notice when it passes `eventTime`.
 */
#include "match/actors/AnimationEventHandler.h"

#include "engine/scene/FieldList.h"
#include "engine/scene/Object.h"
#include "engine/scene/Registry.h"
#include "engine/ui/ClipPlayer.h"

COMPONENT(AnimationEventHandler)

void AnimationEventHandler::Describe(Fields& f) { FIELDS(aniEvent, eventTime); }

void AnimationEventHandler::OnCreate() { animation = object().Get<ClipPlayer>(); }

void AnimationEventHandler::OnLateUpdate() {
  if (!animation) return;
  float before = std::exchange(progress, animation->firstClipProgress());
  // With `eventTime` 0.5, a step from 0.9 to 0.6 still raises the event, because the clip has
  // started over in between.
  bool hasRestarted = before == 0 || progress < before;
  if (progress > 0 && progress >= eventTime && (hasRestarted || before < eventTime)) aniEvent.Raise(object());
}

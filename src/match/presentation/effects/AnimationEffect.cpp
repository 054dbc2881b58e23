/*
 * Adds the listed clips to the object's `ClipPlayer` and queues them in order, `DelayTime` after
 * each enabling; disabling cancels the wait.
 */
#include "match/presentation/effects/AnimationEffect.h"

#include "engine/ui/ClipPlayer.h"

COMPONENT(AnimationEffect)
COMPONENT(AnimationEffectEvent)

void AnimationEffect::OnCreate() {
  anim = object().GetOrAdd<ClipPlayer>();
  anim->playOnEnable = false;
  for (const std::string& path : cliplist) {
    if (!Contains(anim->clips, path)) anim->clips.push_back(path);
  }
}

void AnimationEffect::OnEnable() { Invoke("Play", DelayTime, {this, &AnimationEffect::Play}); }

void AnimationEffect::OnDisable() {
  CancelInvoke("Play");
  if (anim) anim->Stop();
}

void AnimationEffect::Play() {
  // Clips are added by path but queued by bare name: "a/b/run" becomes "run". Without a slash,
  // `npos + 1` wraps to 0 and the whole string is kept.
  for (std::string_view path : cliplist) anim->PlayQueued(path.substr(path.rfind('/') + 1));
}

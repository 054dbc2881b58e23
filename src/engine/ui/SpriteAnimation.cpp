/*
 * Plays an animation by writing one name after another into the object's Sprite. OnStart collects
 * the names if there are none yet, and OnAnimate turns the real time that has passed into whole
 * frames.
 */
#include "engine/ui/SpriteAnimation.h"

#include "engine/draw/Atlas.h"
#include "engine/scene/FieldList.h"

COMPONENT(SpriteAnimation)

void SpriteAnimation::Describe(Fields& f) { FIELDS(namePrefix, frames, framesPerSecond, loop, pixelSnap); }

void SpriteAnimation::AddCompanions() { object().GetOrAdd<Sprite>(); }

void SpriteAnimation::OnStart() {
  if (frames.empty()) RebuildSpriteList();
  ShowFrame();
}

void SpriteAnimation::RebuildSpriteList() {
  Ref<Sprite> sprite = object().Get<Sprite>();
  Ptr<Atlas> atlas = sprite && sprite->atlas ? sprite->atlas : Atlas::Common();
  frames = atlas ? atlas->spriteNames() : std::vector<std::string>();
  std::erase_if(frames, [&](const std::string& name) { return !name.starts_with(namePrefix); });
  // Shorter names come first, so that 10 follows 9.
  std::ranges::sort(frames, {}, [](const std::string& name) { return std::pair(name.size(), std::string_view(name)); });
}

void SpriteAnimation::ResetToBeginning() {
  frame_ = 0;
  elapsed_ = 0;
  playing_ = true;
  ShowFrame();
}

void SpriteAnimation::OnAnimate() {
  if (!playing_ || frames.empty() || framesPerSecond <= 0) return;
  elapsed_ += Time::realDelta;
  // The small addition keeps rounding from delaying a frame that is due.
  int steps = TruncToInt(elapsed_ * framesPerSecond + 1e-4);
  if (steps == 0) return;
  // Keeps the remainder for the next call: at 30 frames per second, 0.05 s shows one frame and
  // leaves about 0.017 s.
  elapsed_ -= static_cast<float>(steps) / framesPerSecond;
  frame_ += steps;
  playing_ = loop || frame_ < Count(frames);
  // With 10 frames, 12 becomes 2 in a loop; otherwise it stays at 9, the last, and playing ends.
  frame_ = playing_ ? frame_ % Count(frames) : Count(frames) - 1;
  ShowFrame();
}

void SpriteAnimation::ShowFrame() {
  Ref<Sprite> sprite = object().Get<Sprite>();
  // `frames` is public, so it may have become shorter than `frame_` or empty.
  if (!sprite || !HasIndex(frames, frame_)) return;
  sprite->spriteName = frames[frame_];
  if (pixelSnap) sprite->MakePixelPerfect();
}

#include "platform/AnimationObject.h"

#include "engine/ui/ClipPlayer.h"

namespace Brackwood::Object {

AnimationObject::AnimationObject(Ref<::Object> root, bool isAutoPlay) : root_(std::move(root)) {
  if (root_) players_ = root_->GetAllInChildren<ClipPlayer>();
  for (const auto& player : players_) player->playOnEnable = isAutoPlay;
}

bool AnimationObject::isPlaying() const {
  return std::ranges::any_of(players_, [](const auto& player) { return player && player->IsPlaying(); });
}

void AnimationObject::SetActive(bool active) {
  if (root_) root_->SetActive(active);
}

void AnimationObject::Play() {
  SetActive(true);
  for (const auto& player : players_) {
    if (player) player->Play();
  }
}

void AnimationObject::Play(std::string_view name) {
  if (!root_) return;
  Ref<ClipPlayer> player = GetAnimationWithClip(name);
  if (!player) return Log::Error("[EffectObject - Play] Can't found AnimationClip : {0}", name);
  // Show the object first: a clip player that starts by itself would otherwise replace this clip with its own.
  SetActive(true);
  player->Play(name);
}

void AnimationObject::Stop() {
  for (const auto& player : players_) {
    if (player) player->Stop();
  }
  SetActive(false);
}

void AnimationObject::Stop(std::string_view name) {
  if (Ref<ClipPlayer> player = GetAnimationWithClip(name)) player->Stop();
  SetActive(false);
}

bool AnimationObject::IsPlay(std::string_view name) const {
  Ref<ClipPlayer> player = GetAnimationWithClip(name);
  return player && player->IsPlaying();
}

Ptr<Clip> AnimationObject::GetClip(std::string_view name) const {
  Ref<ClipPlayer> player = GetAnimationWithClip(name);
  return player ? player->GetClip(name) : nullptr;
}

Ref<ClipPlayer> AnimationObject::GetAnimationWithClip(std::string_view name) const {
  auto* found = FindIf(players_, [&](const auto& player) { return player && player->HasClip(name); });
  return found ? *found : nullptr;
}

}  // namespace Brackwood::Object

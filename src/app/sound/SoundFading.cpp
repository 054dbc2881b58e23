/*
 * Keeps a list of running fades and moves each of them one step per frame in `OnUpdate`. `FadeIn`
 * and `FadeOut` add a test of the direction and then rely on `Fading`, which makes the entry. A
 * fade leaves the list when it is complete, when its source is gone, or when it is replaced or
 * removed.
 */
#include "app/sound/SoundFading.h"

#include "engine/services/AudioSource.h"

bool SoundFading::IsValid(const Ref<AudioSource>& audio, float volume, float speed) {
  // A source that is not playing cannot fade, so a caller has to start it before fading it in.
  if (!audio || !audio->isPlaying() || audio->volume() == volume) return false;
  if (speed <= 0) audio->SetVolume(volume);
  return speed > 0;
}

bool SoundFading::FadeIn(const Ref<AudioSource>& audio, float volume, float speed) {
  return IsValid(audio, volume, speed) && audio->volume() < volume && Fading(audio, volume, speed);
}

bool SoundFading::FadeOut(const Ref<AudioSource>& audio, float volume, float speed) {
  return IsValid(audio, volume, speed) && audio->volume() > volume && Fading(audio, volume, speed);
}

bool SoundFading::Fading(const Ref<AudioSource>& audio, float volume, float speed) {
  if (!IsValid(audio, volume, speed)) return false;
  // Two fades of one source would pull its volume both ways, hence one entry per source.
  Remove(audio);
  // A source never gets louder than 1, so a fade beyond that would never end.
  fadeInfos.push_back({audio, std::clamp(volume, 0.f, 1.f), volume < audio->volume() ? -speed : speed});
  return true;
}

bool SoundFading::Remove(const Ref<AudioSource>& audio) {
  return std::erase_if(fadeInfos, [&](const FadeInfo& ramp) { return ramp.audio == audio; }) > 0;
}

bool SoundFading::IsExists(const Ref<AudioSource>& audio) const {
  return FindIf(fadeInfos, [&](const FadeInfo& ramp) { return ramp.audio == audio; }) != nullptr;
}

void SoundFading::OnUpdate() {
  // `Update` changes the source and not the entry, so it can serve as the test for erasing.
  std::erase_if(fadeInfos, [](const FadeInfo& ramp) { return ramp.Update(Time::delta); });
}

bool SoundFading::FadeInfo::Update(float deltaTime) const {
  if (!audio) return true;
  float next = audio->volume() + slope * deltaTime;
  // At volume 0.05, with a slope of -1 and a frame of 0.1 seconds, `next` is -0.05. That is below
  // a target of 0, so the fade ends, and the volume is set to exactly 0.
  bool isComplete = slope < 0 ? next < value : next > value;
  // Only a fade down to 0 stops the sound; one to a lower level leaves it playing.
  if (isComplete && slope < 0 && value <= 0) audio->Stop();
  audio->SetVolume(isComplete ? value : next);
  return isComplete;
}

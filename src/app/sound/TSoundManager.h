/*
 * Plays, fades and stops sounds that are looked up by an enum key. `Initialize` puts the shared
 * `fading` component on the root, `Add` then gives each key an object with an audio source, and
 * `Destroy` lets go of them all. A non-null `fading` marks the manager as set up; until then, and
 * while it is inactive, playing and stopping do nothing.
 */
#pragma once

#include "app/helpers/GameObjectUtil.h"
#include "app/sound/SoundFading.h"
#include "engine/services/AudioSource.h"

/// A group of sounds with one audio source for each key, and one volume for them all.
template <NamedEnum ESound>
class TSoundManager {
 public:
  // What belongs to one key. `volume` is the sound's own factor, by which the manager's volume is
  // multiplied.
  struct SoundInfo {
    Ref<Object> sound;
    Ref<AudioSource> audio;
    float volume = 1;
  };

  /// The sounds become children of `root` and are destroyed with it. The caller has to destroy `root`.
  bool Initialize(const Ref<Object>& root) {
    sounds.Clear();
    goRoot_ = root ? root : Object::Create("Sound(s)");
    fading = goRoot_->GetOrAdd<SoundFading>();
    volume_ = 1;
    active_ = true;
    return true;
  }

  void Destroy() {
    // Must come first: `Break` acts only while `fading` is set, and it needs the entries to reach
    // their sources.
    Break();
    ForEach([](const SoundInfo& slot) { slot.audio->clip = nullptr; });
    sounds.Clear();
    goRoot_ = nullptr;
    fading = nullptr;
  }

  const Ref<Object>& goRoot() const { return goRoot_; }
  float volume() const { return volume_; }
  bool active() const { return active_; }
  bool isValid() const { return static_cast<bool>(fading); }
  bool isActive() const { return active_ && isValid(); }

  void Add(ESound eSound, Ptr<AudioClip> clip, float volume, bool IsLoop) {
    if (!isValid()) return;
    // A key that is added again keeps its object and source, and only gets the new clip and
    // settings.
    const SoundInfo* old = Find(eSound);
    Ref<Object> sound = old ? old->sound : Object::Create(NameOf(eSound));
    Attach(sound, goRoot_);
    Ref<AudioSource> audio = sound->GetOrAdd<AudioSource>();
    // Sounds are to start through `Play`, not when their object appears.
    audio->playOnAwake = false;
    audio->clip = std::move(clip);
    audio->loop = IsLoop;
    sounds.Set(eSound, {sound, audio, volume});
  }
  void Remove(ESound eSound) { sounds.Remove(eSound); }
  bool Has(ESound eSound) const { return Find(eSound) != nullptr; }

  static void Attach(const Ref<Object>& sound, const Ref<Object>& attach) {
    GameObjectUtil::AttachObjectEx(attach, sound, false);
  }
  void Attach(ESound eSound, const Ref<Object>& attach) {
    if (auto* slot = Find(eSound)) Attach(slot->sound, attach);
  }
  void Detach(ESound eSound, bool attachRoot) {
    // Without a parent, the object is no longer destroyed with the root, so whoever detaches it
    // has to see to that.
    if (auto* slot = Find(eSound)) attachRoot ? Attach(slot->sound, goRoot_) : slot->sound->SetParent({});
  }
  void ApplyClip(ESound eSound, Ptr<AudioClip> clip) {
    if (auto* slot = Find(eSound)) slot->audio->clip = std::move(clip);
  }
  void ApplyLoop(ESound eSound, bool loop) {
    if (auto* slot = Find(eSound)) slot->audio->loop = loop;
  }

  bool IsPlaying(ESound eSound) const { return isActive() && Has(eSound) && Find(eSound)->audio->isPlaying(); }

  void Play(ESound eSound, bool forcePlay, float fadeTime, float delayTime) {
    Play(eSound, volume_, forcePlay, fadeTime, delayTime);
  }
  /// Plays with `volume` in place of the manager's own.
  void Play(ESound eSound, float volume, bool forcePlay, float fadeTime, float delayTime) {
    const SoundInfo* slot = Find(eSound);
    // Without `forcePlay`, a sound that is already playing goes on undisturbed.
    if (!isActive() || !slot || !slot->audio->clip || (!forcePlay && slot->audio->isPlaying())) return;
    // A manager at 0.5 and a sound at 0.8 give a target of 0.4.
    float target = volume * slot->volume;
    fading->Remove(slot->audio);  // An earlier fade-out would end the new sound.
    slot->audio->SetVolume(fadeTime > 0 ? 0 : target);
    slot->audio->Play(delayTime);
    // Has to follow `Play`, as `FadeIn` refuses a source that is not playing. A target of 0.4 and
    // a time of 2 seconds give a speed of 0.2 per second.
    if (fadeTime > 0) fading->FadeIn(slot->audio, target, target / fadeTime);
  }

  /// Lowers the volume by `fadeSpeed` per second, and then stops the sound. If `fadeSpeed` is 0, or the sound is silent
  /// already, it stops at once.
  void Stop(ESound eSound, float fadeSpeed) {
    const SoundInfo* slot = Find(eSound);
    if (!isActive() || !slot) return;
    bool fades = fadeSpeed > 0 && fading->FadeOut(slot->audio, 0, fadeSpeed);
    // `FadeOut` also refuses a source that is not playing, which is then stopped here as well.
    if (!fades) slot->audio->Stop();
  }
  void StopAll() { TellAll(&AudioSource::Stop); }
  void Pause() { TellAll(&AudioSource::Pause); }
  void UnPause() { TellAll(&AudioSource::UnPause); }
  void Break() {
    // Otherwise `SoundFading` would go on changing the volumes of sources that have been stopped.
    if (isActive()) fading->Clear();
    StopAll();
  }

  void SetActive(bool value) {
    // Comes before the flag changes, because an inactive manager no longer reaches its sources.
    Break();
    active_ = value;
  }
  void SetVolume(float value) {
    // `std::exchange` stores the new value and yields the old one, so an unchanged volume ends
    // here.
    if (std::exchange(volume_, value) == value) return;
    ForEach([value](const SoundInfo& slot) {
      // The other sources get their volume at their next `Play`.
      if (slot.audio->isPlaying()) slot.audio->SetVolume(slot.volume * value);
    });
  }

 protected:
  Map<ESound, SoundInfo> sounds;
  Ref<SoundFading> fading;

 private:
  const SoundInfo* Find(ESound eSound) const {
    const SoundInfo* slot = sounds.Find(eSound);
    // A sound whose source has been destroyed, for example along with an object it was attached
    // to, counts as absent.
    return slot && slot->audio ? slot : nullptr;
  }
  void ForEach(const std::function<void(const SoundInfo&)>& visit) {
    for (const auto& [key, slot] : sounds) {
      if (slot.audio) visit(slot);
    }
  }
  void TellAll(void (AudioSource::*action)()) {
    if (isActive()) ForEach([action](const SoundInfo& slot) { (*slot.audio.*action)(); });
  }

  Ref<Object> goRoot_;
  float volume_ = 1;
  bool active_ = false;
};

#pragma once

class AudioSource;

/// Moves the volumes of audio sources toward targets, in game time; speeds are in volume per second.
class SoundFading : public Component {
 public:
  // True when a ramp was begun; it replaces the source's earlier one.
  bool FadeIn(const Ref<AudioSource>& audio, float volume, float speed);
  bool FadeOut(const Ref<AudioSource>& audio, float volume, float speed);
  bool Fading(const Ref<AudioSource>& audio, float volume, float speed);

  bool Remove(const Ref<AudioSource>& audio);
  bool IsExists(const Ref<AudioSource>& audio) const;
  void Clear() { fadeInfos.clear(); }
  /// Whether there is anything to ramp; without a speed the volume is set at once.
  static bool IsValid(const Ref<AudioSource>& audio, float volume, float speed);

 protected:
  void OnUpdate() override;

 private:
  struct FadeInfo {
    /// True when the ramp is complete.
    bool Update(float deltaTime) const;

    Ref<AudioSource> audio;
    float value, slope;
  };

  std::vector<FadeInfo> fadeInfos;
};

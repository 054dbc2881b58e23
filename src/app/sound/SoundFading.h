#pragma once

class AudioSource;

/// Moves the volumes of audio sources toward targets, in game time; speeds are in volume per second.
class SoundFading : public Component {
 public:
  // These return true if a fade begins. It replaces an earlier fade of the same source.
  bool FadeIn(const Ref<AudioSource>& audio, float volume, float speed);
  bool FadeOut(const Ref<AudioSource>& audio, float volume, float speed);
  bool Fading(const Ref<AudioSource>& audio, float volume, float speed);

  bool Remove(const Ref<AudioSource>& audio);
  bool IsExists(const Ref<AudioSource>& audio) const;
  void Clear() { fadeInfos.clear(); }
  /// True if `audio` is playing at another volume than `volume`, and so has to be faded. If `speed` is 0, sets the
  /// volume at once instead, and returns false.
  static bool IsValid(const Ref<AudioSource>& audio, float volume, float speed);

 protected:
  void OnUpdate() override;

 private:
  struct FadeInfo {
    /// True once the fade is complete.
    bool Update(float deltaTime) const;

    Ref<AudioSource> audio;
    float value, slope;
  };

  std::vector<FadeInfo> fadeInfos;
};

#pragma once

#include "match/presentation/audio/GameSoundBGM.h"
#include "match/presentation/audio/SoundTypes.h"

namespace Match {

/// The sound of a match: effects, the crowd's chants, the commentator and the music. Silent until `Initialize`.
class GameSound {
 public:
  GameSound();
  ~GameSound();

  void Initialize();
  void Destroy();
  bool isValid() const { return players != nullptr; }

  /// Plays a sound; one that is already playing starts again.
  void PlaySound(EffectSoundType sndType);
  /// Plays a sound, unless it is already playing.
  void KeepPlaying(EffectSoundType sndType);
  void StopSound(EffectSoundType sndType);
  /// Plays the home crowd's reaction to a play. It replaces whatever the crowd sounds like at the moment.
  void PlayCrowd(bool isGoodForHome);

  // A new chant silences the last one.
  void PlayCheer(CheerSoundType sndType);
  /// Plays a file below "Sound/".
  void PlayCheer(const std::string& cheer);
  void StopCheer(float fadeTime);
  bool isPlayingCheer() const;

  /// Plays a file below "Sound/commentary/"; cuts off the line being spoken.
  void PlayCommentary(const std::string& fileName);
  bool isPlayingCommentary() const;

  void Pause();
  /// Also applies the volumes, which the user may have changed during the pause.
  void UnPause();
  void SetCheerVolume();
  void SetCommentaryVolume();

  static void RegisterBGMSound(Ptr<ISoundBGM> sBGM) { objBGMSound = std::move(sBGM); }
  static void RemoveBGMSound() { objBGMSound = nullptr; }
  static void PlayBGMSound(BGMSoundType eType, bool forcePlay = true, float fadeTime = 0, float delayTime = 0) {
    if (objBGMSound) objBGMSound->PlayBGMSound(eType, forcePlay, fadeTime, delayTime);
  }
  static void StopBGMSound(BGMSoundType eType, float fadeTime) {
    if (objBGMSound) objBGMSound->StopBGMSound(eType, fadeTime);
  }
  static void StopBGMSound() {
    if (objBGMSound) objBGMSound->StopBGMSound();
  }

  /// The music player that all matches share.
  static inline Ptr<ISoundBGM> objBGMSound;

 private:
  struct Players;

  void ApplyVolumes();

  std::unique_ptr<Players> players;
};

}  // namespace Match

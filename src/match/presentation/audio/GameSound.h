#pragma once

#include "match/presentation/audio/GameSoundBGM.h"
#include "match/presentation/audio/SoundTypes.h"

namespace Match {

/// The sound of a match.
// Partial: only the music plays.
class GameSound {
 public:
  void Initialize() {}
  void Destroy() {}
  void Pause() {}
  void UnPause() {}

  void PlaySound(EffectSoundType) {}
  void StopSound(EffectSoundType) {}
  void PlayCheer(CheerSoundType) {}
  void StopCheer(float /*fadeTime*/) {}
  bool isPlayingCheer() const { return false; }

  static void RegisterBGMSound(Ptr<ISoundBGM> sBGM) { objBGMSound = std::move(sBGM); }
  static void RemoveBGMSound() { objBGMSound = nullptr; }
  static void PlayBGMSound(BGMSoundType eType, bool forcePlay = true, float fadeTime = 0, float delayTime = 0) {
    if (objBGMSound) objBGMSound->PlayBGMSound(eType, forcePlay, fadeTime, delayTime);
  }
  static void StopBGMSound(BGMSoundType eType, float fadeTime) {
    if (objBGMSound) objBGMSound->StopBGMSound(eType, fadeTime);
  }

  /// The music player that all matches share.
  static inline Ptr<ISoundBGM> objBGMSound;
};

}  // namespace Match

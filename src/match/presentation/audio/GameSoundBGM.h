#pragma once

#include "app/sound/AppSound.h"

namespace Match {

/// Plays the music of a match. A `fadeTime` is in seconds.
class ISoundBGM {
 public:
  virtual ~ISoundBGM() = default;
  virtual void PlayBGMSound(BGMSoundType eType, bool forcePlay, float fadeTime, float delayTime) = 0;
  virtual void StopBGMSound(BGMSoundType eType, float fadeTime) = 0;
  virtual void StopBGMSound() = 0;
};

/// Plays the music of a match on the menus' music manager.
class GameSoundBGM : public ISoundBGM {
 public:
  void PlayBGMSound(BGMSoundType eType, bool forcePlay, float fadeTime, float delayTime) override {
    AppSound::PlayBGMSound(eType, forcePlay, fadeTime, delayTime);
  }
  void StopBGMSound(BGMSoundType eType, float fadeTime) override {
    constexpr float kFullVolume = 1;
    AppSound::StopBGMSound(eType, fadeTime > 0 ? kFullVolume / fadeTime : 0);
  }
  void StopBGMSound() override { AppSound::StopBGMSound(); }
};

}  // namespace Match

#pragma once

#include "app/sound/AppSound.h"

namespace Match {

/// Whoever plays the music of a match.
class ISoundBGM {
 public:
  virtual ~ISoundBGM() = default;
  virtual void PlayBGMSound(BGMSoundType eType, bool forcePlay, float fadeTime, float delayTime) = 0;
  virtual void StopBGMSound(BGMSoundType eType, float fadeTime) = 0;
  virtual void StopBGMSound() = 0;
};

/// Plays it on the menus' music manager.
class GameSoundBGM : public ISoundBGM {
 public:
  void PlayBGMSound(BGMSoundType eType, bool forcePlay, float fadeTime, float delayTime) override {
    AppSound::PlayBGMSound(eType, forcePlay, fadeTime, delayTime);
  }
  void StopBGMSound(BGMSoundType eType, float fadeTime) override { AppSound::StopBGMSound(eType, fadeTime); }
  void StopBGMSound() override { AppSound::StopBGMSound(); }
};

}  // namespace Match

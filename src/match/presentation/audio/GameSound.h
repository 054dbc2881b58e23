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

  /// A sound that is playing starts anew.
  void PlaySound(EffectSoundType sndType);
  /// One that is playing goes on.
  void KeepPlaying(EffectSoundType sndType);
  void StopSound(EffectSoundType sndType);
  /// The crowd answers a turn of the play, in place of its murmur or its last answer. It is for the home team.
  void PlayCrowd(bool isGoodForHome);

  // A new chant silences the last one.
  void PlayCheer(CheerSoundType sndType);
  /// A file below "Sound/".
  void PlayCheer(const std::string& cheer);
  void StopCheer(float fadeTime);
  bool isPlayingCheer() const;

  /// A file below "Sound/commentary/"; it cuts off the line being spoken.
  void PlayCommentary(const std::string& fileName);
  bool isPlayingCommentary() const;

  void Pause();
  /// Also takes up the volumes, which the user may have changed meanwhile.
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

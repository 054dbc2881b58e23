/*
 * Offers plain functions for sound and forwards them to two managers, one for music and one for
 * the interface, which share a singleton. Playing and stopping go straight to a manager. Volumes
 * are worked out here from the user's setting and the group's percentage, and are then handed on
 * as a single factor.
 */
#include "app/sound/AppSound.h"

#include "app/frame/GameSetting.h"
#include "app/sound/SoundGroupTBL.h"
#include "app/sound/SoundListTBL.h"
#include "app/sound/UIBGMManager.h"
#include "app/sound/UISoundManager.h"

namespace AppSound {
namespace {

struct Managers : Singleton<Managers> {
  UIBGMManager uiBGMMgr;
  UISoundManager uiSoundMgr;
};

UIBGMManager& Music() { return Managers::Inst().uiBGMMgr; }
UISoundManager& Sounds() { return Managers::Inst().uiSoundMgr; }

}  // namespace

bool Initialize(const Ref<Object>& goRoot) {
  Music().Initialize(goRoot);
  Sounds().Initialize(goRoot);
  // Comes after both managers are set up, so that they start with the user's volumes.
  ApplySound();
  return true;
}

void Destroy() {
  Sounds().Destroy();
  Music().Destroy();
}

const SoundData* GetSound(SoundGroupType groupType, int playType) {
  return SoundListTBL::GetSound(groupType, playType);
}

void PlayRandomBGM() {
  // The third track is not tested, so a call while it plays moves on to the next one.
  if (Music().IsPlaying(BGMSoundType::Main_1) || Music().IsPlaying(BGMSoundType::Main_2)) return;
  Music().StopBGM();
  Music().PlayRandom();
}

void PlayBGMSound(BGMSoundType eType, bool forcePlay, float fadeTime, float delayTime) {
  Music().Play(eType, forcePlay, fadeTime, delayTime);
}
void StopBGMSound() { Music().StopBGM(); }
void StopBGMSound(BGMSoundType eType, float fadeSpeed) { Music().Stop(eType, fadeSpeed); }

void PlayUISound(UIEffectSound type, bool forcePlay, float fadeTime, float delayTime) {
  Sounds().Play(type, forcePlay, fadeTime, delayTime);
}

void PlayUISound(UIEffectSound type, float volume, bool forcePlay, float fadeTime, float delayTime) {
  Sounds().Play(type, volume, forcePlay, fadeTime, delayTime);
}

void StopUISound(UIEffectSound type, float fadeSpeed) { Sounds().Stop(type, fadeSpeed); }

void ApplyBGMVolume(float value) { Music().SetVolume(value); }
void ApplyUIVolume(float value) { Sounds().SetVolume(value); }
void ApplyBGMVolume() {
  // A setting of 0.5 and a group at 80 percent give 0.5 * 80 * 0.01 = 0.4.
  ApplyBGMVolume(GameSetting::fVolume_BGM * SoundGroupTBL::GetData(SoundGroupType::BGM) * 0.01f);
}
void ApplyUIVolume() {
  ApplyUIVolume(GameSetting::fVolume_EFFECT * SoundGroupTBL::GetData(SoundGroupType::Effect) * 0.01f);
}

void ApplySound() {
  ApplyBGMVolume();
  ApplyUIVolume();
}

}  // namespace AppSound

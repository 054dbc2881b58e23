#pragma once

#include "app/sound/SoundTypes.h"

struct SoundData;

/// The music and the interface's sounds; before `Initialize` and after `Destroy` every request is silent.
namespace AppSound {

bool Initialize(const Ref<Object>& goRoot);
void Destroy();
const SoundData* GetSound(SoundGroupType groupType, int playType);

/// Despite its name, plays the menu's three tracks in turn: starts the next one, and cuts off any other music. Does
/// nothing while the first or the second track is playing.
void PlayRandomBGM();
void PlayBGMSound(BGMSoundType eType, bool forcePlay = false, float fadeTime = 0, float delayTime = 0);
void StopBGMSound();
void StopBGMSound(BGMSoundType eType, float fadeSpeed = 0);

void PlayUISound(UIEffectSound type, bool forcePlay = true, float fadeTime = 0, float delayTime = 0);
/// Plays at the caller's volume, whatever the settings say.
void PlayUISound(UIEffectSound type, float volume, bool forcePlay, float fadeTime, float delayTime);
void StopUISound(UIEffectSound type, float fadeSpeed = 0);

void ApplyBGMVolume(float value);
void ApplyUIVolume(float value);
// These take the volumes from the user's settings and the groups' percentages.
void ApplyBGMVolume();
void ApplyUIVolume();
void ApplySound();

}  // namespace AppSound

#pragma once

#include "app/sound/ListedSoundManager.h"

/// The short sounds of the interface.
class UISoundManager : public ListedSoundManager<UIEffectSound, SoundGroupType::Effect> {
 public:
  bool Initialize(const Ref<Object>& goParent) { return ListedSoundManager::Initialize("UISound", goParent); }
};

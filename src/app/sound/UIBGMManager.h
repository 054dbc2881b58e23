#pragma once

#include "app/sound/ListedSoundManager.h"

/// The music of the menus and of the match.
class UIBGMManager : public ListedSoundManager<BGMSoundType, SoundGroupType::BGM> {
 public:
  bool Initialize(const Ref<Object>& goParent);
  /// Fades over to the next of the three menu tracks. Despite the name, their order is fixed.
  void PlayRandom();
  void StopBGM() { StopAll(); }

  BGMSoundType eCurPlayType = BGMSoundType::Max;

 private:
  static constexpr float kFade = 0.5f;
};

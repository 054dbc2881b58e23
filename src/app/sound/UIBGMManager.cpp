/*
 * Steps through three menu tracks in a fixed circle, from a randomly chosen starting point, and
 * passes over tracks that `Has` doesn't find.
 */
#include "app/sound/UIBGMManager.h"

using enum BGMSoundType;

bool UIBGMManager::Initialize(const Ref<Object>& goParent) {
  eCurPlayType = static_cast<BGMSoundType>(Random::Int(ToInt(Main_1), ToInt(Main_3)));
  return ListedSoundManager::Initialize("UIBGM", goParent);
}

void UIBGMManager::PlayRandom() {
  BGMSoundType next = eCurPlayType;
  for (int tries = 0; tries < 3; ++tries) {
    // From Main_2 the tries are Main_3, Main_1 and Main_2 again, so a lone track follows itself.
    next = next >= Main_3 ? Main_1 : static_cast<BGMSoundType>(ToInt(next) + 1);
    if (Has(next)) break;
  }
  if (next != eCurPlayType && IsPlaying(eCurPlayType)) Stop(eCurPlayType, kFade);
  eCurPlayType = next;
  Play(next, false, kFade, 0);
}

#pragma once

#include "app/sound/AppSound.h"
#include "app/sound/SoundList.h"
#include "app/sound/TSoundManager.h"

/// The sounds of one group, under a root object of their own. A member of `ESound` has a sound if the sound list has a
/// row for it and the file exists.
template <NamedEnum ESound, SoundGroupType group>
class ListedSoundManager : public TSoundManager<ESound> {
 public:
  void Destroy() {
    Ref<Object> root = this->goRoot();
    TSoundManager<ESound>::Destroy();
    ::Destroy(root);
  }

 protected:
  bool Initialize(const char* rootName, const Ref<Object>& goParent) {
    Destroy();
    Ref<Object> root = Object::Create(rootName);
    root->staysAcrossScenes = true;
    this->Attach(root, goParent);
    TSoundManager<ESound>::Initialize(root);
    for (ESound type : ValuesOf<ESound>()) {
      if (type != ESound::Max) AddSound(type);
    }
    return true;
  }

  void AddSound(ESound type) {
    const SoundData* data = AppSound::GetSound(group, ToInt(type));
    if (!data) return;
    if (auto clip = Resources::Load<AudioClip>("Sound/" + data->filepath)) {
      this->Add(type, clip, data->adjustVolume / 100.f, data->loop);
    } else {
      Log::Warning("sound Sound/{0} is missing", data->filepath);
    }
  }
};

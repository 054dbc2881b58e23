#pragma once

#include "app/sound/AppSound.h"

namespace AppSound {

/// What a button does: the sound, then the component's event.
/// `f("OnOk", this, AppSound::With(UIEffectSound::Ok, onOk))`
inline auto With(UIEffectSound sound, const Callback<>& action) {
  return [sound, &action] {
    PlayUISound(sound);
    action();
  };
}

}  // namespace AppSound

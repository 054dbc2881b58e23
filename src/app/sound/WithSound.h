#pragma once

#include "app/sound/AppSound.h"

namespace AppSound {

/// Joins a button's sound with the component's event: `f("OnOk", this, AppSound::With(UIEffectSound::Ok, onOk))`
inline auto With(UIEffectSound sound, const Callback<>& action) {
  return [sound, &action] {
    PlayUISound(sound);
    action();
  };
}

}  // namespace AppSound

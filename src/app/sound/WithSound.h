#pragma once

#include "app/sound/AppSound.h"

namespace AppSound {

/// Returns a callback that plays a button's sound and then calls `action`. Keeps only a reference to `action`, which
/// has to outlive the callback. Use it to name a handler in a screen's `Describe(Fields& f)`:
/// `f("OnOk", this, AppSound::With(UIEffectSound::Ok, onOk))`
inline auto With(UIEffectSound sound, const Callback<>& action) {
  return [sound, &action] {
    PlayUISound(sound);
    action();
  };
}

}  // namespace AppSound

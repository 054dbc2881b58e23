#include "shell/AppTouch.h"

#include "engine/layout/Template.h"
#include "engine/ui/Input.h"

TEMPLATE("EffectUI/TouchEffect", TouchEffect)

void TouchEffect::Play(Vec2 position, float seconds) {
  // Hiding the effect stops the timer of an earlier touch, and showing it again restarts the layout's tweens.
  Release();
  object().localPosition = Vec3(position, 0);
  object().SetActive(true);
  Start(StopEffect(seconds));
}

Routine TouchEffect::StopEffect(float seconds) {
  co_await RealSeconds{seconds};
  Release();
}

void AppTouch::Initialize() {
  for (Ref<TouchEffect>& effect : touchEffect) {
    if (!effect) effect = Instantiate(LoadTemplate<TouchEffect>("EffectUI/TouchEffect"), object());
  }
  Release();
}

void AppTouch::Release() {
  clickCount = 0;
  for (const Ref<TouchEffect>& effect : touchEffect) {
    if (effect) effect->Release();
  }
}

void AppTouch::TouchReleaseEvent() {
  for (const Touch& touch : Input::touches()) {
    const Ref<TouchEffect>& effect = touchEffect[clickCount];
    if (touch.phase == TouchPhase::Began && effect) effect->Play(touch.position, targetTime);
    if (touch.phase == TouchPhase::Ended) clickCount = (clickCount + 1) % maxCount;
  }
}

namespace AppTouchManager {
namespace {

AppTouch& appTouch() {
  static Ref<AppTouch> m_appTouch;
  if (!m_appTouch) {
    m_appTouch = Object::Create("[Touch EFFECT]")->Add<AppTouch>();
    m_appTouch->object().staysAcrossScenes = true;
  }
  return *m_appTouch;
}

}  // namespace

void Initialize() { appTouch().Initialize(); }

void SetActive(bool value) {
  appTouch().Release();
  appTouch().object().SetActive(value);
}

}  // namespace AppTouchManager

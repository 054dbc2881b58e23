/*
 * Schedules the hiding of an object and reports it through a callback. `Active` starts the
 * countdown at once, while `SetTime` only stores the delay, which `OnEnable` uses at the next
 * showing. Both ways, and `Break` too, end in `Inactive`.
 */
#include "app/helpers/InactiveTimer.h"

COMPONENT(InactiveTimer)

bool InactiveTimer::Active(const Ref<Object>& go, float fTime, Callback<> onEvent, bool cancelforce) {
  if (!go) return false;
  SetTime(go, fTime);
  Ref<InactiveTimer> timer = go->Get<InactiveTimer>();
  // Has to precede `Arm`, or it would cancel the new hiding as well.
  if (cancelforce) timer->InvokingCancel();
  timer->Arm();
  timer->onEvent = std::move(onEvent);
  return true;
}

void InactiveTimer::SetTime(const Ref<Object>& go, float fTime) {
  // The minimum keeps the delay above 0, which `OnEnable` takes to mean that no time is set.
  if (go) go->GetOrAdd<InactiveTimer>()->seconds = std::max(0.001f, fTime);
}

bool InactiveTimer::Break(const Ref<Object>& go) {
  Ref<InactiveTimer> timer = go ? go->Get<InactiveTimer>() : nullptr;
  if (!timer) return false;
  timer->Inactive();
  return true;
}

void InactiveTimer::Inactive() {
  // Comes first, so that `onEvent` finds the object already hidden.
  object().SetActive(false);
  onEvent.CallOnce();
}

void InactiveTimer::OnEnable() {
  if (seconds > 0) Arm();
}

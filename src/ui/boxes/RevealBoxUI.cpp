/*
 * `Reveal` sets a flag and a timer of 2.2 seconds; until the timer expires, the flag makes
 * `OnClose` do nothing.
 */
#include "ui/boxes/RevealBoxUI.h"

#include "app/sound/AppSound.h"
#include "engine/scene/Fields.h"

void RevealBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELD(animation);
}

void RevealBoxUI::Reveal() {
  timer.Active(2.2);
  SetAniState(true);
  AppSound::PlayUISound(UIEffectSound::Enchant_Restore);
}

void RevealBoxUI::SetAniState(bool isActive) {
  isActiveAni = isActive;
  animation->SetActive(isActive);
}

void RevealBoxUI::OnUpdate() {
  if (!isActiveAni || !timer.isExpire()) return;
  // The flag must be cleared first, or `OnClose` would refuse.
  SetAniState(false);
  OnClose();
}

void RevealBoxUI::OnClose() {
  if (!isActiveAni) SetActive(false);
}

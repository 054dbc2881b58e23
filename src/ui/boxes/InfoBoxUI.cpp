/*
 * Hides the box on every way out; only the sound differs, and the back key counts as closing, not
 * as OK.
 */
#include "ui/boxes/InfoBoxUI.h"

#include "app/sound/AppSound.h"
#include "engine/scene/Fields.h"

void InfoBoxUI::Describe(Fields& f) { METHOD(OnClose); }

bool InfoBoxUI::Shuts() {
  OnClose();
  return true;
}

void InfoBoxUI::OnOk() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  SetActive(false);
}

void InfoBoxUI::OnClose() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  SetActive(false);
}

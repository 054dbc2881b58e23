/*
 * Hides the popup before the OK callback runs, so that the callback can show it again. The back
 * key takes the virtual `OnClose`.
 */
#include "ui/boxes/PopupUI.h"

#include "app/sound/AppSound.h"
#include "engine/scene/Fields.h"

void PopupUI::Describe(Fields& f) { METHOD(OnClose); }

bool PopupUI::Shuts() {
  if (!isActive()) return false;
  OnClose();
  return true;
}

void PopupUI::OnOk() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  SetActive(false);
  onOk.CallOnce();
}

void PopupUI::OnClose() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  SetActive(false);
}

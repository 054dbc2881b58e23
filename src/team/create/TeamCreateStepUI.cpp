#include "team/create/TeamCreateStepUI.h"

#include "app/sound/AppSound.h"

void TeamCreateStepUI::Describe(Fields& f) {
  METHOD(OnNext);
  METHOD(OnBack);
}

bool TeamCreateStepUI::Shuts() {
  OnBack();
  return true;
}

void TeamCreateStepUI::OnNext() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  Proceed();
}

void TeamCreateStepUI::OnBack() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onback();
}

#include "menu/lobby/teams/StartCountdown.h"

#include "app/sound/AppSound.h"
#include "ui/bars/MainBottomUI.h"
#include "ui/bars/MainTopUI.h"
#include "ui/boxes/MessageUI.h"

void StartCountdown::Begin() {
  currStartTime = 5;
  MainBottomUI::SetBtnLock(true);
  MainTopUI::SetTopRightGroup(false);
  MainTopUI::SetGuideButton(false);
}

void StartCountdown::End() {
  MainBottomUI::SetBtnLock(false);
  MainTopUI::SetTopRightGroup(true);
}

bool StartCountdown::Tick() { return currStartTime > 0 && (currStartTime -= Time::delta) <= 0; }

void StartCountdown::RefuseToLeave(StringId notice) {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  MessageUI::Active(notice, {.activeTime = 1});
}

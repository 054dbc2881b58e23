/*
 * Tells the loaded screens that a state begins only if the host is shown in it, and leads the ways
 * of pausing to a single handler.
 */
#include "match/presentation/hosts/PlayScreenHost.h"

#include "app/sound/AppSound.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/presentation/audio/GameSound.h"
#include "match/presentation/pause/GameOptionUI.h"
#include "match/presentation/pause/MatchGameMenuUI.h"
#include "match/presentation/pause/MatchPausePopupUI.h"

Match::GameManager& PlayScreenHost::gameMgr() { return *Match::Instance::gameMgr; }

void PlayScreenHost::Describe(Fields& f) {
  METHOD(OnClickOKSound);
  METHOD(OnClickCancelSound);
  METHOD(OnSelectSound);
  METHOD(OnTimeSound);
}

void PlayScreenHost::OnClickOKSound() { AppSound::PlayUISound(UIEffectSound::Ok); }
void PlayScreenHost::OnClickCancelSound() { AppSound::PlayUISound(UIEffectSound::Cancel); }
void PlayScreenHost::OnSelectSound() { AppSound::PlayUISound(UIEffectSound::MenuSelect); }
void PlayScreenHost::OnTimeSound() { gameMgr().gameSound.PlaySound(EffectSoundType::CallTime); }

void PlayScreenHost::Clear() {
  // `LoadUI` enters each screen both here and in the base class, so both must be emptied.
  // Otherwise the screens would still be told of states after the base class has dropped them.
  stateUIs.Clear();
  UIManager::Clear();
}

void PlayScreenHost::OnEnter(StateType state) {
  SetActive(IsShownIn(state));
  if (isActive()) stateUIs.OnEnter(state);
}

void PlayScreenHost::OfferPause(MatchGameMenuUI& menu, MatchPausePopupUI& popup, GameOptionUI& options) {
  // A popup that nobody sees would stop the match for good.
  auto onTime = [this, shown = Ref<MatchPausePopupUI>(popup)] {
    if (isActive()) shown->Open();
  };
  // The time button and the pause event share one handler, so both obey the check that the host is
  // visible.
  menu.onTime = {this, onTime};
  popup.onClickConfig = {&options, &GameOptionUI::OnOpen};
  gameMgr().gameInterface.AttachDelegate(Match::UIEvent::OnGamePause, this, onTime);
}

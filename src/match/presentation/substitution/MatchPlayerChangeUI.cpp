#include "match/presentation/substitution/MatchPlayerChangeUI.h"

#include "match/core/GameManager.h"
#include "match/presentation/substitution/MatchChangePlayerChangingUI.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"

using enum MatchPlayerChangeUI::PopupState;

TEMPLATE("GamePlay/Panel/PlayerChangeUI", MatchPlayerChangeUI)

void MatchPlayerChangeUI::Describe(Fields& f) {
  FIELD(changeUI);
  METHOD(OnClose);
}

void MatchPlayerChangeUI::Init() {
  changeUI->SetActive(false);
  changeUI->onChangeCompelte = {this, &MatchPlayerChangeUI::OnChangeComplete};
}

void MatchPlayerChangeUI::OnChangeComplete(const Match::ChangeList& changes) {
  ChangeState(gameMgr().gameInfo.isOtherPause ? Waiting : None);
  gameMgr().gameInterface.OnPlayerChange(changes);
}

void MatchPlayerChangeUI::Apply() {
  const Match::GameInfo& info = gameMgr().gameInfo;
  ChangeState(info.isMyPause ? Changing : info.isOtherPause && gameMgr().isManualGame() ? Notifying : Waiting);
}

void MatchPlayerChangeUI::OnExit(StateType state) {
  if (state == StateType::Pause) ChangeState(None);
}

void MatchPlayerChangeUI::ChangeState(PopupState next) {
  constexpr StringId kOpponentChanges{910305};
  PopupState last = std::exchange(popupState, next);
  if (last == Notifying) MessageBoxUI::CancelQuestion();
  if (last == Waiting) MessageUI::Break();
  if (last == Changing) changeUI->Exit();

  if (next == Notifying) AskToChangeToo();
  if (next == Waiting)
    MessageUI::Active(kOpponentChanges, {.activeTime = gameMgr().gameInfo.timeLeft.changePlayerTime, .isSkip = false});
  if (next == Changing) changeUI->Enter();
}

void MatchPlayerChangeUI::AskToChangeToo() {
  constexpr StringId kOfferChanges{910304};
  auto onAnswer = [this](MsgID answer) {
    if (popupState != Notifying) return;
    if (answer == MsgID::Ok) gameMgr().gameInterface.OnChangePlayerMeToo();
    ChangeState(answer == MsgID::Ok ? Changing : Waiting);
  };
  MessageBoxUI::Open({.msgType = MsgType::OkCancel, .msg = kOfferChanges, .onMsg = {this, onAnswer}});
}

void MatchPlayerChangeUI::OnClose() {
  ChangeState(gameMgr().gameInfo.isOtherPause ? Waiting : None);
  onClose();
}

bool MatchPlayerChangeUI::Shuts() {
  if (popupState != Changing) return false;
  OnClose();
  return true;
}

#include "modes/versus/lobby/VersusRosterUI.h"

#include "app/sound/AppSound.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "modes/versus/VersusInfo.h"
#include "modes/versus/lobby/VersusLineupViewBoxUI.h"
#include "team/lineupview/RosterSelectBoxUI.h"
#include "team/roster/LobbyQuestions.h"
#include "team/roster/RosterUtility.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Versus/VersusRosterUI", VersusRosterUI)

void VersusRosterUI::Describe(Fields& f) {
  FIELDS(button_Roster, uiRosterSelectBox);
  METHOD(OnClick_RosterBoxOpen);
  METHOD(OnClick_LineupView);
}

void VersusRosterUI::Apply(VersusInfo& info) {
  curInfo = &info;
  SetRoster(info.playRoster());
  uiRosterSelectBox->OnClose();
}

void VersusRosterUI::SetRoster(int roster) {
  UIUtil::SetButton(button_Roster, true, RosterSelectListItem::GetRosterName(roster));
}

void VersusRosterUI::OnClick_RosterBoxOpen() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  uiRosterSelectBox->Apply(curInfo->playRoster());
  uiRosterSelectBox->onSelectRoster = {this, &VersusRosterUI::OnClick_SelectRoster};
  uiRosterSelectBox->SetActive(true);
}

void VersusRosterUI::OnClick_SelectRoster(int roster) {
  uiRosterSelectBox->OnClose();
  if (roster != curInfo->playRoster()) Lobby::AskToChangeRoster({this, &VersusRosterUI::OnApplyPlayRoster});
}

void VersusRosterUI::OnApplyPlayRoster() {
  curInfo->setInfo.SetPlayRoster(Manage::Utility::GetChangeRoster(curInfo->playRoster()));
  SetRoster(curInfo->playRoster());
}

void VersusRosterUI::OnClick_LineupView() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  auto box = VersusLineupViewBoxUI::Open(curInfo->modeType(), curInfo->playRoster());
  box->onChangeLineup = {this, [this](int roster) { Lobby::AskToChangeLineup(roster, onChangeLineup); }};
}

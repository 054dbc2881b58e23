/*
 * Lets the user pick another club in an embedded `TeamSelectUI` and confirm the move. A pick
 * arrives in `OnTeamChange`, which asks first; only an Ok in `OnConfirm` passes the club's number
 * to the caller and closes the box.
 */
#include "team/create/TeamChangeBoxUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "engine/scene/FieldList.h"
#include "league/TeamUtility.h"
#include "team/create/TeamSelectUI.h"
#include "team/widgets/MessageLogoBoxUI.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/SceneUnitUI.h"

TEMPLATE("TeamCreate/TeamChangeBoxUI", TeamChangeBoxUI)

Ref<TeamChangeBoxUI> TeamChangeBoxUI::Open(int userTeamNo, Callback<int> onChangeTeam) {
  auto box = MainUI::ActiveUI<TeamChangeBoxUI>(UI::TeamChangeBoxUI, "TeamCreate/TeamChangeBoxUI");
  if (box) box->Apply(userTeamNo, std::move(onChangeTeam));
  return box;
}

void TeamChangeBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(goRoot, uiSceneUnit);
}

void TeamChangeBoxUI::Init() {
  if (uiSceneUnit) uiSceneUnit->Apply();
  uiSelect = MakeUI<TeamSelectUI>(goRoot, TeamSelectSceneUI_QSL::kPath);
  if (uiSelect) uiSelect->TeamSelectAction = {this, &TeamChangeBoxUI::OnTeamChange};
}

void TeamChangeBoxUI::Apply(int userTeamNo, Callback<int> onChangeTeam) {
  onChange = std::move(onChangeTeam);
  oldTeamNo = userTeamNo;
  // Without the selection screen there is nothing to set up, but the box itself stays open.
  if (!uiSelect) return;
  uiSelect->SetDefaultTeam(oldTeamNo);
  uiSelect->HideBottom();
}

void TeamChangeBoxUI::OnTeamChange(int teamNo) {
  constexpr StringId kIsYourClub{920073}, kChangeClub{920071}, kAskToMove{920072};
  using namespace Manage::Utility;
  // Remembered because the answer comes later, and `OnConfirm` is told only which button was
  // pressed.
  selTeamNo = teamNo;
  // Picking the present club gives just a message; the caller hears nothing and the box stays
  // open.
  if (teamNo == oldTeamNo) {
    MessageBoxUI::Open({.msg = kIsYourClub});
    return;
  }
  std::string club = GetTeamName(teamNo, UnitEnum::Language::Korean, UnitEnum::Length::Full);
  MessageLogoBoxUI::Open(
      GetTeamIDFromTeamNO(teamNo),
      {.title = kChangeClub, .msg = GetStringFormat(kAskToMove, club), .onMsg = {this, &TeamChangeBoxUI::OnConfirm}});
}

void TeamChangeBoxUI::OnConfirm(MsgID id) {
  // After any other answer the box stays open, so the user can pick again.
  if (id != MsgID::Ok) return;
  onChange(selTeamNo);
  SetActive(false);
}

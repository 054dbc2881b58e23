/*
 * Shows club icons in one grid per league and hands the confirmed team number to the caller's
 * callback. Init builds the icons for every grid once, so changing the league only switches which
 * grid is active. Open marks the caller's current team and keeps the callback; a tap moves the
 * mark, and OK reports the marked team.
 */
#include "crafting/myplayer/creation/MyPlayerClubSelectBoxUI.h"

#include "app/sound/AppSound.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "engine/ui/Toggle.h"
#include "league/tables/TeamGroupTBL.h"
#include "league/tables/TeamListTBL.h"
#include "ui/look/AppAtlas.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Legend/MyPlayer/MyPlayerTeamIconUI", MyPlayerTeamIconUI)
TEMPLATE("Legend/MyPlayer/MyPlayerClubSelectBoxUI", MyPlayerClubSelectBoxUI)

void MyPlayerTeamIconUI::Describe(Fields& f) {
  FIELDS(sprite_Team, sprite_Select, label_Team);
  METHOD(OnClickItem);
}

void MyPlayerTeamIconUI::Apply(int team) {
  teamNo = team;
  const TeamListData* club = TeamListTBL::GetDataFromTeamNO(teamNo);
  const TeamGroupData* names = TeamGroupTBL::GetData(teamNo);
  // The logo and the name come from different tables and are checked separately, so a team that is
  // missing from one still gets the other.
  if (club) UIUtil::SetSprite(AppAtlas::Utility::GetTeamSymbolAtlas_64(sprite_Team), club->teamLogo_Temp01);
  if (names) UIUtil::SetLabel(label_Team, StringId{names->teamNameShortNo});
}

void MyPlayerTeamIconUI::SetSelectBox(int chosenNo) { UIUtil::SetActive(sprite_Select, teamNo == chosenNo); }

void MyPlayerClubSelectBoxUI::Open(int teamNo, Callback<int> onClickOk) {
  auto box =
      MainUI::ActiveUI<MyPlayerClubSelectBoxUI>(UI::MyPlayerClubSelectBoxUI, "Legend/MyPlayer/MyPlayerClubSelectBoxUI");
  // Without a box the callback is dropped, and the caller hears nothing.
  if (!box) return;
  box->Select(teamNo);
  // OK stays disabled until the user taps a club, even though the current team is already marked.
  box->button_OK->SetEnabled(false);
  box->onClickOk = std::move(onClickOk);
}

void MyPlayerClubSelectBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(leagues, toggle_League, button_OK);
  METHOD(OnOk);
  METHOD(OnClick_EL);
  METHOD(OnClick_WL);
}

void MyPlayerClubSelectBoxUI::Init() {
  auto prefab = LoadTemplate<MyPlayerTeamIconUI>("Legend/MyPlayer/MyPlayerTeamIconUI");
  // League numbers start at 1 and follow the order of the grids: leagues[0] gets the clubs of
  // league 1, leagues[1] those of league 2.
  for (int league = 1; const Ref<Object>& grid : leagues) {
    for (const TeamGroupData* club : TeamGroupTBL::GetTeamListByLeague(league++)) {
      icons.push_back(Instantiate(prefab, grid));
      icons.back()->Apply(club->teamGroupNo);
      icons.back()->onClickItem = {this, &MyPlayerClubSelectBoxUI::OnClickItem};
    }
  }
  ShowLeague(0);
}

void MyPlayerClubSelectBoxUI::ShowLeague(int index) {
  // The index counts from 0, so league 1 of the table is index 0 here.
  At(toggle_League, index)->SetQuietly(true);
  for (int league = 0; const Ref<Object>& grid : leagues) grid->SetActive(league++ == index);
}

void MyPlayerClubSelectBoxUI::OnClickItem(int team) {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  Select(team);
  button_OK->SetEnabled(true);
}

void MyPlayerClubSelectBoxUI::Select(int team) {
  teamNo = team;
  for (const auto& icon : icons) icon->SetSelectBox(team);
}

void MyPlayerClubSelectBoxUI::OnOk() {
  PopupUI::OnOk();
  onClickOk(teamNo);
}

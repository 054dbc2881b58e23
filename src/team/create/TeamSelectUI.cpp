/*
 * Lets the user pick a club in two stages, first a league and then a club from a carousel.
 * OpenLeague shows the carousel, and RefreshTeam stores the league and rebuilds the items from the
 * rows of TeamCreateListTBL. OnCenter then brings the look of the items and the club's texts into
 * line with the centred child. A tap on the centred item sends its number through OnSelectTeam to
 * TeamSelectAction.
 */
#include "team/create/TeamSelectUI.h"

#include "app/helpers/GameObjectPool.h"
#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/CenterOnChild.h"
#include "engine/ui/Toggle.h"
#include "league/TeamUtility.h"
#include "league/tables/TeamGroupTBL.h"
#include "team/create/TeamCreateListTBL.h"
#include "ui/screens/UIUtil.h"

COMPONENT(TeamCreateListItem)
TEMPLATE("TeamCreate/TeamSelectSceneUI_QSL", TeamSelectSceneUI_QSL)

using namespace Manage::Utility;

void TeamSelectUI::Describe(Fields& f) { FIELD(Bottom); }
void TeamSelectUI::SetDefaultTeam(int teamNo) { Log::Info("[UI] Team Select UI. default team : {0}", teamNo); }
void TeamSelectUI::HideBottom() { UIUtil::SetActive(Bottom, false); }

void TeamCreateListItem::Describe(Fields& f) {
  FIELDS(sprite_team, sprite_color, label_teamName, sprite_black, eff_TeamSelect);
}

void TeamCreateListItem::Apply(const TeamGroupData& data, Callback<int> onPick, std::string_view teamlogo) {
  teamNo = data.teamGroupNo;
  clickAction = std::move(onPick);
  object().name = Format("Club_{0}", teamNo);
  UIUtil::SetTexture(sprite_team, GetTeamEmblemTexture(teamlogo));
  UIUtil::SetColor(sprite_color, GetTeamColor(teamNo));
  UIUtil::SetLabel(label_teamName, StringId{data.teamNameFullNo});
  // A pooled object may still have the look of its last use, so each item starts as not centred.
  Center(false);
}

// Sets both the flag that OnClick tests and the look that goes with it: off the centre, the item
// is covered by sprite_black and drawn at 0.9 of its size.
void TeamCreateListItem::Center(bool bCenter) {
  isCenter = bCenter;
  UIUtil::SetActive(sprite_black, !bCenter);
  UIUtil::SetActive(eff_TeamSelect, bCenter);
  object().localScale = bCenter ? Vec3(1) : Vec3(0.9f, 0.9f, 1);
}

void TeamCreateListItem::OnClick() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  // Tested before the move below. If centring came first and led to Center(true), a single tap on
  // a side item would already pick it.
  if (isCenter) clickAction(teamNo);
  if (auto carousel = object().GetInParents<CenterOnChild>(); carousel && carousel->enabled())
    carousel->CenterOn(object());
}

void TeamSelectSceneUI_QSL::Describe(Fields& f) {
  TeamSelectUI::Describe(f);
  FIELDS(StateGroup, toggle_league, grid, pool, leagueLook, label_league, label_Year, label_LeagueGrade, label_History);
  METHOD(OnLeagueGroup);
  METHOD(OnEL);
  METHOD(OnWL);
  METHOD(OnToggle_EL);
  METHOD(OnToggle_WL);
  METHOD(OnCenter);
}

void TeamSelectSceneUI_QSL::SetDefaultTeam(int teamNo) {
  const TeamGroupData* club = TeamGroupTBL::GetData(teamNo);
  // An unknown number falls through to WL, as does a club of any league but EL. Either way
  // OpenLeague runs, so the start page is skipped.
  club && club->teamLeague == kLeagueEL ? OnEL() : OnWL();
  TeamSelectUI::SetDefaultTeam(teamNo);
}

void TeamSelectSceneUI_QSL::SetState(State state) {
  // The state is the index of the group to show, so StateGroup must follow the order of State:
  // League_Team is 1 and shows StateGroup[1].
  for (int index = 0; index < Count(StateGroup); ++index) StateGroup[index]->SetActive(index == ToInt(state));
}

void TeamSelectSceneUI_QSL::OpenLeague(int wanted) {
  AppSound::PlayUISound(UIEffectSound::Ok);
  SetState(State::League_Team);
  RefreshTeam(wanted);
}

void TeamSelectSceneUI_QSL::RefreshTeam(int wanted) {
  // Must be set before RefreshTeamList, which filters the clubs by it. Leagues count from 1 and
  // toggles from 0, so league 1 lights toggle_league[0].
  league = wanted;
  leagueLook.ApplyLeagueUI(league, 0);
  At(toggle_league, league - 1)->SetQuietly(true);
  RefreshTeamList();
}

void TeamSelectSceneUI_QSL::RefreshTeamList() {
  pool->Remove(grid->object());
  for (const TeamCreateData& row : TeamCreateListTBL::Rows()) {
    const TeamGroupData* club = TeamGroupTBL::GetData(row.teamNo);
    if (!club || club->teamLeague != league) continue;
    auto item = pool->AddChild(grid->object())->Get<TeamCreateListItem>();
    item->Apply(*club, {this, &TeamSelectSceneUI_QSL::OnSelectTeam}, row.teamlogo);
  }
  // Emptied before a club is selected, so that a league without clubs does not keep the texts of
  // the previous one.
  for (const auto& label : {label_league, label_Year, label_LeagueGrade, label_History}) UIUtil::SetLabel(label, "");
  SelectDefaultTeam();
}

void TeamSelectSceneUI_QSL::SelectDefaultTeam() {
  if (grid->object().childCount() > 0) grid->CenterOn(grid->object().Child(0), true);
}

// Goes through all the children, not just the centred one, so that the item that has left the
// middle loses its highlight and can no longer be picked with one tap.
void TeamSelectSceneUI_QSL::OnCenter() {
  for (const Ref<Object>& child : grid->object().childList()) {
    auto item = child->Get<TeamCreateListItem>();
    bool isCentered = child == grid->centeredObject();
    item->Center(isCentered);
    if (isCentered) RefreshTeamInfo(item->teamNo);
  }
}

void TeamSelectSceneUI_QSL::RefreshTeamInfo(int teamNo) {
  constexpr StringId kFoundedIn{920077}, kLastSeason{920078};
  const TeamGroupData* club = TeamGroupTBL::GetData(teamNo);
  const TeamCreateData* row = TeamCreateListTBL::GetData(teamNo);
  // The division comes from the one row and the other texts from the other, so both are needed;
  // without them the labels stay as they are.
  if (!club || !row) return;
  UIUtil::SetLabel(label_league, GetDivisionString(club->teamDivision));
  UIUtil::SetLabel(label_Year, GetStringFormat(kFoundedIn, row->year));
  UIUtil::SetLabel(label_LeagueGrade, GetStringFormat(kLastSeason, Text(row->leagueGrade).str()));
  UIUtil::SetLabel(label_History, row->historyDesc_01);
}

#include "team/create/TeamNameSelectSceneUI.h"

#include "app/helpers/GameObjectPool.h"
#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/PlayerBase.h"
#include "cards/utility/PlayerUtility.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/TextInput.h"
#include "engine/ui/Toggle.h"
#include "league/TeamUtility.h"
#include "league/tables/TeamGroupTBL.h"
#include "league/tables/TeamListTBL.h"
#include "team/create/TeamCreateListTBL.h"
#include "team/create/TeamCreateManager.h"
#include "team/create/TeamCreatePlayerDefaultTBL.h"
#include "ui/boxes/MessageUI.h"
#include "ui/look/ContentsColorTBL.h"
#include "ui/screens/UIUtil.h"

COMPONENT(TeamLeagueListItemUI)
COMPONENT(TeamPlayerListItemUI)
TEMPLATE("TeamCreate/TeamNameSelectSceneUI", TeamNameSelectSceneUI)

using namespace Manage::Utility;

void TeamLeagueListItemUI::Describe(Fields& f) { FIELDS(texture_Team, label_TeamName); }

void TeamLeagueListItemUI::Apply(std::string_view teamLogo, StringId teamName, bool bMyTeam) {
  UIUtil::SetTexture(texture_Team, GetTeamEmblemTexture(teamLogo));
  UIUtil::SetLabel(label_TeamName, teamName);
  UIUtil::SetLabelGradientColor(label_TeamName, ContentsColorTBL::GetUIColor(28), ContentsColorTBL::GetUIColor(29));
  label_TeamName->gradient = bMyTeam;
  UIUtil::SetColor(label_TeamName, bMyTeam ? Color{1, 1, 1, 1} : ContentsColorTBL::GetColor(11));
}

void TeamPlayerListItemUI::Describe(Fields& f) { FIELDS(label_Position, label_PlayerName); }

void TeamPlayerListItemUI::Apply(PlayerPosition position, const std::string& name) {
  UIUtil::SetLabel(label_Position, GetPositionNameENG(position));
  UIUtil::SetLabel(label_PlayerName, name);
}

void TeamNameSelectSceneUI::Describe(Fields& f) {
  TeamCreateStepUI::Describe(f);
  FIELDS(texture_team, label_teamName, input, leagueInfoUI, teamInfoUI);
  METHOD(OnClickPitcher);
  METHOD(OnClickBatter);
}

void TeamNameSelectSceneUI::Apply(int teamNo) {
  input->Set(bSuccessName ? TeamCreateManager::Inst().teamName : "");
  input->SetFocus(!bSuccessName);
  const TeamCreateData* row = TeamCreateListTBL::GetData(teamNo);
  const TeamGroupData* group = TeamGroupTBL::GetData(teamNo);
  const TeamListData* team = row ? TeamListTBL::GetData(row->teamID) : nullptr;
  if (!group || !team) return;
  UIUtil::SetTexture(texture_team, GetTeamEmblemTexture(team->teamLogo_Temp02));
  UIUtil::SetLabel(label_teamName, StringId{group->teamNameFullNo});
  leagueInfoUI.Apply(*group);
  teamInfoUI.Apply(*row, group->teamLeague);
}

void TeamNameSelectSceneUI::ReceiveNameCheck(StringId verdict, bool success) {
  bSuccessName = success;
  if (success) return;
  MessageUI::Active(verdict);
  input->Set("");
  input->SetFocus(true);
}

void TeamNameSelectSceneUI::Proceed() { onTeamNameCheck(input->value()); }

void TeamNameSelectSceneUI::LeagueInfoUI::Describe(Fields& f) {
  LeagueLook::Describe(f);
  FIELDS(uiScroll, goPool);
}

void TeamNameSelectSceneUI::LeagueInfoUI::Apply(const TeamGroupData& group) {
  ApplyLeagueUI(group.teamLeague, group.teamDivision);
  goPool->Remove(uiScroll->content());
  for (const TeamGroupData* club : TeamGroupTBL::GetTeamListByLeagueDivision(group.teamLeague, group.teamDivision)) {
    const TeamListData* team = TeamListTBL::GetDataFromTeamNO(club->teamGroupNo);
    if (!team) continue;
    auto item = goPool->AddChild(uiScroll->content())->Get<TeamLeagueListItemUI>();
    item->Apply(team->teamLogo_Temp02, {club->teamNameFullNo}, club == &group);
  }
  uiScroll->ResetPosition();
}

void TeamNameSelectSceneUI::TeamInfoUI::Describe(Fields& f) {
  FIELDS(label_Year, label_HomeGround, label_LeagueGrade, label_TitleCount, label_History, playerListGroup,
         detailInfoGroup, uiScroll, goPool, toggle_Picher, toggle_Batter);
}

void TeamNameSelectSceneUI::TeamInfoUI::Apply(const TeamCreateData& row, int league) {
  constexpr StringId kFoundedIn{920077}, kHomeTown{920080}, kLastSeason{920078}, kChampionships{920081};
  teamNo = row.teamNo;
  leagueOption = league;
  infoState = InfoState::Desc;
  RefreshGroupUI();
  UIUtil::SetLabel(label_Year, GetStringFormat(kFoundedIn, row.year));
  UIUtil::SetLabel(label_HomeGround, GetStringFormat(kHomeTown, Text(row.homegroundName).str()));
  UIUtil::SetLabel(label_LeagueGrade, GetStringFormat(kLastSeason, Text(row.leagueGrade).str()));
  UIUtil::SetLabel(label_TitleCount, GetStringFormat(kChampionships, row.TScount));
  UIUtil::SetLabel(label_History, row.historyDesc_02);
}

void TeamNameSelectSceneUI::TeamInfoUI::Switch(InfoState list) {
  AppSound::PlayUISound(UIEffectSound::Ok);
  infoState = infoState == list ? InfoState::Desc : list;
  RefreshGroupUI();
}

void TeamNameSelectSceneUI::TeamInfoUI::RefreshGroupUI() {
  playerListGroup->SetActive(infoState != InfoState::Desc);
  detailInfoGroup->SetActive(infoState == InfoState::Desc);
  toggle_Picher->SetQuietly(infoState == InfoState::Picher);
  toggle_Batter->SetQuietly(infoState == InfoState::Batter);
  if (infoState != InfoState::Desc) ApplyPlayerListData(infoState == InfoState::Picher);
}

void TeamNameSelectSceneUI::TeamInfoUI::ApplyPlayerListData(bool isPitcher) {
  bool isWithDH = leagueOption == kLeagueEL;
  auto rows = TeamCreatePlayerDefaultTBL::GetTeamNationData(teamNo);
  Sort(rows, [&](auto* left, auto* right) { return Compare(left->order(isWithDH), right->order(isWithDH)); });
  goPool->Remove(uiScroll->content());
  for (const TeamCreatePlayerData* row : rows) {
    PlayerBase card(0, row->playeruID);
    if (card.isPitcher() != isPitcher) continue;
    goPool->AddChild(uiScroll->content())->Get<TeamPlayerListItemUI>()->Apply(row->position(isWithDH), card.fullName());
  }
  uiScroll->ResetPosition();
}

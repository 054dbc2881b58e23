#include "modes/season/home/states/SeasonMatchWaitingStateUI.h"

#include "app/assets/AppResc.h"
#include "app/frame/Config.h"
#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/rosters/TeamInfo.h"
#include "cards/widgets/SmallCardItem.h"
#include "economy/carddetail/PlayerDetailBoxUI.h"
#include "engine/scene/FieldList.h"
#include "league/TeamUtility.h"
#include "match/core/DataManager.h"
#include "match/core/TeamManager.h"
#include "modes/season/SeasonManager.h"
#include "team/widgets/TeamInfoUI.h"
#include "team/widgets/TeamPowerUnitUI.h"
#include "ui/controls/ToolTip.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

COMPONENT(SeasonMatchWaitingTeamInfo)
COMPONENT(SeasonMatchWaitingStateUI)

using namespace Manage::Utility;

void SeasonMatchWaitingTeamInfo::Describe(Fields& f) {
  FIELDS(goSmallCardRoot, uiTeamInfo, uiTeamPower, label_FieldType, label_Rank, uiToolTip);
}

void SeasonMatchWaitingTeamInfo::ApplyTeamInfo(const Ptr<Match::TeamInfo>& teamInfo) {
  constexpr StringId kHome{900413}, kAway{900412};
  if (!teamInfo) return;
  ShowStarter(*teamInfo);
  uiTeamInfo->Apply(*teamInfo);
  uiTeamPower->SetTeamPowerInfo(teamInfo.get());
  UIUtil::SetLabel(label_FieldType, teamInfo->fieldType == Match::FieldType::Home ? kHome : kAway);
  UIUtil::SetActive(uiToolTip, !teamInfo->bPlay && !Config::isQSL());

  if (Ptr<Season::Team> team = SeasonManager::Inst().teamMgr.FindTeam(teamInfo->teamID)) SetTeamRecordInfo(*team);
}

void SeasonMatchWaitingTeamInfo::SetTeamRecordInfo(const Season::Team& team) {
  constexpr StringId kPlayerAndPlace{911215};
  const Season::TeamRankInfo& standing = *team.rankInfo;
  league = standing.league;
  UIUtil::SetLabel(
      label_Rank,
      GetStringFormat(kPlayerAndPlace, GetLeagueString(league), GetDivisionString(standing.division), standing.ranking),
      team.isUserTeam ? CustomColor::Color_12 : CustomColor::Color_07);
}

void SeasonMatchWaitingTeamInfo::ShowStarter(const Match::TeamInfo& teamInfo) {
  Ptr<PlayerBase> starter = teamInfo.startPitcher();
  Ref<SmallCardItem> card = UIUtil::GetFromTemplate(goSmallCardRoot, AppResc::smallCardPrefab());
  card->Apply(starter);
  card->onClickUID = {
      this, [starter](int) { PlayerDetailBoxUI::OpenDetail(starter, PlayerDetailBoxUI::Type::DefaltOnly, 0); }};
}

void SeasonMatchWaitingStateUI::Describe(Fields& f) {
  SeasonMatchStateUI::Describe(f);
  FIELDS(uiAwayTeam, uiHomeTeam);
}

void SeasonMatchWaitingStateUI::Refresh() {
  SeasonManager& season = SeasonManager::Inst();
  uiAwayTeam->ApplyTeamInfo(season.matchDataMgr->teamMgr->awayTeam());
  uiHomeTeam->ApplyTeamInfo(season.matchDataMgr->teamMgr->homeTeam());
  // Marks a game between teams of two leagues. In the final that goes without saying, so it is not marked.
  SetActiveInterLeagueInfo(uiAwayTeam->league != uiHomeTeam->league &&
                           season.seriesType() != SeasonSeries::PostSeason_S);
}

void SeasonMatchWaitingStateUI::OnClickMatchMission() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  SeasonMatchStateUI::OnClickMatchMission();
}

#include "modes/season/home/states/SeasonMatchStateUI.h"

#include "engine/scene/FieldList.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/SeasonTexts.h"
#include "modes/season/missions/SeasonMatchMissionBoxUI.h"
#include "modes/season/missions/SeasonMatchMissionUI.h"
#include "ui/screens/UIUtil.h"

void SeasonMatchStateUI::Describe(Fields& f) {
  FIELDS(label_SeasonTitle, label_RoundNumber, go_InterLeagueInfo, uiMatchMission);
  METHOD(OnClickMatchMission);
}

void SeasonMatchStateUI::Apply() {
  SeasonManager& season = SeasonManager::Inst();
  int number = season.isPennantRace() ? season.GetUserMatchNo() : season.roundNumber();
  UIUtil::SetLabel(label_SeasonTitle, Season::App::Utility::GetSeasonSeriesName(season.seriesType()));
  UIUtil::SetLabel(label_RoundNumber, Season::App::Utility::GetSeasonGameName(number));
  uiMatchMission->Apply(season.matchMission);
  Refresh();
}

void SeasonMatchStateUI::SetActiveInterLeagueInfo(bool isInterLeague) {
  UIUtil::SetActive(go_InterLeagueInfo, isInterLeague);
}

void SeasonMatchStateUI::OnClickMatchMission() {
  SeasonManager& season = SeasonManager::Inst();
  SeasonMatchMissionBoxUI::Open(SeasonMatchMissionBoxUI::Type::View, season.matchMission, season.seasonLevel());
}

#include "modes/season/postseason/SeasonPostSeasonProgressRankUI.h"

#include "app/frame/Config.h"
#include "economy/items/widgets/RewardRowUI.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/SeasonTexts.h"
#include "modes/season/postseason/SeasonPostSeasonProgressInfoUI.h"
#include "modes/season/postseason/SeasonResultPostSeasonTournamentUI.h"
#include "modes/season/rewards/RewardUtility.h"
#include "modes/season/tables/SeasonPostSeasonRewardTBL.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Season/SeasonProgressBoxUI/PostSeasonRankUI_ForQSL", SeasonPostSeasonProgressRankUI)

using namespace Season::App::Utility;

void SeasonPostSeasonProgressRankUI::Describe(Fields& f) {
  FIELDS(tournamentUI, uiProgress, label_mySeries, uxRewardItems);
}

void SeasonPostSeasonProgressRankUI::Apply() {
  const SeasonManager& season = SeasonManager::Inst();
  SeasonSeries stage = season.seriesType();
  if (auto* title = Season::Utility::GetPostSeasonRewardData(SeasonSeries::PostSeason_S, true, season.seasonLevel()))
    uxRewardItems->Apply(title->rewardItems);
  uiProgress->Apply(season);
  // The edition `WSX` of the game shows no bracket. The edition `QSL` has two leagues, so there the name of a series
  // also says which of them plays it.
  if (Config::isWSX()) return;
  tournamentUI->Apply(season.postSeason, stage);
  UIUtil::SetLabel(label_mySeries, Config::isQSL() ? GetPostSeasonSeriseTypeNameID(stage, season.userTeamLeague())
                                                   : GetSeasonSeriesName(stage));
}

/*
 * Sums up the whole season on its last result page. `ApplyResult` reads `SeasonManager` once and
 * passes it to three helpers, for the level, the pennant race and the post-season, then fills in
 * the action points and their rewards itself. The helpers write to separate widgets, so none
 * depends on another having run. Where a value doesn't exist, such as the post-season of a club
 * that missed it, the label gets a dash.
 */
#include "modes/season/ending/pages/SeasonResultFinalPageUI.h"

#include "app/text/TextUtility.h"
#include "economy/items/widgets/RewardRowUI.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "league/tables/SeasonSettingDifficultTBL.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/SeasonTexts.h"
#include "modes/season/SeasonUtility.h"
#include "modes/season/postseason/SeriesScore.h"
#include "modes/season/progress/SeasonActionPointInfoUI.h"
#include "modes/season/tables/SeasonPostSeasonTBL.h"
#include "modes/season/widgets/SeasonCaptions.h"
#include "ui/look/AppAtlas.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Season/SeasonResultFinalPageUI", SeasonResultFinalPageUI)

using namespace Manage::Utility;

void SeasonResultFinalPageUI::Describe(Fields& f) {
  // The base class adds the title bar and the button's event, which this page's template needs as
  // well.
  SeasonResultPageUI::Describe(f);
  FIELDS(label_LevelMainValue, label_PennantRaceMainValue, label_PennantRaceSubValue, label_PostSeasonMainValue,
         label_PostSeasonSubValue, label_UserActionPointValue, sprite_Level, sprite_Series, uxRewardItems, go_Champion);
}

void SeasonResultFinalPageUI::ApplyResult() {
  const SeasonManager& season = SeasonManager::Inst();
  SetLevelInfo(season);
  SetPennantRaceInfo(season);
  SetPostSeasonInfo(season);
  UIUtil::SetLabel(label_UserActionPointValue, GetMoneyText(season.seasonInfo.actionPoint));
  uxRewardItems->Apply(SeasonActionPointInfoUI::ReachedRewards(season.seasonInfo));
}

void SeasonResultFinalPageUI::SetLevelInfo(const SeasonManager& season) {
  constexpr StringId kReview{911125}, kGames{911142};
  const SeasonSettingDifficult* level = SeasonSettingDifficultTBL::GetData(season.seasonLevel());
  UIUtil::SetLabel(label_LevelMainValue, level && level->nameStringID ? GetString(level->nameStringID) : "-");
  // Without a row for the level, the title bar and the emblem keep what they had, as both take
  // their content from it.
  if (!level) return;
  // The number of games takes the place of the stage's name, which the overload with one argument
  // would show.
  SetTitlebarInfo(kReview, GetStringFormat(kGames, level->gameCount));
  AppAtlas::Utility::SetGradeEmblemAtlas(sprite_Level, level->difficultIconName, IconSize::IconSize_128);
}

void SeasonResultFinalPageUI::SetPennantRaceInfo(const SeasonManager& season) {
  constexpr StringId kPlace{900414}, kWinsLossesDraws{913011};
  const Season::TeamRankInfo& club = *season.userTeam()->rankInfo;
  UIUtil::SetLabel(label_PennantRaceMainValue, GetStringFormat(kPlace, season.seasonInfo.pennatRaceRank));
  UIUtil::SetLabel(label_PennantRaceSubValue,
                   GetStringFormat(kWinsLossesDraws, club.winCount, club.loseCount, club.drawCount));
}

void SeasonResultFinalPageUI::SetPostSeasonInfo(const SeasonManager& season) {
  bool hasQualified = season.seasonInfo.isHasPostSeason;
  // For a club that didn't qualify, `seriesRank` is ignored and 0 stands in for it.
  int rank = hasQualified ? season.seasonInfo.seriesRank : 0;
  std::string reached = Season::App::Utility::GetPostSeasonSeriseResultName(rank, season.userTeamLeague());
  UIUtil::SetLabel(label_PostSeasonMainValue, hasQualified ? reached : "-");
  UIUtil::SetActive(go_Champion, rank == kChampionRank);

  // Apart from `kChampionRank`, the rank doubles as the number of the stage in which the club's
  // run ended. A champion's rank is no such number, so it is mapped to the last stage,
  // PostSeason_S.
  SeasonSeries lastStage = rank == kChampionRank ? SeasonSeries::PostSeason_S : SeasonSeries{rank};
  auto series = season.postSeason.FindScheduleByUserMatch(lastStage);
  bool hasPlayed = series && series->isSeriesEnable();
  UIUtil::SetActive(sprite_Series, hasPlayed);
  // The dash is written first, so that the early return below can't leave the score of an earlier
  // fill.
  UIUtil::SetLabel(label_PostSeasonSubValue, "-");
  if (!hasPlayed) return;
  // `SeriesScore` splits the series into sides; `own` is the user's, so the label reads from the
  // user's point of view.
  const auto& own = Season::SeriesScore(*series).own;
  UIUtil::SetLabel(label_PostSeasonSubValue,
                   Season::Captions::WinsAndLosses({own.winCount, own.loseCount, own.drawCount}));
  if (auto* row = Season::Utility::GetPostSeasonMatchData(lastStage)) UIUtil::SetSprite(sprite_Series, row->emblemName);
}

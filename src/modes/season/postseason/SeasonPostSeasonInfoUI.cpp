#include "modes/season/postseason/SeasonPostSeasonInfoUI.h"

#include "app/text/TextUtility.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/SeasonUtility.h"
#include "modes/season/postseason/SeasonMainPSGameResultUI.h"
#include "modes/season/postseason/SeriesScore.h"
#include "modes/season/tables/SeasonPostSeasonTBL.h"
#include "modes/season/widgets/SeasonCaptions.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Season/Home/PostSeasonInfo", SeasonPostSeasonInfoUI)

using namespace Manage::Utility;

void SeasonPostSeasonInfoUI::Describe(Fields& f) {
  FIELDS(ui_PSGameResult, label_LevelInfo, label_MatchRecord, label_Desc, sprite_PostSeasonEmblem);
}

void SeasonPostSeasonInfoUI::Apply() {
  constexpr StringId kLevel{911036}, kSeries{911221}, kOneGame{820211}, kFirstToWins{820210};
  const SeasonManager& season = SeasonManager::Inst();
  UIUtil::SetLabel(label_LevelInfo, GetStringFormat(kLevel, Season::Captions::LevelName(season.seasonLevel())));
  SetSeriesEmblem();
  auto series = season.postSeason.FindScheduleByUserMatch(season.seriesType());
  if (!series) return;
  Season::SeriesScore score(*series);
  UIUtil::SetLabel(label_MatchRecord, GetStringFormat(kSeries, score.own.winCount, score.other.winCount));
  UIUtil::SetLabel(label_Desc,
                   GetStringFormat(series->maxWinCount == 1 ? kOneGame : kFirstToWins, series->maxWinCount));
  ui_PSGameResult->Apply(*series, season.roundNumber());
}

void SeasonPostSeasonInfoUI::SetSeriesEmblem() {
  SeasonSeries stage = SeasonManager::Inst().seriesType();
  const PostSeasonMatchData* row = Season::Utility::GetPostSeasonMatchData(stage);
  if (!row) return Log::Info("PostSeasonMatchData is NULL...!!! Season Series Type : {0}", stage);
  UIUtil::SetSprite(sprite_PostSeasonEmblem, row->emblemName);
}

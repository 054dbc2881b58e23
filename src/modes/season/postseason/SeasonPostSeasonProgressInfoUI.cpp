#include "modes/season/postseason/SeasonPostSeasonProgressInfoUI.h"

#include "engine/layout/Template.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/SeasonTexts.h"
#include "modes/season/postseason/SeriesScore.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

COMPONENT(SeasonPostSeasonProgressInfoUI)

namespace {

/// The user's, or else the stage's last.
Season::PostSeason::Series ShownSeries(const Season::PostSeason& bracket, SeasonSeries stage) {
  if (auto own = bracket.FindScheduleByUserMatch(stage)) return own;
  auto all = bracket.SeriesOf(stage);
  return AtOrEmpty(all, Count(all) - 1);
}

void ShowBlock(const Ref<Object>& block, SeasonSeries stage, const SeasonManager& season) {
  auto series = ShownSeries(season.postSeason, stage);
  bool isDecided = series && series->isSeriesEnding(), isOn = series && stage == season.seriesType();
  std::string result = "-";
  if (isDecided || isOn) {
    Season::SeriesScore score(*series);
    result = Format("{0}-{1}", score.own.winCount, score.other.winCount);
  }
  UIUtil::SetLabel(block, "Label_SeriseName",
                   StringId{Season::App::Utility::GetPostSeasonSeriseTypeNameID(stage, true)});
  UIUtil::SetLabel(block, "Label_SeriseResult", result);
  UIColor color = isDecided ? CustomColor::Color_17 : isOn ? CustomColor::Color_20 : CustomColor::Color_09;
  for (const char* mark : {"Sprite_State", "Sprite_Triangle"}) UIUtil::SetColor(block->Find<Sprite>(mark), color);
}

}  // namespace

void SeasonPostSeasonProgressInfoUI::Describe(Fields& f) { FIELD(go_PostSeasonInfo); }

void SeasonPostSeasonProgressInfoUI::Apply(const SeasonManager& seasonMgr) {
  int stage = ToInt(SeasonSeries::PostSeason_S) - Count(go_PostSeasonInfo);
  for (const Ref<Object>& block : go_PostSeasonInfo) ShowBlock(block, SeasonSeries{++stage}, seasonMgr);
}

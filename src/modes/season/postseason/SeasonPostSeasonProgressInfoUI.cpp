#include "modes/season/postseason/SeasonPostSeasonProgressInfoUI.h"

#include "app/text/TextUtility.h"
#include "engine/layout/Template.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/SeasonTexts.h"
#include "modes/season/postseason/SeriesScore.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

COMPONENT(SeasonPostSeasonProgressInfoUI)

namespace {
constexpr StringId kBye{820602};

void SetPostSeasonMatchInfo(const Ref<Object>& block, SeasonSeries stage, const SeasonManager& season) {
  auto series = season.postSeason.FindScheduleByUserMatch(stage);
  bool isDecided = series ? series->isSeriesEnding() : stage < season.seriesType();
  bool isOn = stage == season.seriesType();
  std::string result = isDecided ? Manage::Utility::GetString(kBye) : "-";
  if (series && (isDecided || isOn)) {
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
  for (const Ref<Object>& block : go_PostSeasonInfo) SetPostSeasonMatchInfo(block, SeasonSeries{++stage}, seasonMgr);
}

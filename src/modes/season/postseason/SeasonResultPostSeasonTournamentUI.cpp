#include "modes/season/postseason/SeasonResultPostSeasonTournamentUI.h"

#include "app/frame/Config.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "modes/season/SeasonTexts.h"
#include "modes/season/postseason/SeasonPostSeasonTournamentUI.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Season/PostSeasonMatchListUI_ForQSL", SeasonResultPostSeasonTournamentUI)

using namespace Season::App::Utility;
using enum SeasonSeries;

namespace {

struct Title {
  SeasonSeries stage;
  /// 0 for a series that belongs to no league.
  int league = 0;
};

std::vector<Title> TitlesOfEdition() {
  if (Config::isRJV()) return {{PostSeason_C}, {PostSeason_B}, {PostSeason_A}, {PostSeason_S}};
  if (Config::isDHUZ()) return {{PostSeason_S}};
  if (!Config::isQSL()) return {};
  return {{PostSeason_C, 1}, {PostSeason_B, 1}, {PostSeason_A, 1}, {PostSeason_C, 2},
          {PostSeason_B, 2}, {PostSeason_A, 2}, {PostSeason_S}};
}

}  // namespace

void SeasonResultPostSeasonTournamentUI::Describe(Fields& f) { FIELDS(label, uiTournamentInfo); }

void SeasonResultPostSeasonTournamentUI::Apply(const Season::PostSeason& postSeason, SeasonSeries current) {
  SetSeriesTitle(current);
  uiTournamentInfo->Apply(postSeason);
}

void SeasonResultPostSeasonTournamentUI::SetSeriesTitle(SeasonSeries current) {
  std::vector<Title> titles = TitlesOfEdition();
  for (int i = 0; i < std::min(Count(titles), Count(label)); ++i) {
    auto [stage, league] = titles[i];
    UIUtil::SetLabel(label[i], league ? GetPostSeasonSeriseTypeNameID(stage, league) : GetSeasonSeriesName(stage));
    UIUtil::SetColor(label[i]->object().parent()->Get<Sprite>(),
                     stage == current ? CustomColor::Color_20 : CustomColor::Color_10);
  }
}

#include "modes/season/home/states/SeasonBreakTimeStateUI.h"

#include "app/text/TextUtility.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "league/TeamUtility.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/SeasonTexts.h"
#include "ui/look/AppAtlas.h"
#include "ui/screens/UIUtil.h"

COMPONENT(SeasonBreakTimeStateUI)

/// Says that the pitchers rest today, and whom the club meets next; empty if it has no more games.
static std::string Outlook() {
  constexpr int kPitchersRest = 820209;
  const SeasonManager& season = SeasonManager::Inst();
  const Season::PennantRace& race = season.pennantRace;
  for (int round = season.roundNumber() + 1; round <= race.maxRoundNumber(); ++round) {
    Ptr<Season::MatchInfo> game = race.matchSchedule.GetRoundUserMatch(round);
    if (!game) continue;
    int rival = game->awayTeamID == season.userTeamID() ? game->homeTeamID : game->awayTeamID;
    return Manage::Utility::GetStringFormat(
        kPitchersRest, Manage::Utility::GetTeamNameFromID(rival, UnitEnum::Language::Korean, UnitEnum::Length::Full));
  }
  return "";
}

void SeasonBreakTimeStateUI::Describe(Fields& f) {
  FIELDS(label_SeasonTitle, label_RoundNumber, label_Desc, sprite_Emblem);
}

void SeasonBreakTimeStateUI::Apply() {
  constexpr StringId kDayOff{911064};
  UIUtil::SetLabel(label_SeasonTitle, Season::App::Utility::GetSeasonSeriesName(SeasonManager::Inst().seriesType()));
  UIUtil::SetLabel(label_RoundNumber, Format("--- {0} ---", Manage::Utility::GetString(kDayOff)));
  UIUtil::SetLabel(label_Desc, Outlook());
  AppAtlas::Utility::SetEventEmblemAtlas(sprite_Emblem, "BG_REST");
}

/*
 * Passes the recommended power of a level's table row to the team power widget.
 */
#include "modes/season/create/SeasonRecommendInfoUI.h"

#include "engine/layout/Template.h"
#include "league/tables/SeasonSettingDifficultTBL.h"
#include "team/widgets/TeamPowerUnitUI.h"

COMPONENT(SeasonRecommendInfoUI)

void SeasonRecommendInfoUI::Describe(Fields& f) { FIELD(uiTeamPower); }

void SeasonRecommendInfoUI::Apply(int level) {
  // An unknown level leaves the widget as it was.
  if (auto* row = SeasonSettingDifficultTBL::Find(level)) uiTeamPower->SetTeamPowerInfo(row->recommendTeamPower, 0, 0);
}

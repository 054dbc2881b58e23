#include "modes/season/home/states/SeasonBreakTimeStateUI.h"

#include "app/text/TextUtility.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/SeasonTexts.h"
#include "ui/look/AppAtlas.h"
#include "ui/screens/UIUtil.h"

COMPONENT(SeasonBreakTimeStateUI)

void SeasonBreakTimeStateUI::Describe(Fields& f) { FIELDS(label_SeasonTitle, label_RoundNumber, sprite_Emblem); }

void SeasonBreakTimeStateUI::Apply() {
  UIUtil::SetLabel(label_SeasonTitle, Season::App::Utility::GetSeasonSeriesName(SeasonManager::Inst().seriesType()));
  UIUtil::SetLabel(label_RoundNumber, Format("--- {0} ---", Manage::Utility::GetString(911064)));
  AppAtlas::Utility::SetEventEmblemAtlas(sprite_Emblem, "BG_REST");
}

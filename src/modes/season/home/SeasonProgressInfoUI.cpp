#include "modes/season/home/SeasonProgressInfoUI.h"

#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/home/SeasonCommonInfoUI.h"
#include "modes/season/home/SeasonPennantRaceInfoUI.h"
#include "modes/season/postseason/SeasonPostSeasonInfoUI.h"

COMPONENT(SeasonProgressInfoUI)

void SeasonProgressInfoUI::Describe(Fields& f) { FIELDS(uiCommonInfo, uiPennantRaceInfo, uiPostSeasonInfo); }

void SeasonProgressInfoUI::Init() {
  uiCommonInfo->Init();
  uiPostSeasonInfo->Init();
}

void SeasonProgressInfoUI::Apply(SeasonMainScene::Mode mode, const SeasonHomeActions& actions) {
  uiCommonInfo->Apply(mode, actions);
  SeasonSeries series = SeasonManager::Inst().seriesType();
  bool isPostSeason = series >= SeasonSeries::PostSeason_C && series <= SeasonSeries::SeriesResult;
  uiPennantRaceInfo->SetActive(!isPostSeason);
  uiPostSeasonInfo->SetActive(isPostSeason);
  if (isPostSeason) return uiPostSeasonInfo->Apply();
  uiPennantRaceInfo->Apply();
}

void SeasonProgressInfoUI::Refresh() { uiCommonInfo->Refresh(); }

#include "modes/season/home/SeasonMainTabUI.h"

#include "app/sound/AppSound.h"
#include "engine/layout/Template.h"
#include "engine/ui/Toggle.h"

TEMPLATE("Season/SeasonMainTabUI", SeasonMainTabUI)

void SeasonMainTabUI::Describe(Fields& f) {
  FIELD(uiToggleTab);
  METHOD(OnClickSeasonInfoTab);
  METHOD(OnClickSeasonRecordTab);
  METHOD(OnClickSeasonMissionTab);
}

void SeasonMainTabUI::ActivePage(Page page) { At(uiToggleTab, ToInt(page))->Set(true); }

void SeasonMainTabUI::OnChangePage(Page selPage) {
  Log::Info("[SEASON] change main page({0})", selPage);
  onChangePage(selPage);
}

void SeasonMainTabUI::OnClickSeasonInfoTab() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  OnChangePage(Page::MainInfo);
}

/*
 * Gives the result pages their common title bar and button. A page calls one of the
 * `SetTitlebarInfo` overloads while it fills itself; the shorter one looks up the stage's name and
 * passes it to the other, which adds the level.
 */
#include "modes/season/ending/pages/SeasonResultPageUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "engine/scene/FieldList.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/SeasonTexts.h"
#include "modes/season/ending/pages/SeasonResultTopbarInfoUI.h"
#include "modes/season/widgets/SeasonCaptions.h"

void SeasonResultPageUI::Describe(Fields& f) {
  FIELDS(uiTopbarInfo, isNextSilent);
  METHOD(OnNextPage);
}

void SeasonResultPageUI::SetTitlebarInfo(const Text& title) {
  const SeasonManager& season = SeasonManager::Inst();
  SetTitlebarInfo(title, Season::App::Utility::GetSeasonResultTitle(season.seriesType(), season.userTeamLeague()));
}

void SeasonResultPageUI::SetTitlebarInfo(const Text& title, const Text& series) {
  constexpr StringId kLevel{911036};
  std::string level = Season::Captions::LevelName(SeasonManager::Inst().seasonLevel());
  uiTopbarInfo->Apply(title, series, Manage::Utility::GetStringFormat(kLevel, level));
}

void SeasonResultPageUI::OnNextPage() {
  // The sound can be switched off through `isNextSilent`, which `Describe` exposes as a field. The
  // callback runs last, as it may replace this page with another.
  if (!isNextSilent) AppSound::PlayUISound(UIEffectSound::Ok);
  onNextPage();
}

/*
 * Keeps the chosen tab in step with the toggles and reports changes through onChangeTab.
 */
#include "modes/season/widgets/SeasonSquadTabUI.h"

#include "app/sound/AppSound.h"
#include "engine/layout/Template.h"
#include "engine/ui/Toggle.h"

TEMPLATE("Season/Item/SquadTabs", SeasonSquadTabUI)

void SeasonSquadTabUI::Describe(Fields& f) {
  FIELD(uiToggleTab);
  METHOD(OnClickTab);
}

void SeasonSquadTabUI::Choose(Tab tab) {
  // Set before the toggle and the callback, because OnClickTab compares against it.
  currentTab = tab;
  At(uiToggleTab, tab)->Set(true);
  onChangeTab(tab);
}

void SeasonSquadTabUI::OnClickTab() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  for (Tab tab : {Tab::Team, Tab::Pitchers, Tab::Batters}) {
    // Looks for a lit toggle other than the current one; clicking the current tab changes nothing.
    if (tab != currentTab && At(uiToggleTab, tab)->value()) return Choose(tab);
  }
}

/*
 * Passes events from the level carousel to the owner of the screen: a selected level sets the
 * start button, refreshes the rewards and goes on to onSelectLevel, and a click on the button goes
 * to onCreate.
 */
#include "modes/season/create/SeasonCreateSceneUI.h"

#include "app/sound/AppSound.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "modes/season/create/SeasonLevelSelectUI.h"
#include "modes/season/create/SeasonRewardInfoUI.h"

TEMPLATE("Season/SeasonCreateSceneUI", SeasonCreateSceneUI)

void SeasonCreateSceneUI::Describe(Fields& f) {
  FIELDS(uiLevelSelect, uiRewardInfo, button_Create);
  METHOD(OnCreateSeason);
}

void SeasonCreateSceneUI::ApplyLevelSelectUI(const Season::CreateInfo& info) {
  // Stays off if there are no cards, since then no selection comes to switch it on.
  button_Create->SetEnabled(false);
  uiLevelSelect->onSelectLevel = {this, &SeasonCreateSceneUI::OnSelectLevel};
  uiLevelSelect->Apply(info);
}

void SeasonCreateSceneUI::OnSelectLevel(int level, bool isOpen) {
  button_Create->SetEnabled(isOpen);
  uiRewardInfo->Apply(level);
  onSelectLevel(level);
}

void SeasonCreateSceneUI::OnCreateSeason() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onCreate();
}

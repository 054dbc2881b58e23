#include "match/presentation/pause/GameOptionUI.h"

#include "engine/ui/Toggle.h"
#include "match/presentation/controls/pitching/GameFailTutorialUI.h"
#include "match/presentation/pause/ConfigItem.h"

TEMPLATE("GamePlay/Panel/OptionUI", GameOptionUI)

void GameOptionUI::Describe(Fields& f) {
  FIELDS(toggle_GameConfig, group_PitchingGuide);
  METHOD(OnClose);
}

void GameOptionUI::OnOpen() {
  SetActive(true);
  toggle_GameConfig->Set(true);
  for (const Ref<ConfigItem>& row : object().GetAllInChildren<ConfigItem>()) row->Refresh();
  group_PitchingGuide->Apply();
}

bool GameOptionUI::Shuts() {
  OnClose();
  return true;
}

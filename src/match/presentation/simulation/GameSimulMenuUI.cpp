/*
 * Keeps two toggles in step with the lineup setting and the simulation speed, and passes the
 * user's changes on. `Apply` copies the state into the toggles, and the two handlers carry a click
 * the other way.
 */
#include "match/presentation/simulation/GameSimulMenuUI.h"

#include "app/sound/AppSound.h"
#include "engine/ui/Toggle.h"
#include "match/core/GameManager.h"
#include "match/presentation/GameUISetting.h"

TEMPLATE("GamePlay/Panel/SimulMenuUI", GameSimulMenuUI)

void GameSimulMenuUI::Describe(Fields& f) {
  FIELDS(toggle_Lineup, toggle_SimulSpeed);
  METHOD(OnLineup);
  METHOD(OnSimulSpeed);
}

void GameSimulMenuUI::Apply() {
  toggle_Lineup->SetQuietly(GameUISetting::isSimulLineup);
  // On means a speed of 0; any other speed shows as off.
  toggle_SimulSpeed->SetQuietly(gameMgr().gameInfo.simulaionSpeed == 0);
  toggle_SimulSpeed->object().SetActive(gameMgr().isLocalGame());
}

void GameSimulMenuUI::OnLineup() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  // Stored before the callback runs, so that a listener that reads the setting finds the new
  // value.
  GameUISetting::isSimulLineup = toggle_Lineup->value();
  onLinup();
}

void GameSimulMenuUI::OnSimulSpeed() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  gameMgr().gameInterface.OnSimulationSpeed();
}

/*
 * Runs the wait before a match: Enter begins the countdown and shows its screen, Execute ticks it
 * and starts the match when it runs out, and Exit ends both.
 */
#include "modes/turnversus/lobby/TurnVersusStart.h"

#include "modes/turnversus/lobby/TurnVersusStartUI.h"
#include "modes/turnversus/scene/TurnVersusScene.h"

void TurnVersusStart::Enter() {
  TurnVersusSubScene::Enter();
  countdown.Begin();
  ui = scene.sceneUI->ActiveUI<TurnVersusStartUI>(sceneType, "TurnVersus/TurnVersusStart");
  ui->Apply(countdown.secondsLeft());
}

void TurnVersusStart::Execute() {
  if (countdown.Tick()) scene.OnMatchStart();
  ui->RefreshTime(countdown.secondsLeft());
}

void TurnVersusStart::Exit() {
  countdown.End();
  // The state may be left when there is no scene UI.
  if (scene.sceneUI) scene.sceneUI->InActiveUI(sceneType);
}

bool TurnVersusStart::OnBack() {
  StartCountdown::RefuseToLeave();
  return true;
}

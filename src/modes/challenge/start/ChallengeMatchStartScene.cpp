/*
 * Runs the countdown before a match: Enter starts it and opens the screen, and each Execute
 * advances it and shows the seconds left, starting the match when Tick reports the end.
 */
#include "modes/challenge/start/ChallengeMatchStartScene.h"

#include "modes/challenge/scene/ChallengeScene.h"
#include "modes/challenge/start/ChallengeMatchStartUI.h"

void ChallengeMatchStartScene::Enter() {
  ChallengeSubScene::Enter();
  // Must precede Apply, which shows the seconds left.
  countdown.Begin();
  matchStartUI = scene.sceneUI->Active<ChallengeMatchStartUI>(ToInt(sceneType), "Challenge/ChallengeMatchStartUI");
  matchStartUI->Apply(countdown.secondsLeft());
}

void ChallengeMatchStartScene::Execute() {
  if (countdown.Tick()) scene.OnMatchStart();
  matchStartUI->RefreshTime(countdown.secondsLeft());
}

void ChallengeMatchStartScene::Exit() {
  countdown.End();
  ChallengeSubScene::Exit();
}

bool ChallengeMatchStartScene::OnBack() {
  constexpr StringId kAboutToBegin{943049};
  StartCountdown::RefuseToLeave(kAboutToBegin);
  return true;
}

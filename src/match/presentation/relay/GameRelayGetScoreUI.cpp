#include "match/presentation/relay/GameRelayGetScoreUI.h"

#include "match/core/GameManager.h"
#include "match/presentation/audio/GameSound.h"

COMPONENT(GameRelayGetScoreUI)

void GameRelayGetScoreUI::Describe(Fields& f) {
  GameGetScoreUI::Describe(f);
  FIELDS(go, delayTime);
}

void GameRelayGetScoreUI::OnPlay(SimulationResult) {
  elapsed = 0;
  go->SetActive(true);
  gameMgr().gameSound.PlaySound(EffectSoundType::Score);
}

void GameRelayGetScoreUI::OnPlaying() {
  elapsed += Time::delta;
  if (elapsed >= delayTime) go->SetActive(false);
}

#pragma once

#include "match/presentation/relay/RelayEffect.h"
#include "match/presentation/score/GameGetScoreUI.h"

/// Shows the new score for a moment, as one of the steps in which a simulated play is reported.
class GameRelayGetScoreUI : public GameGetScoreUI, public RelayEffect {
 public:
  void Describe(Fields& f) override;
  void OnPlay(SimulationResult result) override;
  void OnPlaying() override;
  bool isComplete() const override { return !go->activeSelf(); }

 private:
  bool IsShownIn(StateType state) const override { return state == StateType::TurnEnd; }
  void OnDisable() override { go->SetActive(false); }

  /// The banner, and the seconds for which it stays.
  Ref<Object> go;
  float delayTime = 1;
  float elapsed = 0;
};

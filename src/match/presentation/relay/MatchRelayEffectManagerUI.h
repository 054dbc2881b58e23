#pragma once

#include "match/presentation/hosts/PlayScreen.h"
#include "match/presentation/relay/RelayEffect.h"
#include "match/presentation/tables/SituationPriorityTBL.h"

/// Shows a turn step by step, in the table's order, and then lets the match go on.
class MatchRelayEffectManagerUI : public PlayScreen {
 public:
  /// In seconds: a step that takes longer than this ends the turn.
  static constexpr float kLongestStep = 4;

  /// The panel has to live as long as this object.
  void Add(RelayEffectType type, RelayEffect& effect);

  void OnEnter(StateType state) override;
  void OnUpdate(StateType state) override;
  void OnExit(StateType state) override;

 private:
  bool IsShownIn(StateType state) const override { return state == StateType::TurnEnd; }
  /// False if no panel takes part in the next step.
  bool StartNextStep();

  std::array<RelayEffect*, ToInt(RelayEffectType::Max)> dicEffectUI{};
  /// Null while there is nothing to show.
  const SituationPriorityData* script = nullptr;
  /// The panels of the current step.
  std::vector<RelayEffect*> lstEffect;
  int playingIndex = 0;
  float stepTime = 0;
  /// True if the current turn was simulated while this screen was on.
  bool isValid = false;
};

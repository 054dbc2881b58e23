#pragma once

#include "match/presentation/hosts/PlayScreen.h"
#include "match/presentation/relay/RelayEffect.h"
#include "match/presentation/tables/SituationPriorityTBL.h"

/// Shows a simulated play in steps, and then lets the match go on. In each step one or more panels show a part of the
/// play, such as the ball's path; `SituationPriorityTBL` gives the order.
class MatchRelayEffectManagerUI : public PlayScreen {
 public:
  /// In seconds: after a step that takes longer than this, the rest of the play is not shown.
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
  /// False if another play module was at work when the current play began; such a play is not shown.
  bool isValid = false;
};

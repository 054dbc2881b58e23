#pragma once

#include "engine/ui/ClipPlayer.h"
#include "match/presentation/hosts/PlayScreen.h"
#include "match/presentation/relay/RelayEffect.h"

/// Banners of one kind that share an animation; one is shown at a time.
struct MatchResultEffect {
  RECORD_FIELDS(root, resultObjects, animation)
  void Apply(int index) const;
  bool IsPlaying() const { return animation && animation->IsPlaying(); }

  Ref<Object> root;
  std::vector<Ref<Object>> resultObjects;
  Ref<ClipPlayer> animation;
};

/// Announces the result of a simulated play.
class MatchRelayHitResultUI : public PlayScreen, public RelayEffect {
 public:
  void Describe(Fields& f) override { FIELDS(result_Hit, result_Out, result_Steal, result_Homerun, result_Balls); }
  void OnPlay(SimulationResult result) override;
  bool isComplete() const override { return !shown || !shown->IsPlaying(); }

 private:
  bool IsShownIn(StateType state) const override { return state == StateType::TurnEnd; }
  /// Takes the last play's banner away.
  void OnDisable() override;

  MatchResultEffect result_Hit, result_Out, result_Steal, result_Homerun, result_Balls;
  const MatchResultEffect* shown = nullptr;
};

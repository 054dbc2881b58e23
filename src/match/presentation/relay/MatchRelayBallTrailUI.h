#pragma once

#include "match/presentation/hosts/PlayScreen.h"
#include "match/presentation/relay/RelayEffect.h"

/// The paths over the field that the layout has for one kind of batted ball.
struct MatchResultBallTrail {
  RECORD_FIELDS(ballTrail, hitEffect)
  /// Shows a ball on one of the paths, at random.
  void Apply();
  void Reset();
  bool IsPlaying() const;

  std::vector<Ref<Object>> ballTrail;
  Ref<Object> hitEffect, shown;
};

/// Shows the result of a simulated play as a ball that flies over the field, with a sound that fits the play.
class MatchRelayBallTrailUI : public PlayScreen, public RelayEffect {
 public:
  void Describe(Fields& f) override { FIELDS(out_Infield, hit_Infield, hit_Outfield, hit_HomeRun); }
  void OnPlay(SimulationResult result) override;
  bool isComplete() const override { return !shown || !shown->IsPlaying(); }

 private:
  bool IsShownIn(StateType state) const override { return state == StateType::TurnEnd; }
  /// Takes the last play's ball away.
  void OnDisable() override;

  MatchResultBallTrail out_Infield, hit_Infield, hit_Outfield, hit_HomeRun;
  MatchResultBallTrail* shown = nullptr;
};

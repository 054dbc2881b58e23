#pragma once

#include "engine/ui/Sprite.h"
#include "match/presentation/controls/pitching/GaugeZones.h"
#include "match/presentation/hosts/PlayScreen.h"

namespace Unit {
class TweenValue;
}

/// The dial round the strike zone. Its needle sweeps once while the button is held, and the zone in which it stops
/// decides how well the pitch is released.
class MatchPitchGaugeUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void OnEnter(StateType state) override;

  void Reset();
  void StartSweep();
  void StopSweep();

  /// Called when the needle has run into the fail zone, and stopped there.
  Callback<> onFinish;
  Match::GaugeZones zones;
  Match::PitchRelease pitchRelease = Match::PitchRelease::Fail;
  /// From 0 to 1: how far the needle has come in the zone where it is, and in the whole sweep.
  float pitchValue = 1, curValue = 0;

 private:
  void Refresh();
  void OnSweep(float value);
  void ShowResult(Match::PitchRelease grade);

  // One for each grade.
  std::vector<Ref<Sprite>> sprite_Gauge;
  std::vector<Ref<Object>> object_Result;
  Ref<Object> sprite_Thumb, object_Tension;
  Ref<Unit::TweenValue> tweenValue;
};

#pragma once

#include "modes/homerun/match/HRModeScreen.h"

class ClipPlayer;
class Label;
class ProgressBar;

/// The gauge that long hits fill, and the bonuses that last while it burns down.
class GameHRModeBurningUI : public HRModeScreen {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  using HRModeScreen::OnUpdate;
  void OnUpdate(StateType) override { Apply(); }

 private:
  void Apply() override;
  void OnBurningStart();
  void SetBurning(bool isBurning);

  /// `progress_PreGauge` already shows the new value while `progress_Gauge` still moves towards it.
  Ref<ProgressBar> progress_Gauge, progress_EffGauge, progress_PreGauge;
  Ref<Object> group_desc;
  /// Its first clip is the one that loops.
  Ref<ClipPlayer> animation_Effect;
  Ref<Label> label_Title, label_Desc_0, label_Desc_1;
};

#pragma once

#include "engine/ui/ClipPlayer.h"
#include "engine/ui/ProgressBar.h"
#include "modes/versus/result/GradeSequenceUI.h"

/// The result of an ordinary versus match: the points count up or down along the gauge of the user's class. In the zone
/// at the lower end of the gauge, the next match is played against demotion; in the zone at the upper end, for
/// promotion.
class MatchResultVsPointGradeUI : public GradeSequenceUI {
 public:
  NESTED_ENUM(EffectStep, int, Ready, PrevStep, CurrStep, DescStep, GapRankStep, RankingStep, GradeIconStep)
  /// The places on the gauge where the demotion zone ends and the promotion zone begins.
  static constexpr float degrade_value = 0.2f, upgrade_value = 0.8f;

  void Describe(Fields& f) override;
  void Apply(const VersusInfo& vsInfo);
  EffectStep step() const { return EffectStep(stepIndex()); }

 private:
  /// Moves a number and a bar to the new points.
  struct GaugeStep : Step {
    /// The bar starts at `barPoint`.
    void Prepare(const VersusInfo& info, int barPoint, int colorID, float seconds);
    bool Execute(float seconds) override;
    void Show(float progress) const;
    bool isPlus() const { return prevPoint < currPoint; }

    Ref<Label> label_Point;
    Ref<ProgressBar> progressBar;
    Ref<Sprite> sprite_ProgBar;
    RECORD_FIELDS(label_Point, progressBar, sprite_ProgBar)
    int prevPoint = 0, currPoint = 0;
    float startValue = 0, endValue = 0, duration = 0;
  };
  /// The bar in the background, which shows how many points were won or lost.
  struct PrevStepUI : GaugeStep {
    void Apply(const VersusInfo& info) override;

    Ref<Label> label_AddPoint;
    RECORD_FIELDS(label_Point, progressBar, sprite_ProgBar, label_AddPoint)
  };
  /// The bar in the foreground, which moves to the new points after the one in the background.
  struct CurrStepUI : GaugeStep {
    void Apply(const VersusInfo& info) override;
  };
  /// The marks of the two zones; the one that the points have reached flashes.
  struct DescStepUI : Step {
    void Apply(const VersusInfo& info) override;
    void Enter() override;
    bool Execute(float) override { return true; }

    Ref<Label> label_Upgrade, label_Degrade;
    Ref<ClipPlayer> anim_Upgrade, anim_Degrade;
    Ref<ProgressBar> progressBar_Upgrade, progressBar_Degrade;
    RECORD_FIELDS(label_Upgrade, label_Degrade, anim_Upgrade, anim_Degrade, progressBar_Upgrade, progressBar_Degrade)
    bool isInUpgradeZone = false, isInDegradeZone = false;
  };

  ReadyUI uiReady;
  PrevStepUI uiPrevStep;
  CurrStepUI uiCurrStep;
  DescStepUI uiDescStep;
  GapRankStepUI uiGapRankStep;
  RankingStepUI uiRankingStep;
  GradeIconStepUI uiGradeIconStep;
};

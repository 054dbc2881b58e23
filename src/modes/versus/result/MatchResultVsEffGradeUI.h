#pragma once

#include "modes/versus/result/GradeSequenceUI.h"

class EffectVersusGrade;

/// The result of a versus match that was played for promotion, or against demotion.
class MatchResultVsEffGradeUI : public GradeSequenceUI {
 public:
  NESTED_ENUM(EffectStep, int, Ready, Point, GradeRanking, GapRanking, GradeEff, GradeIcon)

  void Describe(Fields& f) override;
  /// `info` has to outlive the sequence, as the records of `VersusManager` do.
  void Apply(const VersusInfo& info);
  EffectStep step() const { return EffectStep(stepIndex()); }

 private:
  /// Shows the points, and whether the user has won what was at stake.
  struct PointUI : ClipStep {
    void Apply(const VersusInfo& info) override;
    void Enter() override;

    Ref<Label> label_Desc, label_Point;
    RECORD_FIELDS(label_Desc, label_Point, aniCheck)
  };
  struct GradePointUI : GapRankStepUI {
    bool isGapActive() const override { return GapRankStepUI::isGapActive() && prevRank != currRank; }
  };
  /// Shows the change of class, if there was one.
  struct GradeEffUI : Step {
    void Apply(const VersusInfo& info) override { vsInfo = &info; }
    void Enter() override;
    bool Execute(float) override;

    const VersusInfo* vsInfo = nullptr;
    Ref<EffectVersusGrade> uiEffect;
  };

  ReadyUI uiReady;
  PointUI uiPoint;
  RankingStepUI uiGradeRanking;
  GradePointUI uiGradePoint;
  GradeEffUI uiGradeEff;
  GradeIconStepUI uiGradeIcon;
};

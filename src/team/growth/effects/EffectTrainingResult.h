#pragma once

#include "team/growth/effects/GrowthEffect.h"
#include "team/growth/training/TrainingResultInfo.h"

class CardUI;
class EventPriceUI;
class Label;
class Picture;
class Sprite;
class TrainingGradeInfo;
struct CardChange;

/// Shows a training and its result. The user can have a training repeated until it reaches a certain grade: then this
/// shows each run and starts the next one, and at the end shows what the last run has brought.
class EffectTrainingResult : public GrowthEffect {
 public:
  /// Called with the goal, the number of runs chosen and the number done.
  using TrainAgain = Callback<TrainingGrade, int, int>;

  static Ref<EffectTrainingResult> Open(TrainingPhase phase, const CardChange& change, const StatValues& addStats,
                                        const TrainingResultInfo& data, TrainAgain onTraining, Callback<> onReset);

  void Describe(Fields& f) override;

 private:
  void ShowRun(TrainingPhase phase, bool isPitcher);
  /// Colours the icons of the first `count` runs by their grades.
  void ShowGrades(int count);
  void FillResultPage(TrainingPhase phase, const CardChange& change, const StatValues& addStats);
  Routine TrainOn();
  void EndSeries();

  void OnEndTrainingEffet();
  void OnClickStopAuto();
  void OnClickNext();
  void OnClickOk() { Leave(); }
  void OnClickReset();

  // The widgets that show a run.
  Ref<Object> go_TrainingUI, go_AutoUI, go_NextBlock, go_Complete, go_Complete_T;
  Ref<Picture> texture_GradeIcon;
  Ref<TrainingGradeInfo> runGrade;
  std::vector<Ref<Object>> tranningResultIconUI;
  Ref<Label> label_Phase, label_AutoUI, label_StopResultDesc;
  // The widgets that show the result.
  Ref<Object> go_ResultUI, label_Celebration, button_Reset;
  Ref<CardUI> card;
  Ref<TrainingGradeInfo> gradeInfo;
  Ref<Sprite> sprite_Grade;
  Ref<Label> label_Notice;
  Ref<EventPriceUI> resetCost;

  TrainAgain onClickTraining;
  Callback<> onClickReset;
  TrainingResultInfo data;
  bool isClickStopBtn = false;
};

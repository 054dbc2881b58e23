/*
 * Plays one training run at a time and, in a series, asks for the next one. `Open` stores the
 * answer in `data`, prepares the result page ahead of time and shows the run. When the run's
 * animation is over, `OnEndTrainingEffet` either starts `TrainOn`, whose request leads back to
 * `Open` if it is accepted, or finishes with `EndSeries`. `OnClickNext` then swaps the run for the
 * result page.
 */
#include "team/growth/effects/EffectTrainingResult.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/growth/ManageTrainingStepTBL.h"
#include "cards/widgets/CardUI.h"
#include "engine/scene/FieldList.h"
#include "net/Packet.h"
#include "team/growth/effects/GrowthSummaryUI.h"
#include "team/growth/messages/GrowthMessages.h"
#include "team/growth/training/TrainingPrices.h"
#include "team/growth/training/panels/TrainingGradeInfo.h"
#include "team/growth/widgets/EventPriceUI.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("EffectUI/EffectTrainingResult", EffectTrainingResult)

using namespace TeamManage::Upgrade::Utility;

Ref<EffectTrainingResult> EffectTrainingResult::Open(TrainingPhase phase, const CardChange& change,
                                                     const StatValues& addStats, const TrainingResultInfo& data,
                                                     TrainAgain onTraining, Callback<> onReset) {
  auto effect = MainUI::ActiveUI<EffectTrainingResult>(UI::TrainingResult, "EffectUI/EffectTrainingResult");
  if (!effect) return {};
  // A `TrainOn` left waiting for this answer would go on once the request is unlocked, and would
  // end the series on top of the new run.
  effect->Stop("TrainOn");
  // The user can stop a series of trainings while the next answer is already on its way. So only the first answer of a
  // series clears the flag.
  if (data.completeCount <= 1) effect->isClickStopBtn = false;
  // The calls below read the grade and the counts from `data`, so it has to be replaced first.
  effect->data = data;
  effect->onClickTraining = std::move(onTraining);
  effect->onClickReset = std::move(onReset);
  effect->FillResultPage(phase, change, addStats);
  effect->ShowRun(phase, change.curPlayer->isPitcher());
  AppSound::PlayUISound(UIEffectSound::Training_Start);
  return effect;
}

void EffectTrainingResult::Describe(Fields& f) {
  GrowthEffect::Describe(f);
  FIELDS(go_TrainingUI, go_AutoUI, go_NextBlock, go_Complete, go_Complete_T, texture_GradeIcon, runGrade,
         tranningResultIconUI, label_Phase, label_AutoUI, label_StopResultDesc, go_ResultUI, label_Celebration,
         button_Reset, card, gradeInfo, sprite_Grade, label_Notice, resetCost);
  METHOD(OnEndTrainingEffet);
  METHOD(OnClickStopAuto);
  METHOD(OnClickNext);
  METHOD(OnClickOk);
  METHOD(OnClickReset);
}

void EffectTrainingResult::ShowRun(TrainingPhase phase, bool isPitcher) {
  constexpr StringId kRunOf{925766};
  for (const Ref<Object>& part : {go_ResultUI, go_NextBlock, go_Complete, go_Complete_T}) part->SetActive(false);
  go_TrainingUI->SetActive(true);
  // A single training has no series to stop. After a stop the controls stay hidden, even if one
  // more run arrives.
  go_AutoUI->SetActive(data.selectCount != 1 && !isClickStopBtn);
  UIUtil::SetLabel(label_AutoUI, Manage::Utility::GetStringFormat(kRunOf, data.completeCount, data.selectCount));
  const TrainingStepData* step = ManageTrainingStepTBL::Find(isPitcher, phase);
  UIUtil::SetLabel(label_Phase, step ? Manage::Utility::GetString(step->nameStrId) : "");
  UIUtil::SetTexture(texture_GradeIcon, GetTexture_TrainingIcon(isPitcher, phase));
  runGrade->Apply(isPitcher, phase, data.currGrade);
  // Leaves the current run unmarked: its index is not below this count, so its grade is held back
  // until `OnEndTrainingEffet`.
  ShowGrades(data.resultIdx());
  Begin("Training");
}

// The current run takes its grade from `currGrade`, the others from `trainingResults`. With
// `count` 2, `resultIdx()` 2 and `selectIdx()` 4, the icons 0 to 4 are visible and the first two
// have a mark.
void EffectTrainingResult::ShowGrades(int count) {
  for (int run = 0; const Ref<Object>& icon : tranningResultIconUI) {
    TrainingGrade grade = run == data.resultIdx() ? data.currGrade : AtOrEmpty(data.trainingResults, run);
    Ref<Sprite> mark = icon->Find<Sprite>("sprite_Result");
    UIUtil::SetColor(mark, GetColor_TrainingGrade(grade, false));
    UIUtil::SetActive(mark, run < count);
    icon->SetActive(run++ <= data.selectIdx());
  }
}

void EffectTrainingResult::FillResultPage(TrainingPhase phase, const CardChange& change, const StatValues& addStats) {
  constexpr StringId kPerfectSession{925674}, kFineSession{925673}, kOrdinaryDay{925672};
  using enum TrainingGrade;
  const PlayerBase& before = *change.prevPlayer;
  TrainingGrade grade = data.currGrade;
  card->Apply(change.curPlayer);
  gradeInfo->Apply(before.isPitcher(), phase, grade);
  UIUtil::SetColor(sprite_Grade, GetColor_TrainingGrade(grade, false));
  // The comparison needs the grades to be ordered from poor to good.
  label_Celebration->SetActive(grade >= Good);
  UIUtil::SetLabel(label_Notice, grade == Perfect ? kPerfectSession : grade >= Good ? kFineSession : kOrdinaryDay);

  summary->Apply(before, *change.curPlayer);
  summary->go_Price->SetActive(false);
  // Replaces the figures from `Apply` with the gains in `addStats`: 70 with a gain of 3 gives 70,
  // 73 and +3, while without a gain the row shows just 70.
  for (int row = 0; PlayerAddStat stat : GrowthSummaryUI::StatsOf(before.isPitcher())) {
    int value = before.GetStat(stat), gain = At(addStats, stat);
    summary->SetRow(row++, value, gain > 0 ? std::optional(value + gain) : std::nullopt);
  }

  TrainingPrice reset = TrainingPrice::OfReset(phase);
  // After a perfect grade no reset is offered; its price is filled in all the same.
  button_Reset->SetActive(grade != Perfect);
  resetCost->Apply(reset.origin, reset.cost(), reset.evtRate);
}

void EffectTrainingResult::OnEndTrainingEffet() {
  ShowGrades(data.completeCount);
  // With the connection lost, a further request could get no answer, so the series ends here too.
  bool isOver = data.isEnd() || isClickStopBtn || TeamManage::Upgrade::Utility::IsConnectionLost();
  isOver ? EndSeries() : Start(TrainOn(), "TrainOn");
}

Routine EffectTrainingResult::TrainOn() {
  // The callback has to lock the request before it returns. Otherwise the loop below is skipped
  // and the series ends at once.
  onClickTraining(data.targetGrade, data.selectCount, data.completeCount);
  // If the server accepts the next training, the effect opens again, which ends this routine. It only goes on after a
  // refusal or a lost request.
  while (Packet::IsLock(PROTOCOL_TYPE::R_TEAMCARD_TRAINING)) co_await NextFrame{};
  EndSeries();
}

void EffectTrainingResult::EndSeries() {
  constexpr StringId kWasStopped{925770}, kGoalReached{925768}, kIsOver{925769};
  // `TrainOn` can also get here with runs still to do, which counts as stopped. A tap on stop
  // during the last run takes precedence over the texts for a reached goal and a finished series.
  bool isStopped = isClickStopBtn || !data.isEnd();
  UIUtil::SetLabel(label_StopResultDesc, isStopped ? kWasStopped : data.completeTarget() ? kGoalReached : kIsOver);
  go_NextBlock->SetActive(true);
  go_AutoUI->SetActive(false);
  go_Complete->SetActive(data.completeTarget());
  go_Complete_T->SetActive(data.completeTarget());
}

void EffectTrainingResult::OnClickStopAuto() {
  // The current run plays on; `OnEndTrainingEffet` reads the flag and then ends the series instead
  // of asking for another run.
  isClickStopBtn = true;
  go_AutoUI->SetActive(false);
}

void EffectTrainingResult::OnClickNext() {
  go_TrainingUI->SetActive(false);
  go_ResultUI->SetActive(true);
  // Starts the guard time again, so the result page too has to stay for `closeGuard` seconds.
  Begin("TrainingResult");
}

void EffectTrainingResult::OnClickReset() {
  // Checked ahead of `Leave`, which plays its sound even for a tap that comes too early.
  if (IsClosable()) Leave(onClickReset);
}

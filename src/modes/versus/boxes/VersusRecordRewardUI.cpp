/*
 * Shows one record mission as a score, a progress bar and a row of reward marks. Apply rebuilds
 * all three and keeps no link to the missions, so it must be called again for another type or a
 * new score.
 */
#include "modes/versus/boxes/VersusRecordRewardUI.h"

#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Grid.h"
#include "engine/ui/ProgressBar.h"
#include "modes/versus/records/RecordMission.h"
#include "modes/versus/widgets/VersusRecordRewardItemUI.h"
#include "ui/lists/ScrollViewUI.h"
#include "ui/screens/UIUtil.h"

COMPONENT(VersusRecordRewardUI)

void VersusRecordRewardUI::Describe(Fields& f) { FIELDS(label_Score, uiProgressBar, uiSteps); }

void VersusRecordRewardUI::Apply(const Versus::RecordMission& missions, int type) {
  int score = missions.GetRecordScore(type);
  const Versus::RecordMissionRewardInfo* last = missions.GetRecordMissionRewardInfo(type);
  UIUtil::SetLabel(label_Score, std::to_string(score));
  // A score of 30 against a target of 40 fills 0.75 of the bar, and 50 is held at 1. A missing
  // record or a target of 0 gives an empty bar and avoids a division by zero.
  uiProgressBar->Set(last && last->nRecordTarget > 0 ? std::clamp(float(score) / last->nRecordTarget, 0.f, 1.f) : 0);

  uiSteps->RemoveAll();
  // Each target of the mission has a mark, and the marks share the bar's width.
  uiSteps->grid()->lanes = std::max(missions.GetRewardItemCount(type, false), 1);
  for (const Versus::RecordMissionRewardInfo& step : missions.recordMissionRewardInfo) {
    if (step.btMissionType == type) uiSteps->AddItem<VersusRecordRewardItemUI>()->Apply(step, score);
  }
}

/*
 * Lets the user pick a goal step from a set of cells and hands it to a callback. Open fills the
 * cells from the record and disables OK; a tap on a choosable cell stores its step in destStep and
 * enables OK, which closes the box and passes the step on.
 */
#include "team/growth/potential/growup/RepeatGrowUpBoxUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/growth/PotentialAddStat.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "team/growth/potential/growup/RepeatStepUI.h"
#include "ui/boxes/MessageUI.h"

COMPONENT(RepeatGrowUpBoxUI)

void RepeatGrowUpBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(stepUIs, btn_OK);
  METHOD(OnRepeatGrowUp);
}

void RepeatGrowUpBoxUI::Open(const PotentialAddStat& record, Callback<int> onStartRepeat) {
  int slots = Count(record.lstSlots);
  // A mismatch is only logged. With 10 cells and 8 slots, cells 9 and 10 are hidden below.
  if (slots != Count(stepUIs)) Log::Warning("Not match slot count. UI[{0}] / TBL[{1}]", Count(stepUIs), slots);
  destStep = 0;
  onStartRepeatGrowUp = std::move(onStartRepeat);
  for (int step = 1; const Ref<RepeatStepUI>& cell : stepUIs) {
    cell->object().SetActive(step <= slots);
    cell->onSelect = {this, &RepeatGrowUpBoxUI::OnSelect};
    cell->SetUI(record, step++);
  }
  btn_OK->SetEnabled(false);
  SetActive(true);
}

void RepeatGrowUpBoxUI::OnSelect(RepeatStepUI& cell) {
  constexpr StringId kCannotAimAt{926638};
  // A refused cell leaves an earlier choice, and the state of the OK button, as they are.
  if (!cell.isChoosable) return MessageUI::Active(Manage::Utility::GetStringFormat(kCannotAimAt, cell.step));
  AppSound::PlayUISound(UIEffectSound::Ok);
  destStep = cell.step;
  for (const Ref<RepeatStepUI>& each : stepUIs) each->SetSelect(each->step == destStep);
  btn_OK->SetEnabled(true);
}

void RepeatGrowUpBoxUI::OnRepeatGrowUp() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  SetActive(false);
  onStartRepeatGrowUp(destStep);
}

/*
 * Runs the two strips together and merges their results. `Apply` fills them and sends the claim;
 * after the answer, `Adjust` fills them again from the new counts and stamps today. Both strips
 * report the end of a stamp to the same callback, which opens one box with all the gifts, and that
 * box's answer leads to `onTaken`.
 */
#include "social/attendance/DailyAccum_ContinuousUI.h"

#include "economy/items/boxes/MessageItemBoxExtendUI.h"
#include "engine/scene/FieldList.h"
#include "social/attendance/AttendanceMessages.h"
#include "social/attendance/DailyAccumContiUI.h"
#include "user/UserBase.h"

COMPONENT(DailyAccum_ContinuousUI)

void DailyAccum_ContinuousUI::Describe(Fields& f) { FIELDS(accumulateUI, continuousUI); }

void DailyAccum_ContinuousUI::Init() {
  for (const Ref<DailyAccumContiUI>& strip : {accumulateUI, continuousUI}) {
    strip->Init();
    strip->onFinishedEffect = {this, &DailyAccum_ContinuousUI::OnFinishedEffect};
  }
}

void DailyAccum_ContinuousUI::Apply() {
  Show();
  Net::GProtocol::OnSend_R_DAILY_UPDATE_ACCUMULARE_ATTENDANCE();
}

void DailyAccum_ContinuousUI::Adjust() {
  // The answer may have raised the counts, so the strips are rebuilt first; otherwise today's cell
  // could be missing.
  Show();
  accumulateUI->AdjustCheck(UserBase::Inst().dailyData.btAccumLogin);
  continuousUI->AdjustCheck(UserBase::Inst().dailyData.btContiLogin);
}

bool DailyAccum_ContinuousUI::ActiveEffectCheck() const {
  return accumulateUI->ActiveEffectCheck() || continuousUI->ActiveEffectCheck();
}

void DailyAccum_ContinuousUI::Show() {
  accumulateUI->Apply(UserBase::Inst().dailyData.btAccumLogin);
  continuousUI->Apply(UserBase::Inst().dailyData.btContiLogin);
}

void DailyAccum_ContinuousUI::OnFinishedEffect() {
  constexpr StringId kLoginGifts{936062};
  // With two stamps running, the first to end returns here and the second goes on. A strip without
  // a cell for today starts no stamp and so doesn't hold up the other.
  if (ActiveEffectCheck()) return;
  std::vector<ItemUnit> gifts = accumulateUI->received;
  // A strip that had no stamp this time adds nothing, because `Show` has emptied its list.
  gifts.insert(gifts.end(), continuousUI->received.begin(), continuousUI->received.end());
  MessageItemBoxExtendUI::OpenDialog(gifts, {.msg = kLoginGifts, .onMsg = {this, [this](MsgID) { onTaken(); }}});
}

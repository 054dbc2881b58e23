/*
 * Shows one stat with its value and turns its potential record into a state for each step mark.
 * SetAction comes before SetSlot, because only a row with an action shows the steps on offer.
 * SetSlot also stores statType, which a click reports and by which the row is found. Selection,
 * shuffling and the result effects are laid over the marks afterwards.
 */
#include "team/growth/potential/slots/PotentialAddStatUI.h"

#include "app/helpers/Lists.h"
#include "app/sound/AppSound.h"
#include "cards/PlayerBase.h"
#include "cards/growth/ManagePotentialExpansionTBL.h"
#include "cards/growth/ManagePotentialStatTBL.h"
#include "cards/utility/StatUtility.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Tween.h"
#include "team/growth/potential/slots/EffectSlot.h"
#include "ui/screens/UIUtil.h"

COMPONENT(PotentialAddStatUI)

namespace {

// The normal steps come first and the extra ones follow, so the order of the tests matters. With
// openStep 5, grownStep 5, ableEXSlot 3, grownSum 6 and openSum 7, step 5 is Grown, 6 ExtraGrown,
// 7 ExtraOpen, 8 ExtraOffered and 9 Closed.
EffectSlot::State StateOf(const PotentialAddStat& record, int step, bool showsOffers) {
  using enum EffectSlot::State;
  if (step <= record.grownStep) return Grown;
  if (step <= record.openStep) return Open;
  if (step > record.openStep + record.ableEXSlot) return Closed;
  if (step <= record.grownSum()) return ExtraGrown;
  if (step <= record.openSum()) return ExtraOpen;
  return showsOffers ? ExtraOffered : Closed;
}

}  // namespace

void PotentialAddStatUI::Describe(Fields& f) {
  FIELDS(label_StatName, label_StatValue, effectSlots, sprite_Check, go_Selected, go_MaxPlace, obj_Max, effSuccess,
         effFail, effShuffle);
  METHOD(OnClickItem);
}

void PotentialAddStatUI::SetAction(Callback<PlayerAddStat> action) {
  onClickAction = std::move(action);
  UIUtil::SetActive(sprite_Check, true);
  go_MaxPlace->SetActive(true);
}

void PotentialAddStatUI::SetSlot(PlayerBase& player, PlayerAddStat stat) {
  statType = stat;
  UIUtil::SetLabel(label_StatName, Manage::Utility::GetAddStatName(stat));
  const PotentialAddStat* record = player.Get_PotentialAddStat(stat);
  // Without a record only the type and the name change.
  if (!record) return;
  UIUtil::SetLabel(label_StatValue, std::to_string(player.GetStat(stat)));
  SetSlot(*record);
}

void PotentialAddStatUI::SetSlot(const PotentialAddStat& record) {
  int stepMax = ManagePotentialStatTBL::STEP_MAX();
  // A record that breaks these limits is logged and not drawn, so the marks keep their former
  // states.
  if (record.openStep > stepMax || record.grownSum() > stepMax || record.grownStep > record.openStep) {
    return Log::Error("[Potential] {0} is out of range: open {1}, grown {2}", statType, record.openStep,
                      record.grownSum());
  }
  const PotentialExpansionData* expansion = ManagePotentialExpansionTBL::GetData(statType, record.openStep);
  // Shown once as many extra slots are open as the table allows for this stat and openStep, unless
  // the normal steps alone already take up all marks.
  obj_Max->SetActive(expansion && record.openStep < Count(effectSlots) && expansion->ableCount == record.openEXSlot);
  for (int step = 1; const Ref<EffectSlot>& slot : effectSlots)
    slot->SetState(StateOf(record, step++, bool(onClickAction)));
}

void PotentialAddStatUI::Clear() {
  statType = PlayerAddStat::Max;
  UIUtil::SetLabel(label_StatName, "-");
  UIUtil::SetLabel(label_StatValue, "-");
  ClearGrowStep();
  SetSelect(false);
  SetShuffling(false);
  for (const Ref<Object>& part : {obj_Max, effSuccess, effFail}) part->SetActive(false);
  for (const Ref<EffectSlot>& slot : effectSlots) slot->Stop();
}

void PotentialAddStatUI::ClearGrowStep() {
  for (const Ref<EffectSlot>& slot : effectSlots) slot->SetState(EffectSlot::State::Closed);
}

void PotentialAddStatUI::SetSelect(bool value, std::optional<int> nextSlot) {
  constexpr auto SELECT_CHECK = "FFFFFF", UNSELECT_CHECK = "525252";
  go_Selected->SetActive(value);
  UIUtil::SetColor16(sprite_Check, value ? SELECT_CHECK : UNSELECT_CHECK);
  // Marks count from 0, so after 3 grown steps index 3, the fourth mark, pulses. An empty nextSlot
  // equals no index, and then none does.
  for (int index = 0; const Ref<EffectSlot>& slot : effectSlots) slot->SetSelcetSlot(value && index++ == nextSlot);
}

void PotentialAddStatUI::SetShuffling(bool value) {
  constexpr float kLongestDelay = 0.3f;
  if (value) {
    ClearGrowStep();
    // Each row draws its own delay, so the lights of several rows don't run in step. It is set
    // before the effect is switched on.
    effShuffle->delay = Random::Float(0, kLongestDelay);
  }
  UIUtil::SetActive(effShuffle, value);
}

void PotentialAddStatUI::PlayGrowResultEffect(bool success) {
  // Both go off first, so that a second success in a row switches its effect on anew and no
  // earlier result stays visible.
  effSuccess->SetActive(false);
  effFail->SetActive(false);
  (success ? effSuccess : effFail)->SetActive(true);
  AppSound::PlayUISound(success ? UIEffectSound::Potential_Success : UIEffectSound::Potential_Failid);
}

void PotentialAddStatUI::PlayEffectSlotSuccess(int curGrowStep) {
  // Takes a step that counts from 1, whereas SetExpendEffect takes an index from 0: step 4 plays
  // on index 3.
  if (!HasIndex(effectSlots, curGrowStep - 1)) return Log::Error("EffectSlot idx out of range.");
  effectSlots[curGrowStep - 1]->Play(true);
}

void PotentialAddStatUI::PlayEffectSlotFail(int prevGrowStep) {
  // A failure takes back all grown steps, so the effect plays on each of them: for 3, on indices 0
  // to 2.
  for (const Ref<EffectSlot>& slot : FirstOf(effectSlots, prevGrowStep)) slot->Play(false);
}

void PotentialAddStatUI::SetExpendEffect(int slot) {
  if (HasIndex(effectSlots, slot)) effectSlots[slot]->PlayExpansion();
}

/*
 * Colours the mark of a step by its state, and switches the pulse and the effects on it.
 * SetSelcetSlot reads the state that SetState has stored, so the state has to be set first.
 */
#include "team/growth/potential/slots/EffectSlot.h"

#include "engine/scene/FieldList.h"
#include "engine/ui/ClipPlayer.h"
#include "ui/screens/UIUtil.h"

COMPONENT(EffectSlot)

void EffectSlot::Describe(Fields& f) {
  FIELDS(sprite_Mark, go_Select, obj_Plus, effectSuccess, effectFail, effectExpand);
}

void EffectSlot::SetState(State value) {
  static constexpr auto SLOT_CLOSE = "000000", SLOT_OPEN = "636a65", FIRST = "1ADC62", EX_OPEN_ABLE = "353c35",
                        EX_OPEN_DONE = "88928A", EX_OPEN_DEV = "50FD90";
  // Indexed by State, so the order must match the enum: Grown has the value 2 and takes FIRST.
  static constexpr std::array kColorOfState{SLOT_CLOSE, SLOT_OPEN, FIRST, EX_OPEN_ABLE, EX_OPEN_DONE, EX_OPEN_DEV};
  state_ = value;
  UIUtil::SetColor16(sprite_Mark, At(kColorOfState, value));
  obj_Plus->SetActive(value == State::ExtraOffered);
}

void EffectSlot::SetSelcetSlot(bool isActive) { go_Select->SetActive(isActive && state_ != State::ExtraOffered); }

void EffectSlot::Play(bool success) {
  // Leaves at most one of the three effects switched on.
  Stop();
  UIUtil::SetActive(success ? effectSuccess : effectFail, true);
}

void EffectSlot::PlayExpansion() {
  Stop();
  UIUtil::SetActive(effectExpand, true);
}

void EffectSlot::Stop() {
  for (const Ref<ClipPlayer>& effect : {effectSuccess, effectFail, effectExpand}) UIUtil::SetActive(effect, false);
}

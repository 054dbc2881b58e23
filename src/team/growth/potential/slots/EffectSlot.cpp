#include "team/growth/potential/slots/EffectSlot.h"

#include "engine/scene/FieldList.h"
#include "engine/ui/ClipPlayer.h"
#include "ui/screens/UIUtil.h"

COMPONENT(EffectSlot)

void EffectSlot::Describe(Fields& f) {
  FIELDS(sprite_Mark, go_Select, obj_Plus, effectSuccess, effectFail, effectExpand);
}

void EffectSlot::SetState(State value) {
  static constexpr std::array kColorOfState{"000000", "636a65", "1ADC62", "353c35", "88928A", "50FD90"};
  state_ = value;
  UIUtil::SetColor16(sprite_Mark, At(kColorOfState, value));
  obj_Plus->SetActive(value == State::ExtraOffered);
}

void EffectSlot::SetSelcetSlot(bool isActive) { go_Select->SetActive(isActive && state_ != State::ExtraOffered); }

void EffectSlot::Play(bool success) {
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

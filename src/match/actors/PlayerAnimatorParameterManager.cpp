/*
 * Passes parameter reads and writes on to one animator. Reads work whenever the animator exists,
 * and give 0 or false without one. Writes also need it to be active and enabled; otherwise they
 * are dropped, not stored for later, so a value set while the person is hidden has to be set
 * again.
 */
#include "match/actors/PlayerAnimatorParameterManager.h"

#include "engine/anim/Animator.h"

PlayerAnimatorParameterManager::PlayerAnimatorParameterManager(const Ref<Animator>& animator) : m_Animator(animator) {}

bool PlayerAnimatorParameterManager::isListening() const { return m_Animator && m_Animator->isActiveAndEnabled(); }

int PlayerAnimatorParameterManager::GetParameterINT(ParameterName name) const {
  return m_Animator ? m_Animator->GetInteger(name.text) : 0;
}

bool PlayerAnimatorParameterManager::GetParameterBOOL(ParameterName name) const {
  return m_Animator && m_Animator->GetBool(name.text);
}

void PlayerAnimatorParameterManager::SetParameterINT(ParameterName name, int value) {
  if (isListening()) m_Animator->SetInteger(name.text, value);
}

void PlayerAnimatorParameterManager::SetParameterFLOAT(ParameterName name, float value) {
  if (isListening()) m_Animator->SetFloat(name.text, value);
}

void PlayerAnimatorParameterManager::SetParameterBOOL(ParameterName name, bool value) {
  if (isListening()) m_Animator->SetBool(name.text, value);
}

// Clearing comes before setting, so the new trigger survives even if it belongs to the group being
// cleared.
void PlayerAnimatorParameterManager::SetParameterTRIGGER(ParameterName name, TriggerGroup resetFirst) {
  if (resetFirst == TriggerGroup::Defender) DefenderResetAllTRIGGER();
  if (resetFirst == TriggerGroup::Runner) RunnerResetAllTrigger();
  if (isListening()) m_Animator->SetTrigger(name.text);
}

void PlayerAnimatorParameterManager::ResetParameterTRIGGER(ParameterName name) {
  if (isListening()) m_Animator->ResetTrigger(name.text);
}

void PlayerAnimatorParameterManager::DefenderResetAllTRIGGER() {
  using enum E_PARAMETER_DEFENDER;
  for (auto trigger : {tSituationP, tSituationC, tSituationD}) ResetParameterTRIGGER(trigger);
  // Runs from 0 up to but not including `Max`, so a trigger added before `Max` is cleared as well.
  // The three situation triggers belong to another enumeration and need the loop above.
  for (int value = 0; value < ToInt(E_DEF_ANIMATOR_TRIGGER::Max); ++value) {
    auto trigger = static_cast<E_DEF_ANIMATOR_TRIGGER>(value);
    if (trigger != E_DEF_ANIMATOR_TRIGGER::StartThrow) ResetParameterTRIGGER(trigger);
  }
}

void PlayerAnimatorParameterManager::RunnerResetAllTrigger() {
  using enum E_PARAMETER_ATTACKER;
  for (auto trigger : {tTurn, tMove, tSituation, tBuntHit}) ResetParameterTRIGGER(trigger);
}

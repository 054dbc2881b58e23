#pragma once

#include "match/actors/AnimatorNames.h"

class Animator;

/// The name of an animator's parameter. Code can give it as text, or as the member of an enumeration that has the same
/// name.
struct ParameterName {
  ParameterName(std::string_view text) : text(text) {}
  ParameterName(const char* text) : text(text) {}
  template <NamedEnum E>
  ParameterName(E member) : text(At(EnumNames::Of<E>().members, ToInt(member)).name) {}

  std::string_view text;
};

/// The triggers to clear before a new one is set.
enum class TriggerGroup { None, Defender, Runner };

/// The parameters of one person's animator. While the person is hidden, nothing is written.
class PlayerAnimatorParameterManager {
 public:
  explicit PlayerAnimatorParameterManager(const Ref<Animator>& animator);

  const Ref<Animator>& animator() const { return m_Animator; }

  int GetParameterINT(ParameterName name) const;
  bool GetParameterBOOL(ParameterName name) const;

  void SetParameterINT(ParameterName name, int value);
  template <NamedEnum E>
  void SetParameterINT(ParameterName name, E value) {
    SetParameterINT(name, ToInt(value));
  }
  void SetParameterFLOAT(ParameterName name, float value);
  void SetParameterBOOL(ParameterName name, bool value);
  void SetParameterTRIGGER(ParameterName name, TriggerGroup resetFirst = TriggerGroup::None);
  void ResetParameterTRIGGER(ParameterName name);
  /// Clears all triggers except `StartThrow`, because a throw that was ordered still has to be made.
  void DefenderResetAllTRIGGER();
  void RunnerResetAllTrigger();

 private:
  bool isListening() const;

  Ref<Animator> m_Animator;
};

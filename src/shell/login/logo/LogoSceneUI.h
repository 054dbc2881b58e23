#pragma once

#include "shell/login/logo/LogoStep.h"
#include "ui/screens/UIManager.h"

/// The three logos that are shown when the game starts. `LogoSceneSeq` gives the slot of each.
class LogoSceneUI : public UIManager {
 public:
  void Describe(Fields& f) override;
  void Init() override;

  Ref<LogoAnimationUI> StepOf(LogoSceneSeq type) const { return At<LogoAnimationUI>(ToInt(type)); }
  void OnNextStep(LogoSceneSeq next) { onNextStep(next); }

  dgOnNextStep onNextStep;
  Ref<Object> goBackground;

 private:
  void ActiveStep(LogoSceneSeq type, const UIResc& resc, LogoSceneSeq next);
};

#pragma once

#include "app/frame/TStateManager.h"
#include "ui/screens/UIBase.h"

class ClipPlayer;

GAME_ENUM(LogoSceneSeq, int, Google, Varnholt, Brackwood, End)
using dgOnNextStep = Callback<LogoSceneSeq>;

/// One logo's screen, and its state in the sequence.
class LogoStep : public UIBase, public IState {
 public:
  void Setting(LogoSceneSeq next, dgOnNextStep onNext);
  void OnNextStep() { onNextStep(nextStep); }

 private:
  LogoSceneSeq nextStep = LogoSceneSeq::End;
  dgOnNextStep onNextStep;
};

/// A step that lasts as long as its clip plays.
class LogoAnimationUI : public LogoStep {
 public:
  void Init() override;
  void Enter() override;
  void Execute() override;
  void Exit() override { SetActive(false); }

 private:
  Ref<ClipPlayer> ani;
};

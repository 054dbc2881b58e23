/*
 * Runs the current logo step once a frame; the step itself reports through OnNextStep when it is
 * over.
 */
#pragma once

#include "app/frame/IScene.h"
#include "shell/login/logo/LogoSceneUI.h"

/// The first scene: three logos, then the login.
class LogoScene : public Component, public IScene {
 public:
  // Neither handler touches stepMgr, so these inputs do not skip a logo.
  bool OnBack() override { return true; }
  bool OnMove(int) override { return true; }

  TStateManager<LogoSceneSeq> stepMgr;

 protected:
  void OnCreate() override;
  void OnStart() override;
  void OnUpdate() override { stepMgr.Update(); }
  void OnDestroy() override;

 private:
  void OnNextStep(LogoSceneSeq next);

  Ref<LogoSceneUI> sceneUI;
};

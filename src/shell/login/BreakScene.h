#pragma once

#include "app/frame/IScene.h"
#include "ui/screens/UIManager.h"

/// The background of the break scene.
class BreakSceneUI : public UIManager {};

/// An empty scene under the message that says why the game cannot go on.
class BreakScene : public Component, public IScene {
 public:
  bool OnBack() override;
  bool OnMove(int) override { return true; }

 protected:
  void OnStart() override;
  void OnDestroy() override;

 private:
  Ref<BreakSceneUI> sceneUI;
};

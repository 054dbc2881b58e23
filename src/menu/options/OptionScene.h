#pragma once

#include "app/frame/IScene.h"
#include "menu/options/OptionSceneManager.h"
#include "net/IProtocol.h"

class OptionSceneUI;

/// Hosts the user's settings, his account and the credits.
class OptionScene : public Component, public IScene {
 public:
  static constexpr StringId kTitle{991030};

  bool OnBack() override { return false; }
  bool OnMove(int) override { return true; }
  void StateChange(OptionSubScene::Type type) { sceneMgr.Change(type, true); }
  void Refresh();

  Ref<OptionSceneUI> sceneUI;
  OptionSceneManager sceneMgr;
  SceneProtocol<OptionScene> sceneProtocol;

 protected:
  void OnStart() override;
  void OnDestroy() override;

 private:
  void Initialize();
};

#pragma once

#include "app/frame/IScene.h"
#include "engine/scene/Routine.h"
#include "net/IProtocol.h"

class RouletteSceneUI;

/// The roulette. The sub-scene names the wheel to open; without one the user chooses.
class RouletteScene : public Component, public IScene {
 public:
  bool OnBack() override;
  bool OnMove(int /*subScene*/) override { return true; }

  Ref<RouletteSceneUI> sceneUI;

 protected:
  void OnStart() override;
  void OnDestroy() override;

 private:
  /// A new day has its free spin. It waits until the wheel stands still and its prize has been read.
  Routine AskAgain();

  SceneProtocol<RouletteScene> sceneProtocol;
};

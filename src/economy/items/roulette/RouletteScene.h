#pragma once

#include "app/frame/IScene.h"
#include "economy/items/roulette/RouletteManager.h"
#include "net/IProtocol.h"

class RouletteSceneUI;

/// The roulette. The sub-scene names the wheel to open; without one the user chooses.
class RouletteScene : public Component, public IScene {
 public:
  bool OnBack() override;
  bool OnMove(int /*subScene*/) override { return true; }

  /// The prizes are known.
  void AdjustScene();

  Ref<RouletteSceneUI> sceneUI;

 protected:
  void OnStart() override;
  void OnDestroy() override;

 private:
  SceneProtocol<RouletteScene> sceneProtocol;
};

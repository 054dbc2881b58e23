#pragma once

#include "app/frame/IScene.h"
#include "engine/scene/Routine.h"
#include "net/IProtocol.h"

class RouletteSceneUI;

/// The scene of the roulette. The sub-scene says which wheel to open; without one the user chooses.
class RouletteScene : public Component, public IScene {
 public:
  bool OnBack() override;
  bool OnMove(int /*subScene*/) override { return true; }

  Ref<RouletteSceneUI> sceneUI;

 protected:
  void OnStart() override;
  void OnDestroy() override;

 private:
  /// Asks for the new day's free spin, once the wheel has stopped and the user has seen the prize.
  Routine AskAgain();

  SceneProtocol<RouletteScene> sceneProtocol;
};

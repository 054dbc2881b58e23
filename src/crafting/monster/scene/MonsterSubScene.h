#pragma once

#include "app/frame/SubScene.h"

class MonsterScene;

/// Links use these numbers.
GAME_ENUM(MonsterSubSceneType, int, Lobby, Manufacture, Max)

/// One of the places inside the monster scene.
class MonsterSubScene : public SubScene<MonsterScene, MonsterSubSceneType> {
 public:
  using SubScene::SubScene;
  void Enter() override;
  /// Redraws the place after an answer.
  virtual void Apply() = 0;
};

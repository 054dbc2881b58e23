#pragma once

#include "app/frame/SubScene.h"

class MonsterScene;

/// Links name these numbers.
GAME_ENUM(MonsterSubSceneType, int, Lobby, Manufacture, Max)

/// One of the places inside the monster scene.
class MonsterSubScene : public SubScene<MonsterScene, MonsterSubSceneType> {
 public:
  using SubScene::SubScene;
  void Enter() override;
  /// After an answer.
  virtual void Apply() = 0;
};

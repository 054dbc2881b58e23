#pragma once

#include "app/frame/SubScene.h"

class MonsterScene;

/// The sub-scenes of the monster scene. Links (`AppMove`) refer to them by number.
GAME_ENUM(MonsterSubSceneType, int, Lobby, Manufacture, Max)

/// A sub-scene of the monster scene: the list of monster cards, or the workshop, where the user makes one.
class MonsterSubScene : public SubScene<MonsterScene, MonsterSubSceneType> {
 public:
  using SubScene::SubScene;
  void Enter() override;
  /// Redraws the screen after an answer.
  virtual void Apply() = 0;
};

#pragma once

#include "crafting/monster/scene/MonsterSubScene.h"

class MonsterMainSceneUI;

/// The page that lists the monster cards of the current event.
class MonsterMainScene : public MonsterSubScene {
 public:
  explicit MonsterMainScene(MonsterScene& scene) : MonsterSubScene(scene, Type::Lobby, WayBack::Begins) {}

  void Enter() override;
  void Exit() override;
  void Apply() override;

 private:
  Ref<MonsterMainSceneUI> ui;
};

#pragma once

#include "crafting/monster/scene/MonsterSubScene.h"

class MonsterManufactureSceneUI;
class PlayerMaterial;

/// The workshop: the page on which the user makes the monster card that they have chosen from the list.
class MonsterManufactureScene : public MonsterSubScene {
 public:
  explicit MonsterManufactureScene(MonsterScene& scene) : MonsterSubScene(scene, Type::Manufacture) {}

  void Enter() override;
  void Exit() override;
  bool OnBack() override;
  void Apply() override;

 private:
  void OnClickMaterialCard(const PlayerMaterial& slot);
  void OnClickRegister(const PlayerMaterial& slot);
  void OnClickManufacture();

  Ref<MonsterManufactureSceneUI> ui;
};

#pragma once

#include "crafting/monster/scene/MonsterSubScene.h"

class MonsterManufactureSceneUI;
class PlayerMaterial;

/// The workshop of the monster card that the user has chosen from the list.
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

#pragma once

#include "crafting/scene/LegendSubScene.h"

class MyPlayerManufactureSceneUI;

/// The sub-scene in which users create a player of their own, in the slot that they have chosen in the lobby.
class MyPlayerManufactureScene : public LegendSubScene {
 public:
  explicit MyPlayerManufactureScene(LegendScene& scene)
      : LegendSubScene(scene, Type::MyPlayerManufacture, WayBack::Begins) {}

  void Enter() override;
  void Exit() override;
  bool OnBack() override;

 private:
  void OnClick_ManufactureOK(int costType, int costValue);

  Ref<MyPlayerManufactureSceneUI> ui;
};

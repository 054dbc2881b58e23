#pragma once

#include "crafting/scene/LegendSubScene.h"

class MyPlayerManufactureSceneUI;

/// Where the user makes a player of his own, in the slot that he chose in the lobby.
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

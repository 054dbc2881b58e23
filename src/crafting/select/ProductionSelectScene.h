#pragma once

#include "crafting/scene/LegendSubScene.h"

class ProductionSelectSceneUI;
namespace Legend {
enum class CType : int;
}

/// Where the user says what he wants to make: a legend, a top card, or a player of his own.
class ProductionSelectScene : public LegendSubScene {
 public:
  explicit ProductionSelectScene(LegendScene& scene) : LegendSubScene(scene, Type::Select, WayBack::Begins) {}

  void Enter() override;
  void Exit() override;

 private:
  void OpenList(Legend::CType type);

  Ref<ProductionSelectSceneUI> ui;
};

#pragma once

#include "crafting/scene/LegendSubScene.h"

class ProductionSelectSceneUI;
namespace Legend {
enum class CType : int;
}

/// The page on which the user chooses what to make: a legend card, a top card, or a player of their own.
class ProductionSelectScene : public LegendSubScene {
 public:
  explicit ProductionSelectScene(LegendScene& scene) : LegendSubScene(scene, Type::Select, WayBack::Begins) {}

  void Enter() override;
  void Exit() override;

 private:
  void OpenList(Legend::CType type);

  Ref<ProductionSelectSceneUI> ui;
};

#include "crafting/legend/workshop/LegendManufactureScene.h"

#include "crafting/scene/LegendScene.h"
#include "ui/boxes/NotOpenYet.h"

void LegendManufactureScene::Enter() {
  ShowNotOpenYet();
  scene.StateChange(Type::Select);
}

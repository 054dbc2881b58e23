#include "crafting/legend/list/LegendMainScene.h"

#include "crafting/scene/LegendScene.h"
#include "ui/boxes/NotOpenYet.h"

void LegendMainScene::Enter() {
  ShowNotOpenYet();
  scene.StateChange(Type::Select);
}

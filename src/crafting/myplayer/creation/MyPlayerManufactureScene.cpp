#include "crafting/myplayer/creation/MyPlayerManufactureScene.h"

#include "crafting/scene/LegendScene.h"
#include "ui/boxes/NotOpenYet.h"

void MyPlayerManufactureScene::Enter() {
  ShowNotOpenYet();
  scene.StateChange(Type::Select);
}

#include "crafting/myplayer/growth/MyPlayerGrowUpScene.h"

#include "crafting/scene/LegendScene.h"
#include "ui/boxes/NotOpenYet.h"

void MyPlayerGrowUpScene::Enter() {
  ShowNotOpenYet();
  scene.StateChange(Type::Select);
}

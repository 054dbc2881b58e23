#include "crafting/myplayer/lobby/MyPlayerLobbyScene.h"

#include "crafting/scene/LegendScene.h"
#include "ui/boxes/NotOpenYet.h"

void MyPlayerLobbyScene::Enter() {
  ShowNotOpenYet();
  scene.StateChange(Type::Select);
}

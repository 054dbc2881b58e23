/*
 * Creates the sub-scenes and registers each under its type. All of them are made at once and
 * receive the same `scene`, so it has to outlive their use of it. A new type needs an entry here
 * before the scene can change to it.
 */
#include "crafting/scene/LegendSceneManager.h"

#include "crafting/legend/list/LegendMainScene.h"
#include "crafting/legend/workshop/LegendManufactureScene.h"
#include "crafting/myplayer/creation/MyPlayerManufactureScene.h"
#include "crafting/myplayer/growth/MyPlayerGrowUpScene.h"
#include "crafting/myplayer/lobby/MyPlayerLobbyScene.h"
#include "crafting/select/ProductionSelectScene.h"

void LegendSceneManager::Initialize(LegendScene& scene) {
  using enum LegendSubScene::Type;
  Add(Select, MakePtr<ProductionSelectScene>(scene));
  Add(Main, MakePtr<LegendMainScene>(scene));
  Add(Manufacture, MakePtr<LegendManufactureScene>(scene));
  Add(MyPlayerLobby, MakePtr<MyPlayerLobbyScene>(scene));
  Add(MyPlayerManufacture, MakePtr<MyPlayerManufactureScene>(scene));
  Add(MyPlayerGrowth, MakePtr<MyPlayerGrowUpScene>(scene));
}

#include "crafting/monster/scene/MonsterSceneManager.h"

#include "crafting/monster/list/MonsterMainScene.h"
#include "crafting/monster/workshop/MonsterManufactureScene.h"

void MonsterSceneManager::Initialize(MonsterScene& scene) {
  using enum MonsterSubScene::Type;
  Add(Lobby, MakePtr<MonsterMainScene>(scene));
  Add(Manufacture, MakePtr<MonsterManufactureScene>(scene));
}

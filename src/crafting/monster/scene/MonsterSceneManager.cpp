#include "crafting/monster/scene/MonsterSceneManager.h"

#include "app/sound/AppSound.h"
#include "crafting/monster/list/MonsterMainScene.h"
#include "crafting/monster/workshop/MonsterManufactureScene.h"

void MonsterSceneManager::Initialize(MonsterScene& scene) {
  using enum MonsterSubScene::Type;
  Add(Lobby, MakePtr<MonsterMainScene>(scene));
  Add(Manufacture, MakePtr<MonsterManufactureScene>(scene));
}

bool MonsterSceneManager::OnBack() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  return (currentSubScene() && currentSubScene()->OnBack()) || Return();
}

#include "crafting/monster/scene/MonsterSubScene.h"

#include "shell/bars/MainBottomUI.h"
#include "shell/bars/MainTopUI.h"

void MonsterSubScene::Enter() {
  constexpr StringId kMonsterCrafting{942005};
  SubScene::Enter();
  MainBottomUI::Active();
  MainTopUI::Active(true, {}, kMonsterCrafting);
}

#include "crafting/monster/scene/MonsterSubScene.h"

#include "ui/bars/MainBottomUI.h"
#include "ui/bars/MainTopUI.h"

void MonsterSubScene::Enter() {
  constexpr StringId kMonsterCrafting{942005};
  SubScene::Enter();
  MainBottomUI::Active();
  MainTopUI::Active(true, {}, kMonsterCrafting);
}

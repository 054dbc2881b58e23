#include "crafting/monster/scene/MonsterSubScene.h"

#include "shell/bars/MainBottomUI.h"
#include "shell/bars/MainTopUI.h"

void MonsterSubScene::Enter() {
  SubScene::Enter();
  MainBottomUI::Active();
  MainTopUI::Active(true, {}, StringId{942005});
}

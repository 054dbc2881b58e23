#include "crafting/monster/scene/MonsterSubScene.h"

#include "app/frame/AppScene.h"
#include "crafting/monster/scene/MonsterScene.h"
#include "crafting/monster/scene/MonsterSceneUI.h"
#include "shell/bars/MainBottomUI.h"
#include "shell/bars/MainTopUI.h"

void MonsterSubScene::Enter() {
  AppScene::Change(ToInt(sceneType));
  MainBottomUI::Active();
  MainTopUI::Active(true, {}, StringId{942005});
}

Ref<MonsterSceneUI> MonsterSubScene::sceneUI() const { return scene.sceneUI; }

#include "crafting/monster/scene/MonsterSceneUI.h"

TEMPLATE("Monster/MonsterSceneUI", MonsterSceneUI)

void MonsterSceneUI::Init() {
  NewBases(ToInt(MonsterSubScene::Type::Max));
  UIManager::Init();
  if (uiSceneUnit) uiSceneUnit->Apply();
}

Ref<UIBase> MonsterSceneUI::ActiveSceneUI(MonsterSubScene::Type type) {
  constexpr std::array kScreens{"MonsterMainSceneUI", "MonsterManufactureSceneUI"};
  return Active<UIBase>(ToInt(type), Format("Monster/{0}", ::At(kScreens, type)));
}

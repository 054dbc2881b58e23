#include "crafting/monster/scene/MonsterSceneUI.h"

#include "engine/layout/Template.h"

TEMPLATE("Monster/MonsterSceneUI", MonsterSceneUI)

Ref<UIBase> MonsterSceneUI::ActiveSceneUI(MonsterSubScene::Type type) {
  constexpr std::array kScreens{"MonsterMainSceneUI", "MonsterManufactureSceneUI"};
  return Active<UIBase>(ToInt(type), Format("Monster/{0}", ::At(kScreens, type)));
}

#include "crafting/scene/LegendSceneUI.h"

TEMPLATE("Legend/LegendSceneUI", LegendSceneUI)

void LegendSceneUI::Init() {
  NewBases(ToInt(LegendSubScene::Type::Max));
  UIManager::Init();
  if (uiSceneUnit) uiSceneUnit->Apply();
}

Ref<UIBase> LegendSceneUI::ActiveUI(LegendSubScene::Type type) {
  constexpr std::array kScreens{"ProductionSelectSceneUI",
                                "LegendMainSceneUI",
                                "LegendManufactureSceneUI",
                                "MyPlayer/MyPlayerLobbySceneUI",
                                "MyPlayer/MyPlayerManufactureSceneUI",
                                "MyPlayer/MyPlayerGrowUpSceneUI"};
  return Active<UIBase>(ToInt(type), Format("Legend/{0}", ::At(kScreens, type)));
}

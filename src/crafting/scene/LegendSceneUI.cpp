/*
 * Picks the screen that belongs to a sub-scene.
 */
#include "crafting/scene/LegendSceneUI.h"

#include "engine/layout/Template.h"

TEMPLATE("Legend/LegendSceneUI", LegendSceneUI)

Ref<UIBase> LegendSceneUI::ActiveUI(LegendSubScene::Type type) {
  // The type serves as the index into this list, so the names have to stay in the order of
  // `LegendSubScene::Type`.
  constexpr std::array kScreens{"ProductionSelectSceneUI",
                                "LegendMainSceneUI",
                                "LegendManufactureSceneUI",
                                "MyPlayer/MyPlayerLobbySceneUI",
                                "MyPlayer/MyPlayerManufactureSceneUI",
                                "MyPlayer/MyPlayerGrowUpSceneUI"};
  return Active<UIBase>(ToInt(type), Format("Legend/{0}", ::At(kScreens, type)));
}

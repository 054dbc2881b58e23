#include "social/missions/scene/MissionSceneUI.h"

TEMPLATE("Mission/MissionSceneUI", MissionSceneUI)

void MissionSceneUI::Init() {
  NewBases(ToInt(MissionSubScene::Type::Max));
  UIManager::Init();
  if (uiSceneUnit) uiSceneUnit->Apply();
}

Ref<UIBase> MissionSceneUI::ActiveUI(MissionSubScene::Type type) {
  constexpr std::array kScreens{"MissionLobbyUI", "DailyMissionUI", "AchievementUI",
                                "CollectionUI",   "ClubMissionUI",  "TrophyRoomUI"};
  return Active<UIBase>(ToInt(type), Format("Mission/{0}", ::At(kScreens, type)));
}

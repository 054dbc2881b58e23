/*
 * Picks the screen that belongs to a sub-scene, and builds the path of its template.
 */
#include "social/missions/scene/MissionSceneUI.h"

#include "engine/layout/Template.h"

TEMPLATE("Mission/MissionSceneUI", MissionSceneUI)

Ref<UIBase> MissionSceneUI::ActiveUI(MissionSubScene::Type type) {
  // Follows the order of `MissionSubSceneType`, as the type is the index: `TrophyRoom` gives
  // `Mission/TrophyRoomUI`.
  constexpr std::array kScreens{"MissionLobbyUI", "DailyMissionUI", "AchievementUI",
                                "CollectionUI",   "ClubMissionUI",  "TrophyRoomUI"};
  return Active<UIBase>(ToInt(type), Format("Mission/{0}", ::At(kScreens, type)));
}

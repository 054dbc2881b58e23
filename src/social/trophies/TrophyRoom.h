#pragma once

#include "social/missions/scene/MissionSubScene.h"

class TrophyRoomUI;

/// The trophy room as a place of the mission scene.
class TrophyRoom : public MissionSubScene {
 public:
  TrophyRoom(MissionScene& scene, bool isRoot, bool isBack)
      : MissionSubScene(scene, Type::TrophyRoom, isRoot, isBack) {}

  void Enter() override;
  void Exit() override;
  /// The ranks have arrived.
  void Apply();

 private:
  void OnClickTrophyItem(int uid);

  Ref<TrophyRoomUI> ui;
};

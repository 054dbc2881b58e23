#pragma once

#include "social/missions/scene/MissionSubScene.h"

class TrophyRoomUI;

/// The trophy room as a place of the mission scene.
class TrophyRoom : public MissionSubScene {
 public:
  explicit TrophyRoom(MissionScene& scene) : MissionSubScene(scene, Type::TrophyRoom) {}

  void Enter() override;
  void Exit() override;
  /// Redraws the trophies, for example when their ranks have arrived.
  void Apply();

 private:
  void OnClickTrophyItem(int uid);

  Ref<TrophyRoomUI> ui;
};

#pragma once

#include "social/missions/scene/MissionSubScene.h"

class TrophyRoomUI;

/// The sub-scene of the mission scene that shows the user's trophies.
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

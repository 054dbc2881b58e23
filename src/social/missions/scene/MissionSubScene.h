#pragma once

#include "app/frame/TSceneManager.h"

class MissionScene;

GAME_ENUM(MissionSubSceneType, int, Lobby, Mission, Achievement, Collection, ClubMission, TrophyRoom, Max)

/// One of the places inside the mission scene.
// Partial: only what the trophy room needs.
class MissionSubScene : public TSceneManager<MissionSubSceneType>::IScene, public Tracked {
 public:
  using Type = MissionSubSceneType;

  MissionSubScene(MissionScene& scene, Type type, bool isRoot, bool isBack)
      : scene(scene), sceneType(type), isRoot_(isRoot), isBack_(isBack) {}

  bool isRootScene() const override { return isRoot_; }
  bool isBackScene() const override { return isBack_; }
  void Enter() override;

 protected:
  MissionScene& scene;
  const Type sceneType;

 private:
  bool isRoot_, isBack_;
};

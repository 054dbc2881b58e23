#pragma once

#include "app/frame/TSceneManager.h"
#include "social/missions/scene/MissionSubSceneType.h"

class MissionScene;
class MissionSceneUI;

/// One of the places inside the mission scene.
class MissionSubScene : public TSceneManager<MissionSubSceneType>::IScene, public Tracked {
 public:
  using Type = MissionSubSceneType;

  MissionSubScene(MissionScene& scene, Type type, bool isRoot, bool isBack)
      : scene(scene), sceneType(type), isRoot_(isRoot), isBack_(isBack) {}

  bool isRootScene() const override { return isRoot_; }
  bool isBackScene() const override { return isBack_; }
  void Enter() override;
  /// True when it took the back key.
  virtual bool OnBack() { return false; }

 protected:
  Ref<MissionSceneUI> sceneUI() const;

  MissionScene& scene;
  const Type sceneType;

 private:
  bool isRoot_, isBack_;
};

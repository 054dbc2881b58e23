#pragma once

#include "app/frame/IScene.h"
#include "net/IProtocol.h"
#include "social/missions/scene/MissionSceneManager.h"

/// Hosts the missions, the achievements, the collection book and the trophy room.
class MissionScene : public Component, public IScene {
 public:
  /// Also enters the current place anew.
  void StateChange(MissionSubScene::Type type) { sceneMgr.Change(type, true); }
  bool OnBack() override;
  bool OnMove(int subScene) override;

  Ref<MissionSceneUI> sceneUI;
  MissionSceneManager sceneMgr;
  SceneProtocol<MissionScene> sceneProtocol;

 protected:
  void OnStart() override;
  void OnDestroy() override;
};

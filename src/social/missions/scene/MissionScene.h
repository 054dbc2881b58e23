#pragma once

#include "app/frame/IScene.h"
#include "net/IProtocol.h"
#include "social/missions/scene/MissionSubScene.h"

class MissionSceneUI;

/// Hosts the missions, the achievements, the collection book and the trophy room.
// Partial: only the trophy room, which takes the place of the lobby.
class MissionScene : public Component, public IScene {
 public:
  bool OnBack() override { return sceneMgr.Return(); }
  bool OnMove(int subScene) override;

  Ref<MissionSceneUI> sceneUI;
  TSceneManager<MissionSubScene::Type> sceneMgr;
  SceneProtocol<MissionScene> sceneProtocol;

 protected:
  void OnStart() override;
  void OnDestroy() override;
};

#pragma once

#include "app/frame/IScene.h"
#include "net/IProtocol.h"
#include "platform/ads/IAdPlacement.h"
#include "social/missions/scene/MissionSceneManager.h"

class MissionSceneUI;

/// Hosts the missions, the achievements, the collection book and the trophy room.
class MissionScene : public Component, public IScene, public IAdPlacement {
 public:
  /// Also enters the current place anew.
  void StateChange(MissionSubScene::Type type) { sceneMgr.Change(type, true); }
  bool OnBack() override;
  bool OnMove(int subScene) override;
  void ADRefresh() override;
  /// Null while another place is shown.
  template <class Place>
  Ptr<Place> Shown() const {
    return sceneMgr.currentObject().template As<Place>();
  }

  Ref<MissionSceneUI> sceneUI;
  MissionSceneManager sceneMgr;
  SceneProtocol<MissionScene> sceneProtocol;

 protected:
  void OnStart() override;
  void OnDestroy() override;
};

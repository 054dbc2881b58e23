#pragma once

#include "net/HostScene.h"
#include "platform/ads/IAdPlacement.h"
#include "social/missions/scene/MissionSceneManager.h"

class MissionSceneUI;

/// Hosts the missions, the achievements, the collection book and the trophy room.
class MissionScene : public HostScene<MissionScene, MissionSceneUI, MissionSceneManager>, public IAdPlacement {
 public:
  /// Opens this sub-scene, even if it is shown already.
  void StateChange(MissionSubScene::Type type) { sceneMgr.Change(type, true); }
  bool OnBack() override;
  bool OnMove(int subScene) override;
  void ADRefresh() override;

 protected:
  void OnStart() override;
};

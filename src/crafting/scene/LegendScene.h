#pragma once

#include "app/frame/IScene.h"
#include "crafting/scene/LegendSceneManager.h"
#include "net/IProtocol.h"

class LegendSceneUI;

/// Hosts the crafting of legends and top cards, and the user's own player.
class LegendScene : public Component, public IScene {
 public:
  /// Also enters the current place anew.
  void StateChange(LegendSubScene::Type type) { sceneMgr.Change(type, true); }
  bool OnBack() override;
  bool OnMove(int subScene) override;
  /// Null while another place is shown.
  template <class Place>
  Ptr<Place> Shown() const {
    return sceneMgr.currentObject().template As<Place>();
  }

  Ref<LegendSceneUI> sceneUI;
  LegendSceneManager sceneMgr;
  SceneProtocol<LegendScene> sceneProtocol;

 protected:
  void OnStart() override;
  void OnDestroy() override;
};

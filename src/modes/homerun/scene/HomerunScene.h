#pragma once

#include "app/frame/IScene.h"
#include "modes/homerun/HomerunRecords.h"
#include "modes/homerun/scene/HomerunSceneUI.h"
#include "net/IProtocol.h"

/// All of the homerun mode but the game itself: the lobby, the set-up and the result.
class HomerunScene : public Component, public IScene {
 public:
  bool OnBack() override { return subScene() && subScene()->OnBack(); }
  bool OnMove(int) override { return true; }

  /// Makes it the manager's state, and opens its sub-scene.
  void Go(Homerun::HomerunState state);
  /// Null when the current one is of another class.
  template <class T = HomerunSubScene>
  T* subScene() const {
    return dynamic_cast<T*>(sceneMgr.currentObject().get());
  }

  Ref<HomerunSceneUI> sceneUI;

 protected:
  void OnStart() override;
  void OnDestroy() override;

 private:
  SceneProtocol<HomerunScene> sceneProtocol;
  TStateManager<Homerun::HomerunState> sceneMgr;
};

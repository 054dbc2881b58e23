#pragma once

#include "app/frame/AppScene.h"
#include "net/IProtocol.h"
#include "ui/screens/MainUI.h"

/// A scene with sub-scenes, which share its screen. `Places` holds them and changes between them: a `SubScenes` if the
/// back key leads back through them, otherwise a `TStateManager`.
template <class Scene, class SceneUI, class Places, class Protocol = SceneProtocol<Scene>>
class HostScene : public Component, public IScene {
 public:
  /// The current sub-scene, or null if that is not a `Place`.
  template <class Place>
  Ptr<Place> Shown() const {
    return sceneMgr.currentObject().template As<Place>();
  }

  Ref<SceneUI> sceneUI;
  Places sceneMgr;
  Protocol sceneProtocol;

 protected:
  /// A scene's `OnStart` begins with this: the scene becomes the current one, receives the server's messages and shows
  /// its screen.
  void Open(UI slot, const UIResc& screen) {
    AppScene::Push(this);
    sceneProtocol.Initialize(static_cast<Scene&>(*this));
    sceneUI = MainUI::ActiveUI<SceneUI>(slot, screen);
  }
  void OnUpdate() override { sceneMgr.Update(); }
  void OnDestroy() override {
    sceneProtocol.Destroy();
    sceneMgr.Destroy();
    if (std::exchange(sceneUI, nullptr)) MainUI::CleanUIs();
  }
};

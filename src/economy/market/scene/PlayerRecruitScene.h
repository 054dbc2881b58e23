#pragma once

#include "app/frame/IScene.h"
#include "economy/market/scene/PlayerRecruitSceneUI.h"
#include "net/IProtocol.h"

/// Hosts every way to new players: the market, the scouts and the player pieces, behind one lobby.
class PlayerRecruitScene : public Component, public IScene {
 public:
  using Type = PlayerRecruitSubScene::Type;

  bool OnBack() override;
  bool OnMove(int subScene) override;
  void OnChange(Type type, bool bForce = false);
  /// The place of that class, when it is the current one.
  template <class SubScene>
  Ptr<SubScene> Current() const {
    return sceneMgr.currentObject().As<SubScene>();
  }

  Ref<PlayerRecruitSceneUI> sceneUI;
  SubScenes<PlayerRecruitSubScene> sceneMgr;
  SceneProtocol<PlayerRecruitScene> sceneProtocol;

 protected:
  void OnStart() override;
  void OnUpdate() override { sceneMgr.Update(); }
  void OnDestroy() override;
};

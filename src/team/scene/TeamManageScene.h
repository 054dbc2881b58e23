#pragma once

#include "app/frame/IScene.h"
#include "net/IProtocol.h"
#include "team/scene/TeamManageSceneManager.h"

class TeamManageSceneUI;

/// Hosts every screen that works on the user's own team.
class TeamManageScene : public Component, public IScene {
 public:
  TeamManageSubScene::Type curSceneType() const { return sceneMgr.currentScene(); }

  bool OnBack() override;
  bool OnMove(int subScene) override;
  /// Has the current sub-scene draw itself anew.
  void Refresh();
  /// Has it redraw the cards that have changed.
  void Adjust();

  Ref<TeamManageSceneUI> sceneUI;
  TeamManageSceneManager sceneMgr;
  SceneProtocol<TeamManageScene> sceneProtocol;

 protected:
  void OnStart() override;
  void OnDestroy() override;

 private:
  void Initialize();
};

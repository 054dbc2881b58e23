#pragma once

#include "app/frame/IScene.h"
#include "team/scene/TeamManageSceneManager.h"
#include "team/scene/TeamManageSceneProtocol.h"

/// Hosts every screen that works on the user's own team.
class TeamManageScene : public Component, public IScene {
 public:
  TeamManageSubScene::Type curSceneType() const { return sceneMgr.currentScene(); }

  bool OnBack() override;
  bool OnMove(int subScene) override;
  /// Has the current sub-scene draw itself anew.
  void Refresh();

  Ref<TeamManageSceneUI> sceneUI;
  TeamManageSceneManager sceneMgr;
  TeamManageSceneProtocol sceneProtocol;

 protected:
  void OnStart() override;
  void OnDestroy() override;

 private:
  void Initialize();
};

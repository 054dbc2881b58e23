#pragma once

#include "net/HostScene.h"
#include "team/scene/TeamManageSceneManager.h"

class TeamManageSceneUI;

/// Hosts every screen that works on the user's own team.
class TeamManageScene : public HostScene<TeamManageScene, TeamManageSceneUI, TeamManageSceneManager> {
 public:
  TeamManageSubScene::Type curSceneType() const { return sceneMgr.currentScene(); }

  bool OnBack() override;
  bool OnMove(int subScene) override;
  std::function<void()> Restorer() override;
  /// Redraws the current sub-scene.
  void Refresh();
  /// Redraws the cards that the current sub-scene shows, because some have changed.
  void Adjust();

 protected:
  void OnStart() override;
  void OnDestroy() override;
};

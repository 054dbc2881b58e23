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
  /// Has the current sub-scene redraw itself.
  void Refresh();
  /// Has it redraw the cards that have changed.
  void Adjust();

 protected:
  void OnStart() override;
  void OnDestroy() override;
};

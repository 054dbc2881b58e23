#pragma once

#include "app/frame/IScene.h"
#include "team/create/TeamCreateSceneProtocol.h"
#include "team/create/TeamCreateSubScene.h"
#include "ui/screens/UIManager.h"

/// Holds one screen for each step of `TeamCreateSubScene::Type`.
class TeamCreateSceneUI : public UIManager {
 public:
  void Init() override;
};

using TeamCreateSceneManager = TStateManager<TeamCreateSubScene::Type>;

/// Where a new user chooses a club, a name and a flag for the first team.
class TeamCreateScene : public Component, public IScene {
 public:
  bool OnBack() override;
  bool OnMove(int) override { return true; }
  void StateChange(TeamCreateSubScene::Type type) { sceneMgr.ChangeState(type, true); }

  TeamCreateSceneProtocol sceneProtocol;
  Ref<TeamCreateSceneUI> sceneUI;
  TeamCreateSceneManager sceneMgr;

 protected:
  void OnStart() override;
  void OnDestroy() override;
};

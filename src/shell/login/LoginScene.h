#pragma once

#include "app/frame/IScene.h"
#include "net/IConnectedScene.h"
#include "shell/login/LoginSceneProtocol.h"
#include "shell/login/LoginSceneUI.h"
#include "shell/login/states/LoginState.h"

/// Leads from the logos to the main menu, or to team creation for a new user.
class LoginScene : public Component, public IScene, public IConnectedScene {
 public:
  /// A callback for message boxes: starts the login again, whatever the user's answer.
  static void ReloadScene(MsgID);
  /// True if the platform is under maintenance; then tells the user to come back later.
  static bool RefuseInEmergency();

  bool OnBack() override;
  bool OnMove(int) override { return true; }
  void OnClubServerLost() override;
  void EnterGame();

  LoginSceneProtocol sceneProtocol;
  Ref<LoginSceneUI> sceneUI;
  TStateManager<LoginSceneSeq> loginStateMgr;

 protected:
  void OnCreate() override;
  void OnStart() override;
  void OnUpdate() override { loginStateMgr.Update(); }
  void OnDestroy() override;

 private:
  void Initialize();
  void InitLoginStateMgr();
};

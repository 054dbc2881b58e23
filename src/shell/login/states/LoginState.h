#pragma once

#include "app/frame/TStateManager.h"

class LoginScene;
class LoginSceneProtocol;
class LoginSceneUI;

GAME_ENUM(LoginSceneSeq, int, None = -1, CDNCheck, VaspInit, ServerConnect, PatchResources, PatchComplete, IAPInit,
          VaspLogin, AccountLogin, Error, End)

/// One step on the way from the logos into the game; it is destroyed with its scene.
class LoginState : public IState, public Tracked {
 public:
  LoginState(TStateManager<LoginSceneSeq>& stateMgr, LoginScene& sceneMgr) : stateMgr(stateMgr), sceneMgr(sceneMgr) {}

  bool ChangeState(LoginSceneSeq eState, bool forced = false) { return stateMgr.ChangeState(eState, forced); }

 protected:
  LoginSceneUI& sceneUI() const;
  LoginSceneProtocol& protocol() const;
  void Fail() { ChangeState(LoginSceneSeq::Error, true); }

  TStateManager<LoginSceneSeq>& stateMgr;
  LoginScene& sceneMgr;
};

#include "shell/login/states/LoginStateVaspLogin.h"

#include "platform/device/Analytics.h"
#include "shell/login/LoginScene.h"
#include "shell/login/VaspLogin.h"

void LoginStateVaspLogin::Enter() {
  constexpr StringId kSigningIn{999032};
  sceneUI().UpdateStateMsg(kSigningIn);
  sceneMgr.Start(GetClientIP());
}

Routine LoginStateVaspLogin::GetClientIP() {
  co_await Brackwood::Analytics::GetClientIP();
  if (!VaspManager::isEmergency || !VaspManager::isVasp()) {
    VaspManager::SetLoginSceneUI(sceneMgr.sceneUI);
    VaspManager::SetVaspLoginState(this);
    co_return VaspManager::Auth_Login();
  }
  // The platform is down, so only a user who is still signed in from an earlier run gets in.
  Sdk::publisher->SetEmergencyMode();
  Sdk::Account account = Sdk::publisher->GetAccount();
  VaspManager::SetAccount(account);
  ChangeState(account.accessToken.empty() ? LoginSceneSeq::Error : LoginSceneSeq::AccountLogin);
}

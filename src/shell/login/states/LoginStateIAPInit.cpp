#include "shell/login/states/LoginStateIAPInit.h"

#include "shell/login/LoginSceneUI.h"
#include "shell/publisher/VaspManager.h"

void LoginStateIAPInit::Enter() {
  sceneUI().UpdateStateMsg(StringId{999041});
  VaspManager::Initialize({this, &LoginStateIAPInit::OnVaspManagerInit});
}

void LoginStateIAPInit::OnVaspManagerInit(const Brackwood::Result& result) {
  if (VaspManager::iap) VaspManager::iap->SetInitialiedIAP(result.IsSuccess());
  ChangeState(LoginSceneSeq::VaspLogin);
}

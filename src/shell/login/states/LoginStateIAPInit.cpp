#include "shell/login/states/LoginStateIAPInit.h"

#include "shell/login/LoginSceneUI.h"
#include "shell/publisher/VaspManager.h"

void LoginStateIAPInit::Enter() {
  constexpr StringId kOpeningStore{999041};
  sceneUI().UpdateStateMsg(kOpeningStore);
  VaspManager::Initialize({this, &LoginStateIAPInit::OnVaspManagerInit});
}

void LoginStateIAPInit::OnVaspManagerInit(const Brackwood::Result& result) {
  if (VaspManager::iap) VaspManager::iap->SetInitialiedIAP(result.IsSuccess());
  ChangeState(LoginSceneSeq::VaspLogin);
}

/*
 * Starts the store's setup and waits for the callback, which hands the outcome to the store
 * object, if there is one, and then moves on to the platform login.
 */
#include "shell/login/states/LoginStateIAPInit.h"

#include "economy/store/IAP.h"
#include "shell/login/LoginSceneUI.h"

void LoginStateIAPInit::Enter() {
  constexpr StringId kOpeningStore{999041};
  sceneUI().UpdateStateMsg(kOpeningStore);
  VaspManager::Initialize({this, &LoginStateIAPInit::OnVaspManagerInit});
}

void LoginStateIAPInit::OnVaspManagerInit(const Brackwood::Result& result) {
  if (VaspManager::iap) VaspManager::iap->SetInitialiedIAP(result.IsSuccess());
  ChangeState(LoginSceneSeq::VaspLogin);
}

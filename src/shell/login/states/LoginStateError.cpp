/*
 * Turns the state that failed into a message box whose callback either reloads the login scene or
 * quits the program. The failed state is taken from the state manager as the previous one, so this
 * state must be entered directly from it.
 */
#include "shell/login/states/LoginStateError.h"

#include "app/text/TextUtility.h"
#include "platform/publisher/VaspManager.h"
#include "shell/AppMaster.h"
#include "shell/login/LoginScene.h"
#include "ui/boxes/MessageBoxUI.h"

void LoginStateError::Enter() {
  constexpr StringId kWarning{900959}, kNotLoaded{999014}, kSignInMaintenance{999059}, kSignInFailed{999029},
      kNotice{900958}, kWillClose{999024};
  using enum LoginSceneSeq;
  LoginSceneSeq failed = stateMgr.previousState();
  Log::Warning(">>> LoginSeqError :: Enter >>> Error - LoginSceneSeq : {0}", failed);
  sceneUI().UpdateUI(LoginSceneUI::eLoginUI::eLoginState_None);

  // The title and the callback set here serve the first two branches; the last one replaces both.
  BoxMessage box{.notiType = NotiType::Alert, .title = kWarning, .onMsg = &LoginScene::ReloadScene};
  if (Contains(std::array{CDNCheck, ServerConnect, PatchResources, AccountLogin}, failed)) {
    box.notiType = NotiType::Question;
    box.msg = kNotLoaded;
  } else if (failed == VaspLogin) {
    box.msg = VaspManager::isEmergency ? kSignInMaintenance : kSignInFailed;
  } else {
    // `VaspInit`, for example, ends up here: the message contains the state's name, and the
    // program closes instead of starting again.
    box.title = kNotice;
    box.msg = Manage::Utility::GetStringFormat(kWillClose, Format("Login Sequence Error : {0}", failed));
    box.onMsg = &AppMaster::OnForceQuit;
  }
  MessageBoxUI::Open(box);
}

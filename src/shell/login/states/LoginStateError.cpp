#include "shell/login/states/LoginStateError.h"

#include "app/text/TextUtility.h"
#include "shell/AppMaster.h"
#include "shell/login/LoginScene.h"
#include "shell/publisher/VaspManager.h"
#include "ui/boxes/MessageBoxUI.h"

void LoginStateError::Enter() {
  using enum LoginSceneSeq;
  LoginSceneSeq failed = stateMgr.previousState();
  Log::Warning(">>> LoginSeqError :: Enter >>> Error - LoginSceneSeq : {0}", failed);
  sceneUI().UpdateUI(LoginSceneUI::eLoginUI::eLoginState_None);

  BoxMessage box{.notiType = NotiType::Alert, .title = StringId{900959}, .onMsg = &LoginScene::ReloadScene};
  if (Contains(std::array{CDNCheck, ServerConnect, PatchResources, AccountLogin}, failed)) {
    box.notiType = NotiType::Question;
    box.msg = StringId{999014};
  } else if (failed == VaspLogin) {
    box.msg = StringId{VaspManager::isEmergency ? 999059 : 999029};
  } else {
    box.title = StringId{900958};
    box.msg = Manage::Utility::GetStringFormat(999024, Format("Login Sequence Error : {0}", failed));
    box.onMsg = &AppMaster::OnForceQuit;
  }
  MessageBoxUI::Open(box);
}

/*
 * Passes the `E_LOAD_...` messages to `GProtocol`, which reads and applies them, and answers a
 * logout event with a message over the break scene.
 */
#include "app/frame/AppScene.h"
#include "net/SceneAnswer.h"
#include "shell/AppMaster.h"
#include "shell/login/AccountMessages.h"
#include "shell/login/LoadMessages.h"
#include "ui/boxes/MessageBoxUI.h"

using namespace Net;

// These events bring the user's data after a login.
ANSWER_ANYWHERE(E_LOAD_GAMEINFO) { GProtocol::OnRecv_E_LOAD_GAMEINFO(in); }
ANSWER_ANYWHERE(E_LOAD_CARDINFO) { GProtocol::OnRecv_E_LOAD_CARDINFO(in); }
ANSWER_ANYWHERE(E_LOAD_CARDINFO_EX) { GProtocol::OnRecv_E_LOAD_CARDINFO_EX(in); }
ANSWER_ANYWHERE(E_LOAD_ITEMINFO) { GProtocol::OnRecv_E_LOAD_ITEMINFO(in); }
ANSWER_ANYWHERE(E_LOAD_CLUBINFO) { GProtocol::OnRecv_E_LOAD_CLUBINFO(in); }
ANSWER_ANYWHERE(E_LOAD_MYPLAYERINFO) { GProtocol::OnRecv_E_LOAD_MYPLAYERINFO(in); }

ANSWER_ANYWHERE(E_USER_LOGOUT) {
  constexpr int kSignedOut = 900926;
  int reason = GProtocol::OnRecv_E_USER_LOGOUT(in).server();
  // Reasons 0 to 4 give the texts 900924 to 900928; a higher one gets 900926, the text of reason
  // 2. Only reason 0 restarts the game, and the others quit it.
  MessageBoxUI::Open({.notiType = NotiType::Alert,
                      .msg = StringId{reason <= 4 ? 900924 + reason : kSignedOut},
                      .onMsg = reason == 0 ? &AppMaster::OnForceRestart : &AppMaster::OnForceQuit});
  AppScene::ForceLoad(SceneType::BreakScene);
}

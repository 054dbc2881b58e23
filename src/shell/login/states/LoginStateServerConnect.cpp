/*
 * Opens the connection and, once it stands, sends the account check; a failed connection leads to
 * the error state. After a success nothing here changes the state, so the login stays in this step
 * until something else moves it on.
 */
#include "shell/login/states/LoginStateServerConnect.h"

#include "net/NetworkManager.h"
#include "shell/login/AccountMessages.h"
#include "shell/login/LoginSceneUI.h"

void LoginStateServerConnect::Enter() {
  constexpr StringId kConnecting{999030};
  sceneUI().UpdateStateMsg(kConnecting);
  ConnectServer();
}

void LoginStateServerConnect::ConnectServer() {
  NetworkManager::Inst().ConnectToServerEx({this, &LoginStateServerConnect::OnConnectResult}, SERVER_TYPE::GSERVER);
}

void LoginStateServerConnect::OnConnectResult(const NetworkResult& result) {
  constexpr StringId kConnected{999031};
  // Later connections call this callback, too.
  if (!stateMgr.IsState(LoginSceneSeq::ServerConnect)) return;
  if (!result.bResult) return Fail();
  sceneUI().UpdateStateMsg(kConnected);
  Net::GProtocol::OnSend_R_GAMEACCOUNT_CHECK();
}

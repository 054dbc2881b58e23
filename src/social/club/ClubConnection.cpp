#include "social/club/ClubConnection.h"

#include "app/frame/AppScene.h"
#include "net/IConnectedScene.h"
#include "net/NetworkManager.h"
#include "social/club/ClubMessages.h"

namespace Club {

static void OnConnected(const NetworkResult& result) {
  if (result.bResult && Net::GProtocol::OnSend_R_CLUB_USERJOIN().isOK()) return;
  NetworkManager::Inst().Disconnect(SERVER_TYPE::CSERVER);
  if (auto* scene = dynamic_cast<IConnectedScene*>(AppScene::scene())) scene->OnClubServerLost();
}

void EnterServer() { NetworkManager::Inst().ConnectToServerEx(&OnConnected, SERVER_TYPE::CSERVER); }

}  // namespace Club

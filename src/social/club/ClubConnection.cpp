/*
 * Connects to the club server in two steps: EnterServer opens the connection, and OnConnected then
 * sends the registration or gives up.
 */
#include "social/club/ClubConnection.h"

#include "app/frame/AppScene.h"
#include "net/IConnectedScene.h"
#include "net/NetworkManager.h"
#include "social/club/ClubMessages.h"
#include "ui/boxes/MessageUI.h"

namespace Club {

static void OnConnected(const NetworkResult& result) {
  constexpr StringId kCouldNotConnect{912104};
  if (result.bResult && Net::GProtocol::OnSend_R_CLUB_USERJOIN().isOK()) return;
  // Both failures end here: no connection, or one over which the registration could not be sent.
  NetworkManager::Inst().Disconnect(SERVER_TYPE::CSERVER);
  // During a match the message must not block the controls.
  MessageUI::Active(kCouldNotConnect, {.isActiveBlock = AppScene::sceneType() != SceneType::GamePlayScene});
  // Scenes that don't implement IConnectedScene get only the message.
  if (auto* scene = dynamic_cast<IConnectedScene*>(AppScene::scene())) scene->OnClubServerLost();
}

void EnterServer() { NetworkManager::Inst().ConnectToServerEx(&OnConnected, SERVER_TYPE::CSERVER); }

}  // namespace Club

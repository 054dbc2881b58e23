#pragma once

#include "net/IProtocol.h"

class LoginScene;

/// The login scene's messages to and from the game server, and the club server if the user has a club.
class LoginSceneProtocol : public IProtocol {
 public:
  static void EnterMainMenu();
  /// Enters the main menu without the club server, and tells the user so.
  static void GiveUpClub();

  void Initialize(LoginScene& host);
  void Destroy() override;
  void OnRecvMessage(PROTOCOL_TYPE id, PacketRead& in) override;
  void OnRecvMessageCX(PROTOCOL_TYPE_CX id, PacketRead& in);

  void OnSend_R_GAMEACCOUNT_LOGIN();
  /// Asks for the club server's address; then leads to the main menu, even if that server can't be reached.
  void OnSend_R_CLUB_CONNECT();

 private:
  void OnRecv_A_GAMEACCOUNT_CHECK(PacketRead& in);
  void OnRecv_A_GAMEACCOUNT_LOGIN(PacketRead& in);
  void OnRecv_A_CLUB_CONNECT(PacketRead& in);
  void OnRecv_A_CLUB_USERJOIN(PacketRead& in);

  LoginScene* scene = nullptr;
};

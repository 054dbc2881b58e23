#pragma once

#include "net/IProtocol.h"

class GameModeScene;

/// Takes the user's standing in every mode, and the end of the wait for a new season, while the lobby is shown.
class GameModeSceneProtocol : public SceneProtocol<GameModeScene> {
 public:
  void OnRecvMessage(PROTOCOL_TYPE id, PacketRead& in) override;

  void OnSend_R_GAMEMODE_LOBBY_INFO(bool isExistSeasonData);
  void OnSend_R_SEASON_REMOVE_LIMIT();

 private:
  void OnRecv_A_GAMEMODE_LOBBY_INFO(PacketRead& in);
  void OnRecv_A_SEASON_REMOVE_LIMIT(PacketRead& in);
};

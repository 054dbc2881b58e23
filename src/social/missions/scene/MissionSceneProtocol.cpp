/*
 * Takes the server's answers about the lobby and the trophy room to the screen. `OnRecvMessage`
 * picks a handler by the message's id, the handler has `GProtocol` read the packet, and the screen
 * changes only if the result is OK. The sending methods pass straight on to the same namespace.
 */
#include "social/missions/scene/MissionSceneProtocol.h"

#include "shell/global/GlobalProtocol.h"
#include "social/missions/lobby/LobbyMessages.h"
#include "social/missions/lobby/MissionLobby.h"
#include "social/missions/scene/MissionScene.h"
#include "social/trophies/TrophyMessages.h"
#include "social/trophies/TrophyRoom.h"
#include "social/trophies/TrophyRoomBoxUI.h"

namespace GProtocol = Net::GProtocol;

void MissionSceneProtocol::OnRecvMessage(PROTOCOL_TYPE id, PacketRead& in) {
  switch (id) {
    case PROTOCOL_TYPE::A_MISSION_LOBBY_INFO:
      return OnRecv_A_MISSION_LOBBY_INFO(in);
    case PROTOCOL_TYPE::A_TROPHY_INFO:
      return OnRecv_A_TROPHY_INFO(in);
    case PROTOCOL_TYPE::A_TROPHY_RANKING_LIST:
      return OnRecv_A_TROPHY_RANKING_LIST(in);
    default:
      // Ids that this scene doesn't handle itself go on to the global handler.
      return GlobalProtocol::OnRecvMessage(id, in);
  }
}

void MissionSceneProtocol::OnRecv_A_MISSION_LOBBY_INFO(PacketRead& in) {
  GProtocol::MissionLobbyInfo info;
  if (GProtocol::OnRecv_A_MISSION_LOBBY_INFO(in, info).isOK())
    scene->sceneMgr.Find(MissionSubScene::Type::Lobby).As<MissionLobby>()->Refresh(info.daily, info.achievement, info.collection);
}

void MissionSceneProtocol::OnSend_R_TROPHY_INFO() { GProtocol::OnSend_R_TROPHY_INFO(); }

void MissionSceneProtocol::OnRecv_A_TROPHY_INFO(PacketRead& in) {
  // The trophies aren't handed over here: neither the read nor `Apply` takes them as an argument.
  if (GProtocol::OnRecv_A_TROPHY_INFO(in).isOK())
    scene->sceneMgr.Find(MissionSubScene::Type::TrophyRoom).As<TrophyRoom>()->Apply();
}

void MissionSceneProtocol::OnSend_R_TROPHY_RANKING_LIST(int trophyUID) {
  GProtocol::OnSend_R_TROPHY_RANKING_LIST(trophyUID);
}

void MissionSceneProtocol::OnRecv_A_TROPHY_RANKING_LIST(PacketRead& in) {
  int trophyUID = 0;
  TrophyRoomBoxUI::Ranking ranking;
  // The answer names its trophy, so the box opens for the right one without this class having to
  // remember what it asked for.
  if (GProtocol::OnRecv_A_TROPHY_RANKING_LIST(in, trophyUID, ranking).isOK())
    TrophyRoomBoxUI::Open(trophyUID, std::move(ranking));
}

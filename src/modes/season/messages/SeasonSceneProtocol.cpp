#include "modes/season/messages/SeasonSceneProtocol.h"

#include "modes/season/scene/SeasonScene.h"
#include "net/Request.h"

void SeasonSceneProtocol::Destroy() {
  SceneProtocol::Destroy();
  for (int id = ToInt(PROTOCOL_TYPE::R_SEASON_INFO); id < ToInt(PROTOCOL_TYPE::R_SEASON_REMOVE_LIMIT); ++id) {
    if (Packet::IsLock(MessageId(id))) Net::Answered(MessageId(id));
  }
}

bool SeasonSceneProtocol::Take(MessageId id, PacketRead& in) {
  try {
    return SceneProtocol::Take(id, in);
  } catch (const GameError&) {
    // The server has moved on, and the answer that says where to is lost.
    Packet::Unlock(MessageId(id.value - 1));
    SeasonScene::GiveUp();
    throw;
  }
}

#include "modes/season/messages/SeasonSceneProtocol.h"

#include "modes/season/scene/SeasonScene.h"
#include "net/Request.h"

using enum PROTOCOL_TYPE;

void SeasonSceneProtocol::Destroy() {
  constexpr std::array kPaying{R_SEASON_MATCHEND, R_SEASON_POSTSEASON_MATCHEND, R_SEASON_ALLSTAR_END,
                               R_SEASON_HRDERBY_END};
  SceneProtocol::Destroy();
  for (int id = ToInt(R_SEASON_INFO); id < ToInt(R_SEASON_REMOVE_LIMIT); ++id) {
    if (Packet::IsLock(MessageId(id)) && !Contains(kPaying, PROTOCOL_TYPE(id))) Net::Answered(MessageId(id));
  }
}

bool SeasonSceneProtocol::Take(MessageId id, PacketRead& in) {
  try {
    return SceneProtocol::Take(id, in);
  } catch (const GameError&) {
    // The server has gone on to the next step of the season, but the answer that names this step can't be read.
    Packet::Unlock(MessageId(id.value - 1));
    SeasonScene::GiveUp();
    throw;
  }
}

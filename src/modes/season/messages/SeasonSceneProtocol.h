#pragma once

#include "net/IProtocol.h"

class SeasonScene;

/// The season screens' door to the game server. Who leaves them drops the answers that are still on their way, since
/// the next entry loads the season anew; and so does an answer that can't be read.
class SeasonSceneProtocol : public SceneProtocol<SeasonScene> {
 public:
  void Destroy() override;
  bool Take(MessageId id, PacketRead& in) override;
};

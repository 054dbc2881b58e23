#pragma once

#include "net/IProtocol.h"

class SeasonScene;

/// Hands the server's answers to the season's scene. Answers that arrive after the user has left are dropped, except
/// those that pay for a game or a derby. If an answer can't be read, the scene gives up, and the next entry reloads the
/// season.
class SeasonSceneProtocol : public SceneProtocol<SeasonScene> {
 public:
  void Destroy() override;
  bool Take(MessageId id, PacketRead& in) override;
};

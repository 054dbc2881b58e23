#pragma once

#include "net/IProtocol.h"

class SeasonScene;

/// Hands the server's answers to the season's scene. When the user leaves it, answers that are still on their way are
/// dropped, and after an answer that can't be read the scene gives up; the next entry reloads the season.
class SeasonSceneProtocol : public SceneProtocol<SeasonScene> {
 public:
  void Destroy() override;
  bool Take(MessageId id, PacketRead& in) override;
};

#pragma once

#include "economy/market/scene/PlayerRecruitSubScene.h"

/// Where scouts are sent out, and what they bring.
// Partial: it has no screen yet.
class PlayerRecruitScoutScene : public PlayerRecruitSubScene {
 public:
  explicit PlayerRecruitScoutScene(PlayerRecruitScene& scene)
      : PlayerRecruitSubScene(scene, Type::Scout, false, true) {}
};

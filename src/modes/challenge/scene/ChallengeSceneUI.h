#pragma once

#include "ui/screens/HostSceneUI.h"

/// The background of the challenge scene, and a slot for the screen of each page.
class ChallengeSceneUI : public HostSceneUI {
 public:
  ChallengeSceneUI();
};

#pragma once

#include "engine/services/Preferences.h"

namespace Capsule {

/// The user's choices at the capsule machine.
// Partial: only what the login, the main menu and the card screens need.
class CapsuleManager : public Singleton<CapsuleManager> {
 public:
  void RegLoad() { capsuleSkip = Preferences::GetInt("CapsuleSkip") > 0; }

  /// Draws without the animation.
  bool capsuleSkip = false;
};

}  // namespace Capsule

#pragma once

#include "engine/services/Preferences.h"

namespace Capsule {

/// The user's choices at the capsule machine.
class CapsuleManager : public Singleton<CapsuleManager> {
 public:
  void RegLoad() { capsuleSkip = Preferences::GetInt("CapsuleSkip") > 0; }

  /// Draws without the animation.
  bool capsuleSkip = false;
};

}  // namespace Capsule

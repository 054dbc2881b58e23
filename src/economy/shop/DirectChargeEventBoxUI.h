#pragma once

#include "app/frame/SceneType.h"
#include "ui/boxes/NotOpenYet.h"

/// Presents, unasked, the store offers announced for a scene.
// Partial: only the entry that other screens call.
class DirectChargeEventBoxUI {
 public:
  static void Open(SceneType /*scene*/, int /*subScene*/) { SkipNotOpenYet(); }
};

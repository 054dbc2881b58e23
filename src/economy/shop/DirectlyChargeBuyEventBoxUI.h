#pragma once

#include "app/frame/SceneType.h"
#include "ui/boxes/NotOpenYet.h"

/// Presents, unasked, the purchase events announced for a scene.
// Partial: only the entry that other screens call.
class DirectlyChargeBuyEventBoxUI {
 public:
  static void Open(SceneType /*scene*/, int /*subScene*/) { SkipNotOpenYet(); }
};

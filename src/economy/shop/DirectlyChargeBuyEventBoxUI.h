#pragma once

#include "app/frame/NotOpenYet.h"
#include "app/frame/SceneType.h"

/// Presents, unasked, the purchase events announced for a scene.
class DirectlyChargeBuyEventBoxUI {
 public:
  static void Open(SceneType /*scene*/, int /*subScene*/) { SkipNotOpenYet(); }
};

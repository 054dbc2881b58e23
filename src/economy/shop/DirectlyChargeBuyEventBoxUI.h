#pragma once

#include "app/frame/SceneType.h"
#include "ui/boxes/NotOpenYet.h"

/// Presents, unasked, the purchase events announced for a scene.
class DirectlyChargeBuyEventBoxUI {
 public:
  static void Open(SceneType /*scene*/, int /*subScene*/) { SkipNotOpenYet(); }
};

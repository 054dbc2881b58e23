#pragma once

#include "engine/scene/Listed.h"

class SceneList;

/// A component that shows something in the 3D scene.
class Drawable : public Listed<Drawable> {
 public:
  virtual void Draw(SceneList& list) = 0;
};

#pragma once

#include "engine/draw/Drawable.h"
#include "engine/draw/Material.h"
#include "engine/draw/Mesh.h"

/// A picture that lies flat on the ground below its object, even if the object is tilted.
class GroundMark : public Drawable {
 public:
  void Describe(Fields& f) override;
  void Draw(SceneList& list) override;

  Ptr<Material> material;
  /// In metres; the object's scale multiplies it.
  float radius = 1;
  /// The mark is never drawn smaller than this, as a part of the view's height.
  float leastSize = 0;
  Color color;

 private:
  Ptr<Mesh> mesh_;
};

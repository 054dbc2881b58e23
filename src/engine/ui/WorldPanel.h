#pragma once

#include "engine/draw/Drawable.h"
#include "engine/draw/Material.h"
#include "engine/draw/Mesh.h"

/// A board in the 3D scene, such as a scoreboard, that shows the widgets of its child objects. It faces somebody who
/// looks along the z axis of its object. It is as large as that object's box, with one metre for each unit, unless the
/// object is scaled. It takes no touches.
class WorldPanel : public Drawable {
 public:
  void Describe(Fields& f) override;
  void Draw(SceneList& list) override;

  /// The texture that the widgets are painted on; null until the board is first drawn.
  Ptr<Texture> picture() const { return material_.mainTexture(); }

  float pixelsPerUnit = 1;

 private:
  Material material_;
  Ptr<Mesh> board_;
};

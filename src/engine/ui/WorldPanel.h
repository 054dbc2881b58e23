#pragma once

#include "engine/draw/Drawable.h"
#include "engine/draw/Material.h"
#include "engine/draw/Mesh.h"

/// Shows the widgets below it on a board in the 3D scene, to be read looking along its z axis. The board is its
/// object's box, so the object's scale says how many metres a unit is. It takes no touches.
class WorldPanel : public Drawable {
 public:
  void Describe(Fields& f) override;
  void Draw(SceneList& list) override;

  /// What the widgets are painted on; there once the panel has been in view.
  Ptr<Texture> picture() const { return material_.mainTexture(); }

  float pixelsPerUnit = 1;

 private:
  Material material_;
  Ptr<Mesh> board_;
};

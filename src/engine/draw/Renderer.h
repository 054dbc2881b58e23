#pragma once

#include "engine/draw/DrawList.h"
#include "engine/draw/EdgeSmoother.h"
#include "engine/draw/GpuTextures.h"
#include "engine/draw/PaintedPanels.h"
#include "engine/draw/SceneRenderer.h"
#include "engine/draw/Surfaces.h"
#include "engine/draw/Texture.h"

/// Paints frames with OpenGL ES 3. It belongs to the context that is current when it is made, and what it puts
/// on the graphics card goes with that context.
class Renderer {
 public:
  Renderer();
  Renderer(const Renderer&) = delete;

  /// The 3D scene, then the interface, into the bound framebuffer.
  void Draw();
  /// Draws off the screen.
  Pixels Capture();

 private:
  struct UploadedPage {
    unsigned name = 0;
    int revision = -1;
  };

  /// Leaves the picture in the framebuffer that is bound for reading.
  void Film(const SceneCamera& camera);
  void PaintWidgets();
  void Bind(const GlyphPage& page);
  void Apply(const Shading& shading);

  unsigned program_ = 0, vertexArray_ = 0, buffer_ = 0;
  GpuTextures textures_;
  Surfaces surfaces_;
  DrawList widgets_;
  SceneList sceneList_;
  PaintedPanels panels_;
  SceneRenderer scene_{textures_};
  EdgeSmoother edges_;
  std::map<const GlyphPage*, UploadedPage> pages_;
};

#pragma once

#include "engine/draw/DrawList.h"
#include "engine/draw/GpuTextures.h"
#include "engine/draw/PaintedPanels.h"
#include "engine/draw/ScenePrinter.h"
#include "engine/draw/SceneRenderer.h"
#include "engine/draw/Surfaces.h"
#include "engine/draw/Texture.h"

/// Paints frames with OpenGL ES 3. It works only in the context that is current when it is made. That context also
/// frees what the renderer has put on the graphics card.
class Renderer {
 public:
  Renderer();
  Renderer(const Renderer&) = delete;

  /// Paints the 3D scene, then the interface, into the bound framebuffer. `isBlank` says that the last frame is no
  /// longer in it. Returns false, and paints nothing, if nothing has changed since that frame.
  bool Draw(bool isBlank);
  /// Draws a frame off the screen.
  Pixels Capture();

 private:
  struct PaintedMenu {
    glm::ivec2 size;
    Color background;
    PaintedWidgets widgets;
  };
  struct UploadedPage {
    unsigned name = 0;
    int revision = -1;
  };

  /// Paints the interface alone. Where it can, it leaves out what hasn't changed, because a whole menu takes as long as
  /// a frame of a match.
  bool DrawMenu(bool isBlank);
  /// Draws what the camera sees into the framebuffer `frame`, and leaves that bound.
  void Film(const SceneCamera& camera, unsigned frame);
  /// Paints the widgets that lie in a part of the screen.
  void PaintWidgets(const Rect& part);
  void Bind(const GlyphPage& page);
  void Apply(const Shading& shading);

  unsigned program_ = 0, vertexArray_ = 0, buffer_ = 0;
  GpuTextures textures_;
  Surfaces surfaces_;
  DrawList widgets_;
  SceneList sceneList_;
  PaintedPanels panels_;
  /// What the last frame showed; none after one with a 3D scene.
  std::optional<PaintedMenu> menu_;
  SceneRenderer scene_{textures_};
  ScenePrinter printer_;
  std::map<const GlyphPage*, UploadedPage> pages_;
};

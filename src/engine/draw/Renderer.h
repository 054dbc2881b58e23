#pragma once

#include "engine/draw/DrawList.h"
#include "engine/draw/Texture.h"

/// Paints draw lists with OpenGL ES 3. It belongs to the context that is current when it is made, and what it puts
/// on the graphics card goes with that context.
class Renderer {
 public:
  Renderer();
  Renderer(const Renderer&) = delete;

  void Draw(const DrawList& list);
  /// Draws off the screen.
  Pixels Capture(const DrawList& list);

 private:
  struct UploadedPage {
    unsigned name = 0;
    int revision = -1;
  };

  void Bind(const Texture& texture);
  void Bind(const GlyphPage& page);
  void Apply(const Shading& shading);
  void FreeUnusedTextures();

  unsigned program_ = 0;
  std::map<std::weak_ptr<const Texture>, unsigned, std::owner_less<>> textures_;
  std::map<const GlyphPage*, UploadedPage> pages_;
};

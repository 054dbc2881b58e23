#pragma once

/// Framebuffers off the screen, with depth and stencil. One that goes unused for a frame is given back.
class Surfaces {
 public:
  struct Bound {
    unsigned frame;
    /// The texture that `frame` draws on; 0 if it takes several samples for each pixel.
    unsigned picture;
  };

  /// Binds a framebuffer of that kind, for drawing and reading, and makes all of it the viewport.
  Bound Bind(glm::ivec2 size, int samples = 1);
  void FreeUnused();

 private:
  struct Surface {
    glm::ivec2 size;
    int samples;
    unsigned frame = 0, picture = 0;
    std::array<unsigned, 2> buffers{};
    bool isUsed = false;
  };

  static void Allocate(Surface& surface);

  std::vector<Surface> surfaces_;
};

#pragma once

/// Prints a drawn picture, blurred along its edges: in software, several samples for each pixel would take twice as
/// long.
class EdgeSmoother {
 public:
  EdgeSmoother();
  EdgeSmoother(const EdgeSmoother&) = delete;

  /// Draws a texture of that size into the bound framebuffer, smoothed or just as it is.
  void Print(unsigned picture, glm::ivec2 size, bool isSmooth, float leastAlpha);

 private:
  unsigned program_ = 0;
};

#pragma once

/// Blurs a drawn picture along its edges: in software, several samples for each pixel would take twice as long.
class EdgeSmoother {
 public:
  EdgeSmoother();
  EdgeSmoother(const EdgeSmoother&) = delete;

  /// What the bound framebuffer shows, which is of that size.
  void Smooth(glm::ivec2 size);

 private:
  unsigned program_ = 0, copy_ = 0;
  glm::ivec2 size_{0};
};

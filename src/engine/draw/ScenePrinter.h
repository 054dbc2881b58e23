#pragma once

/// How a scene that was drawn off the screen is put onto it.
struct PrintStyle {
  /// Blurs the edges: in software, several samples for each pixel would take twice as long.
  bool hasSmoothEdges = false;
  /// How far a point that is out of focus is spread, as a part of the picture's height. The scene's alpha says which
  /// points are out of focus.
  float blur = 0;
  /// True when it is drawn on the screen, which is never see-through.
  bool isOpaque = false;
  float contrast = 0;
};

class ScenePrinter {
 public:
  ScenePrinter();
  ScenePrinter(const ScenePrinter&) = delete;

  /// Draws a texture of that size into the bound framebuffer.
  void Print(unsigned picture, glm::ivec2 size, const PrintStyle& style);

 private:
  /// One without blur, and one with it.
  std::array<unsigned, 2> programs_{};
};

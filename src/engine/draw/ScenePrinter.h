#pragma once

/// How a finished scene is copied to the screen or into a texture.
struct PrintStyle {
  /// Smooths the edges of the finished picture. This is for computers without a graphics card, where drawing the scene
  /// with several samples for each pixel would take twice as long.
  bool hasSmoothEdges = false;
  /// How far a point that is out of focus is spread, as a part of the picture's height. The scene's alpha says which
  /// points are out of focus.
  float blur = 0;
  /// True if the picture goes to the screen, which can't be see-through.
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
  /// The shader without blur, and the one with it.
  std::array<unsigned, 2> programs_{};
};

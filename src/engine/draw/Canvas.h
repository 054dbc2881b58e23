#pragma once

#include "engine/draw/Renderer.h"

struct SDL_Window;

/// An SDL window with its graphics context; there is one at a time.
class Canvas {
 public:
  /// Replaces the open canvas. If no window can be shown, throws an error whose text is meant for the user.
  static Canvas& Open(const std::string& title, glm::ivec2 size);
  /// The open canvas, or else one that needs no display.
  static Canvas& Any();
  static void Close();

  ~Canvas();

  SDL_Window* window() const { return window_; }
  /// Draws the current state of the world into the window.
  void Present();
  /// Call this when the window may have lost its picture.
  void Expose() { isShown_ = false; }
  Pixels Capture();

 private:
  Canvas() = default;
  static Canvas& Create(const char* driver, const std::string& title, glm::ivec2 size, uint32_t flags);

  SDL_Window* window_ = nullptr;
  void* context_ = nullptr;
  std::optional<Renderer> renderer_;
  /// True if the window still shows what was last drawn.
  bool isShown_ = false;
};

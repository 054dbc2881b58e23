/*
 * Owns the one SDL window, its OpenGL ES context and the renderer. Open and Any both go through
 * Create, which closes the previous canvas, starts a video driver, and makes the window, the
 * context and the renderer in that order. Present then draws, and isShown_ tells the renderer
 * whether the window still holds the last picture.
 */
#include "engine/draw/Canvas.h"

#include <SDL.h>

namespace {

// Not freed at the program's end, when the graphics driver may be gone already.
Canvas* current = nullptr;

/// False outside any desktop session, where looking for a display would make the system's libraries print messages.
bool MayHaveDisplay() {
  return std::string_view(SDL_GetPlatform()) != "Linux" ||
         std::ranges::any_of(std::array{"DISPLAY", "WAYLAND_DISPLAY", "XDG_RUNTIME_DIR", "SDL_VIDEODRIVER"},
                             SDL_getenv);
}

/// Where there is no display, SDL falls back on a driver that shows nothing.
bool HasDisplay() {
  std::string_view driver = SDL_GetCurrentVideoDriver();
  // A driver named in the environment is the user's own choice, so it is accepted even if it shows
  // nothing.
  return SDL_getenv("SDL_VIDEODRIVER") || (driver != "offscreen" && driver != "dummy");
}

}  // namespace

Canvas& Canvas::Open(const std::string& title, glm::ivec2 size) {
  return Create(nullptr, title, size, SDL_WINDOW_RESIZABLE | SDL_WINDOW_ALLOW_HIGHDPI);
}

Canvas& Canvas::Any() { return current ? *current : Create("offscreen", "", {16, 16}, SDL_WINDOW_HIDDEN); }

void Canvas::Close() { delete std::exchange(current, nullptr); }

Canvas& Canvas::Create(const char* driver, const std::string& title, glm::ivec2 size, uint32_t flags) {
  // This must come first: the old canvas's destructor shuts down SDL's video, which would take the
  // new window with it.
  Close();
  // If a later step throws, this deletes the half-made canvas, and current stays null.
  std::unique_ptr<Canvas> canvas(new Canvas);
  if (driver) {
    if (SDL_VideoInit(driver) != 0) throw GameError(Format("Cannot draw off the screen: {0}.", SDL_GetError()));
  } else if (!MayHaveDisplay() || SDL_VideoInit(nullptr) != 0 || !HasDisplay()) {
    throw GameError("There is no display; start the game from a desktop session, or set DISPLAY.");
  }
  // SDL reads these attributes when it creates the window and the context, so they have to be set
  // before both.
  SDL_GL_SetAttribute(SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_ES);
  SDL_GL_SetAttribute(SDL_GL_CONTEXT_MAJOR_VERSION, 3);
  SDL_GL_SetAttribute(SDL_GL_CONTEXT_MINOR_VERSION, 0);
  for (SDL_GLattr channel : {SDL_GL_RED_SIZE, SDL_GL_GREEN_SIZE, SDL_GL_BLUE_SIZE}) SDL_GL_SetAttribute(channel, 8);
  canvas->window_ = SDL_CreateWindow(title.c_str(), SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED, size.x, size.y,
                                     flags | SDL_WINDOW_OPENGL);
  if (canvas->window_) canvas->context_ = SDL_GL_CreateContext(canvas->window_);
  // Without a window no context is tried, so this one test covers both failures.
  if (!canvas->context_) throw GameError(Format("The game needs OpenGL ES 3 to draw: {0}.", SDL_GetError()));
  canvas->renderer_.emplace();
  return *(current = canvas.release());
}

Canvas::~Canvas() {
  if (context_) SDL_GL_DeleteContext(context_);
  if (window_) SDL_DestroyWindow(window_);
  SDL_VideoQuit();
}

void Canvas::Present() {
  // The flag is set before drawing and its old value is passed on inverted: true asks for a
  // picture even if nothing has changed.
  if (renderer_->Draw(!std::exchange(isShown_, true))) SDL_GL_SwapWindow(window_);
}

Pixels Canvas::Capture() {
  isShown_ = false;
  return renderer_->Capture();
}

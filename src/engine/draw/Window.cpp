#include "engine/draw/Window.h"

#include <SDL.h>

#include <thread>

#include "engine/Frame.h"
#include "engine/draw/Canvas.h"
#include "engine/scene/World.h"
#include "engine/services/AudioSource.h"
#include "engine/services/Platform.h"
#include "engine/ui/Input.h"
#include "engine/ui/Keyboard.h"
#include "engine/ui/Mouse.h"
#include "engine/ui/Screen.h"
#include "engine/ui/TextInput.h"

namespace Window {
namespace {

using Clock = std::chrono::steady_clock;

constexpr int kMouse = 0;

constexpr std::pair<SDL_Keycode, Key> kKeys[] = {
    {SDLK_ESCAPE, Key::Back},    {SDLK_AC_BACK, Key::Back},        {SDLK_RETURN, Key::Enter},
    {SDLK_KP_ENTER, Key::Enter}, {SDLK_BACKSPACE, Key::Backspace}, {SDLK_DELETE, Key::Delete},
    {SDLK_LEFT, Key::Left},      {SDLK_RIGHT, Key::Right},         {SDLK_HOME, Key::Home},
    {SDLK_END, Key::End},        {SDLK_PASTE, Key::Paste},
};

void FollowSize(SDL_Window* window) {
  glm::ivec2 pixels;
  SDL_GL_GetDrawableSize(window, &pixels.x, &pixels.y);
  Screen::SetPixelSize(pixels);
}

/// Turns SDL's events into the engine's.
class EventReader {
 public:
  explicit EventReader(SDL_Window* window) : window_(window) {}

  bool isPaused() const { return isPaused_; }

  void ReadAll() {
    FollowFocus();
    for (SDL_Event event; SDL_PollEvent(&event);) Read(event);
    FollowSize(window_);
  }

 private:
  void FollowFocus() {
    Ref<TextInput> input = TextInput::focused();
    if (!input && SDL_IsTextInputActive()) SDL_StopTextInput();
    if (!input || SDL_IsTextInputActive()) return;
    // The system's keyboard on the screen keeps clear of this place. When Chinese is typed, for example, the characters
    // to choose from are shown beside it.
    const Object& field = input->object();
    glm::ivec2 low = ToPoints(field.ToWorld(Vec3(field.box.rect().min, 0)));
    glm::ivec2 high = ToPoints(field.ToWorld(Vec3(field.box.rect().max, 0)));
    SDL_Rect place{low.x, high.y, high.x - low.x, low.y - high.y};
    SDL_SetTextInputRect(&place);
    SDL_StartTextInput();
  }

  void Read(const SDL_Event& event) {
    switch (event.type) {
      case SDL_MOUSEBUTTONDOWN:
      case SDL_MOUSEBUTTONUP:
        if (event.button.button == SDL_BUTTON_RIGHT) Mouse::isRightHeld = event.button.state == SDL_PRESSED;
        if (event.button.button != SDL_BUTTON_LEFT) return;
        Mouse::position = FromPoints(event.button.x, event.button.y);
        return (event.button.state == SDL_PRESSED ? Input::PointerDown : Input::PointerUp)(kMouse, Mouse::position);
      case SDL_MOUSEMOTION:
        return Input::PointerMove(kMouse, Mouse::position = FromPoints(event.motion.x, event.motion.y));
      case SDL_MOUSEWHEEL:
        return Input::Wheel(Mouse::position, {event.wheel.preciseX, event.wheel.preciseY});
      case SDL_FINGERDOWN:
      case SDL_FINGERMOTION:
      case SDL_FINGERUP:
        return ReadFinger(event.tfinger);
      case SDL_KEYDOWN:
        if (!event.key.repeat) Keyboard::KeyDown(SDL_GetKeyName(event.key.keysym.sym));
        return ReadKey(event.key);
      case SDL_KEYUP:
        return Keyboard::KeyUp(SDL_GetKeyName(event.key.keysym.sym));
      case SDL_TEXTINPUT:
        return Input::Type(event.text.text);
      case SDL_APP_WILLENTERBACKGROUND:
        return SetPaused(true);
      case SDL_APP_DIDENTERFOREGROUND:
        return SetPaused(false);
      case SDL_WINDOWEVENT:
        Canvas::Any().Expose();
        if (event.window.event == SDL_WINDOWEVENT_FOCUS_LOST) Input::CancelTouches();
        if (event.window.event == SDL_WINDOWEVENT_FOCUS_LOST) World::Inst().Focus(false);
        if (event.window.event == SDL_WINDOWEVENT_FOCUS_GAINED) World::Inst().Focus(true);
        if (event.window.event == SDL_WINDOWEVENT_MINIMIZED) SetPaused(true);
        if (event.window.event == SDL_WINDOWEVENT_RESTORED || event.window.event == SDL_WINDOWEVENT_MAXIMIZED) {
          SetPaused(false);
        }
        return;
      case SDL_QUIT:
      case SDL_APP_TERMINATING:
        return Platform::Inst().Quit();
    }
  }

  /// On a dense screen a point of the window is more than a pixel.
  Vec2 sizeInPoints() const {
    glm::ivec2 points;
    SDL_GetWindowSize(window_, &points.x, &points.y);
    return glm::max(points, 1);
  }

  Vec2 FromPoints(int x, int y) const { return FromFraction(Vec2(x, y) / sizeInPoints()); }
  Vec2 ToPoints(Vec2 units) const { return (0.5f + Vec2(units.x, -units.y) / Screen::size()) * sizeInPoints(); }

  static Vec2 FromFraction(Vec2 fraction) { return Screen::ToUnits(fraction * Vec2(Screen::pixelSize())); }

  // A finger gets the lowest free number, so that the first one down is touch 0, like the mouse.
  void ReadFinger(const SDL_TouchFingerEvent& event) {
    if (SDL_GetTouchDeviceType(event.touchId) != SDL_TOUCH_DEVICE_DIRECT) return;
    bool isNew = event.type == SDL_FINGERDOWN;
    auto slot = std::ranges::find(fingers_, isNew ? std::nullopt : std::optional(event.fingerId));
    if (slot == fingers_.end()) return;
    *slot = event.type == SDL_FINGERUP ? std::nullopt : std::optional(event.fingerId);
    auto feed = isNew ? Input::PointerDown : *slot ? Input::PointerMove : Input::PointerUp;
    feed(static_cast<int>(slot - fingers_.begin()), FromFraction({event.x, event.y}));
  }

  static void ReadKey(const SDL_KeyboardEvent& event) {
    if (event.keysym.sym == SDLK_v && event.keysym.mod & (KMOD_CTRL | KMOD_GUI)) return Input::PressKey(Key::Paste);
    for (auto [code, key] : kKeys) {
      // Held down, the back key would close screen after screen.
      if (code == event.keysym.sym && !(event.repeat && (key == Key::Back || key == Key::Enter))) Input::PressKey(key);
    }
  }

  void SetPaused(bool paused) {
    if (std::exchange(isPaused_, paused) == paused) return;
    if (paused) Input::CancelTouches();
    AudioSource::Mute(paused);
    World::Inst().Pause(paused);
  }

  SDL_Window* window_;
  std::array<std::optional<SDL_FingerID>, 10> fingers_;
  bool isPaused_ = false;
};

}  // namespace

bool Open(const std::string& title, glm::ivec2 size) {
  SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0");
  SDL_SetHint(SDL_HINT_MOUSE_TOUCH_EVENTS, "0");
  SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1");
  // Korean, Japanese and Chinese are composed in the input method's own window.
  SDL_SetHint(SDL_HINT_IME_INTERNAL_EDITING, "1");
  SDL_SetHint(SDL_HINT_IME_SHOW_UI, "1");
  SDL_SetHint(SDL_HINT_ANDROID_TRAP_BACK_BUTTON, "1");
  SDL_SetHint(SDL_HINT_ORIENTATIONS, "LandscapeLeft LandscapeRight");
  SDL_SetHint(SDL_HINT_VIDEO_ALLOW_SCREENSAVER, Platform::Inst().neverSleep ? "0" : "1");
  try {
    SDL_Window* window = Canvas::Open(title, size).window();
    SDL_SetWindowMinimumSize(window, Screen::designSize.x / 2, Screen::designSize.y / 2);
    SDL_GL_SetSwapInterval(1);
    FollowSize(window);
    return true;
  } catch (const GameError& error) {
    Log::Write(Log::Level::Error, error.what());
    return false;
  }
}

void Run() {
  Canvas& canvas = Canvas::Any();
  EventReader events(canvas.window());
  Clock::time_point last = Clock::now(), due = last;
  while (!Platform::Inst().quitRequested) {
    Clock::time_point now = Clock::now();
    float seconds = std::chrono::duration<float>(now - std::exchange(last, now)).count();
    Guarded("Frame", [&] {
      events.ReadAll();
      RunFrame(seconds, [&] {
        if (!events.isPaused()) canvas.Present();
      });
    });

    // Waiting for the display isn't enough to keep the frame rate: the display may be faster, or not make us wait at
    // all.
    int rate = Platform::Inst().targetFrameRate > 0 ? Platform::Inst().targetFrameRate : 60;
    due = std::max<Clock::time_point>(due + std::chrono::nanoseconds(std::chrono::seconds(1)) / rate, Clock::now());
    std::this_thread::sleep_until(due);
  }
  World::Inst().Quit();
  Canvas::Close();
}

}  // namespace Window

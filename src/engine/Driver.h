#pragma once

#include "engine/scene/Object.h"
#include "engine/ui/Input.h"

/// Plays the person for tests and tools: runs frames without a screen and works the widgets through real touches.
///
/// A path is a name, or names with '/' between them, each somewhere below the one before. Of several matches the first
/// that a finger could touch is taken, else the first that is shown. An action that a person could not do throws a
/// `GameError` that says why.
class Driver {
 public:
  static constexpr float frameLength = 1 / 60.f;

  /// An object, given by its path or directly.
  struct Target {
    Target(const char* path) : path(path) {}
    Target(std::string path) : path(std::move(path)) {}
    Target(Object& object) : object(object) {}
    Target(Ref<Object> object) : object(std::move(object)) {}
    template <std::derived_from<Component> T>
    Target(const Ref<T>& component) : object(component->object()) {}

    std::string path;
    Ref<Object> object;
  };

  /// A second tap in the same place is ignored if it comes too soon after one that closed a control, because a person
  /// may tap twice by mistake. A driver never does, so all its taps count.
  Driver() { Input::reactionTime = 0; }

  void Frames(int count = 1);
  void Wait(float seconds);
  /// Runs frames until `done`; false when `seconds` of the driven clock pass first. With `pause` it also waits that
  /// much real time after each frame, so that servers can answer.
  bool WaitUntil(const std::function<bool()>& done, float seconds = 10, std::chrono::microseconds pause = {});
  void Resize(int width, int height);

  void Tap(const Target& target);
  void TapAt(Vec2 position);
  /// Puts the finger down and leaves it there until `Release`.
  void Press(const Target& target, int finger = 0);
  void PressAt(Vec2 position, int finger = 0);
  void MoveTo(Vec2 position, int finger = 0);
  void Release(int finger = 0);
  void LongPress(const Target& target);
  /// `by` is in the screen's units, y up. The finger rests before it lifts, so nothing coasts; `Fling` lifts it in
  /// motion.
  void Drag(const Target& target, Vec2 by, float seconds = 0.2f);
  void Fling(const Target& target, Vec2 by, float seconds = 0.1f);
  void Wheel(const Target& target, float notches);
  /// Types into the input that has the focus; the second form taps an input first and replaces its text.
  void Type(std::string_view text);
  void Type(const Target& input, std::string_view text);
  void PressKey(Key key);
  void Back() { PressKey(Key::Back); }
  /// Presses one of the keys that layouts give to controls, such as "Space", "A" or "Left", and keeps it down.
  void HoldKey(std::string_view key);
  void ReleaseKey(std::string_view key);
  void TapKey(std::string_view key);
  /// Acts as if another window came to the front for a frame, which ends every touch and key press.
  void LoseFocus();

  /// Empty when there is none.
  Ref<Object> Find(const Target& target) const;
  /// The component on that object or below it; throws when there is none.
  template <class T>
  Ref<T> Get(const Target& target) const {
    Ref<T> found = Require(target)->GetInChildren<T>();
    if (!found) throw GameError("No such component on " + Require(target)->path());
    return found;
  }
  bool IsShown(const Target& target) const;
  /// The text of the first shown label on or below it, without markup.
  std::string TextOf(const Target& target) const;
  /// Whether any shown label holds this text.
  bool Sees(std::string_view text) const;
  /// The target's box in the screen's units.
  Rect RectOf(const Target& target) const;

 private:
  Ref<Object> Require(const Target& target) const;
  Vec2 Reach(const Target& target, bool mustListen);
  void Slide(const Target& target, Vec2 by, float seconds);

  std::map<int, Vec2> fingers_;
};

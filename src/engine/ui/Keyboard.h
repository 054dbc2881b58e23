#pragma once

#include "engine/scene/Object.h"

class Label;

/// Turns held keys into fingers, for controls that are made for two thumbs. Keys go by the names on their caps:
/// "Space", "A", "1", "Left".
namespace Keyboard {

void KeyDown(std::string_view key);
void KeyUp(std::string_view key);
void ReleaseAll();
bool IsHeld(std::string_view key);

}  // namespace Keyboard

/// Lets a key press the control that contains this: while the key is held, a finger rests on the control. The hotkey
/// and the name that it shows are hidden on a phone.
///
/// A hotkey that isn't in a control touches the bare screen at its own place. If a control has the same key, the key
/// presses that control instead.
class Hotkey : public Component {
 public:
  void Describe(Fields& f) override;

  std::string key;
  /// Shows the key's name.
  Ref<Label> cap;

 protected:
  void OnCreate() override;
  void OnUpdate() override;
};

/// Lets the arrow keys move a stick: the first key puts a finger on its centre, each key pushes that finger, and it
/// lifts when the last key is released.
class ArrowKeys : public Component {
 public:
  void Describe(Fields& f) override;

  /// The finger goes down on `center` and moves to where `knob` stands; from there the keys push it.
  Ref<Object> center, knob;
  /// In units: how far the finger can go along each axis, how far a key pushes it at once, and how far in each second
  /// after that.
  float reach = 60, nudge = 8, speed = 150;
  /// Hidden on a phone.
  Ref<Object> hint;

 protected:
  void OnCreate() override;
  void OnUpdate() override;
};

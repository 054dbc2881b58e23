#pragma once

#include "engine/scene/Object.h"

GAME_ENUM(Key, int, Back, Enter, Backspace, Delete, Left, Right, Home, End, Paste)
GAME_ENUM(TouchPhase, int, Began, Moved, Stationary, Ended)

/// A finger, or the mouse while its button is down.
struct Touch {
  int id = 0;
  TouchPhase phase = TouchPhase::Began;
  /// In the screen's units.
  Vec2 position{0}, delta{0}, totalDelta{0};
  /// The object on which the touch began, and the scroll view or slider that has taken over its drag.
  Ref<Object> pressed = {}, dragged = {};
};

/// What the person does. The window or a test's driver feeds it; `Dispatch` hands it to the widgets.
namespace Input {

void PointerDown(int id, Vec2 position);
/// Called also while the mouse only hovers.
void PointerMove(int id, Vec2 position);
void PointerUp(int id, Vec2 position);
void Wheel(Vec2 position, Vec2 notches);
void PressKey(Key key);
void Type(std::string_view text);

/// The first step of a frame.
void Dispatch();

const std::vector<Touch>& touches();
/// The touch whose event is being raised, or null.
const Touch* currentTouch();
/// Whether the key went down in this frame.
bool WasPressed(Key key);
bool IsOverUI();
/// The front object whose touch area holds that point, if any.
Ref<Object> ObjectAt(Vec2 position);
/// What the last touch or the mouse is over.
Ref<Object> hoveredObject();
/// Whether a text input has the focus.
bool wantsText();
/// Releases whatever is pressed, without a click.
void CancelTouches();
/// Forgets all touches, keys and the focus.
void Reset();

/// If a tap closes the control that it hits, another tap in the same place is ignored for this many seconds.
inline float reactionTime = 0.4f;

}  // namespace Input

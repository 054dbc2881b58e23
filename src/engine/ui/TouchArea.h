#pragma once

#include "engine/scene/Fields.h"

/// Lets a component handle the touches of its object's `TouchArea`, before the area's own events are raised.
class TouchListener {
 public:
  virtual void OnPress(bool /*pressed*/) {}
  /// The press can no longer end in a click; its release still comes.
  virtual void OnClickCancelled() {}
  virtual void OnClick() {}
  virtual void OnHover(bool /*over*/) {}
  virtual void OnDragStart() {}
  /// In the screen's units.
  virtual void OnDrag(Vec2 /*delta*/) {}
  virtual void OnDragEnd() {}
  /// If false, the object ignores touches, but still covers what lies behind it.
  virtual bool AcceptsTouches() const { return true; }

  // These are called for the touched object, then for its parent, and so on upwards.
  /// True keeps the press from becoming a click.
  virtual bool OnPressInside(bool /*pressed*/) { return false; }
  /// Returns true to take the drag, which then also cancels the click.
  virtual bool TakesDrag(Vec2 /*direction*/) { return false; }
  virtual bool OnWheel(Vec2 /*notches*/) { return false; }

 protected:
  ~TouchListener() = default;
};

/// Makes its object's box take touches. Disabled, it lets them through to what lies behind.
class TouchArea : public Component {
 public:
  static constexpr float longPressSeconds = 0.5f, longPressSlack = 50, dragThreshold = 10;

  void Describe(Fields& f) override;
  /// False while a control on this object is disabled.
  bool isListening() const;

  Event onClick, onPress, onRelease;
  /// If `onLongPress` has listeners, a long press isn't a click. It ends with the release, or with too much movement.
  Event onLongPress, onLongPressEnd;
  /// `Input::currentTouch` says where the finger is.
  Event onDragStart, onDrag, onDragEnd;
  Event onHoverStart, onHoverEnd;
  /// Units by which it reaches beyond the box, for small targets.
  float reach = 0;
  /// Keeps drags from the scroll views around it.
  bool keepsDrag = false;
};

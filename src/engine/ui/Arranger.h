#pragma once

#include "engine/scene/Fields.h"

/// A component that takes over the placing of its object's children. Axis 0 is x, 1 is y; all widths are settled before
/// a height is asked for. `ContentSize` and `PlaceChildren` run inside the layout: they may only change boxes.
class Arranger : public Component {
 public:
  /// The size of the content without the padding. If this returns nothing, the box works out the size by its own rule.
  virtual std::optional<float> ContentSize(int /*axis*/) { return std::nullopt; }
  /// Places the children along one axis. Unless a class overrides this, they are placed by the box's own rule.
  virtual void PlaceChildren(int axis);

  /// Lays out the children now rather than at the end of the frame.
  void Reposition();

 protected:
  /// A stretch of one axis in the object's space, counted as one reads: rightwards and downwards.
  struct Span {
    float start, length;
  };

  void OnCreate() override;
  void OnDestroy() override;

  /// The box without its padding.
  Span Room(int axis) const;
  /// The shown children that do not float; those that do are placed already.
  std::vector<Object*> LinedUpChildren() const;
  /// The size that the child wants, with its margin.
  static float WantedSize(Object& child, int axis);
  /// Places the child in `room` by its own wish, margin and anchor.
  static void PlaceIn(Object& child, int axis, Span room);
  static void PlaceExactly(Object& child, int axis, Span span);
  /// From 0 at the left or top to 1 at the right or bottom.
  static float Along(Pivot pivot, int axis);

 private:
  friend struct BoxLayout;
};

#pragma once

#include "engine/ui/Arranger.h"
#include "engine/ui/TouchArea.h"

class Widget;

GAME_ENUM(Movement, int, Horizontal, Vertical, Unrestricted)
GAME_ENUM(DragEffect, int, None, Momentum, MomentumAndSpring)

/// Clips to its box and scrolls its first child by drags anywhere inside it and by the wheel. It doesn't scroll while
/// it is disabled.
class ScrollView : public Arranger, public TouchListener {
 public:
  void Describe(Fields& f) override;
  void AddCompanions() override;
  void PlaceChildren(int axis) override;

  Ref<Object> content() const;
  bool MovesAlong(int axis) const { return movement == Movement::Unrestricted || ToInt(movement) == axis; }
  /// How far it is scrolled from the content's top left corner, rightwards and downwards.
  Vec2 offset() const { return dragging_ || moving_ ? offset_ : Clamped(offset_); }
  // These bring the layout up to date first.
  Vec2 viewSize();
  Vec2 maxOffset();
  /// Whether a drag would move it.
  bool shouldMove();
  bool isDragging() const { return dragging_; }
  bool isMoving() const { return moving_; }

  /// Jumps there, within the bounds, and stops.
  void SetOffset(Vec2 offset);
  /// Glides there, within the bounds.
  void ScrollTo(Vec2 offset);
  /// (0, 0) shows the top left, (1, 1) the bottom right.
  void SetDragAmount(float x, float y);
  /// Scrolls back to the side of `contentPivot`.
  virtual void ResetPosition();
  /// If the content is past an edge, brings it back and returns true.
  virtual bool RestrictWithinBounds(bool instant);
  /// The offset that would put this descendant in the middle of the view, as of the last layout. It may be out of
  /// bounds.
  Vec2 OffsetToCenter(Object& item);
  /// The offset at which the current movement will end.
  Vec2 restingOffset() const;

  Movement movement = Movement::Vertical;
  DragEffect dragEffect = DragEffect::MomentumAndSpring;
  /// The side of the content that shows at first. Content that is smaller than the view stays at this side of the view.
  Pivot contentPivot = Pivot::TopLeft;
  bool disableDragIfFits = true;
  /// If true, a thin bar shows how far the content is scrolled, unless all of it is visible.
  bool showsBar = false;
  Event onScroll, onDragStarted, onDragFinished, onStoppedMoving;

  bool OnPressInside(bool pressed) override;
  bool TakesDrag(Vec2 direction) override;
  void OnDragStart() override;
  void OnDrag(Vec2 delta) override;
  void OnDragEnd() override;
  bool OnWheel(Vec2 notches) override;

 protected:
  void OnCreate() override;
  void OnDisable() override;
  void OnAnimate() override;
  /// Called when the offset or the sizes have changed.
  virtual void UpdateScrollbars();

  /// As of the last layout.
  Vec2 view_{0}, contentSize_{0};

 private:
  Vec2 range() const;
  /// True if this view has taken the current drag. It is also notified of drags that another view has taken.
  bool ownsTouch() const;
  Vec2 Clamped(Vec2 offset) const { return glm::clamp(offset, Vec2(0), range()); }
  void MoveTo(Vec2 offset);
  void PlaceContent(Object& content, int axis);
  void PlaceBar(int axis);
  void Coast(float seconds);
  void Halt();

  Ref<Widget> scrollBar_;
  Vec2 offset_{0}, velocity_{0}, dragged_{0};
  std::optional<Vec2> target_;
  std::optional<int> finger_;
  bool dragging_ = false, moving_ = false, resized_ = false;
  /// For each axis: false until the first layout has put the content at its pivot.
  std::array<bool, 2> placed_{};
};

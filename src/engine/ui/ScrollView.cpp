/*
 * Scrolls the first child that doesn't float inside a clipped box. Drags, the wheel and callers
 * change one offset, which MoveTo applies by placing the content directly. A press notes the
 * finger, OnDragStart takes the drag, OnDrag moves the view, and OnDragEnd leaves the rest to
 * OnAnimate, where Coast runs until the view arrives and raises `onStoppedMoving`. The bounds come
 * from the sizes that PlaceChildren stores, so methods that jump or glide call Reposition before
 * they clamp.
 */
#include "engine/ui/ScrollView.h"

#include "engine/scene/FieldList.h"
#include "engine/ui/Input.h"
#include "engine/ui/Panel.h"
#include "engine/ui/Sprite.h"

COMPONENT(ScrollView)

namespace {

// Rates per second. The higher `kFriction`, `kSpring` and `kGlide` are, the sooner the view comes to rest. The higher
// `kVelocitySmoothing` is, the sooner the view's speed follows the finger's. The motions are calculated by a formula,
// not step by step, so the frame rate does not change them.
constexpr float kFriction = 3, kSpring = 14, kGlide = 12, kVelocitySmoothing = 30;
// Units per second.
constexpr float kSlowest = 8, kFastest = 6000, kTooFastToClick = 120;
constexpr float kNearEnough = 0.3f, kWheelStep = 60, kBarWidth = 4, kShortestBar = 24;

}  // namespace

void ScrollView::Describe(Fields& f) {
  FIELDS(movement, dragEffect, contentPivot, disableDragIfFits, showsBar);
  f("scrollBar", scrollBar_);
  FIELDS(onScroll, onDragStarted, onDragFinished, onStoppedMoving);
}

void ScrollView::AddCompanions() {
  object().GetOrAdd<Panel>()->clip = true;
  object().GetOrAdd<TouchArea>();
}

void ScrollView::OnCreate() {
  Arranger::OnCreate();
  // The qualified call does not dispatch to an override in a derived class.
  ScrollView::AddCompanions();
  if (!showsBar || scrollBar_) return;
  Ref<Object> bar = Object::Create("scrollBar", object());
  // Floating keeps content() from taking the bar for the content.
  bar->box.floating = true;
  bar->layer = object().layer;
  Ref<Sprite> sprite = bar->Add<Sprite>();
  sprite->spriteName = "scroll_thumb";
  scrollBar_ = sprite;
}

void ScrollView::OnDisable() {
  finger_.reset();
  if (!std::exchange(dragging_, false) && !moving_) return;
  // A view that is hidden while it moves arrives at once. It raises its events when it is shown again, since other code
  // may be waiting for them.
  target_ = offset_ = Clamped(target_.value_or(offset_));
  velocity_ = Vec2(0);
  moving_ = true;
}

Ref<Object> ScrollView::content() const {
  auto* first = FindIf(object().children(), [](Object* child) { return !child->box.floating; });
  return first ? *first : nullptr;
}

void ScrollView::PlaceChildren(int axis) {
  Ref<Object> scrolled = content();
  Span room = Room(axis);
  float size = 0;
  for (Object* child : LinedUpChildren()) {
    if (child != scrolled.get() || !MovesAlong(axis)) {
      PlaceIn(*child, axis, room);
    } else {
      size = WantedSize(*child, axis);
      // Content sized as a fraction is never shorter than the view.
      if (child->box.wish[axis].kind == Extent::Kind::Fraction) size = std::max(size, room.length);
    }
  }
  // Only noted here; the next OnAnimate updates the scroll bar, after the layout.
  resized_ |= view_[axis] != room.length || contentSize_[axis] != size;
  view_[axis] = room.length;
  contentSize_[axis] = size;
  // Only the first layout of an axis goes to the pivot; later ones keep the offset. With a range
  // of 300 and a pivot at the bottom, the view starts at 300.
  if (!std::exchange(placed_[axis], true)) offset_[axis] = range()[axis] * Along(contentPivot, axis);
  if (scrolled && MovesAlong(axis)) PlaceContent(*scrolled, axis);
  if (scrollBar_) PlaceBar(axis);
}

void ScrollView::PlaceContent(Object& scrolled, int axis) {
  // Zero unless the content is smaller than the view. Content of 60 in a view of 100 leaves 40,
  // which a pivot at the far side puts before the content.
  float spare = std::max(0.f, view_[axis] - contentSize_[axis]);
  const Edges& margin = scrolled.box.margin;
  float before = axis ? margin.top : margin.left, after = axis ? margin.bottom : margin.right;
  float start = Room(axis).start + spare * Along(contentPivot, axis) - offset()[axis];
  // `contentSize_` is treated as including the margins, so they are taken off again here.
  PlaceExactly(scrolled, axis, {start + before, std::max(0.f, contentSize_[axis] - before - after)});
}

void ScrollView::PlaceBar(int axis) {
  Object& bar = scrollBar_->object();
  if (axis != (movement == Movement::Horizontal ? 0 : 1)) {
    // Placements count from the box's pivot. With a size of 200 and the pivot halfway, the far
    // edge is at 100 and the bar starts at 95, one unit in from the edge.
    float end = (1 - Along(object().box.pivot, axis)) * object().box.size[axis];
    return PlaceExactly(bar, axis, {end - kBarWidth - 1, kBarWidth});
  }
  Span room = Room(axis);
  // Leaves before the division by the range below, which may be 0.
  if (range()[axis] < 1) return PlaceExactly(bar, axis, {room.start, 0});
  // A view of 200 over content of 800 gives a bar of 50; over 4000 it would be 10, so it gets 24.
  float length = std::max(kShortestBar, room.length * room.length / contentSize_[axis]);
  PlaceExactly(bar, axis, {room.start + (room.length - length) * Clamped(offset_)[axis] / range()[axis], length});
}

Vec2 ScrollView::range() const { return glm::max(contentSize_ - view_, 0.f); }

Vec2 ScrollView::viewSize() {
  Reposition();
  return view_;
}

Vec2 ScrollView::maxOffset() {
  Reposition();
  return range();
}

bool ScrollView::shouldMove() { return !disableDragIfFits || glm::length(maxOffset()) > kNearEnough; }

void ScrollView::MoveTo(Vec2 offset) {
  // OnAnimate calls this even while the view rests, so an unchanged offset must not raise
  // `onScroll`.
  if (std::exchange(offset_, offset) == offset) return;
  // Scrolling changes no sizes, so it is enough to move the content instead of laying everything out again.
  if (Ref<Object> scrolled = content()) {
    for (int axis : {0, 1}) {
      if (MovesAlong(axis)) PlaceContent(*scrolled, axis);
    }
  }
  UpdateScrollbars();
  onScroll.Raise(object());
}

void ScrollView::UpdateScrollbars() {
  if (!scrollBar_) return;
  scrollBar_->SetEnabled(glm::length(range()) >= 1);
  PlaceBar(movement == Movement::Horizontal ? 0 : 1);
}

void ScrollView::Halt() {
  velocity_ = Vec2(0);
  target_.reset();
  moving_ = false;
}

void ScrollView::SetOffset(Vec2 offset) {
  Reposition();
  // Halting first lets listeners of `onScroll` see a view that no longer moves. It raises no
  // `onStoppedMoving`.
  Halt();
  MoveTo(Clamped(offset));
}

void ScrollView::ScrollTo(Vec2 offset) {
  if (!isActiveAndEnabled()) return SetOffset(offset);
  Reposition();
  // Has to come before `moving_` is set, after which offset() no longer clamps. A resting view
  // thus starts its glide from where it is seen.
  offset_ = this->offset();
  velocity_ = Vec2(0);
  target_ = Clamped(offset);
  moving_ = true;
}

void ScrollView::SetDragAmount(float x, float y) { SetOffset(maxOffset() * Vec2(x, y)); }

void ScrollView::ResetPosition() { SetDragAmount(Along(contentPivot, 0), Along(contentPivot, 1)); }

bool ScrollView::RestrictWithinBounds(bool instant) {
  Reposition();
  Vec2 inside = Clamped(offset_);
  if (glm::distance(inside, offset_) <= kNearEnough) return false;
  if (instant || dragEffect != DragEffect::MomentumAndSpring) {
    // The comparison gives 1 for an axis that was within bounds and 0 for one that was not, so
    // only the latter loses its speed.
    velocity_ *= Vec2(glm::equal(inside, offset_));
    MoveTo(inside);
  } else {
    // Coast then springs it back over the next frames.
    moving_ = true;
  }
  return true;
}

Vec2 ScrollView::OffsetToCenter(Object& item) {
  // The scales are left out, so that a box that is popping in gives the same answer as one at rest.
  Vec2 center = item.box.rect().center();
  for (Ref<Object> step = item; step && step.get() != &object(); step = step->parent()) {
    center += step->box.origin + Vec2(step->localPosition);
  }
  // Positions already contain the scrolling, so offset() is added back, and y is negated because
  // offsets count downwards. In a view of 100 scrolled by 200, an item centred 150 below the top
  // edge gives 200 + 150 - 50 = 300.
  return offset() + Vec2(center.x - Room(0).start, -center.y - Room(1).start) - view_ / 2.f;
}

// Under friction the speed fades exponentially, so the way left tends to speed / `kFriction`: 600
// units per second carry it 200 further.
Vec2 ScrollView::restingOffset() const { return Clamped(target_.value_or(offset_ + velocity_ / kFriction)); }

bool ScrollView::OnPressInside(bool pressed) {
  int id = Input::currentTouch() ? Input::currentTouch()->id : 0;
  if (!pressed) {
    if (finger_ == id) finger_.reset();
    return false;
  }
  // Only one finger is followed, so a second one neither replaces it nor stops the view.
  if (finger_) return dragging_;
  finger_ = id;
  // Has to be read before the speed is cleared. A press that catches the view at 200 units per
  // second returns true, at 100 false.
  bool wasFast = glm::length(velocity_) > kTooFastToClick;
  velocity_ = Vec2(0);
  return wasFast;
}

bool ScrollView::TakesDrag(Vec2 direction) {
  if (dragging_ || !isActiveAndEnabled() || !shouldMove()) return false;
  // 1 for a mostly vertical drag, else 0; a tie counts as horizontal.
  int axis = std::abs(direction.y) > std::abs(direction.x);
  if (MovesAlong(axis)) return true;
  // This view also takes drags across its direction, unless a view around it scrolls that way.
  for (Ref<Object> above = object().parent(); above; above = above->parent()) {
    Ref<ScrollView> outer = above->Get<ScrollView>();
    // The outer view must be willing too: one that is disabled, or whose content fits, does not
    // keep this view from taking the drag.
    if (outer && outer->MovesAlong(axis) && outer->TakesDrag(direction)) return false;
  }
  return true;
}

bool ScrollView::ownsTouch() const {
  return Input::currentTouch() && Input::currentTouch()->dragged.get() == &object();
}

void ScrollView::OnDragStart() {
  if (!ownsTouch()) return;
  // Read before Halt clears `moving_`: a moving view keeps its place past an edge, while a resting
  // one is clamped.
  offset_ = offset();
  Halt();
  dragging_ = true;
  dragged_ = Vec2(0);
  onDragStarted.Raise(object());
}

void ScrollView::OnDrag(Vec2 delta) {
  if (!dragging_ || !ownsTouch()) return;
  // The difference of two converted points turns a movement, rather than a position, into local
  // units.
  Vec3 local = object().ToLocal(Vec3(delta, 0)) - object().ToLocal(Vec3(0));
  // The content follows the finger: moving right lowers the offset, moving up raises it.
  Vec2 step{-local.x, local.y};
  for (int axis : {0, 1}) {
    // A step that is not finite would spoil the offset for good.
    if (!MovesAlong(axis) || !std::isfinite(step[axis])) step[axis] = 0;
    // Past an edge the content follows at half the finger's pace.
    if (Clamped(offset_)[axis] != offset_[axis]) step[axis] /= 2;
  }
  dragged_ += step;
  MoveTo(offset_ + step);
  // A listener of `onScroll` may have destroyed this view.
  if (isAlive() && dragEffect != DragEffect::MomentumAndSpring) RestrictWithinBounds(true);
}

void ScrollView::OnDragEnd() {
  if (!ownsTouch() || !std::exchange(dragging_, false)) return;
  // Set even when there is no momentum, so that Coast still runs and raises `onStoppedMoving`.
  moving_ = true;
  velocity_ = dragEffect == DragEffect::None ? Vec2(0) : glm::clamp(velocity_, -kFastest, kFastest);
  RestrictWithinBounds(false);
  if (isAlive()) onDragFinished.Raise(object());
}

bool ScrollView::OnWheel(Vec2 notches) {
  if (dragging_ || maxOffset() == Vec2(0)) return false;
  // A horizontal view also turns vertical notches into sideways scrolling.
  Vec2 step = movement == Movement::Horizontal ? Vec2(notches.x - notches.y, 0) : Vec2(notches.x, -notches.y);
  // Adds to the target of a glide under way, so quick notches add up: three downward ones from 0
  // aim at 180 if the content is long enough.
  ScrollTo(target_.value_or(offset()) + step * kWheelStep);
  return true;
}

void ScrollView::OnAnimate() {
  float seconds = Time::realDelta;
  if (dragging_ && seconds > 0) {
    // `dragged_` gathers the steps since the last frame, as several drags may arrive in one. At 60
    // frames per second the old speed keeps a weight of exp(-0.5), about 0.61.
    Vec2 latest = std::exchange(dragged_, Vec2(0)) / seconds;
    velocity_ = glm::mix(latest, velocity_, std::exp(-kVelocitySmoothing * seconds));
  } else if (moving_ && (!finger_ || target_)) {
    Coast(seconds);
  } else if (!moving_ && !dragging_) {
    // Brings a resting view back inside after its content has shrunk.
    MoveTo(Clamped(offset_));
  }
  if (std::exchange(resized_, false)) UpdateScrollbars();
}

// Moves the view by one frame. With a target it closes a share of the distance, about 18% at 60
// frames per second. Otherwise each axis is slowed by friction within the bounds and pulled back
// by a spring outside them.
void ScrollView::Coast(float seconds) {
  Vec2 next = offset_, inside = Clamped(offset_);
  if (target_) {
    next = glm::mix(Clamped(*target_), offset_, std::exp(-kGlide * seconds));
  } else {
    for (int axis : {0, 1}) {
      float past = offset_[axis] - inside[axis], &speed = velocity_[axis];
      if (past == 0) {
        float kept = std::exp(-kFriction * seconds);
        next[axis] += speed * (1 - kept) / kFriction;
        speed *= kept;
      } else {
        // A critically damped spring.
        float kept = std::exp(-kSpring * seconds), push = speed + kSpring * past;
        next[axis] = inside[axis] + (past + push * seconds) * kept;
        speed = (speed - kSpring * push * seconds) * kept;
      }
    }
    // Without the spring, the view stops dead at the edge on the axis that would pass it.
    if (dragEffect != DragEffect::MomentumAndSpring) {
      velocity_ *= Vec2(glm::equal(Clamped(next), next));
      next = Clamped(next);
    }
  }
  // Without a target the goal is the nearest place within bounds, so a view that is still past an
  // edge has not arrived.
  Vec2 goal = Clamped(target_.value_or(next));
  bool hasArrived = glm::distance(goal, next) < kNearEnough && glm::length(velocity_) < kSlowest;
  // Halting before the events lets a listener start a new movement that nothing here cancels.
  if (hasArrived) Halt();
  MoveTo(hasArrived ? goal : next);
  if (hasArrived && isAlive()) onStoppedMoving.Raise(object());
}

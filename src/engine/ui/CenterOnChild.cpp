/*
 * Keeps a scroll view resting on one of its children. View finds the scroll view and listens to
 * it; the end of a drag leads through Settle and Nearest to CenterOn, which starts the glide. When
 * the view stops, arriving_ tells whether that was the end of such a glide.
 */
#include "engine/ui/CenterOnChild.h"

#include "engine/scene/FieldList.h"
#include "engine/ui/ScrollView.h"

COMPONENT(CenterOnChild)

void CenterOnChild::Describe(Fields& f) { FIELDS(onCenter, onFinished, nextPageThreshold); }

void CenterOnChild::OnStart() {
  if (View() && !centered_) Recenter();
}

Ref<ScrollView> CenterOnChild::View() {
  // Once found, the view is kept, so the callbacks are added only once.
  if (view_ || !(view_ = object().GetInParents<ScrollView>())) return view_;
  view_->onDragFinished.Add({this, &CenterOnChild::Settle});
  view_->onStoppedMoving.Add({this, [this] {
                                // The flag is cleared before the event, so a handler may start a
                                // new glide that sets it again.
                                if (std::exchange(arriving_, false)) {
                                  onFinished.Raise(object());
                                } else if (enabled() && Nearest(view_->offset()) != centered_) {
                                  Recenter();
                                }
                              }});
  return view_;
}

// Needs view_ to be set. Distances count only along the axes on which the view moves.
Ref<Object> CenterOnChild::Nearest(Vec2 offset, const Ref<Object>& beyond) {
  view_->Reposition();
  Vec2 axes{view_->MovesAlong(0), view_->MovesAlong(1)};
  Vec2 from = beyond ? view_->OffsetToCenter(*beyond) : Vec2(0);
  Ref<Object> nearest;
  float least = std::numeric_limits<float>::max();
  for (Object* child : object().children()) {
    if (!child->activeSelf() || child->box.floating) continue;
    Vec2 place = view_->OffsetToCenter(*child);
    // Keeps the children on the side of `beyond` towards which the offset lies. From 100 with the
    // offset at 150, a child at 200 passes, one at 0 does not, and neither does `beyond` itself.
    if (beyond && glm::dot((place - from) * axes, offset - from) <= 0) continue;
    float distance = glm::length((place - offset) * axes);
    if (distance >= least) continue;
    least = distance;
    nearest = child;
  }
  return nearest;
}

void CenterOnChild::Settle() {
  if (!enabled()) return;
  Ref<Object> chosen = Nearest(view_->restingOffset());
  if (chosen && chosen == centered_ && nextPageThreshold > 0) {
    // A child near the edge cannot reach the middle, so the drag is measured from where the view
    // really rests.
    Vec2 rest = glm::clamp(view_->OffsetToCenter(*chosen), Vec2(0), view_->maxOffset());
    Ref<Object> next = Nearest(view_->offset(), chosen);
    if (next && glm::distance(rest, view_->offset()) > nextPageThreshold) chosen = next;
  }
  CenterOn(chosen);
}

void CenterOnChild::Recenter() {
  if (View()) CenterOn(Nearest(view_->offset()));
}

void CenterOnChild::CenterOn(const Ref<Object>& child, bool instant) {
  if (!child || !View()) return;
  centered_ = child;
  view_->Reposition();
  Vec2 offset = view_->OffsetToCenter(*child);
  instant ? view_->SetOffset(offset) : view_->ScrollTo(offset);
  arriving_ = view_->isMoving();
  onCenter.Raise(object());
  // Without a glide no stop will follow, so the arrival is reported here, unless a handler of
  // onCenter has destroyed this component.
  if (!arriving_ && isAlive()) onFinished.Raise(object());
}

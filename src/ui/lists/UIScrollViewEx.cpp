#include "ui/lists/UIScrollViewEx.h"

COMPONENT(UIScrollViewEx)

void UIScrollViewEx::Describe(Fields& f) {
  ScrollView::Describe(f);
  f("OnlyBottomEndCheck", m_OnlyBottomEndCheck);
}

void UIScrollViewEx::ResetPosition() {
  // `isActiveAndEnabled` may still be false: an object further up the tree is told first that it is shown, and may then
  // call this.
  if (!enabled() || !object().activeInHierarchy()) return;
  ScrollView::ResetPosition();
  if (!firstLocalPos) firstLocalPos = offset();
}

bool UIScrollViewEx::RestrictWithinBounds(bool instant) {
  Vec2 pulledTo = offset();
  if (!ScrollView::RestrictWithinBounds(instant)) return false;
  // Finds out which end of the list was pulled; how far the finger went past it does not matter. If all rows fit into
  // the view, both ends are at the same place. Then the direction decides: a pull forward counts as one at the end of
  // the list.
  int axis = MovesAlong(1);
  float start = firstLocalPos.value_or(Vec2(0))[axis], edge = std::clamp(pulledTo[axis], 0.f, maxOffset()[axis]);
  bool isAtStart = std::abs(edge - start) <= (axis ? 3 : 0);
  bool isShortAndPulled = maxOffset()[axis] <= 0 && pulledTo[axis] > 0;
  if (!m_OnlyBottomEndCheck || !isAtStart || isShortAndPulled) onItemListEnd();
  return true;
}

void UIScrollViewEx::UpdateScrollbars() {
  ScrollView::UpdateScrollbars();
  Ref<Object> scrolled = content();
  if (!scrollingBackground || !scrolled || scrolled->box.size.x <= 0) return;
  auto half = static_cast<float>(RoundToInt(view_.x) / 2);
  float size = scrolled->box.size.x, center = Room(0).start + view_.x / 2;
  float left = scrolled->box.origin.x + scrolled->box.rect().min.x;
  scrollingBackground(center - half - left, left + size - (center + half), size, 2 * half, false);
}

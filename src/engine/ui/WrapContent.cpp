/*
 * Shows a list of `count_` entries with a few rows that are reused while scrolling. `Update` finds
 * the first visible entry from the scroll offset, has `TakeRows` match `slots_` to the children,
 * and calls `onFill` for rows whose entry has changed. `CellOf` then lets the grid place a row by
 * its entry rather than by its order among the children.
 */
#include "engine/ui/WrapContent.h"

#include "engine/ui/ScrollView.h"

COMPONENT(WrapContent)

void WrapContent::Describe(Fields& f) {
  Grid::Describe(f);
  FIELD(rowTemplate);
}

void WrapContent::SetCount(int count) {
  count_ = std::max(0, count);
  hasCount_ = true;
  Refill();
}

void WrapContent::Unwrap() {
  count_ = 0;
  hasCount_ = false;
  slots_.clear();
  // Ends an `Update` whose `onFill` has called this, before it touches the cleared slots.
  ++updates_;
}

void WrapContent::Refill() { Update(true); }

Ref<Object> WrapContent::RowOf(int index) const {
  const Slot* slot = FindIf(slots_, [&](const Slot& one) { return one.index == index; });
  return slot && index >= 0 ? slot->row : nullptr;
}

int WrapContent::CellOf(const Object& child, int position) const {
  const Slot* slot = FindIf(slots_, [&](const Slot& one) { return one.row.get() == &child; });
  return slot && slot->index >= 0 ? slot->index : position;
}

float WrapContent::Lead(ScrollView& view) const {
  int axis = mainAxis();
  const Box& box = object().box;
  float viewSize = view.viewSize()[axis];
  // Turns the offset that centres the grid into the one that shows its start. With 400, a view of
  // 300 and a box of 1000, that is 400 - 350 = 50, plus the padding.
  return view.OffsetToCenter(object())[axis] + (viewSize - box.size[axis]) / 2 +
         (axis ? box.padding.top : box.padding.left);
}

void WrapContent::JumpTo(int index) {
  Ref<ScrollView> view = object().GetInParents<ScrollView>();
  if (!view) return;
  int axis = mainAxis();
  Vec2 offset = view->offset();
  offset[axis] = Lead(*view);
  offset[axis] += static_cast<float>(index / LaneCount()) * (CellSize(axis) + object().box.gap);
  view->SetOffset(offset);
  Update(false);
}

bool WrapContent::TakeRows(int wanted) {
  auto isRow = [&](Object* child) { return !child->box.floating && child != rowTemplate.get(); };
  for (auto have = std::ranges::count_if(object().children(), isRow); have < wanted; ++have) {
    if (addRow) {
      addRow();
    } else if (rowTemplate) {
      Instantiate(rowTemplate, object())->SetActive(true);
    }
  }
  std::vector<Object*> rows;
  std::ranges::copy_if(object().children(), std::back_inserter(rows), isRow);
  // Unchanged children keep their slots, and so their entries; otherwise all slots start again
  // without one.
  if (std::ranges::equal(rows, slots_, {}, {}, [](const Slot& slot) { return slot.row.get(); })) return false;
  slots_.clear();
  for (Object* row : rows) slots_.push_back({row});
  return true;
}

void WrapContent::Update(bool refill) {
  if (!hasCount_) return;
  int axis = mainAxis(), first = 0, wanted = count_;
  if (rowTemplate && rowTemplate->parent().get() == &object()) rowTemplate->SetActive(false);
  // One row must show before a cell can be measured.
  refill |= TakeRows(std::min(count_, 1));
  if (count_ > 0 && !slots_.empty() && slots_[0].row && slots_[0].index < 0) slots_[0].row->SetActive(true);
  if (Ref<ScrollView> view = object().GetInParents<ScrollView>()) {
    float lead = Lead(*view), pitch = std::max(1.f, CellSize(axis) + object().box.gap);
    // With an offset of 250, a lead of 50, a pitch of 40 and 2 lanes, the first entry is 200 / 40
    // * 2 = 10. The lower limit of 1 on the pitch prevents a division by zero.
    first = TruncToInt((view->offset()[axis] - lead) / pitch) * LaneCount();
    // One line more than fits, because a line may be cut off at either edge.
    wanted = std::min(count_, (TruncToInt(std::ceil(view->object().box.size[axis] / pitch)) + 1) * LaneCount());
  }
  refill |= TakeRows(wanted);

  int rows = Count(slots_), update = ++updates_;
  first = std::clamp(first, 0, std::max(0, count_ - rows));
  if (refill) {
    for (Slot& slot : slots_) slot.index = -1;
  }
  bool hasChanged = false;
  for (int index = first; index < first + rows && update == updates_; ++index) {
    // An entry keeps its slot while it stays in view. With 4 rows, moving from entries 5 to 8 on
    // to 6 to 9 refills only slot 1, which goes from 5 to 9.
    Slot& slot = slots_[index % rows];
    if (slot.index == index || !slot.row) continue;
    // `onFill` may rebuild `slots_`, so the row is held here, and `slot` isn't used after the
    // call.
    Ref<Object> row = slot.row;
    slot.index = index < count_ ? index : -1;
    row->SetActive(index < count_);
    if (index >= count_ || !row) continue;
    hasChanged = true;
    Guarded(object().name, [&] { onFill(*row, index % rows, index); });
  }
  if (hasChanged && isAlive()) Reposition();
}

#pragma once

#include "engine/ui/Grid.h"

class ScrollView;

/// A grid inside a scroll view that shows a long list with only a few children. They are refilled as entries come into
/// view.
class WrapContent : public Grid {
 public:
  void Describe(Fields& f) override;

  int count() const { return count_; }
  /// The length of the list; refills all rows and hides the spare ones.
  void SetCount(int count);
  /// Makes it a plain grid again, until the next `SetCount`.
  void Unwrap();
  /// Calls `onFill` for every row in use.
  void Refill();
  /// The row that shows this entry now, if any.
  Ref<Object> RowOf(int index) const;
  /// Scrolls so that the entry comes first.
  void JumpTo(int index);

  /// Called to fill a row: with the row, its place among the children, and the entry to show, both counted from 0.
  Callback<Object&, int, int> onFill;
  /// If set, it is copied until the rows cover the view; otherwise the existing children must be enough for that.
  Ref<Object> rowTemplate;
  /// Adds one child, instead of a copy of `rowTemplate`, for an owner that keeps its rows in a pool.
  Callback<> addRow;

 protected:
  void OnLateUpdate() override { Update(false); }
  int CellCount(int children) const override { return hasCount_ ? count_ : children; }
  int CellOf(const Object& child, int position) const override;

 private:
  struct Slot {
    Ref<Object> row;
    int index = -1;
  };
  void Update(bool refill);
  /// True when the rows have changed.
  bool TakeRows(int wanted);
  /// The way from the start of the scrolled content to the first cell.
  float Lead(ScrollView& view) const;

  std::vector<Slot> slots_;
  int count_ = 0;
  bool hasCount_ = false;
  /// Counts the updates. `onFill` may start another update, and the one that called it then notices and ends.
  int updates_ = 0;
};

#pragma once

#include "engine/ui/Arranger.h"

GAME_ENUM(Arrangement, int, Horizontal, Vertical)
GAME_ENUM(GridSorting, int, None, Alphabetic, Custom = 4)

/// Puts its shown children into equal cells, one after another. The `gap`, `padding` and `pack` of its object's `Box`
/// apply.
class Grid : public Arranger {
 public:
  /// In layouts, `lanes` is called `columns` (for a vertical grid) or `rows`.
  void Describe(Fields& f) override;
  std::optional<float> ContentSize(int axis) override;
  void PlaceChildren(int axis) override;

  /// The children that have a cell, in the order of the cells.
  std::vector<Ref<Object>> GetChildList() const;

  /// The direction in which it grows.
  Arrangement arrangement = Arrangement::Vertical;
  /// How many cells lie side by side, across the direction in which the grid grows; 0 is as many as fit.
  int lanes = 1;
  /// If 0, a cell is as large as the largest child wants to be. But across the direction in which the grid grows, the
  /// cells share its room equally, unless `lanes` is 0.
  float cellWidth = 0, cellHeight = 0;
  /// `Alphabetic` compares the bytes of the names.
  GridSorting sorting = GridSorting::None;
  std::function<int(Object&, Object&)> customSort;

 protected:
  virtual int CellCount(int children) const { return children; }
  virtual int CellOf(const Object& /*child*/, int position) const { return position; }
  /// The axis along which it grows.
  int mainAxis() const { return arrangement != Arrangement::Horizontal; }
  int LaneCount();
  float CellSize(int axis);

 private:
  std::vector<Object*> Sorted() const;
  float WantedCellSize(int axis);
};

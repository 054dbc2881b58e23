#include "engine/ui/Grid.h"

#include "engine/scene/FieldList.h"

COMPONENT(Grid)

void Grid::Describe(Fields& f) {
  FIELD(arrangement);
  f("columns", lanes);
  f("rows", lanes);
  FIELDS(cellWidth, cellHeight, sorting);
}

std::vector<Object*> Grid::Sorted() const {
  std::vector<Object*> children = LinedUpChildren();
  if (sorting == GridSorting::Alphabetic) {
    std::ranges::stable_sort(children, {}, &Object::name);
  } else if (sorting == GridSorting::Custom && customSort) {
    Sort(children, [&](Object* a, Object* b) { return customSort(*a, *b); });
  }
  return children;
}

std::vector<Ref<Object>> Grid::GetChildList() const {
  std::vector<Object*> children = Sorted();
  return {children.begin(), children.end()};
}

float Grid::WantedCellSize(int axis) {
  float size = axis ? cellHeight : cellWidth;
  if (size > 0) return size;
  for (Object* child : LinedUpChildren()) size = std::max(size, WantedSize(*child, axis));
  return size;
}

int Grid::LaneCount() {
  if (lanes > 0) return lanes;
  // A horizontal grid is asked for its width before its height is settled. So the number of rows that fit comes from
  // the height at the last layout.
  int across = 1 - mainAxis();
  float gap = object().box.gap, cell = across ? cellHeight : WantedCellSize(0);
  return cell > 0 ? std::max(1, TruncToInt((Room(across).length + gap + 0.01f) / (cell + gap))) : 1;
}

float Grid::CellSize(int axis) {
  bool shares = axis != mainAxis() && lanes > 0 && (axis ? cellHeight : cellWidth) <= 0;
  if (!shares) return WantedCellSize(axis);
  return std::max(0.f, (Room(axis).length + object().box.gap) / static_cast<float>(lanes) - object().box.gap);
}

std::optional<float> Grid::ContentSize(int axis) {
  int count = CellCount(Count(LinedUpChildren()));
  int cells = axis == mainAxis() ? (count + LaneCount() - 1) / LaneCount() : lanes > 0 ? lanes : count;
  float gap = object().box.gap;
  return count > 0 ? static_cast<float>(cells) * (WantedCellSize(axis) + gap) - gap : 0;
}

void Grid::PlaceChildren(int axis) {
  std::vector<Object*> children = Sorted();
  bool isAlong = axis == mainAxis();
  int laneCount = LaneCount();
  int cells = isAlong ? (CellCount(Count(children)) + laneCount - 1) / laneCount : laneCount;
  float gap = object().box.gap, cell = CellSize(axis), pitch = cell + gap;
  Span room = Room(axis);
  float start = room.start + (room.length - static_cast<float>(cells) * pitch + gap) * Along(object().box.pack, axis);
  for (int position = 0; position < Count(children); ++position) {
    int index = CellOf(*children[position], position);
    auto line = static_cast<float>(isAlong ? index / laneCount : index % laneCount);
    PlaceIn(*children[position], axis, {start + line * pitch, cell});
  }
}

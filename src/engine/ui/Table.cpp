/*
 * Lays out children in a grid. LineOf gives a child's column for axis 0 and its row for axis 1;
 * LineSizes uses it to find the largest wish in each line, and PlaceChildren to give each child
 * the span of its line.
 */
#include "engine/ui/Table.h"

COMPONENT(Table)

void Table::Describe(Fields& f) { FIELD(columns); }

int Table::LineOf(int position, int axis) const {
  if (columns <= 0) return axis ? 0 : position;
  // With 3 columns, the child at position 4 is in column 1 and row 1.
  return axis ? position / columns : position % columns;
}

std::vector<float> Table::LineSizes(int axis) const {
  std::vector<float> sizes;
  for (int position = 0; Object * child : LinedUpChildren()) {
    int line = LineOf(position++, axis);
    // Going through the children in order, a line number is at most one past the known ones, so
    // one addition is enough.
    if (line == Count(sizes)) sizes.push_back(0);
    sizes[line] = std::max(sizes[line], WantedSize(*child, axis));
  }
  return sizes;
}

std::optional<float> Table::ContentSize(int axis) {
  std::vector<float> sizes = LineSizes(axis);
  // The sum starts with the gaps between the lines; without children it is 0, not a negative gap.
  return std::accumulate(sizes.begin(), sizes.end(),
                         object().box.gap * static_cast<float>(std::max(0, Count(sizes) - 1)));
}

void Table::PlaceChildren(int axis) {
  Span room = Room(axis);
  float start = room.start + (room.length - *ContentSize(axis)) * Along(object().box.pack, axis);
  std::vector<Span> lines;
  for (float size : LineSizes(axis)) {
    lines.push_back({start, size});
    start += size + object().box.gap;
  }
  // Has to count the same children in the same order as LineSizes, or the index would not match
  // `lines`.
  for (int position = 0; Object * child : LinedUpChildren()) PlaceIn(*child, axis, lines[LineOf(position++, axis)]);
}

#include "match/actors/states/CatchArea.h"

namespace {

/// The catcher has a motion for each of nine areas. They form a grid, which is this much larger than the strike zone.
constexpr float kWidening = 1.4f;
// How far above and below the grid's centre a pitch still counts as inside the grid, in heights of the grid.
constexpr float kTop = 0.5f, kBottom = 0.6f;

/// Columns are counted from the third-base side, and rows from the ground. 0 to 2 lie in the grid, -1 and 3 outside.
E_CATCHER_CATCH_AREA GetCatcherMotionNo(int column, int row) {
  using enum E_CATCHER_CATCH_AREA;
  constexpr E_CATCHER_CATCH_AREA areas[5][5] = {
      {ExBottomRight, ExBottomRight, ExRight, ExTopRight, ExTopRight},
      {ExBottomRight, BottomRight, Right, TopRight, ExTopRight},
      {ExBottom, Bottom, Center, Top, ExTop},
      {ExBottomLeft, BottomLeft, Left, TopLeft, ExTopLeft},
      {ExBottomLeft, ExBottomLeft, ExLeft, ExTopLeft, ExTopLeft},
  };
  return areas[column + 1][row + 1];
}

}  // namespace

CatchArea GetCatcherCatchMotion(Vec2 pos, const Rect& strikeZone) {
  Vec2 grid = strikeZone.size() * kWidening, cell = grid / 3.f;
  float across = (grid.x / 2 + pos.x) / cell.x, above = pos.y - strikeZone.center().y;
  int column = across < 0 ? -1 : std::min(TruncToInt(across), 3);
  int row = above > kTop * grid.y        ? 3
            : above > cell.y / 2         ? 2
            : above >= -cell.y / 2       ? 1
            : above >= -kBottom * grid.y ? 0
                                         : -1;
  return {GetCatcherMotionNo(std::clamp(column, 0, 2), std::clamp(row, 0, 2)), GetCatcherMotionNo(column, row)};
}

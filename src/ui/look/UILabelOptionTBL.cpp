#include "ui/look/UILabelOptionTBL.h"

TABLE(UILabelOptionTBL)

LabelOptionData UILabelOptionTBL::ReadRow(const Row& row) {
  auto color = [&](int cell) {
    auto [r, g, b, a] = row.Ints<4>(cell);
    return Color::Bytes(r, g, b, a);
  };
  return {.uID = row.Int(0),
          .fontStyle = row.Enum<FontStyle>(1),
          .effect = {row.Enum<LabelEffect>(2), color(3), Vec2{row.Float(7), row.Float(8)}},
          .gradation = {row.Int(9) > 0, color(10), color(14)}};
}

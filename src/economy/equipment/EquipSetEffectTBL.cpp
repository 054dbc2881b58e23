/*
 * Reads set effects, scaling colour cells from 0–255 to 0–1: 51 becomes 0.2. Each colour takes
 * four cells.
 */
#include "economy/equipment/EquipSetEffectTBL.h"

TABLE(EquipSetEffectTBL)

EquipSetEffectData EquipSetEffectTBL::ReadRow(const Row& row) {
  auto color = [&](int cell) {
    auto [r, g, b, a] = row.Floats<4>(cell);
    return Color{r / 255, g / 255, b / 255, a / 255};
  };
  return {row.Int(0), row.Int(2), row.Int(3), color(4), row.Float(8), row.Text(9), color(10), row.Float(14)};
}

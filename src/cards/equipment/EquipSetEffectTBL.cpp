#include "cards/equipment/EquipSetEffectTBL.h"

TABLE(EquipSetEffectTBL)

EquipSetEffectData EquipSetEffectTBL::ReadRow(const Row& row) {
  auto color = [&](int cell) {
    auto [r, g, b, a] = row.Floats<4>(cell);
    return Color{r / 255, g / 255, b / 255, a / 255};
  };
  return {.UID = row.Int(0),
          .setUID = row.Int(2),
          .partsUID = row.Int(3),
          .partsEffectRimColor = color(4),
          .partsEffectRimPower = row.Float(8),
          .itemEffectTexture = row.Text(9),
          .itemEffectTintColor = color(10),
          .itemEffectSize = row.Float(14)};
}

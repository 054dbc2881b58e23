#include "match/core/tables/GameConfigTBL.h"

TABLE(GameConfigTBL)

bool GameConfigTBL::Load() {
  level = ToInt(GameConfigLevel::Normal);
  int key = 0;
  return ReadRows([&](const Row& row) {
    if (HasIndex(data, key)) data[key++] = row.Floats<3>(0);
  });
}

float GameConfigTBL::GetData(GameConfigType key) {
  return AtOrEmpty(Inst().data, key)[std::clamp(level, 0, ToInt(GameConfigLevel::Normal))];
}

#include "cards/tables/PlayerDefinePositionPenaltyTBL.h"

TABLE(PlayerDefinePositionPenaltyTBL)

bool PlayerDefinePositionPenaltyTBL::Load() {
  bool isFirst = true;
  return ReadRows([&](const Row& row) {
    if (!std::exchange(isFirst, false)) return;
    for (int cell = 0; cell < std::min(row.size(), Count(data)); ++cell) data[cell] = row.Float(cell);
  });
}

#include "match/core/tables/GameSpeedTBL.h"

TABLE(GameSpeedTBL)

bool GameSpeedTBL::Load() {
  bool isFirstLine = true;
  return ReadRows([&](const Row& row) {
    if (!std::exchange(isFirstLine, false)) return;
    for (int key = 0; key < row.size(); ++key) {
      if (HasIndex(data, key)) {
        data[key] = row.Float(key);
      } else {
        Log::Warning("[TBL] {0} : data({1}) add failed!", ToString(), key);
      }
    }
  });
}

#include "economy/packs/capsule/CapsuleTables.h"

TABLE(CapsuleDefineTBL)
TABLE(CapsuleInfoTBL)

bool CapsuleDefineTBL::Load() {
  return ReadRows([this](const Row& row) {
    costCoin_ = TruncToInt(row.Float(1));
    costCash_ = TruncToInt(row.Float(2));
  });
}

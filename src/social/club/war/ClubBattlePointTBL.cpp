#include "social/club/war/ClubBattlePointTBL.h"

TABLE(ClubBattlePointTBL)

ClubBattleClassPointInfo ClubBattlePointTBL::ReadRow(const Row& row) {
  return {row.Int(0), row.Int(1), row.Int(2), row.StringId(3)};
}

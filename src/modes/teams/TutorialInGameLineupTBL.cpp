#include "modes/teams/TutorialInGameLineupTBL.h"

TABLE(TutorialInGameLineupTBL)

TutorialInGameLineupData TutorialInGameLineupTBL::ReadRow(const Row& row) {
  return {row.Int(0), row.Int(1), row.Int(2), row.Enum<PlayerPosition>(3), row.Int(4), row.Enum<PlayerPosition>(5)};
}

#include "modes/teams/TutorialInGamePlayerPositionTBL.h"

TABLE(TutorialInGamePlayerPositionTBL)

TutorialInGamePlayerPositionData TutorialInGamePlayerPositionTBL::ReadRow(const Row& row) {
  TutorialInGamePlayerPositionData data{row.Int(0), row.Enum<PlayerPosition>(1)};
  for (int cell = ToInt(PlayerPosition::C); cell < kPositionCount; ++cell) data.stats[cell] = row.Int(cell);
  return data;
}

#include "menu/tutorial/tables/TutorialTables.h"

TABLE(TutorialInfoTBL)
TABLE(TutorialCompleteRewardTBL)
TABLE(TutorialStepTBL)
TABLE(TutorialRosterLineupTBL)
TABLE(TutorialEnchantTBL)

TutorialInfoData TutorialInfoTBL::ReadRow(const Row& row) {
  return {row.Enum<TutorialKind>(0), row.Int(1), row.Int(2), row.Int(3), row.Int(4)};
}

TutorialStepData TutorialStepTBL::ReadRow(const Row& row) {
  auto pair = [&](int cell) { return Vec2(row.Int(cell), row.Int(cell + 1)); };
  return {.kind = row.Enum<TutorialKind>(0),
          .Number = row.Int(1),
          .Active = row.Int(2) == 1,
          .nString = {row.Int(3)},
          .type = TutorialStepData::Layout{row.Int(4)},
          .typePos = pair(5),
          .markers = {{{row.Int(7), pair(8)}, {row.Int(12), pair(13)}}},
          .frameSize = pair(10),
          .action = row.Int(15) != 0,
          .anchor = row.Int(16),
          .spriteName = row.Text(17)};
}

TutorialRosterLineupData TutorialRosterLineupTBL::ReadRow(const Row& row) {
  return {row.Int(0), row.Int(1), row.Int(2), row.Enum<PlayerPosition>(3)};
}

#include "social/club/donation/ClubDonateTBL.h"

TABLE(ClubDonateTBL)

ClubDonateData ClubDonateTBL::ReadRow(const Row& row) {
  return {.uID = row.Int(0),
          .unit = row.Int(1),
          .unitDesc = {row.Int(2)},
          .rewardID1 = row.Int(3),
          .rewardValue1 = row.Int(4),
          .rewardID2 = row.Int(5),
          .rewardValue2 = row.Int(6)};
}

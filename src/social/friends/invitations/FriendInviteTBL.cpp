#include "social/friends/invitations/FriendInviteTBL.h"

TABLE(FriendInviteTBL)

FriendInviteTBLData FriendInviteTBL::ReadRow(const Row& row) {
  return {.id = row.Int(0), .needInviteCnt = row.Int(1), .rewardItemID = row.Int(2), .rewardValue = row.Int(3)};
}

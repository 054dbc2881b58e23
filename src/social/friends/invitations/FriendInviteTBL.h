#pragma once

#include "app/tables/Table.h"

struct FriendInviteTBLData {
  int id, needInviteCnt, rewardItemID, rewardValue;
};

/// The rewards for inviting this many people from the publisher's platform.
class FriendInviteTBL : public ListTable<FriendInviteTBL, FriendInviteTBLData> {
  FriendInviteTBLData ReadRow(const Row& row) override;
};

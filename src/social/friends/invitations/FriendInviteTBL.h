#pragma once

#include "app/tables/Table.h"

struct FriendInviteTBLData {
  int id, needInviteCnt, rewardItemID, rewardValue;
};

/// The rewards for inviting people from the publisher's platform, each for a certain number of people.
class FriendInviteTBL : public ListTable<FriendInviteTBL, FriendInviteTBLData> {
  FriendInviteTBLData ReadRow(const Row& row) override;
};
